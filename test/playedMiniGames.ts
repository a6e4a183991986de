import { GameId } from '../src/net/protocol/gameIds.ts';

/** How the random players play each mini game, by its folder in the local portal. */
export const playedMiniGames = {
  minislot: {
    id: GameId.MINI_SLOT,
    name: 'miniSlot',
    icon: 'iconSlot',
    /** The buttons that place a stake. */
    main: /^miniSlotSpin$/,
    /** Results to order. */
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
} as const;

export type PlayedMiniGame = (typeof playedMiniGames)[keyof typeof playedMiniGames];
