import { IdWin } from '../../rules/mini/pokerHands.ts';
import { miniText } from '../MiniGameResources.ts';

const NAME_KEYS: Record<number, string> = {
  [IdWin.PAIR_BETTER_JACK]: 'mini_poker_key_pair',
  [IdWin.TWO_PAIR]: 'mini_poker_key_two_pair',
  [IdWin.THREE_KIND]: 'mini_poker_key_three_kind',
  [IdWin.STRAIGHT]: 'mini_poker_key_straight',
  [IdWin.FLUSH]: 'mini_poker_key_flush',
  [IdWin.FULL_HOUSE]: 'mini_poker_key_full_house',
  [IdWin.FOUR_KIND]: 'mini_poker_key_four_kind',
  [IdWin.STRAIGHT_FLUSH]: 'mini_poker_key_straight_flush',
  [IdWin.ROYAL_STRAIGHT_FLUSH]: 'mini_poker_key_royal_straight_flush',
};

export const MiniPokerWinNames = {
  IdWin,

  getName: (id: number): string => miniText(NAME_KEYS[id] ?? ''),

  /** Empty for an id that names no hand. */
  getTextTypeWin(id: number): string {
    return id in NAME_KEYS ? miniText('mini_poker_key_you_win', this.getName(id)) : '';
  },
};
