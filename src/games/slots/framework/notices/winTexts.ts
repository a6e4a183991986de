import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';

/** How a win is told, by its kind. */
export interface WinKind {
  color: string;
  text: string;
  /** Bonus games and free spins have a list of their own. */
  isSpecial?: boolean;
}

export const winKinds: Record<number, WinKind> = {
  1: { color: '#ff5d00', text: 'MessageWinMiniGameNotify', isSpecial: true },
  2: { color: '#1dff00', text: 'MessageWinFreeGameNotify', isSpecial: true },
  3: { color: '#00bbff', text: 'MessageWinNotify' },
  4: { color: '#42f4a7', text: 'MessageWinNotify' },
  5: { color: '#edd607', text: 'MessageWinNotify' },
};

const longestName = 8;

export const shortName = (nickName: string): string =>
  nickName.length > longestName ? `${nickName.slice(0, longestName - 1)}...` : nickName;

export const winText = (key: string, ...values: string[]): string =>
  StringUtils.formatString(messageText(key), ...values);
