import type { Player } from '../Players.ts';
import type { Portal } from '../Portal.ts';
import { siteOf } from '../site/Site.ts';
import { argument } from './ApiMethod.ts';
import type { ApiMethod } from './ApiMethod.ts';
import { numberArgument } from './arguments.ts';

/** The richest first. */
function richest(portal: Portal, count: number): Player[] {
  const coins = ({ id }: Player): number => portal.wallet.balance(id);
  const players = new Set([...portal.players.all(), ...siteOf(portal).neighbours]);
  return [...players].toSorted((a, b) => coins(b) - coins(a)).slice(0, count);
}

const rank = (portal: Portal, count: number) =>
  richest(portal, count).map((player, i) => ({
    Rank: i + 1,
    UserID: player.id,
    NickName: player.displayName,
    Avatar: player.avatar,
    Vip: player.vip,
    Coin: portal.wallet.balance(player.id),
  }));

const start = Date.now();

/** The four jackpots, the smallest first. They grow as long as the portal runs. */
const jackpots = (): number[] =>
  [500_000, 5_000_000, 50_000_000, 500_000_000].map(
    (least) => least + Math.floor(((Date.now() - start) / 1000) * (least / 50_000)),
  );

const winners: ApiMethod = ({ portal }) => ({
  ArrListTop: richest(portal, 5).map(({ displayName }, i) => ({
    NickName: displayName,
    WinCoin: (jackpots()[i % 3] ?? 0) - i * 1000,
    JackpotType: (i % 3) + 1,
  })),
});

export const rankingApi = {
  EventBoxTop: ({ portal }) => rank(portal, 10),
  GetTopPoket: (call) => rank(call.portal, numberArgument(call, 'GetTop')),
  GetTopPoketVip: (call) => rank(call.portal, numberArgument(call, 'Top')),
  VipTopPointMonth: (call) => rank(call.portal, numberArgument(call, 'Top')),
  GetUsersOnlineApi: (call) => {
    const from = numberArgument(call, 'PageIndex');
    return rank(call.portal, Infinity).slice(from, from + numberArgument(call, 'PageSize'));
  },
  Jackpot2GetAllCoin: jackpots,
  Jackpot2GetAllTop: winners,
  GetInfoJackPot: () => jackpots().map((Coin, i) => ({ JackpotType: i + 1, Coin })),
  VipJackPotGame: (call) => ({ GameId: argument(call, 'GameId'), Coin: jackpots()[2] }),
} satisfies Record<string, ApiMethod>;
