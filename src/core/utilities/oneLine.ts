import { GlobalConstants } from '../GlobalConstants.ts';
import { textStart } from './textStart.ts';

/** In letters. A longer line in one piece would need a texture wider than phones can make. */
export const LONGEST_PIECE = 200;
/** For notices, which are drawn in pieces, and for chats, which wrap their lines. */
export const LONG_LINE = GlobalConstants.MaxChatLen;

/** A received text as it may be drawn: without line breaks, and cut to a length. */
export function oneLine(text: string, longest = LONGEST_PIECE): string {
  const line = text.replace(/[\r\n]+/g, ' ');
  return line.length > longest ? `${textStart(line, longest - 1)}…` : line;
}
