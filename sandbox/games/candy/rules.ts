import { candyWire } from '../../../src/net/protocol/candy.ts';
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { SentBy } from '../../../src/net/protocol/slots.ts';
import type { Board } from '../../../src/rules/slots/board.ts';
import type { Candy } from '../../../src/rules/slots/candy/CandyCascadeStep.ts';
import { CandyConstants as C } from '../../../src/rules/slots/candy/CandyConstants.ts';
import { candyCode } from '../../../src/rules/slots/candy/CandyGrid.ts';
import type { Outcome, SlotPlayer, SlotRules } from '../../gameServer/slots/SlotRules.ts';
import { randomBoard, specialsOn } from './boards.ts';
import { cases, jackpotCandies } from './cases.ts';
import { playCascade } from './playCascade.ts';
import type { Cascade } from './playCascade.ts';
import * as tuning from './tuning.ts';

export interface CandyOutcome extends Outcome {
  cascade: Cascade;
  coinPerItem: number;
  /** Bonus turns left after this result. */
  bonusTurns: number;
  /** Specials of the last board that this one has kept. */
  held: Candy[];
}

export interface CandyPlayer extends SlotPlayer {
  lastBoard?: Board;
  bonusTurns?: number;
  /** A test's order for the length of the next run. */
  runLength?: number | undefined;
}

const isPaid = ({ series, open }: CandyPlayer): boolean => !series && !open;

/** In free spins the specials that the last cascade has left stay in their cells. */
const keptSpecials = ({ series, open, lastBoard }: CandyPlayer): Candy[] =>
  series && !open && lastBoard ? specialsOn(lastBoard) : [];

const bombsOn = (board: Board): number => specialsOn(board).filter((candy) => candy[3] === C.TYPE_COLOR_BOMB).length;

function bonusTurnsAfter(player: CandyPlayer, { hasCombination }: Cascade): number {
  if (player.bonusTurns) return player.bonusTurns - 1;
  return isPaid(player) && hasCombination ? tuning.BONUS_TURNS : 0;
}

export type SentByCandy = SentBy<typeof candyWire>;

export const rules: SlotRules<SentByCandy, CandyOutcome, CandyPlayer> = {
  gameId: GameId.CANDY,
  wire: candyWire,
  jackpots: tuning.jackpots,
  cases,

  isBet: ({ bm }) => tuning.levels.includes(bm),
  stakeOf: ({ bm }) => bm * tuning.STAKE_FACTOR,

  deal(random, player) {
    const isJackpot = isPaid(player) && random.chance(tuning.JACKPOT_CHANCE);
    return randomBoard(random, isJackpot ? jackpotCandies : keptSpecials(player));
  },

  read(board, { bm }, player, random) {
    const cascade = playCascade(board, random);
    const coinPerItem = bm * (player.bonusTurns ? tuning.BONUS_FACTOR : 1);
    const bonusTurns = bonusTurnsAfter(player, cascade);
    return {
      board,
      cascade,
      coinPerItem,
      bonusTurns,
      goesOn: bonusTurns > 0,
      // An ordered board need not have kept them.
      held: keptSpecials(player).filter(([row, column, color, kind]) => board[column]![row] === candyCode(color, kind)),
      wins: cascade.removed > 0 ? [{ sbid: 0, wcoin: coinPerItem * cascade.removed }] : [],
      freeSpins: cascade.rounds >= tuning.FREE_SPIN_ROUNDS ? (player.runLength ?? tuning.FREE_SPINS) : 0,
      jackpot: isPaid(player) && bombsOn(board) >= jackpotCandies.length,
    };
  },

  extras({ cascade, coinPerItem, bonusTurns, held, freeSpins }, player) {
    player.lastBoard = cascade.last;
    player.bonusTurns = bonusTurns;
    if (freeSpins > 0) player.runLength = undefined;
    const { steps, removed: multiplier } = cascade;
    return { steps, multiplier, coinPerItem, bonusTurns, heldCells: held, freeSpinsWon: freeSpins };
  },
};
