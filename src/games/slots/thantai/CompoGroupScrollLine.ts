import { gsap } from 'gsap';
import { textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import type { Cell } from '../../../rules/slots/board.ts';
import { sortByWin } from '../../../rules/slots/sortByWin.ts';
import { LineReelGroup } from '../framework/reels/LineReelGroup.ts';
import type { ColumnSpin, ReelLook } from '../framework/reels/ReelLook.ts';
import { atlas } from './atlases.ts';
import { game } from './game.ts';
import { ScrollLine } from './ScrollLine.ts';
import { symbols } from './symbols.ts';

const step = 142;

const reelLook: ReelLook = {
  atlas: atlas.item,
  columns: [146, 286, 426, 568, 710],
  firstRow: 119,
  rows: 3,
  pitch: 142,
  window: { x: 79, y: 62, width: 702, height: 398 },
  motion: {
    pass: 0.15,
    from: -2,
    to: 2,
    drop: -2,
    windUp: { secondsPerPass: 0.01, ease: 'back.in(2)' },
    settle: { seconds: 0.4, ease: 'back.out(3)' },
  },
};

/** Where the reels stand after a step to the right. */
const places = [...reelLook.columns, reelLook.columns.at(-1)! + step];
const passesOfNewReel = 8;
const passesForShow = 16.5;

/** When the steps of a win come, in seconds after the reels stand still. */
const at = { wins: 0.3, slide: 1.8, arrival: 2.6, request: 2.8 };

/**
 * After a win the reels move one place to the right: the last one leaves, a new one comes in from the left
 * and turns alone, for nothing. So it goes on until nothing is won.
 */
export class CompoGroupScrollLine extends LineReelGroup<ScrollLine> {
  protected readonly look = reelLook;
  /** Waits on the left, outside the window. */
  private _spare!: ScrollLine;
  private _flash!: MovieClip;

  protected override build(): void {
    super.build();
    this._spare = this.addColumn(-1, reelLook.columns[0]! - step);
    this._spare.visible = false;
    this.listLineScroll.forEach((column, index) => column.setItemFirst(index % 2 ? 4 : symbols.wild));

    this._flash = this.addChild(new MovieClip(textures(atlas.effect, 'colWin')));
    this._flash.anchor.set(0.5);
    this._flash.position.set(reelLook.columns[0]!, reelLook.firstRow + reelLook.pitch);
    this._flash.loop = false;
    this._flash.animationSpeed = 0.5;
    this._flash.visible = false;
    this._flash.onComplete = () => (this._flash.visible = false);
  }

  protected makeColumn(index: number): ScrollLine {
    return new ScrollLine(index, this.look);
  }

  protected override get columnsToTurn(): ScrollLine[] {
    return this.board.isHeld ? this.listLineScroll.slice(0, 1) : this.listLineScroll;
  }

  protected spinOf(reel: number): ColumnSpin {
    return { passes: this.board.isHeld ? passesOfNewReel : 6.5 + reel / 2 };
  }

  /** While the bonus game opens the reels turn for show, and its symbols flash where they lay. */
  playTurningFake(): void {
    this.resetItem();
    const { locationItemBonus } = game().gameBoard;
    for (const column of this.listLineScroll) {
      const flashes = locationItemBonus
        .filter(({ reel }) => reel === column.id)
        .map((cell) => this.addBonusFlash(cell));
      const onStop = (): void => flashes.forEach((flash) => flash.destroy());
      column.playEffectScroll({ passes: passesForShow + column.id / 2, isFake: true, onStop });
    }
  }

  private addBonusFlash(cell: Cell): MovieClip {
    const flash = this.addChild(new MovieClip(textures(atlas.item, `item${symbols.bonus}Run`)));
    const { x, y } = this.placeOf(cell);
    flash.anchor.set(0.5);
    flash.position.set(x - this.x, y - this.y);
    flash.animationSpeed = 0.45;
    flash.play();
    return flash;
  }

  override playAnimationWinLineStep(): void {
    const { board, winSteps, display } = this;
    if (!board.goesOn) {
      super.playAnimationWinLineStep();
      return;
    }
    display.tweenCoinWin(board.coinWin);
    sortByWin(board.resultData);
    winSteps.add(at.wins, () => this.playAllItem());
    winSteps.add(at.slide, () => this.slide());
    winSteps.add(at.arrival, () => this.rotate());
    winSteps.add(at.request, () => display.goOn('wins'));
    winSteps.play();
  }

  /** The window stays, or the reel outside it would be seen. */
  protected override playAllItem(): void {
    this.playWinningCells();
    for (const { id = 0 } of this.board.resultData) this.display.showLineWin(id, true);
    const { locationItemScatter, locationItemBonus } = game().gameBoard;
    for (const cells of [locationItemScatter, locationItemBonus]) {
      if (cells.length >= 3) for (const cell of cells) this.cellAt(cell).playEffectScatter();
    }
  }

  private slide(): void {
    this.display.hideLineWin();
    game().soundController.cue('collect');
    this._spare.visible = true;
    this._flash.visible = true;
    this._flash.gotoAndPlay(0);
    [this._spare, ...this.listLineScroll].forEach((column, index) => {
      gsap.to(column, { x: places[index]!, duration: 0.4, ease: 'power1.out' });
    });
  }

  /** The reel that has left waits on the other side now. */
  private rotate(): void {
    const shown = [this._spare, ...this.listLineScroll];
    this._spare = shown.pop()!;
    this._spare.id = -1;
    this._spare.x = reelLook.columns[0]! - step;
    this._spare.visible = false;
    this._spare.randomItem();
    this.listLineScroll = shown;
    shown.forEach((column, index) => {
      column.id = index;
      column.label = `line${index}`;
      column.x = reelLook.columns[index]!;
    });
  }
}
