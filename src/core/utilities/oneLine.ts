import { GlobalConstants } from '../GlobalConstants.ts';

/** A longer line in one piece would need a texture wider than phones can make. */
const MAX_LENGTH = 200;
/** For notices, which are drawn in pieces, and for chats, which wrap their lines. */
export const LONG_LINE = GlobalConstants.MaxChatLen;

/** A received text as it may be drawn: without line breaks, and cut to a length. */
export function oneLine(text: string, longest = MAX_LENGTH): string {
  const letters = Array.from(text.replace(/[\r\n]+/g, ' '));
  return letters.length > longest ? `${letters.slice(0, longest - 1).join('')}…` : letters.join('');
}
