import { gsap } from 'gsap';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import type { Cell } from '../../../../rules/slots/board.ts';
import { lineCells } from '../../../../rules/slots/lineWins.ts';
import { sortByWin } from '../../../../rules/slots/sortByWin.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { BOUNCING_MOTION } from '../../framework/reels/ReelLook.ts';
import type { ColumnSpin, ReelLook } from '../../framework/reels/ReelLook.ts';
import { SlotReelGroupBase } from '../../framework/reels/SlotReelGroupBase.ts';
import { WinClass } from '../../framework/SlotBoardBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { FEATURE_COUNT, symbolFrames, symbols } from '../symbols.ts';
import type { ScrollItem } from './ScrollItem.ts';
import { ScrollLine } from './ScrollLine.ts';
import { ThanTaiBonusFlash } from './ThanTaiBonusFlash.ts';

const WIDTH_COL = 142;
const HEIGHT_ITEM = 142;

/** The first row's picture, with the free room around its symbol, begins here. */
const PICTURE_TOP = -23;

const reelLook: Omit<ReelLook, 'firstRow'> = {
  atlas: atlas.item,
  columns: [146, 286, 426, 568, 710],
  rows: 3,
  pitch: HEIGHT_ITEM,
  window: { x: 79, y: 62, width: 702, height: 398 },
  motion: BOUNCING_MOTION,
};

const SPARE_X = reelLook.columns[0]! - WIDTH_COL;
/** Where the spare column and the five reels stand after a step to the right. */
const SHIFTED_X = [...reelLook.columns, reelLook.columns.at(-1)! + WIDTH_COL];
/** Passes of the first reel; each reel to its right makes half a pass more. */
const PASSES = { full: 6.5, held: 8, fake: 16.5 };
/** The speed of the curtain over the new reel, and the frame from which it slows down. */
const ANIMATIONSPEED_COLWIN = 1.5;
const SLOW_CURTAIN = { from: 15, speed: 0.2 };

/** When the steps of a result come, in seconds after the reels stand still. */
const AT = { wins: 0.3, chainEnd: 0.8, freeSpin: 1, autoSpin: 1.8, slide: 1.8, arrival: 2.6, request: 2.8 };

/**
 * After a win the reels move one place to the right: the last one leaves, a new one comes in from the left
 * and spins alone, free of charge. This repeats until nothing is won.
 */
export class CompoGroupScrollLine extends SlotReelGroupBase<ScrollLine> {
  protected readonly Column = ScrollLine;
  protected readonly look: ReelLook = {
    ...reelLook,
    firstRow: PICTURE_TOP + symbolFrames(symbols.bonus)[0]!.height / 2,
  };
  /** Waits on the left, outside the window. */
  private _spare!: ScrollLine;
  private _curtain!: MovieClip;
  /** The symbols of the chain's last win. They move on with their reels. */
  private _won = new Set<ScrollItem>();

  protected override build(): void {
    super.build();
    this._spare = this.addColumn(-1, SPARE_X);
    this._spare.visible = false;
    this.listLineScroll.forEach((column, index) => column.setItemFirst(index % 2 ? symbols.highest : symbols.wild));
    this._addCurtain();
  }

  private _addCurtain(): void {
    const look = { anchor: 0.5, y: this.look.firstRow + HEIGHT_ITEM, loop: false, visible: false };
    const curtain = this.containerScroll.addChild(new MovieClip(textures(atlas.effect, 'colWin'), look));
    curtain.onFrameChange = (frame) => {
      curtain.animationSpeed = frame < SLOW_CURTAIN.from ? ANIMATIONSPEED_COLWIN : SLOW_CURTAIN.speed;
    };
    curtain.onComplete = () => (curtain.visible = false);
    this._curtain = curtain;
  }

  // Spins

  protected override get columnsToTurn(): ScrollLine[] {
    return this.board.isHeld ? this.listLineScroll.slice(0, 1) : this.listLineScroll;
  }

  override playTurning(): void {
    super.playTurning();
    if (this.board.isHeld) this.bringOut([...this._won, ...this.listLineScroll[0]!.listItem]);
  }

  protected spinOf(reel: number): ColumnSpin {
    return { passes: this.board.isHeld ? PASSES.held : PASSES.full + reel / 2 };
  }

  /**
   * While the bonus game opens the reels turn for show, and its symbols flash where they lay. Each reel that stops puts
   * out the last of them.
   */
  playTurningFake(): void {
    this.resetItem();
    const { gameBoard, layerEffect } = game();
    const flashes = this._inWindow(gameBoard.locationItemBonus).map(
      (cell) => new ThanTaiBonusFlash(this.cellAt(cell), layerEffect),
    );
    for (const column of this.listLineScroll) {
      const isLast = column === this.listLineScroll.at(-1);
      const onStop = (): void => flashes.splice(isLast ? 0 : -1).forEach((flash) => flash.destroy());
      column.playEffectScroll({ passes: PASSES.fake + column.id / 2, isFake: true, onStop });
    }
  }

  // Wins

  playAnimationWinLineStep(): void {
    const { board, winSteps } = this;
    sortByWin(board.resultData);
    winSteps.add(AT.wins, () => this._playAllItem());
    if (board.goesOn || board.spinWin > 0) this.display.tweenCoinWin(board.coinWin);
    if (board.goesOn) this._addTweenAllEffectWin();
    winSteps.play();
    if (!board.goesOn) this._endChain();
  }

  playAnimationSpecialEffects(): void {
    game().displayController.effectStartFreeSpin.show();
  }

  private _playAllItem(): void {
    const { gameBoard, componentController } = game();
    const winners = new Set(this.cellsAt(this._winningCells));
    if (winners.size > 0 || !this.board.isHeld) this._won = winners;
    const features = [gameBoard.locationItemScatter, gameBoard.locationItemBonus]
      .filter((cells) => cells.length >= FEATURE_COUNT)
      .flatMap((cells) => this.cellsAt(this._inWindow(cells)));
    this.bringOut([...this._won, ...features]);
    for (const cell of winners) cell.playEffect(0);
    for (const cell of features) cell.playEffectScatter();
    componentController.compoButton.showItemResult();
    for (const { id = 0 } of gameBoard.resultData) this.display.showLineWin(id, true);
  }

  private get _winningCells(): Cell[] {
    const { shown } = this;
    return this.board.resultData.flatMap(({ sbid, id = 0 }) =>
      lineCells(shown, PreLoaderConfig.Line[id - 1] ?? [], sbid, symbols.wild),
    );
  }

  /** A faulty result may name more reels or rows than there are. */
  private _inWindow(cells: Cell[]): Cell[] {
    return cells.filter(({ reel, row }) => reel < reelLook.columns.length && row < reelLook.rows);
  }

  /** A bonus game or new free spins take the place of the win popup, and a free run has none. */
  private _endChain(): void {
    const { board, display } = this;
    const endWinsAt = (seconds: number): unknown => display.schedule(seconds, () => display.goOn('wins'));
    if (!board.isWinOpen && !board.spinWin) display.stopTweenCoinWin();
    if (board.isBounsGame) endWinsAt(AT.wins);
    else if (board.isStartFreeSpin) this._announceFreeSpins();
    else if (board.isEndFree) endWinsAt(AT.chainEnd);
    else if (board.isFreeSpin) display.goOn('wins', AT.freeSpin);
    else if (board.typeWin === WinClass.normal) display.goOn('wins', AT.autoSpin);
    else display.schedule(AT.chainEnd, () => this._playEffectBigWin());
  }

  private _announceFreeSpins(): void {
    game().soundController.cue('playSoundFreeThanTai');
    this.display.goOn('wins');
  }

  private _playEffectBigWin(): void {
    this.display.effectWin?.showEffectWin(this.board.typeWin);
    this.display.goOn('wins');
  }

  // The shift

  private _addTweenAllEffectWin(): void {
    this.winSteps.add(AT.slide, () => this._tweenAllEffectWin());
    this.winSteps.add(AT.arrival, () => this._onCompleteTweenAllEffectWin());
    this.winSteps.add(AT.request, () => this.display.goOn('wins'));
  }

  /** The reels slide one place to the right. */
  private _tweenAllEffectWin(): void {
    const { _curtain: curtain, _spare: spare } = this;
    this.display.hideLineWin();
    game().soundController.cue('playCollectMiniGame');
    spare.visible = curtain.visible = true;
    for (const cell of spare.listItem) cell.standBack(true);
    curtain.x = SPARE_X;
    curtain.animationSpeed = ANIMATIONSPEED_COLWIN;
    curtain.gotoAndPlay(0);
    const motion = { duration: 0.4, ease: 'power1.out' };
    gsap.to(curtain, { ...motion, x: SHIFTED_X[0]! });
    gsap.to([spare, ...this.listLineScroll], { ...motion, x: (index: number) => SHIFTED_X[index]! });
  }

  /** The reel that has left waits on the other side now. */
  private _onCompleteTweenAllEffectWin(): void {
    const shown = [this._spare, ...this.listLineScroll];
    const spare = (this._spare = shown.pop()!);
    spare.stopEffect();
    spare.randomItem();
    spare.visible = false;
    this.listLineScroll = shown;
    [spare, ...shown].forEach((column, place) => {
      gsap.killTweensOf(column);
      column.id = place - 1;
      column.label = `line${column.id}`;
      column.x = reelLook.columns[column.id] ?? SPARE_X;
    });
  }
}
