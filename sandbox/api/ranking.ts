import type { Player } from '../Players.ts';
import type { Portal } from '../Portal.ts';
import { siteOf } from '../site/Site.ts';
import type { ApiMethods } from './ApiMethod.ts';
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

export const rankingApi = {
  EventBoxTop: ({ portal }) => rank(portal, 10),
  GetTopPoket: (call) => rank(call.portal, numberArgument(call, 'GetTop')),
  GetTopPoketVip: (call) => rank(call.portal, numberArgument(call, 'Top')),
  VipTopPointMonth: (call) => rank(call.portal, numberArgument(call, 'Top')),
  GetUsersOnlineApi: (call) => {
    const from = numberArgument(call, 'PageIndex');
    return rank(call.portal, Infinity).slice(from, from + numberArgument(call, 'PageSize'));
  },
} satisfies ApiMethods;
