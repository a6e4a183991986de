import { gsap } from 'gsap';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { BOARD_SIZE, CandyConstants as C, COLOR_COUNT } from '../../../../rules/slots/candy/CandyConstants.ts';
import { CandyGrid } from '../../../../rules/slots/candy/CandyGrid.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { game } from '../game.ts';
import type { CandyPiece } from './CandyPiece.ts';
import { CandyScrollItem } from './CandyScrollItem.ts';
import type { CandyHost } from './CandyScrollItem.ts';
import { CandyScrollItemOutside } from './CandyScrollItemOutside.ts';

const HEIGHT_ITEM = 59;

// Places of the column on the board, in pixels.
const startY = -BOARD_SIZE * HEIGHT_ITEM;
const restY = startY - 95;
const passFromY = startY - 626;
const passToY = startY + 433;
const stopY = startY - HEIGHT_ITEM;

/** Seconds of one pass of the roll. */
const timePlayTurning = 0.4;
const settleSeconds = 0.4;
const fallSeconds = 0.75;

/** One column: a strip of nine candies above the board, nine on it and nine below. */
export class CandyScrollLine extends SlotCompo {
  static readonly HEIGHT_ITEM = HEIGHT_ITEM;

  /** From the top of the strip. */
  listItem: CandyPiece[] = [];
  /** The candies on the board, by row. */
  cells: CandyScrollItem[] = [];
  /** Called once, when the current roll has settled. */
  callbackOnComplete?: (() => void) | undefined;

  constructor(
    readonly id: number,
    private readonly _host: CandyHost,
  ) {
    super();
  }

  protected build(): void {
    const rows = PreLoaderConfig.ConfigGroupScrollLine.maxItemConfig[this.id] ?? BOARD_SIZE;
    const outside = (): CandyPiece[] => Array.from({ length: BOARD_SIZE }, () => new CandyScrollItemOutside());
    this.cells = Array.from({ length: rows }, () => new CandyScrollItem(this._host));
    this.listItem = [...outside(), ...this.cells, ...outside()];
    this.listItem.forEach((item, index) => {
      item.name = `item${index}`;
      this.addChild(item).init();
    });
    this.y = restY;
    this.resetPositionAllItem();
    this.randomItem();
    this._showOutside(false);
  }

  /** Neighbours take their colours from different halves, so that no finished row lies on the board. */
  randomItem(): void {
    this.listItem.forEach((item, index) => {
      item.changeIcon(2 * NumberUtils.randRange(1, COLOR_COUNT / 2) - ((this.id + index) % 2));
    });
  }

  // The roll

  /** `repeats` is the number of passes after the first, and may be a fraction. */
  playEffectScroll(repeats: number, onComplete: () => void): void {
    this.callbackOnComplete = onComplete;
    this.resetPositionAllItem();
    this.changeAllItemBlur();
    this._showOutside(true);
    gsap.to(this, {
      y: passToY,
      duration: 0.01 * repeats,
      ease: 'back.in(2)',
      overwrite: true,
      onComplete: () => this.scrollResultRollPreFast(repeats),
    });
  }

  changeAllItemBlur(): void {
    for (const item of this.listItem) item.changeIconBlur();
  }

  /** A pass starts at the strip's end and finishes at its top, so both must show the same candies. */
  setItemHead(): void {
    this.listItem.slice(-BOARD_SIZE).forEach((item, index) => {
      const { type, typeCandy } = this.listItem[index]!;
      item.changeIconRolling(type, typeCandy);
    });
  }

  scrollResultRollPreFast(repeats: number): void {
    this.setItemHead();
    this.y = passFromY;
    gsap.to(this, {
      y: passToY,
      duration: timePlayTurning,
      ease: 'none',
      repeat: repeats,
      onRepeat: () => this.changeItemOneRepeat(),
      onComplete: () => this.onShowResultScroll(),
    });
  }

  changeItemOneRepeat(): void {
    for (const cell of this.cells) cell.changeIconRolling(NumberUtils.randRange(1, COLOR_COUNT));
    this.setItemHead();
  }

  onShowResultScroll(): void {
    game().soundController.cue('playSoundScrollEnd');
    this.y = stopY;
    this.showResult();
    this.checkingHideItemRainbow(false);
    this._settle('back.out(3)', () => this.onShowResultComplete());
  }

  /** Shows this column of a board, by default of the one on which the roll stops. */
  showResult(grid = new CandyGrid(game().gameBoard.listResult)): void {
    this.cells.forEach((cell, row) => {
      const [, , color, kind] = grid.candyAt([row, this.id]);
      cell.changeIcon(color, kind);
    });
  }

  /** Shows or hides the special candies. */
  checkingHideItemRainbow(visible: boolean): void {
    for (const cell of this.cells) if (cell.typeCandy !== C.TYPE_NORMAL) cell.itemIcon.visible = visible;
  }

  onShowResultComplete(): void {
    const { callbackOnComplete } = this;
    this.callbackOnComplete = undefined;
    this.checkingHideItemRainbow(true);
    callbackOnComplete?.();
  }

  playEffectScrollFakeHideStartFree(): void {
    this.visible = true;
    this.y = restY - 4 * HEIGHT_ITEM;
    this._settle('back.out(2)');
  }

  private _settle(ease: string, onSettled?: () => void): void {
    this._showOutside(true);
    const onComplete = (): void => {
      this._showOutside(false);
      onSettled?.();
    };
    gsap.to(this, { y: restY, duration: settleSeconds, ease, onComplete });
  }

  /** Two thirds of the strip lie outside the mask. At rest they are hidden, so that they cost no time. */
  private _showOutside(visible: boolean): void {
    for (const item of this.listItem) if (item instanceof CandyScrollItemOutside) item.visible = visible;
  }

  // The replay

  /** When the candy arrives, the one at number `to` of the strip takes its look, and it returns to its own place. */
  moveItemFromTo(item: CandyPiece, _from: number, to: number): void {
    this.setChildIndex(item, this.children.length - 1);
    item.visible = true;
    gsap.to(item, {
      y: HEIGHT_ITEM * to,
      duration: fallSeconds,
      ease: 'elastic.out(1, 0.7)',
      onComplete: () => {
        const target = this.listItem[to]!;
        target.changeIcon(item.type, item.typeCandy);
        target.stopEffect();
        item.visible = item instanceof CandyScrollItem;
        this.resetPositionAllItem();
      },
    });
  }

  /** Ends falls and effects, and shows every candy at its own place. */
  stopEffect(): void {
    gsap.killTweensOf(this.listItem);
    for (const item of this.listItem) item.stopEffect();
    this._showOutside(false);
    this.resetPositionAllItem();
  }

  resetPositionAllItem(): void {
    this.listItem.forEach((item, index) => (item.y = HEIGHT_ITEM * index));
  }
}
