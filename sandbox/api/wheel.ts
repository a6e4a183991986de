import { createHash, randomUUID } from 'node:crypto';
import type { Player } from '../Players.ts';
import type { Portal } from '../Portal.ts';
import { siteOf } from '../site/Site.ts';
import { Refusal } from './ApiMethod.ts';
import type { ApiMethod } from './ApiMethod.ts';
import { numberArgument } from './arguments.ts';
import { signedIn } from './player.ts';

/** The slices of the prize wheel; type 0 is coins, 1 a gift code. */
const slices = [5_000, 10_000, 20_000, 50_000, 100_000, 200_000, 500_000, 1_000_000].map((Value, i) => ({
  Type: 0,
  ID: i + 1,
  Value,
  Name: `${Value / 1000}K`,
}));

interface Match {
  id: number;
  /** Decided before the player chooses; its digest is shown, the key afterwards. */
  winner: number;
  key: string;
}

interface Wheel {
  turns: number;
  match?: Match;
  won: { coins: number; date: Date }[];
}

export const wheelOf = (player: Player): Wheel => (player.notes['wheel'] ??= { turns: 5, won: [] }) as Wheel;

function newMatch(portal: Portal, wheel: Wheel): Match {
  const ordered = portal.outcomes.take('-1');
  const winner = typeof ordered === 'number' ? ordered : portal.random.between(1, slices.length);
  return (wheel.match = { id: portal.random.between(1, 1e9), winner, key: `${winner}-${randomUUID()}` });
}

const userInfo: ApiMethod = (call) => {
  const player = signedIn(call);
  const wheel = wheelOf(player);
  const match = newMatch(call.portal, wheel);
  return {
    MatchID: match.id,
    NickName: player.displayName,
    Coin: call.portal.wallet.balance(player.id),
    RemainSpinCount: wheel.turns,
    Md5: createHash('md5').update(match.key).digest('hex'),
    Avatar: player.avatar,
  };
};

const spin: ApiMethod = (call) => {
  const player = signedIn(call);
  const wheel = wheelOf(player);
  const { match } = wheel;
  if (match?.id !== numberArgument(call, 'MatchId')) throw new Refusal(2, 'This match is over');
  if (wheel.turns === 0) throw new Refusal(3, 'You have no turns left');
  wheel.turns--;
  wheel.match = undefined;
  const coins = slices.find(({ ID }) => ID === match.winner)?.Value ?? 0;
  call.portal.wallet.pay(player.id, coins);
  wheel.won.unshift({ coins, date: new Date() });
  return {
    WinItemID: match.winner,
    IsWin: true,
    AwardType: 0,
    Coin: call.portal.wallet.balance(player.id),
    RemainSpinCount: wheel.turns,
    Key: match.key,
  };
};

const topPlayers: ApiMethod = ({ portal }) => {
  return {
    listUser: siteOf(portal).neighbours.map(({ displayName }, i) => ({
      NickName: displayName,
      Coin: slices[(i * 3) % slices.length]?.Value,
      Time: new Date(Date.now() - i * 3_600_000).toLocaleString('en-GB'),
    })),
  };
};

export const wheelApi = {
  getUserInfo: userInfo,
  GetListSpinItem: () => slices,
  Spin: spin,
  GetDepositInfo: () => ({
    depositInfo: [1, 5, 10].map((dollars) => ({ Coin: dollars * 1_000_000, SpinCount: dollars })),
  }),
  GetTopUserRecent: topPlayers,
  GetTopUserInMonth: topPlayers,
  GetListHistorySpin: (call) => wheelOf(signedIn(call)).won.map(({ coins, date }) => ({ Coin: coins, Date: date })),
} satisfies Record<string, ApiMethod>;
