import { overrideConfig } from '../config/ConfigPart.ts';
import type { ConfigRecord } from '../config/ConfigPart.ts';
import type { SocketName } from '../sockets/index.ts';
import type { Control } from './index.ts';

export const coreControls = {
  /** Lists the requests that nobody answered; `clear` empties the list. */
  unknown: ({ clear }, portal) => (clear ? portal.unknown.splice(0) : portal.unknown),
  seed: ({ seed }, portal) => portal.random.reseed(Number(seed)),
  /** The next result of a game: `{ do: "outcome", game: "416", outcome: {…} }`. */
  outcome: ({ game, outcome }, portal) => portal.outcomes.order(String(game), outcome),
  players: (_order, portal) =>
    portal.players.all().map((player) => ({ ...player, balance: portal.wallet.balance(player.id) })),
  balance: ({ userId, amount }, portal) => portal.wallet.set(Number(userId), Number(amount)),
  /**
   * Overrides keys of the configuration from the next page load on:
   * `{ do: "configure", app: { luckySpinConfig: { isEnableBetting: true } }, mini: {…} }`. `reset` drops earlier overrides.
   */
  configure: ({ app = {}, mini = {}, reset }, { overrides }) => {
    overrides.app = overrideConfig(reset ? {} : overrides.app, app as ConfigRecord);
    overrides.mini = overrideConfig(reset ? {} : overrides.mini, mini as ConfigRecord);
    return overrides;
  },
  /** Cuts every connection to a server: `{ do: "cut", server: "master" }`. */
  cut: ({ server }, _portal, sockets) => sockets.cut(server as SocketName),
} satisfies Record<string, Control>;
