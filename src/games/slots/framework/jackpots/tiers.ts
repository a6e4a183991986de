import { AppInfo } from '../../../../core/AppInfo.ts';
import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';

/** The jackpots by number; -1 stands for none. */
export const tierNames = ['Mini', 'Minor', 'Major', 'Grand'] as const;

export const tierTooltip = (tier: number): string =>
  StringUtils.formatString(messageText('TooltipJackpot'), ` ${tierNames[tier]}`);

/** Whether the player's VIP level keeps a jackpot closed; nothing while that isn't known. */
export const tierLock = (tier: number) => AppInfo.dataLockJackpot?.[tierNames[tier]!];
