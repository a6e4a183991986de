import { Door } from '../../net/protocol/miniGames.ts';
import type { ResultCoin } from '../../net/protocol/miniGames.ts';

export interface Stake {
  userId: number;
  betId: number;
  coin: number;
}

const LOWEST_BIG_SUM = 11;
/** Percent of the matched stake that a winner gets, the stake included. */
const PAYOUT_PERCENT = 198;

export const sumOf = (values: readonly number[]): number => values.reduce((sum, value) => sum + value, 0);

export const doorOf = (dice: readonly number[]): number => (sumOf(dice) >= LOWEST_BIG_SUM ? Door.BIG : Door.SMALL);

export const stakedOn = (door: number, stakes: readonly Stake[]): number =>
  sumOf(stakes.filter(({ betId }) => betId === door).map(({ coin }) => coin));

/** One user's coins of a round. The sides are matched in the order of the stakes, so the latest ones come back. */
export function coinsOf(userId: number, stakes: readonly Stake[], dice: readonly number[]): ResultCoin {
  const matched = Math.min(stakedOn(Door.BIG, stakes), stakedOn(Door.SMALL, stakes));
  const room: Record<number, number> = { [Door.BIG]: matched, [Door.SMALL]: matched };
  const coins = { winCoin: 0, returnCoin: 0, loseCoin: 0 };
  for (const stake of stakes) {
    const taken = Math.min(stake.coin, room[stake.betId]!);
    room[stake.betId]! -= taken;
    if (stake.userId !== userId) continue;
    coins.returnCoin += stake.coin - taken;
    if (stake.betId === doorOf(dice)) coins.winCoin += Math.floor((taken * PAYOUT_PERCENT) / 100);
    else coins.loseCoin += taken;
  }
  return coins;
}
