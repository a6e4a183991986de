import { gsap } from 'gsap';
import { Observable } from '../../core/Observable.ts';
import { ItemScroll, readReel } from '../../rules/mini/slotLines.ts';
import { MiniCompo } from '../shared/MiniCompo.ts';
import { CELL_SIZE, MiniSlotSymbol } from './MiniSlotSymbol.ts';

/** Durations as parts of `totalTimeScroll`. The wind-up takes its time twice: up and back. */
const WIND_UP = 0.05;
const STEADY_STEPS = [0.05, ...Array<number>(13).fill(0.025), 0.05, 0.075, 0.1];
const LAST_STEP = 0.36;

/** A column of six cells. Each step slides it down by three, and the upper three then get new symbols. */
export class MiniSlotReel extends MiniCompo {
  static readonly TOTAl_ITEM_SHOW = 3;
  static readonly TOTAl_ITEM = 2 * MiniSlotReel.TOTAl_ITEM_SHOW;
  static readonly LIST_ID_ITEM: number[] = Object.values(ItemScroll);
  /** In seconds. */
  static readonly totalTimeScroll = 3;

  /** The first three are the ones shown at rest, from the top. */
  readonly cells = Array.from({ length: MiniSlotReel.TOTAl_ITEM }, () => this.addChild(new MiniSlotSymbol(randomId())));
  isScrolling = false;

  readonly onComplete = new Observable<number>();
  private _pitch = 0;
  private _result: number[] = [];

  /** `idScroll` counts from 1. */
  constructor(readonly idScroll: number) {
    super();
    this._layOut(CELL_SIZE.default, 12);
  }

  updateResultScroll(text: string): void {
    this._result = readReel(text);
  }

  startScroll(): void {
    this.isScrolling = true;
    this.replay('scroll', (steps) => this._buildSteps(steps));
  }

  /** At rest on the result at once, without a report. */
  abort(): void {
    this.stop('scroll');
    if (this.isScrolling) this._refill(this._result);
    this.isScrolling = false;
    this.y = 0;
  }

  stopShowItemWin(): void {
    for (const cell of this.cells) cell.stopTween();
  }

  updateSkinOmbrel(): void {
    this._layOut(CELL_SIZE.product, -15);
  }

  private _layOut(size: number, gap: number): void {
    this._pitch = size + gap;
    this.cells.forEach((cell, index) => {
      cell.setCellSize(size);
      cell.y = index * this._pitch;
    });
  }

  private _buildSteps(steps: gsap.core.Timeline): void {
    const { totalTimeScroll: unit, TOTAl_ITEM_SHOW: rows } = MiniSlotReel;
    const slide = (factor: number, ease: string, result?: () => number[]): void => {
      const motion = { y: 0, duration: factor * unit, ease, immediateRender: false };
      steps.call(() => this._refill(result?.())).fromTo(this, { y: -rows * this._pitch }, motion);
    };
    const windUp = { y: -this._pitch, duration: WIND_UP * unit, ease: 'power1.out', repeat: 1, yoyo: true };
    steps.fromTo(this, { y: 0 }, windUp);
    for (const factor of STEADY_STEPS) slide(factor, 'none');
    slide(LAST_STEP, 'power2.out', () => this._result);
    steps.call(() => {
      this.isScrolling = false;
      this.onComplete.notifyObservers(this.idScroll);
    });
  }

  /** Moves the shown symbols to the lower cells and puts new ones above them: the given ones, or random ones. */
  private _refill(ids?: readonly number[]): void {
    const rows = MiniSlotReel.TOTAl_ITEM_SHOW;
    for (let row = 0; row < rows; row++) {
      const cell = this.cells[row]!;
      this.cells[row + rows]!.updateItem(cell.idItem);
      cell.updateItem(ids?.[row] ?? randomId());
    }
  }
}

const randomId = (): number => gsap.utils.random(MiniSlotReel.LIST_ID_ITEM);
