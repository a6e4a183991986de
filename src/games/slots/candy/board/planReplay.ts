import type { Board } from '../../../../rules/slots/board.ts';
import { applyStep, exceptBombs, struckBy } from '../../../../rules/slots/candy/applySteps.ts';
import { isSameCell, without } from '../../../../rules/slots/candy/CandyCascadeStep.ts';
import type * as Step from '../../../../rules/slots/candy/CandyCascadeStep.ts';
import type { Candy, CandyCascadeStep, CandyCell, Detonation } from '../../../../rules/slots/candy/CandyCascadeStep.ts';
import { CandyConstants as C } from '../../../../rules/slots/candy/CandyConstants.ts';
import { CandyGrid } from '../../../../rules/slots/candy/CandyGrid.ts';
import { pauseBetween, quarterDelay, sweepDelay, timing } from './replayTiming.ts';

/** Effects that start with the candy's swell. */
type SwellingEffect = 'pop' | 'burst' | 'fireRow' | 'fireColumn' | 'becomeBomb';

export type ReplayEffect =
  | { effect: SwellingEffect | 'swell' | 'wideRow' | 'wideColumn' | 'glow' | 'flash'; cell: CandyCell }
  | { effect: 'change'; candy: Candy }
  /** `late` is how much of the flight, in seconds, lies before the replay's start. */
  | { effect: 'fly'; candy: Candy; late: number }
  | { effect: 'bolt'; from: CandyCell; to: CandyCell }
  | { effect: 'clearBolts' }
  | { effect: 'fall'; moves: Step.CandyMove[] }
  | { effect: 'fill'; candies: Candy[] };

/** An effect and its time, in seconds after the last column has settled. */
export type ReplayAct = ReplayEffect & { at: number };

export interface ReplayPlan {
  acts: ReplayAct[];
  /** Time of the last step. */
  end: number;
  /** The board when the replay is over. */
  last: Board;
}

/** Works out when each candy does what. It draws nothing. */
export function planReplay(board: Board, steps: readonly CandyCascadeStep[]): ReplayPlan {
  return new ReplayPlanner(board).plan(steps);
}

const blastOfKind: Partial<Record<number, SwellingEffect>> = {
  [C.TYPE_SOC_NGANG]: 'fireRow',
  [C.TYPE_SOC_DOC]: 'fireColumn',
  [C.TYPE_BLOCK]: 'burst',
};

const isBomb = (candy: Candy): boolean => candy[3] === C.TYPE_COLOR_BOMB;

class ReplayPlanner {
  /** The board before the step that is being planned. */
  private readonly _grid: CandyGrid;
  private readonly _acts: ReplayAct[] = [];
  private _now: number = timing.firstStep;
  /** The special of the first chained detonation in the whole replay. */
  private _firstSpecial?: Candy;

  constructor(board: Board) {
    this._grid = new CandyGrid(board);
  }

  plan(steps: readonly CandyCascadeStep[]): ReplayPlan {
    let previous: number = C.ACTION_AN_LINE;
    for (const step of steps) {
      const action = step.action === 'skipped' ? step.code : step.action;
      this._now += pauseBetween(previous, action);
      this._planStep(step);
      applyStep(this._grid, step);
      previous = action;
    }
    return { acts: this._acts, end: this._now, last: this._grid.columns };
  }

  private _planStep(step: CandyCascadeStep): void {
    switch (step.action) {
      case C.ACTION_AN_LINE:
        return this._line(step);
      case C.ACTION_AN_GIAO_NHAU:
        return this._crossing(step);
      case C.ACTION_MOVE_DOWN:
        return this._add({ effect: 'fall', moves: step.moves });
      case C.ACTION_FILL_UP:
        return this._add({ effect: 'fill', candies: step.candies });
      case C.ACTION_NO_2SOC:
        return this._twoStripes(step);
      case C.ACTION_NO_SOC_BLOCK:
        return this._stripeAndBlock(step);
      case C.ACTION_NO_2BLOCK:
        return this._twoBlocks(step);
      case C.ACTION_NO_BOMB_SOC:
      case C.ACTION_NO_BOMB_BLOCK:
        return this._strike(step);
      case C.ACTION_NO_2BOMB:
        return this._twoBombs(step);
      case 'skipped':
        return;
    }
  }

  // Matches

  private _line({ cells, special, chain }: Step.LineStep): void {
    this._pop(without(cells, special));
    if (special && isBomb(special)) this._swellInto('becomeBomb', special);
    else if (special && special[3] !== C.TYPE_NORMAL) this._change(special);

    for (const detonation of chain) {
      this._waitForFirstSpecial(detonation, timing.bombWaitInLine);
      if (isBomb(detonation.special)) this._sweep(detonation);
      else if (this._blast(detonation.special)) this._pop(exceptBombs(this._grid, detonation.cells));
    }
  }

  private _crossing({ row, col, special, chain }: Step.CrossingStep): void {
    if (special) this._change(special);
    this._pop(without([...col, ...row], special));

    for (const detonation of chain) {
      this._waitForFirstSpecial(detonation, timing.bombWaitInCrossing);
      this._pop(detonation.cells);
      if (isBomb(detonation.special)) this._fly(detonation.special, -timing.flightLead);
      else this._blast(detonation.special);
    }
  }

  /** A colour bomb that another special has hit waits until that blast has been seen. */
  private _waitForFirstSpecial({ special, cells }: Detonation, seconds: number): void {
    const first = this._firstSpecial;
    if (!first) this._firstSpecial = special;
    else if (isBomb(special) && !isBomb(first) && cells.length > 0) this._now += seconds;
  }

  private _sweep({ special: bomb, cells }: Detonation): void {
    const { lightLead, clearBolts, bombPops, length } = timing.sweep;
    this._lightUp(bomb, -lightLead);
    for (const cell of cells) {
      const delay = sweepDelay(bomb, cell);
      this._bolt(bomb, cell, delay);
      this._pop([cell], delay);
    }
    if (cells.length > 0) {
      this._add({ effect: 'clearBolts' }, clearBolts);
      this._pop([bomb], bombPops);
    }
    this._now += length;
  }

  // Combinations

  private _twoStripes({ special, partner, row, col }: Step.TwoStripesStep): void {
    const shareColumn = special[1] === partner[1];
    this._pop([...row, ...col]);
    this._swellInto('fireRow', shareColumn ? special : partner);
    this._swellInto('fireColumn', shareColumn ? partner : special);
  }

  private _stripeAndBlock({ special, row, col }: Step.StripeAndBlockStep): void {
    this._pop(row);
    this._add({ effect: 'wideRow', cell: special });
    this._now += timing.secondWideBlast;
    this._pop(col);
    this._add({ effect: 'wideColumn', cell: special });
  }

  private _twoBlocks({ special, partner, cells }: Step.TwoBlocksStep): void {
    this._swellInto('burst', special);
    this._swellInto('burst', partner);
    this._pop(without(cells, special, partner));
  }

  private _strike(step: Step.BombAndStripeStep | Step.BombAndBlockStep): void {
    const { goOff, clearBoltsOfStripes, clearBoltsOfBlocks } = timing.strike;
    const makesStripes = step.action === C.ACTION_NO_BOMB_SOC;
    const bomb = step.special;
    this._lightUp(bomb, 0);
    for (const struck of struckBy(this._grid, step)) {
      const delay = quarterDelay(bomb, struck);
      this._bolt(bomb, struck, delay);
      this._change([struck[0], struck[1], this._grid.colorAt(struck), struck[2]], delay);
    }
    this._add({ effect: 'clearBolts' }, makesStripes ? clearBoltsOfStripes : clearBoltsOfBlocks);
    this._pop([bomb], goOff);
    for (const { special, cells } of step.chain) {
      if (!makesStripes) this._swellInto('burst', special, goOff);
      else if (special[3] !== C.TYPE_BLOCK) this._blast(special, goOff);
      this._pop(cells, goOff);
    }
  }

  private _twoBombs({ special, partner, cells }: Step.TwoBombsStep): void {
    this._fly(special, timing.twoBombs.flightsStart);
    this._fly(partner, timing.twoBombs.flightsStart);
    this._now += timing.twoBombs.boardPops;
    this._pop(cells);
  }

  // Single effects. Delays are seconds after the time of the step.

  private _pop(cells: readonly CandyCell[], delay = 0): void {
    // The cell in which a row and a column meet may stand in both lists.
    const once = cells.filter((cell, index) => cells.findIndex((other) => isSameCell(cell, other)) === index);
    for (const cell of once) this._swellInto('pop', cell, delay);
  }

  /** False for a candy that is neither striped nor a block. */
  private _blast(special: Candy, delay = 0): boolean {
    const effect = blastOfKind[special[3]];
    if (effect) this._swellInto(effect, special, delay);
    return effect !== undefined;
  }

  private _change(candy: Candy, delay = 0): void {
    this._add({ effect: 'swell', cell: candy }, delay - timing.swell);
    this._add({ effect: 'change', candy }, delay);
  }

  private _swellInto(effect: SwellingEffect, cell: CandyCell, delay = 0): void {
    this._add({ effect: 'swell', cell }, delay - timing.swell);
    this._add({ effect, cell }, delay);
  }

  private _lightUp(bomb: CandyCell, delay: number): void {
    this._add({ effect: 'glow', cell: bomb }, delay - timing.lightningLead);
    this._add({ effect: 'flash', cell: bomb }, delay - timing.lightningLead);
  }

  private _bolt(from: CandyCell, to: CandyCell, delay: number): void {
    this._add({ effect: 'bolt', from, to }, delay - timing.lightningLead);
    this._add({ effect: 'glow', cell: to }, delay - timing.lightningLead);
  }

  private _fly(candy: Candy, delay: number): void {
    this._add({ effect: 'fly', candy, late: Math.max(0, -(this._now + delay)) }, delay);
  }

  private _add(effect: ReplayEffect, delay = 0): void {
    this._acts.push({ ...effect, at: Math.max(0, this._now + delay) });
  }
}
