import { MasterReplies } from '../../src/net/protocol/masterMessages.ts';
import type { Control } from '../control/index.ts';
import { fishServer } from './fishServer.ts';
import { push, tellBalance } from './signedIn.ts';

const userOf = ({ userId }: Record<string, unknown>): number | undefined =>
  userId === undefined ? undefined : Number(userId);

const tournamentMessages = {
  open: MasterReplies.tournamentOpen,
  accepted: MasterReplies.tournamentAccepted,
  waiting: MasterReplies.tournamentWaiting,
  playing: MasterReplies.tournamentPlaying,
  cancelled: MasterReplies.tournamentCancelled,
  partner: MasterReplies.tournamentPartner,
};

/** What a test lets the master server say. Each order goes to everybody unless it names a `userId`. */
export const masterControls = {
  /** `{ do: "notice", message: "…", repeat: 1, isGameMessage: false }` */
  notice: (order, portal) =>
    push(portal, userOf(order), MasterReplies.notice, {
      message: order['message'] as string,
      repeat: Number(order['repeat'] ?? 1),
      isGameMessage: order['isGameMessage'] === true,
    }),
  /** `{ do: "achievement", title: "Sokha", detail: "caught a golden shark", reward: 5000 }` */
  achievement: (order, portal) =>
    push(portal, userOf(order), MasterReplies.achievement, {
      title: String(order['title']),
      detail: String(order['detail']),
      reward: Number(order['reward'] ?? 0),
      linkImage: (order['linkImage'] as string | undefined) ?? '',
    }),
  /** `{ do: "newLevel", userId: 1001, level: 5, award: 1000 }`; in a game its own server tells it: "levelUp". */
  newLevel: ({ userId, level, award }, portal) => {
    const id = Number(userId);
    portal.wallet.pay(id, Number(award));
    const balance = portal.masterBalance(id);
    const values = { userId: id, level: Number(level), award: Number(award), balance };
    return push(portal, id, MasterReplies.levelUp, values);
  },
  /** The account was opened on another phone. */
  kick: (order, portal) => push(portal, userOf(order), MasterReplies.otherSession, {}),
  /** Books the coins and tells the player, as after a payment. */
  recharge: ({ userId, amount }, portal) => {
    portal.wallet.pay(Number(userId), Number(amount));
    return tellBalance(portal, Number(userId));
  },
  /** The next sign-in at the "master" or "games" server fails. */
  refuse: ({ server }, portal) => portal.outcomes.order(`refuse ${server as string}`, true),
  /** `{ do: "tournament", type: "open", values: { … } }`; "server" needs no values. */
  tournament: (order, portal) => {
    if (order['type'] === 'server') {
      return push(portal, userOf(order), MasterReplies.tournamentServer, {
        ...fishServer(portal, 1),
        tournament: true,
      });
    }
    const message = tournamentMessages[order['type'] as keyof typeof tournamentMessages];
    return push(portal, userOf(order), message as never, (order['values'] ?? {}) as never);
  },
} satisfies Record<string, Control>;
