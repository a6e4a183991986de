import { configureGame, playersOf } from '../../control/helpers.ts';
import type { Control } from '../../control/index.ts';
import { TicketOffice } from './TicketOffice.ts';

/**
 * Results are ordered with `{ do: "outcome", game: "407", outcome: NAME }`: the names of `scripts` in `rules.ts`,
 * "refuseTier" and "refuseCoin".
 */
export const jackpotControls = {
  /** `{ do: "jackpotPlayer", tickets: 0, vip: 3 }`, for one `userId` or for everybody. */
  jackpotPlayer({ userId, tickets, vip }, portal) {
    for (const player of playersOf(portal, userId)) {
      if (typeof tickets === 'number') TicketOffice.of(portal).setTickets(player, tickets);
      if (typeof vip === 'number') player.vip = vip;
    }
  },
  /** From the next page load on: `{ do: "jackpotMode", mode: "socket" | "page" | "service" }`. */
  jackpotMode: ({ mode }, portal) =>
    configureGame(portal, 'jackpotWsConfig', { isUseGameServer: mode === 'socket', isUseWS: mode === 'service' }),
} satisfies Record<string, Control>;
