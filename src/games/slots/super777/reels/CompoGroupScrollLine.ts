import { Container, Rectangle, Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import type { Cell } from '../../../../rules/slots/board.ts';
import { BLANK, checkMatchingScroll, resultIcons, symbolsOnLine } from '../../../../rules/slots/super777.ts';
import { createBulgeFilter } from '../../../shared/createBulgeFilter.ts';
import { addCompo } from '../../../shared/sceneParts.ts';
import type { ColumnSpin } from '../../framework/reels/ReelLook.ts';
import { SlotReelGroupBase } from '../../framework/reels/SlotReelGroupBase.ts';
import { WinClass } from '../../framework/SlotBoardBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import type { EffectPlace, Super777Background } from '../scenery/Super777Background.ts';
import type { Super777GameBoard } from '../Super777GameBoard.ts';
import { COLUMNS, FULL_REEL, reelLook } from './reelLook.ts';
import { ScrollLine } from './ScrollLine.ts';
import { Super777ScrollLineBackground } from './Super777ScrollLineBackground.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Takes the place of `NumberRepeatScroll` for the last reel when the others promise a win. */
    NumberRepeatScrollSpecial: number;
  }
}

/** In seconds. */
const TIMES = {
  count: 1,
  triggers: 0.1,
  popup: 1,
  eachLine: 2,
  betweenPasses: 2.5,
  bonusGame: 2,
  banner: 2.1,
  controls: 1,
  autoSpin: 1,
  freeSpin: 2,
};
/** With fewer free spins left, the last reel never turns longer. */
const FEWEST_FOR_LONG_SPIN = 5;
const MIDDLE_ROW = 1;

/** Three curved reels, each in front of its own strip. Winning lines are shown one by one. */
export class CompoGroupScrollLine extends SlotReelGroupBase<ScrollLine, Super777GameBoard> {
  readonly listLineScrollBg: Super777ScrollLineBackground[] = [];
  protected readonly Column = ScrollLine;
  protected readonly look = reelLook();
  private readonly _bulge = createBulgeFilter({ radius: 200, strength: 0.2, padding: 40 });

  private get _effects(): Super777Background {
    return game().componentController.compoBackground;
  }

  protected override addColumn(index: number, x: number): ScrollLine {
    const { lightX, bulge } = COLUMNS[index]!;
    const drum = this.containerScroll.addChild(new Container());
    const strip = addCompo(drum, new Super777ScrollLineBackground());
    this.listLineScrollBg.push(Object.assign(strip, { x, label: `BgLine${index}` }));
    const light = { texture: texture(atlas.background, 'lightScroll'), anchor: { x: 0.5, y: 0 } };
    drum.addChild(new Sprite({ ...light, x: lightX, y: -32, label: `light${index}` }));
    if (this._bulge) {
      drum.filters = [this._bulge];
      drum.filterArea = new Rectangle(bulge.x - this.x, bulge.y - this.y, bulge.width, bulge.height);
    }
    return drum.addChild(super.addColumn(index, x));
  }

  // Turning

  override playTurning(): void {
    super.playTurning();
    this.listLineScrollBg.forEach((strip, reel) => strip.playEffectScrollBg(this.spinOf(reel).passes));
  }

  protected spinOf(reel: number): ColumnSpin {
    const { NumberRepeatScroll, NumberRepeatScrollSpecial } = PreLoaderConfig;
    const { totalFreeSpin: left, listResult } = this.board;
    const isLast = reel === this.listLineScroll.length - 1;
    const isLong = isLast && (left === 0 || left >= FEWEST_FOR_LONG_SPIN) && checkMatchingScroll(listResult);
    return { passes: Math.floor(1.5 * reel + (isLong ? NumberRepeatScrollSpecial : NumberRepeatScroll)) };
  }

  override resetItem(): void {
    this._effects.stopAllItemEffect();
    super.resetItem();
  }

  // Wins

  playAnimationWinLineStep(): void {
    const { board, display, winSteps } = this;
    if (board.coinWin > 0) display.tweenCoinWin(board.coinWin, TIMES.count);
    display.schedule(TIMES.triggers, () => this._playTriggers());
    // After the explosion of a jackpot no lines are shown.
    if (!board.isStartFreeSpin && board.jackpotWin === 0) this._playItemWinForLine();
    if (board.typeWin !== WinClass.normal && !board.isInFreeSpins) display.scheduleWinPopup(TIMES.popup);

    const { seconds } = winSteps;
    winSteps.play(board.isFreeSpin || board.isAutoSpin ? undefined : TIMES.betweenPasses);
    display.schedule(this._secondsOfWinStep(seconds), () => display.goOn('wins', this.secondsToNextSpin(seconds)));
  }

  override playMovieWinJackpot(): void {
    game().soundController.cue('playSoundWinJackpot');
    this.display.schedule(TIMES.triggers, () => this.playWinJackpotEffect());
  }

  playWinJackpotEffect(): void {
    for (const cell of this.board.locationItemJackpot) {
      this.cellAt(cell).hideItemWin();
      this._effects.playItemJackpotWin(this._effectPlace(cell));
    }
  }

  playWinBonusEffect(): void {
    for (const cell of this.board.locationItemBonus) this._playCell(cell);
  }

  playWinFreeEffect(): void {
    game().soundController.cue('playSoundFree');
    for (const cell of this.board.locationItemScatter) this._playCell(cell);
  }

  /** The spin has won free spins, and its scatters have been shown. */
  playAnimationSpecialEffects(): void {
    game().soundController.cue('playSoundStartFree');
    this.display.showStartFreeSpin();
  }

  playEffectWinLine(lineId: number, coins: number): void {
    for (const cell of this._getLineWinConfig(lineId, coins)) this._playCell(cell);
  }

  /** A line through a big ship. The other effects lie over their cells and don't replace them. */
  playEffectWinShip(lineId: number, coins: number): void {
    for (const { reel, row } of this._getLineWinConfig(lineId, coins)) {
      if (!this.listLineScroll[reel]!.checkListLineHaveShip()) this._playCell({ reel, row }, false);
      else this._effects.playItemEffectWin('Ship', this._effectPlace({ reel, row: MIDDLE_ROW }));
    }
  }

  protected override secondsToNextSpin(secondsOfLines: number): number {
    const { isFreeSpin, coinWin } = this.board;
    const afterLines = coinWin > 0 && secondsOfLines > 0 ? secondsOfLines + TIMES.autoSpin : 0;
    return (isFreeSpin ? TIMES.freeSpin : afterLines) + PreLoaderConfig.DelayStartAutoSpin;
  }

  override destroy(): void {
    super.destroy();
    this._bulge?.destroy();
  }

  private _secondsOfWinStep(secondsOfLines: number): number {
    const { isBounsGame, hasWonFreeSpins, isFreeSpin, isAutoSpin } = this.board;
    if (isBounsGame) return TIMES.bonusGame;
    if (hasWonFreeSpins) return Math.max(secondsOfLines, TIMES.banner);
    return isFreeSpin || isAutoSpin ? secondsOfLines : secondsOfLines + TIMES.controls;
  }

  private _playItemWinForLine(): void {
    const hasShip = this.listLineScroll.some((column) => column.checkListLineHaveShip());
    this.board.resultData.forEach(({ id = 0, wcoin }, index) => {
      const show = (): void => (hasShip ? this.playEffectWinShip(id, wcoin) : this.playEffectWinLine(id, wcoin));
      this.winSteps.add((index + 1) * TIMES.eachLine, show);
    });
  }

  /** Clears the last step, shows the line with its win on the bar, and returns its cells. */
  private _getLineWinConfig(lineId: number, coins: number): Cell[] {
    const { soundController, componentController } = game();
    this._effects.stopAllItemEffect();
    for (const cell of this.visibleCells) cell.showItemWin();
    soundController.cue('playSoundWin');
    componentController.compoGroupLineWin.showItemLine(lineId - 1, true);
    componentController.compoButton.showItemsWinAndCoinWinForLine(coins, lineId);
    const line = PreLoaderConfig.Line[lineId - 1] ?? [];
    const cells = line.map((row, reel) => ({ reel, row: row - 1 }));
    const paying = resultIcons(symbolsOnLine(this.shown, line));
    this.bringOut(this.cellsAt(cells).filter(({ type }) => paying.includes(type)));
    return cells;
  }

  private _playTriggers(): void {
    if (this.board.isBonusGame) this.playWinBonusEffect();
    if (this.board.hasScatters) this.playWinFreeEffect();
  }

  private _playCell(cell: Cell, isReplaced = true): void {
    const item = this.cellAt(cell);
    if (item.type === BLANK) return;
    if (isReplaced) item.hideItemWin();
    this._effects.playItemEffectWin(item.type, this._effectPlace(cell), () => item.showItemWin());
  }

  private _effectPlace(cell: Cell): EffectPlace {
    const column = this.listLineScroll[cell.reel]!;
    const y = this.y + column.y + this.cellAt(cell).y;
    const { alpha } = this.cellAt(cell);
    return { ...cell, x: this.x + column.x, y, alpha, scale: column.isScrollFullItem ? FULL_REEL.scale : 1 };
  }
}
