import type { HeartBonus, RatedBoard } from '../../../src/net/protocol/diamond.ts';
import { boardToTexts } from '../../../src/rules/slots/board.ts';
import type { Board, Cell } from '../../../src/rules/slots/board.ts';
import { cellsWhere, HEART, heartGroups, triggerHearts } from '../../../src/rules/slots/hearts.ts';
import type { Random } from '../../Random.ts';
import { BONUS_TURNS, chances, heartRates, REELS, ROWS, weights } from './tuning.ts';

/** What a test can order for a turn. */
export type TurnCase = 'no heart' | 'new heart' | 'full grid';

const fillers = Object.keys(weights).map(Number);

/** The hearts of each row that opens the bonus move together in its middle. Returns their `values` there, 0 elsewhere. */
export function gatheredHearts(board: Board, values: Board): number[][] {
  const gathered = REELS.map(() => ROWS.map(() => 0));
  for (const row of ROWS) {
    const hearts = triggerHearts(board).filter((cell) => cell.row === row);
    const first = Math.floor((REELS.length - hearts.length) / 2);
    hearts.forEach(({ reel }, index) => (gathered[first + index]![row] = values[reel]![row]!));
  }
  return gathered;
}

/** One heart bonus. A heart stays where it lands and gives all turns back. */
export class HeartRound {
  turn = 0;
  private _turnsLeft = BONUS_TURNS;
  /** 0 where no heart stands. */
  private readonly _rates: number[][];
  private _symbols: Board;

  constructor(
    private readonly _random: Random,
    trigger: { board: Board; rates: Board },
    private readonly _stake: number,
  ) {
    this._rates = gatheredHearts(trigger.board, trigger.rates);
    this._symbols = this._dealSymbols();
  }

  get isOver(): boolean {
    return this._turnsLeft === 0;
  }

  get win(): number {
    return this._rates.flat().reduce((sum, rate) => sum + rate, 0) * this._stake;
  }

  get grid(): RatedBoard {
    return { tr: boardToTexts(this._symbols), rates: boardToTexts(this._rates) };
  }

  get answer(): HeartBonus {
    return {
      ...this.grid,
      turn: this.turn,
      migp: this._turnsLeft,
      swap: this.turn === 0 ? boardToTexts(this._rates.map((rates) => rates.map(Math.sign))) : [],
      lock: heartGroups(this._symbols).map((group) => group.map(({ row, reel }) => `${row},${reel}`)),
      win: this.isOver ? this.win : 0,
    };
  }

  playTurn(order?: TurnCase): void {
    const free = cellsWhere(this._rates, (rate) => rate === 0);
    const landed = this._landing(free, order);
    for (const { reel, row } of landed) this._rates[reel]![row] = this._random.pick(heartRates);
    this._symbols = this._dealSymbols();
    this.turn++;
    if (landed.length === free.length) this._turnsLeft = 0;
    else this._turnsLeft = landed.length > 0 ? BONUS_TURNS : this._turnsLeft - 1;
  }

  private _landing(free: Cell[], order?: TurnCase): Cell[] {
    if (order === 'no heart') return [];
    if (order === 'new heart') return [this._random.pick(free)];
    if (order === 'full grid') return free;
    return free.filter(() => this._random.chance(chances.bonusHeart));
  }

  private _dealSymbols(): Board {
    return this._rates.map((rates) => rates.map((rate) => (rate > 0 ? HEART : this._random.pick(fillers))));
  }
}
