/*
 * Answers the web calls of the lucky wheel. Calls about one player go through `wheelOf`, which
 * needs a signed-in player and finds that player's `Wheel`, where turns, match and spins are kept;
 * the lists of winners belong to the whole portal. These functions hold no state and only read
 * arguments and shape replies. The app has to call `getUserInfo` before `Spin`, since that opens
 * the match and a spin without one is refused.
 */
import { LuckySpinApiKeys as Key } from '../../../src/net/protocol/luckySpin.ts';
import { successWith } from '../../api/ApiMethod.ts';
import type { ApiCall, ApiMethods } from '../../api/ApiMethod.ts';
import { numberArgument } from '../../api/arguments.ts';
import { signedIn } from '../../api/player.ts';
import { inPlayersLanguage } from '../../site/Localized.ts';
import { coins, dateText } from '../../site/say.ts';
import { cardAmount } from '../../site/topUp.ts';
import { slots } from './rules.ts';
import { refusals } from './texts.ts';
import { isOrdered, Wheel, winnersOf } from './Wheel.ts';

/** The table of turns shows what these numbers of prepaid cards bring. */
const DEPOSIT_ROWS = [1, 2, 5, 10, 25];

const wheelOf = (call: ApiCall): Wheel => Wheel.of(call.portal, signedIn(call));

function itemList(call: ApiCall) {
  // Leaves by `throw`, though the reply is built by `successWith`: the caller gets a message in
  // place of the list.
  if (isOrdered(call.portal, 'noItems')) throw successWith(inPlayersLanguage(refusals.closed, signedIn(call)));
  return {
    [Key.API_LIST_SPIN_ITEMS]: slots.map(({ type, id, value, name }) => ({
      [Key.API_LIST_ITEMS_TYPE]: type,
      [Key.API_LIST_ITEMS_ID]: id,
      [Key.API_LIST_ITEMS_VALUE]: value,
      [Key.API_LIST_ITEMS_NAME]: name,
    })),
  };
}

/** Without the year, as the rows are narrow. */
const shortDate = (date: Date): string => dateText(date).replace(/\/\d{4}/, '');

/**
 * Takes the list's name first and returns the method, so one body serves both tables of winners.
 */
const topList =
  (list: 'recent' | 'ofMonth') =>
  ({ portal }: ApiCall) => ({
    listUser: winnersOf(portal)[list].map((win) => ({
      NickName: win.name,
      Coin: win.coins,
      Time: shortDate(win.date),
    })),
  });

function history(call: ApiCall) {
  const length = numberArgument(call, 'PageLenght');
  // Pages count from 0: index 2 with a length of 10 starts at 20. A page past the end is an empty
  // list.
  const from = numberArgument(call, 'PageIndex') * length;
  // `toReversed` makes a copy. Reversing the wheel's own list would break the spin ids, which are
  // places in it.
  const spins = wheelOf(call)
    .spins.toReversed()
    .slice(from, from + length);
  return {
    list: spins.map((spin) => ({
      Bet: spin.choice?.name ?? '-',
      IsWin: spin.coins > 0,
      ItemResultAward: spin.code ?? coins(spin.coins),
      CreateDate: dateText(spin.date),
    })),
  };
}

export const luckySpinApi = {
  getUserInfo: (call) => wheelOf(call).userInfo(),
  GetListSpinItem: itemList,
  Spin: (call) => wheelOf(call).spin(numberArgument(call, 'ItemUserchoice'), numberArgument(call, 'MatchId')),
  BuySpin: (call) => wheelOf(call).buy(numberArgument(call, 'Turn')),
  GetDepositInfo: () => ({
    depositInfo: DEPOSIT_ROWS.map((cards) => ({ Coin: cards * cardAmount, SpinCount: cards })),
  }),
  GetTopUserRecent: topList('recent'),
  GetTopUserInMonth: topList('ofMonth'),
  GetListHistorySpin: history,
} satisfies ApiMethods;
