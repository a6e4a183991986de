import { TicketOffice } from '../../sandbox/games/jackpot/TicketOffice.ts';
import { AppInfo } from '../../src/core/AppInfo.ts';
import { PreLoaderConfig } from '../../src/core/PreLoaderConfig.ts';
import { GameId } from '../../src/net/protocol/gameIds.ts';
import { JackpotCommand, JackpotWireKeys as Key } from '../../src/net/protocol/jackpot.ts';
import type { TierRecord } from '../../src/net/protocol/jackpot.ts';
import { JSONKeys } from '../../src/net/protocol/JSONKeys.ts';
import { RequestKeys } from '../../src/net/protocol/RequestKeys.ts';
import type { OtherServer, OtherServers } from './OtherServer.ts';

type Body = Record<string, unknown>;

/** Changes the ticket game's own messages, or leaves them out. */
const changing = (change: (body: Body) => Body | undefined): OtherServer => ({
  json(frame, server) {
    const [controllerId, actionId, { [JSONKeys.C]: name, [JSONKeys.P]: body }] = frame;
    const isOwn = server === 'games' && AppInfo.GameInfo.gameId === GameId.JACKPOT && name === RequestKeys.GAME;
    if (!isOwn) return [frame];
    const changed = change(body as Body);
    return changed ? [[controllerId, actionId, { [JSONKeys.C]: name, [JSONKeys.P]: changed }]] : [];
  },
});

const STEPS = ['Jackpot2UpdateJackpotType', 'Jackpot2OpenCard'];

/** Servers of the jackpot tickets. */
export const ticketServers = {
  'end a draw with its last coin': (bench) =>
    changing((body) => {
      if (body[JSONKeys.COMMAND] === JackpotCommand.END_MATCH_JACKPOT) return undefined;
      if (body[JSONKeys.COMMAND] !== JackpotCommand.OPEN_ITEM) return body;
      const { draw, last } = bench.portal.players.get(bench.player)!.notes['jackpot'] as { draw?: object; last?: Body };
      return { ...(!draw && last), ...body, [Key.JACKPOT_IS_END]: !draw };
    }),
  'tell nothing of a draw that was left before its tier is chosen again': ({ portal }) => {
    const office = TicketOffice.of(portal);
    const [tell, choose] = [office.ticket.bind(office), office.chooseTier.bind(office)];
    office.ticket = (player) => ({
      ...tell(player),
      [Key.JACKPOT_OPEN_DRAW]: undefined,
      [Key.JACKPOT_LAST_DRAW]: undefined,
    });
    office.chooseTier = (player, tierId) => {
      const { [Key.JACKPOT_OPENED_ITEMS]: opened = [], ...tier } = tell(player)[Key.JACKPOT_OPEN_DRAW] ?? {};
      return opened.length > 0 ? (tier as TierRecord) : choose(player, tierId);
    };
    return {};
  },
  'write a digest as a list': () =>
    changing(({ ArrMD5, ...body }) => (ArrMD5 === undefined ? body : { ...body, ArrMD5: [ArrMD5] })),
  'write what a ticket message holds into a record': () =>
    changing(({ [JSONKeys.COMMAND]: cmd, ...fields }) => ({
      [JSONKeys.COMMAND]: cmd,
      [JSONKeys.JACKPOT_DATA]: fields,
    })),
  'let tickets be played through the web API, and answer each step with the code 0': () => {
    // The app has loaded its configuration already, so the switch is set there and not in the portal.
    Object.assign(PreLoaderConfig.jackpotWsConfig!, { isUseGameServer: false });
    return { reply: (reply, method) => (STEPS.includes(method) ? { ...(reply as object), Code: 0 } : reply) };
  },
} satisfies OtherServers;
