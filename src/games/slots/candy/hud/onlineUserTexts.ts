const THOUSAND = 1000;
const MILLION = 1_000_000;

/** "1k" or "2.35M"; nothing up to a thousand. */
export function shortCoins(coins: number): string {
  if (coins >= MILLION) return `${(coins / MILLION).toFixed(2)}M`;
  return coins > THOUSAND ? `${Math.floor(coins / THOUSAND)}k` : '';
}

const longestLine = 64;
const pieceLength = 12;

/** A chat line cut to fit a bubble. A line without blanks is broken into pieces, so that it can wrap. */
export function bubbleText(line: string): string {
  const letters = Array.from(line);
  const isLong = letters.length >= longestLine;
  if (line.includes(' ')) return isLong ? `${letters.slice(0, longestLine).join('')}...` : line;
  if (letters.length <= pieceLength) return line;
  const pieces = isLong ? 4 : Math.min(Math.floor(letters.length / pieceLength) + 1, 5);
  const pieceAt = (index: number): string => letters.slice(index * pieceLength, (index + 1) * pieceLength).join('');
  return Array.from({ length: pieces }, (_, index) => `${pieceAt(index)} `).join('');
}
