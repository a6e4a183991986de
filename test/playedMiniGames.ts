import type { SocketName } from '../sandbox/sockets/index.ts';
import { GameId } from '../src/net/protocol/gameIds.ts';

/** The name of a mini game's server. */
export type MiniServer = Extract<SocketName, `mini${string}`>;

export interface PlayedMiniGame {
  id: number;
  /** Also its label. */
  name: MiniServer;
  icon: string;
  /** The buttons that place a stake. */
  main: RegExp;
  /** Results to order. */
  outcomes: unknown[];
}

/** How the random players play each mini game, by its folder in the local portal. */
export const playedMiniGames: Record<string, PlayedMiniGame> = {
  minislot: {
    id: GameId.MINI_SLOT,
    name: 'miniSlot',
    icon: 'iconSlot',
    main: /^miniSlotSpin$/,
    outcomes: ['manyLines', 'jackpot'],
  },
  minipoker: {
    id: GameId.MINI_POKER,
    name: 'miniPoker',
    icon: 'iconPoker',
    main: /^miniPokerSpin$/,
    outcomes: ['FLUSH', 'nothing'],
  },
  minitaixiu: {
    id: GameId.MINI_TAI_XIU,
    name: 'miniTaiXiu',
    icon: 'iconBigSmall',
    main: /^miniTaiXiu(BigField|Amount\d+)$/,
    outcomes: ['big', 'refund'],
  },
};
