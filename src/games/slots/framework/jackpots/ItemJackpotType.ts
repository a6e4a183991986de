import { AppInfo } from '../../../../core/AppInfo.ts';
import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { jackpotNames } from '../../../../net/protocol/slots.ts';

const tooltipWith = (name: string): string => StringUtils.formatString(messageText('TooltipJackpot'), ` ${name}`);
const nameOf = (tier: number): string => jackpotNames[tier] ?? jackpotNames[ItemJackpotType.TYPE_ITEM_MINI];

/** The jackpot tiers, numbered as the servers number them. */
export const ItemJackpotType = {
  /** No tier. */
  TYPE_ITEM_NORMAL: -1,
  TYPE_ITEM_MINI: 0,
  TYPE_ITEM_MINOR: 1,
  TYPE_ITEM_MAJOR: 2,
  TYPE_ITEM_GRAND: 3,

  getType: (id: number): number => (id in jackpotNames ? id : ItemJackpotType.TYPE_ITEM_NORMAL),
  /** "MINI" to "GRAND". */
  getBgByType: (tier: number): string => nameOf(tier).toUpperCase(),
  /** The tooltip's text, with the tier's name in <b></b>. */
  getContentByType: (tier: number): string => tooltipWith(`<b>${nameOf(tier)}</b>`),
} as const;

/** The tooltip's text without markup. */
export const getStringJackpotById = (tier: number): string => tooltipWith(nameOf(tier));

/** The VIP lock record of a tier; undefined until the server has sent one. */
export const tierLock = (tier: number) => AppInfo.dataLockJackpot?.[jackpotNames[tier]!];

export const isTierLocked = (tier: number): boolean => tierLock(tier)?.Enable === false;
