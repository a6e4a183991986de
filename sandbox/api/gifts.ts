import type { Written } from '../../src/net/protocol/json.ts';
import type { dailyGifts } from '../../src/net/protocol/webApi.ts';
import type { Player } from '../Players.ts';
import { today } from '../site/days.ts';
import { Refusal } from './ApiMethod.ts';
import type { ApiCall, ApiMethods } from './ApiMethod.ts';
import { signedIn } from './player.ts';

/** Coins for each day in a row; a missed day starts anew. */
const days = [20_000, 40_000, 60_000, 80_000, 100_000, 150_000, 300_000];

interface DailyNotes {
  /** Days in a row, the last one taken included. */
  count: number;
  lastDay: number;
}

function daily(player: Player): DailyNotes {
  const notes = (player.notes['daily'] ??= { count: 0, lastDay: 0 }) as DailyNotes;
  if (notes.lastDay < today() - 1) notes.count = 0;
  return notes;
}

const dailyBonus = (call: ApiCall): Written<typeof dailyGifts> => {
  const { count, lastDay } = daily(signedIn(call));
  return {
    Day: (count % days.length) + 1,
    IsReceived: lastDay === today(),
    ListBonus: days.map((Coin, i) => ({ ID: i + 1, Day: i + 1, Coin })),
  };
};

const takeDailyBonus = (call: ApiCall) => {
  const player = signedIn(call);
  const notes = daily(player);
  if (notes.lastDay === today()) throw new Refusal(2, 'Come back tomorrow');
  const coins = days[notes.count % days.length] ?? 0;
  Object.assign(notes, { count: notes.count + 1, lastDay: today() });
  call.portal.wallet.pay(player.id, coins);
  return { Coin: coins, GoldReal: call.portal.wallet.balance(player.id) };
};

/** A coin gift for every day that the player comes back. */
export const giftsApi = {
  GetInfoOfUserBonusDailyDay: dailyBonus,
  EventDailyBonusGetList: dailyBonus,
  BonusDailyDay: takeDailyBonus,
  EventDailyBonusReceive: takeDailyBonus,
  BonusNewUserWillAward: () => ({ Coin: 5_000_000 }),
  EventFreeSpin: () => null,
  ShowListAward: () => [],
} satisfies ApiMethods;
