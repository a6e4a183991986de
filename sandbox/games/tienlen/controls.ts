import { TienLenReplies as Replies } from '../../../src/net/protocol/tienlen/messages.ts';
import type { Control } from '../../control/index.ts';
import type { CardServer, Session } from './server/CardServer.ts';
import { sendInvitation } from './server/invitations.ts';
import { Tournament } from './server/Tournament.ts';
import type { TourPlan } from './server/Tournament.ts';
import { World } from './server/World.ts';
import type { Pace } from './server/World.ts';

interface Push {
  what: string;
  /** Without it, everybody who is logged in gets the message. */
  userId?: number;
  text?: string;
  repeat?: number;
  /** A chat code. */
  code?: number;
}

/** From a simulated player at the first table with a free seat. */
function inviteTo(server: CardServer, session: Session): void {
  const table = [...server.tables.values()].find(({ isListed, freePositions }) => isListed && freePositions.length > 0);
  if (table) sendInvitation(session, table.seats[0]!.member, table);
}

const PUSHES: Record<string, ((session: Session, push: Push) => void) | undefined> = {
  invite: (session) => inviteTo(session.server, session),
  inviteOtherServer: (session) =>
    inviteTo(
      session.server.world.servers.find((one) => one !== session.server)!,
      session,
    ),
  broadcast: ({ connection }, { text = 'Welcome to Tien Len!', repeat = 0 }) =>
    connection.send(Replies.broadcast, { text, repeat }),
  error: ({ connection }, { text = 'Something went wrong.' }) => connection.send(Replies.error, { text }),
  chat({ server, member }, { code = 150 }) {
    const table = server.tableOf(member.id);
    const bot = table?.seats.find((seat) => seat.member.isBot);
    if (bot) table?.chat(bot.member.id, code, member.id);
  },
  kickIdle: ({ connection }) => connection.send(Replies.kickIdle, {}),
  otherSession: (session) => session.server.throwOut(session),
  noLobbyUsers: ({ server }) => server.world.portal.outcomes.order('tienlen noLobbyUsers', true),
};

/** Hands are ordered as outcomes of the game 444: see `server/orders.ts`. */
export const tienLenControls = {
  /** `{ do: "tienLenPush", what: "broadcast", text: "Hello" }`. An unknown `what` answers with those there are. */
  tienLenPush(order, portal) {
    const push = order as unknown as Push;
    const send = PUSHES[push.what];
    if (!send) return Object.keys(PUSHES);
    const sessions = World.of(portal).sessions.filter(({ member }) => member.id === (push.userId ?? member.id));
    for (const session of sessions) send(session, push);
    return sessions.length;
  },

  /** `{ do: "tienLenPace", think: 0.2, start: 1, pause: 2, quiet: true }`, in seconds. */
  tienLenPace: ({ do: _name, ...pace }, portal) => Object.assign(World.of(portal).pace, pace as Partial<Pace>),

  /** `{ do: "tienLenTour", join: 10, round: 120, pause: 20, ranks: [1, 2, 3] }`. False while another one runs. */
  tienLenTour(order, portal) {
    const world = World.of(portal);
    if (world.tournament && !world.tournament.isOver) return false;
    world.tournament = new Tournament(world, { join: 10, round: 120, pause: 20, ...(order as Partial<TourPlan>) });
    return true;
  },
} satisfies Record<string, Control>;
