import type { SocketName } from '../../sandbox/sockets/index.ts';
import { JSONKeys, JSONKeysCore } from '../../src/net/protocol/JSONKeys.ts';
import {
  MiniEvents,
  MiniSlotEvents,
  SpinEvents,
  TaiXiuEvents,
  TaiXiuRequests,
} from '../../src/net/protocol/miniGames.ts';
import { RequestKeys } from '../../src/net/protocol/RequestKeys.ts';
import { SystemAction, VariableKeys } from '../../src/net/protocol/rooms.ts';
import type { Frame, OtherServer, OtherServers } from './OtherServer.ts';

type Body = Record<string, unknown>;

const command = (name: string, body: Body): Frame => [
  JSONKeysCore.EXTENSIONS_CONTROLLER_ID,
  0,
  { [JSONKeys.C]: name, [JSONKeys.P]: body },
];
const say = (body: Body): Frame => command(RequestKeys.GAME, body);

/** Changes what the mini games' servers say in their own messages. */
const inMiniGames = (change: (body: Body, server: SocketName) => Frame[]): OtherServer => ({
  json([controllerId, actionId, content], server) {
    const isOwn = server.startsWith('mini') && content[JSONKeys.C] === RequestKeys.GAME;
    return isOwn ? change(content[JSONKeys.P] as Body, server) : [[controllerId, actionId, content]];
  },
});

/** Changes one kind of the mini games' messages. */
const inMessages = ({ cmd }: { cmd: number }, change: (body: Body) => Frame[], only = 'mini'): OtherServer =>
  inMiniGames((body, server) => (body['cmd'] === cmd && server.startsWith(only) ? change(body) : [say(body)]));

const { bettingTime, myBet } = TaiXiuEvents;

/** Servers of the mini games. */
export const miniGameServers = {
  'tell the balance of a mini game as all games do': (bench) =>
    inMiniGames(({ coin, ...body }, server) => {
      if (coin === undefined) return [say(body)];
      const news = { r: 1, u: bench.player, vl: [[VariableKeys.COIN, 0, coin]] };
      const balance: Frame = [JSONKeysCore.SYSTEM_CONTROLLER_ID, SystemAction.USER_VARIABLES, news];
      return server === 'miniTaiXiu' ? [balance, say(body)] : [say(body), balance];
    }),
  'tell the rounds of a mini game as all games do': () =>
    inMessages(
      bettingTime,
      ({ matchId, ...body }) => [command(RequestKeys.UPDATE_MATCHID, { [VariableKeys.MATCH_ID]: matchId }), say(body)],
      'miniTaiXiu',
    ),
  'refuse in a mini game as all games do': () =>
    inMessages(MiniEvents.refusal, ({ msg }) => [command(RequestKeys.ERRROR, { msg })]),
  'answer a bet in a mini game under its own number': () =>
    inMessages(myBet, (body) => [say({ ...body, cmd: TaiXiuRequests.bet.cmd })], 'miniTaiXiu'),
  'write the reels of the mini slot with blanks, and more of them than it has': () =>
    inMessages(
      MiniSlotEvents.result,
      ({ turnResult, ...body }) => {
        const reels = (turnResult as string[]).map((reel) => reel.replaceAll(',', ', '));
        return [say({ ...body, turnResult: [...reels, ''] })];
      },
      'miniSlot',
    ),
  'tell neither winners nor past rounds in mini games': () =>
    inMiniGames((body) =>
      body['cmd'] === MiniEvents.rank.cmd || body['cmd'] === SpinEvents.history.cmd ? [] : [say(body)],
    ),
} satisfies OtherServers;
