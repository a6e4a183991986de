/*
 * Spins three reels one after another to the result of a turn, and reports that turn once the last
 * reel rests. `startScroll` stores the turn, which the report and the later highlighting of a line
 * both read. The reels move behind a mask that leaves only the window of the frame visible.
 * `abort` ends a spin without a report.
 */
import { Container } from 'pixi.js';
import { Observable } from '../../core/Observable.ts';
import type { SlotTurn } from '../../net/protocol/miniGames.ts';
import { matches } from '../../rules/mini/slotLines.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { mirroredQuarters } from '../shared/looks.ts';
import { MiniCompo } from '../shared/MiniCompo.ts';
import type { ShownLine } from './MiniSlotLineDrawer.ts';
import { MiniSlotReel } from './MiniSlotReel.ts';
import { CELL_SIZE } from './MiniSlotSymbol.ts';
import { MiniSlotTables, slotTexture } from './MiniSlotTables.ts';

/** Seconds between the starts of two reels. */
const STAGGER = 0.1;

/** `x` and `y` are the middle of the first cell; the mask is `maskCut` lower than the frame. */
const LAYOUTS = {
  default: { x: 41, y: 53, pitch: CELL_SIZE.default + 26, maskTop: 4, maskCut: 7 },
  product: { x: 60, y: 50, pitch: CELL_SIZE.product, maskTop: 16, maskCut: 32 },
};

/** The three reels in their frame. The origin is the frame's top-left corner. */
export class MiniSlotReelSet extends MiniCompo {
  static readonly TOTAL_SCROLL = 3;

  readonly reels = Array.from({ length: MiniSlotReelSet.TOTAL_SCROLL }, (_, index) => new MiniSlotReel(index + 1));
  readonly frame = this.addChild(mirroredQuarters(slotTexture('bgScroll')));
  dataTurn?: SlotTurn;

  private readonly _columns = this.addChild(new Container({ children: this.reels }));
  private readonly _window = this.addChild(new Graphics());
  readonly onScrolled = new Observable<SlotTurn>();

  constructor() {
    super({ label: 'miniSlotReels' });
    this.frame.position.set(this.frame.width / 2, this.frame.height / 2);
    this._columns.mask = this._window;
    this._layOut(LAYOUTS.default);
    // The reels run equally long, and the last one starts last, so its end is the end of the spin:
    // 0.2 seconds of stagger plus 3.18 of scrolling.
    this.reels.at(-1)!.onComplete.add(() => this.onScrolled.notifyObservers(this.dataTurn!));
  }

  /** The middle of the first reel's top cell, from which the line drawer is placed. */
  get firstCell(): { x: number; y: number } {
    return this._columns.position;
  }

  startScroll(turn: SlotTurn): void {
    this.stopShowItemWin();
    this.dataTurn = turn;
    // Each reel needs its result before it starts, because its last slide fills the upper cells
    // from it.
    this.reels.forEach((reel, index) => reel.updateResultScroll(turn.turnResult[index] ?? ''));
    this.replay('starts', (starts) => {
      for (const reel of this.reels) starts.call(() => reel.startScroll(), [], (reel.idScroll - 1) * STAGGER);
    });
  }

  abort(): void {
    // Must come first, or a reel still waiting for its turn would start after the abort.
    this.stop('starts');
    this.stopShowItemWin();
    for (const reel of this.reels) reel.abort();
  }

  /** Pulses those symbols of a line that make its win. */
  showListItemByIndex({ listIndex, lineId }: ShownLine): void {
    this.stopShowItemWin();
    // The line's place among the lines bet on is also the place of its multiplier. If there is no
    // such value, the jackpot pattern is tried, and it still has to match the symbols.
    const value = this.dataTurn?.listResult[this.dataTurn.listLineBet.indexOf(lineId)];
    const cells = this.reels.map((reel, index) => reel.cells[listIndex[index]!]!);
    const symbols = cells.map(({ idItem }) => Number(idItem));
    const pattern = MiniSlotTables.getTypeWin(value).find((candidate) => matches(candidate, symbols));
    if (!pattern) return;
    const highlight = this.play('highlight', { repeat: -1 });
    // A pattern may be shorter than the line, so only the leading cells pulse, all in step from
    // time 0.
    for (const cell of cells.slice(0, pattern.length)) highlight.add(cell.getTween(), 0);
  }

  stopShowItemWin(): void {
    this.stop('highlight');
    // Ending the timeline can leave cells half enlarged; this brings them back to their resting
    // scale.
    for (const reel of this.reels) reel.stopShowItemWin();
  }

  updateSkinOmbrel(): void {
    for (const reel of this.reels) reel.updateSkinOmbrel();
    this._layOut(LAYOUTS.product);
  }

  private _layOut({ x, y, pitch, maskTop, maskCut }: typeof LAYOUTS.default): void {
    this._columns.position.set(x, y);
    this.reels.forEach((reel, index) => (reel.x = index * pitch));
    const { width, height } = this.frame;
    // The old rectangle has to be cleared, or the mask would cover both. By default the window
    // starts 4 below the frame's top and ends 3 above its bottom.
    this._window
      .clear()
      .rect(0, maskTop, width, height - maskCut)
      .fill(0xffffff);
  }
}
