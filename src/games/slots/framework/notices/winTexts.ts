import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';

export interface WinKind {
  /** Key of the line's text. */
  text: string;
  /** Wins of bonus games and free spins go to the upper list. */
  isSpecial?: boolean;
}

export const winKinds: Record<number, WinKind> = {
  1: { text: 'MessageWinMiniGameNotify', isSpecial: true },
  2: { text: 'MessageWinFreeGameNotify', isSpecial: true },
  3: { text: 'MessageWinNotify' },
  4: { text: 'MessageWinNotify' },
  5: { text: 'MessageWinNotify' },
};

/** Colours of the lines, by kind of win. */
export const winColors: Record<number, string> = {
  1: '#ff5d00',
  2: '#1dff00',
  3: '#00bbff',
  4: '#42f4a7',
  5: '#edd607',
};

/** The same with bonus games in green and free spins in orange. */
export const swappedWinColors: Record<number, string> = { ...winColors, 1: '#1dff00', 2: '#ff5d00' };

export const winText = (key: string, ...values: string[]): string =>
  StringUtils.formatString(messageText(key), ...values);
