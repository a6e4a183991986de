import { hasNoBlanks } from '../../../../ui/extensions/text.ts';

const THOUSAND = 1000;
const MILLION = 1_000_000;

/** "1k" or "2.35M"; nothing up to a thousand. */
export function shortCoins(coins: number): string {
  if (coins >= MILLION) return `${(coins / MILLION).toFixed(2)}M`;
  return coins > THOUSAND ? `${Math.floor(coins / THOUSAND)}k` : '';
}

const longestLine = 64;
const pieceLength = 12;

/** Khmer's sign that puts the next consonant below the one before. */
const COENG = '\u17d2';

/** Moves a cut behind the Khmer or Thai marks that belong to the letter before it. */
function clusterEnd(letters: string[], index: number): number {
  let end = index;
  while (end > 0 && (/\p{M}/u.test(letters[end] ?? '') || letters[end - 1] === COENG)) end++;
  return end;
}

/**
 * A chat line cut to fit a bubble. A line without blanks is broken into pieces, so that it can wrap; Khmer and Thai wrap
 * between their words.
 */
export function bubbleText(line: string): string {
  const letters = Array.from(line);
  const cut = (from: number, to: number): string =>
    letters.slice(clusterEnd(letters, from), clusterEnd(letters, to)).join('');
  const isLong = letters.length >= longestLine;
  if (line.includes(' ')) return isLong ? `${cut(0, longestLine)}...` : line;
  if (letters.length <= pieceLength) return line;
  const pieces = isLong ? 4 : Math.min(Math.floor(letters.length / pieceLength) + 1, 5);
  if (hasNoBlanks(line)) return cut(0, pieces * pieceLength);
  const pieceAt = (index: number): string => cut(index * pieceLength, (index + 1) * pieceLength);
  return Array.from({ length: pieces }, (_, index) => `${pieceAt(index)} `).join('');
}
