import { AppInfo } from '../../../../core/AppInfo.ts';
import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { jackpotNames } from '../../../../net/protocol/slots.ts';

/** "MINI" to "GRAND". */
export const tierTitle = (tier: number): string => jackpotNames[tier]!.toUpperCase();

/** With `bold` the tier's name stands in <b></b>. */
export function tierTooltip(tier: number, bold = false): string {
  const name = bold ? `<b>${jackpotNames[tier]}</b>` : jackpotNames[tier];
  return StringUtils.formatString(messageText('TooltipJackpot'), ` ${name}`);
}

/** The VIP lock record of a tier; undefined until the server has sent one. */
export const tierLock = (tier: number) => AppInfo.dataLockJackpot?.[jackpotNames[tier]!];

/** Servers write a closed tier as 0, false, "0" or "". */
export function isTierLocked(tier: number): boolean {
  const lock = tierLock(tier);
  return lock !== undefined && Number(lock.Enable) === 0;
}
