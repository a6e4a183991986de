import type { WalkPick, WalkStart, WalkTotals } from '../../../src/net/protocol/indian.ts';
import { boardFromTexts, boardToTexts } from '../../../src/rules/slots/board.ts';
import { Arrow, BOARD_SIZE, CARD_COUNT, cellAfter, isOnBoard, START_CELL } from '../../../src/rules/slots/boardWalk.ts';
import { indianSymbols } from '../../../src/rules/slots/columnChoice.ts';
import type { Random } from '../../Random.ts';
import { boardRates, FREE_SPINS_ON_BOARD } from './pays.ts';

/** The symbols of a board, for every cell but the token's; 0 is an empty cell. */
const PRIZES = [1, 2, 2, 2, 3, 3, 4, 4, 5, 5, 5, 6, 6, 6, 7, 7, 7, 8, 8, 8, 0, 0, 0, 0];
/** The board of an ordered walk: coins above the token and a scatter to its left. */
const FIXED_BOARD = ['5,1,6,7,0', '2,8,0,5,4', '6,3,7,2,0', '4,5,2,8,0', '7,0,3,6,8'];

function dealBoard(random: Random): number[][] {
  const cells = random.shuffle(PRIZES).toSpliced(START_CELL.column * BOARD_SIZE + START_CELL.row, 0, 0);
  return Array.from({ length: BOARD_SIZE }, (_, column) => cells.slice(column * BOARD_SIZE, (column + 1) * BOARD_SIZE));
}

/** One bonus game. Each cell pays once, and an arrow that leads off the board ends the game. */
export class Walk {
  readonly totals: WalkTotals = { wcoin: 0, fs: 0, ied: false };

  private readonly _board: number[][];
  private _cell = START_CELL;
  private _isFirstPick = true;

  /** `_ordered` holds the arrows that the picked cards will show. */
  constructor(
    private readonly _random: Random,
    private readonly _coins: number,
    private readonly _ordered?: number[],
  ) {
    this._board = _ordered ? boardFromTexts(FIXED_BOARD) : dealBoard(_random);
  }

  get state(): WalkStart {
    return { micoin: this._coins, rd: boardToTexts(this._board), ing: { ...this._cell, ...this.totals } };
  }

  pick(card: number): Pick<WalkPick, 'rd' | 'iid'> {
    const arrows = this._dealArrows(card);
    const next = cellAfter(this._cell, arrows[card]!);
    if (isOnBoard(next)) this._cell = next;
    else this.totals.ied = true;
    return { rd: arrows, iid: this._collect() };
  }

  /** No card of the first pick ends the game. */
  private _dealArrows(card: number): number[] {
    const possible = Object.values(Arrow).filter((arrow) => !this._isFirstPick || arrow !== Arrow.down);
    this._isFirstPick = false;
    const arrows: number[] = this._random.shuffle(possible).slice(0, CARD_COUNT);
    return arrows.with(card, this._ordered?.shift() ?? arrows[card]!);
  }

  private _collect(): number {
    const column = this._board[this._cell.column]!;
    const symbol = column[this._cell.row]!;
    column[this._cell.row] = 0;
    if (symbol === indianSymbols.scatter) this.totals.fs += FREE_SPINS_ON_BOARD;
    else if (symbol > 0) this.totals.wcoin += (boardRates[symbol] ?? 1) * this._coins;
    return symbol;
  }
}
