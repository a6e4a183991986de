import { AppInfo } from '../../../../core/AppInfo.ts';
import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { jackpotNames } from '../../../../net/protocol/slots.ts';

export const tierTooltip = (tier: number): string =>
  StringUtils.formatString(messageText('TooltipJackpot'), ` ${jackpotNames[tier]}`);

/** Whether the player's VIP level keeps a jackpot closed; nothing while that isn't known. */
export const tierLock = (tier: number) => AppInfo.dataLockJackpot?.[jackpotNames[tier]!];
