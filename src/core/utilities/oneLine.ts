/** A longer line would need a texture wider than phones can make. */
const MAX_LENGTH = 200;

/** A received chat line or notice as it may be drawn: without line breaks, and cut to a length. */
export function oneLine(text: string): string {
  const letters = Array.from(text.replace(/[\r\n]+/g, ' '));
  return letters.length > MAX_LENGTH ? `${letters.slice(0, MAX_LENGTH - 1).join('')}…` : letters.join('');
}
