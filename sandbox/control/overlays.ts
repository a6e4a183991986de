import { JSONKeys as Key } from '../../src/net/protocol/JSONKeys.ts';
import { RequestKeys } from '../../src/net/protocol/RequestKeys.ts';
import { chatLine } from '../gameServer/chatLine.ts';
import { GameRooms } from '../gameServer/GameRooms.ts';
import type { Control } from './index.ts';

/** What lies over a game. The master server's orders push the rest. */
export const overlayControls = {
  /** Another player writes in all open games: `{ do: "say", name: "Sokha", text: "Hello" }` */
  say: ({ name = 'Sokha', text }, portal) =>
    GameRooms.of(portal).broadcast(RequestKeys.SEND_CHAT, chatLine(String(name), String(text))),
  /** Everybody in a game reaches a level: `{ do: "levelUp", level: 5, coins: 1000 }` */
  levelUp: ({ level, coins }, portal) =>
    GameRooms.of(portal).broadcast(RequestKeys.LEVELUP_REWARD, {
      [Key.LEVEL_UP_LEVEL]: Number(level),
      [Key.LEVEL_UP_COIN]: Number(coins) / portal.moneyRate,
    }),
  /** The lobby's next refresh brings this: `{ do: "award", rewards: [{ Type: 0, Value: 500 }], level: 3 }` */
  award: ({ rewards, level }, portal) =>
    portal.outcomes.order('UserShowAwardBonus', { Award: rewards, Level: level ?? 0 }),
} satisfies Record<string, Control>;
