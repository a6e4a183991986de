import { gsap } from 'gsap';
import { Container, Graphics, Sprite, TextStyle } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import type { Board, Cell } from '../../../../rules/slots/board.ts';
import type { Candy, CandyCell, CandyMove } from '../../../../rules/slots/candy/CandyCascadeStep.ts';
import { BOARD_SIZE } from '../../../../rules/slots/candy/CandyConstants.ts';
import { CandyGrid } from '../../../../rules/slots/candy/CandyGrid.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { Reels } from '../../framework/parts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { coinTextStyle } from '../textStyles.ts';
import { CandyItemFake } from './CandyItemFake.ts';
import type { CandyHost, CandyScrollItem } from './CandyScrollItem.ts';
import { CandyScrollLine } from './CandyScrollLine.ts';
import { planReplay } from './planReplay.ts';
import { playAct } from './playAct.ts';
import { timing } from './replayTiming.ts';

const columns = { x: 43, gap: 65 };
const view = { x: 5, y: -126, width: 594, height: 538 };
/** Each column makes this many more passes than the one to its left. */
const extraPasses = 0.2;

/** The candy board: it rolls its columns to a result and replays that result's cascade. */
export class CandyGroupScrollLine extends SlotCompo implements Reels, CandyHost {
  readonly highlightScroll = new Container({ label: 'highlightScroll' });
  listLineScroll: CandyScrollLine[] = [];
  readonly listItemHold: CandyItemFake[] = [];
  readonly listItemFakeBomb: CandyItemFake[] = [];
  /** Length of the current replay in seconds; 0 during the roll and for a result without steps. */
  totalTimePlayEffect = 0;
  /** Plays the replay. */
  timelineWinStep?: gsap.core.Timeline;

  /** The board on which the running replay ends. */
  private _lastBoard?: Board | undefined;
  private readonly _coinStyles: TextStyle[] = [];

  protected build(): void {
    this.eventMode = 'none';
    this.addChild(new Sprite({ texture: texture(atlas.background, 'BgScroll'), anchor: 0.5, x: 305, y: 140 }));
    this.addChild(this.highlightScroll);
    const containerScroll = this.addChild(new Container({ label: 'containerScroll' }));
    containerScroll.mask = this.addChild(new Graphics().rect(view.x, view.y, view.width, view.height).fill(0xffffff));
    for (let id = 0; id < PreLoaderConfig.ConfigGroupScrollLine.maxLineConfig; id++) {
      const line = containerScroll.addChild(new CandyScrollLine(id, this));
      line.name = `line${id}`;
      line.x = columns.x + columns.gap * id;
      line.init();
      this.listLineScroll.push(line);
    }
  }

  coinStyleOf(color: number): TextStyle {
    return (this._coinStyles[color] ??= new TextStyle(toTextStyle(coinTextStyle(color))));
  }

  candyAt([row, column]: CandyCell): CandyScrollItem {
    return this.listLineScroll[column]!.cells[row]!;
  }

  cellAt({ reel, row }: Cell): Container {
    return this.candyAt([row, reel]);
  }

  /** Shows a board at rest, in place of whatever is playing. */
  showBoard(board: Board): void {
    this.resetItemFake();
    const grid = new CandyGrid(board);
    for (const line of this.listLineScroll) line.showResult(grid);
  }

  // The roll

  playTurning(): void {
    this._finishReplay();
    this.totalTimePlayEffect = 0;
    game().gameBoard.isRolling = true;
    this.createItemFakeToHold();
    this.resetItem();
    for (const line of this.listLineScroll) {
      const repeats = PreLoaderConfig.NumberRepeatScroll + extraPasses * line.id;
      line.playEffectScroll(repeats, () => this.playEffectCurrentScroll(line.id));
    }
  }

  createItemFakeToHold(): void {
    game().gameBoard.listItemHoldInReel.forEach((cell, index) => {
      const { type, typeCandy } = this.candyAt(cell);
      this.listItemHold.push(this._addFake([cell[0], cell[1], type, typeCandy], `itemHold${index}`));
    });
  }

  resetItem(): void {
    const { displayController } = game();
    for (const tile of this.highlightScroll.removeChildren()) tile.destroy();
    displayController.resetStartMatch();
    displayController.effectLightning.clearAllLightning();
    this.resetItemFake();
  }

  playEffectCurrentScroll(column: number): void {
    if (column < this.listLineScroll.length - 1) return;
    const { gameBoard, displayController } = game();
    gameBoard.isRolling = false;
    for (const fake of this.listItemHold.splice(0)) fake.dispose();
    displayController.goOn('reels');
  }

  // The replay

  playAnimationWinLineStep(): void {
    const { gameBoard, displayController } = game();
    if (gameBoard.cascadeSteps.length > 0) this.playEffectItemWin();
    displayController.followReplay(this.totalTimePlayEffect);
  }

  /** Puts the whole replay on one timeline. */
  playEffectItemWin(): void {
    const { gameBoard, displayController: display } = game();
    const { listResult, cascadeSteps, coinWinPerItem, totalLineWin } = gameBoard;
    const { acts, end, last } = planReplay(listResult, cascadeSteps);
    const timeline = (this.timelineWinStep = this.keep(gsap.timeline()));
    this.totalTimePlayEffect = end + timing.tail;
    this._lastBoard = last;
    display.effectBackground.playGirl();
    // Hundreds of acts share a few moments, and each call on a timeline takes time on every frame.
    for (const moment of new Set(acts.map(({ at }) => at))) {
      const together = acts.filter(({ at }) => at === moment);
      timeline.call(() => together.forEach((act) => playAct(this, act, coinWinPerItem)), [], moment);
    }
    timeline
      .call(() => display.showResultWinItem(totalLineWin, end - timing.firstStep), [], timing.firstStep)
      .call(() => display.effectBackground.stopGirl(), [], end)
      .call(() => this._finishReplay(), [], this.totalTimePlayEffect);
  }

  moveGroupItemDown(moves: readonly CandyMove[]): void {
    for (const { col, from, to } of moves) {
      this.listLineScroll[col]!.moveItemFromTo(this.candyAt([from, col]), from + BOARD_SIZE, to + BOARD_SIZE);
    }
  }

  createNewItemAndMoveDown(candies: readonly Candy[]): void {
    for (const [row, column, color, kind] of candies) {
      const line = this.listLineScroll[column]!;
      const from = BOARD_SIZE - 1 - row;
      const item = line.listItem[from]!;
      item.changeIcon(color, kind);
      line.moveItemFromTo(item, from, row + BOARD_SIZE);
    }
  }

  /** A colour bomb flies to the middle of the stage and bursts there. `late` seconds of its flight are skipped. */
  moveAndExplosiveItemBomb(item: CandyScrollItem, candy: Candy, late = 0): void {
    const fake = this.createItemFakeToMoveToBomb(candy);
    const middle = { x: AppInfo.appRealWidth / 2 - this.x, y: AppInfo.appRealHeight / 2 - this.y };
    item.itemIcon.visible = false;
    const onComplete = (): void => {
      item.playExplosiveCandySmall();
      game().displayController.playEffectItemBombCenter();
      this.listItemFakeBomb.splice(this.listItemFakeBomb.indexOf(fake), 1);
      fake.dispose();
    };
    gsap.to(fake, { ...middle, duration: timing.flight, delay: -late, ease: 'none', onComplete });
  }

  createItemFakeToMoveToBomb(candy: Candy): CandyItemFake {
    const fake = this._addFake(candy, 'itemFake');
    fake.itemBg.visible = false;
    this.listItemFakeBomb.push(fake);
    return fake;
  }

  removeAllItemBombFake(): void {
    for (const fake of this.listItemFakeBomb.splice(0)) fake.dispose();
  }

  resetItemFake(): void {
    this._lastBoard = undefined;
    this.timelineWinStep?.kill();
    this.removeAllItemBombFake();
    this.stopEffectAllItem();
  }

  stopEffectAllItem(): void {
    for (const line of this.listLineScroll) line.stopEffect();
  }

  pauseTimeLineWinStep(): void {
    this.timelineWinStep?.pause();
  }

  resumeTimeLineWinStep(): void {
    this.timelineWinStep?.resume();
  }

  /** A restored bonus mode goes on from the board that is shown. */
  resume(): void {
    game().displayController.goOn('wins');
  }

  /** Every column drops into place from above. */
  playTurningFakeHideStartFree(): void {
    for (const line of this.listLineScroll) line.playEffectScrollFakeHideStartFree();
  }

  /** The next spin can start before the last fall, and a page that was hidden plays all steps at once. */
  private _finishReplay(): void {
    if (!this._lastBoard) return;
    this.showBoard(this._lastBoard);
    game().displayController.effectBackground.stopGirl();
  }

  private _addFake(candy: Candy, name: string): CandyItemFake {
    const [row, , color, kind] = candy;
    const fake = this.addChild(new CandyItemFake(color, kind, row === BOARD_SIZE - 1));
    fake.name = name;
    fake.init();
    this.toLocal({ x: 0, y: 0 }, this.candyAt(candy), fake.position);
    return fake;
  }
}
