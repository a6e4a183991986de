import { gsap } from 'gsap';
import type { WinRecord } from '../../../../net/protocol/slots.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { findSymbol } from '../../../../rules/slots/board.ts';
import type { Cell } from '../../../../rules/slots/board.ts';
import { sortByWin } from '../../../../rules/slots/sortByWin.ts';
import { waysCells, waysOf } from '../../../../rules/slots/waysWins.ts';
import { isWithin } from '../../../../ui/isWithin.ts';
import { centredSprite } from '../../../shared/sceneParts.ts';
import type { ColumnSpin, ReelLook } from '../../framework/reels/ReelLook.ts';
import { scaled } from '../../lineb/motion.ts';
import { firstRowOf } from '../../lineb/reels/LineBColumnBase.ts';
import { LineBReelGroupBase } from '../../lineb/reels/LineBReelGroupBase.ts';
import { DRAGON, PHUC } from '../../lineb/symbols.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { ScrollLine } from './ScrollLine.ts';

/** How long each winning symbol is shown. */
export const STEP_SECONDS = 2.5;
const BELL_SECONDS = 3;
const REEL_GAP_SECONDS = 0.1;
const SLOW_SETTLE_SECONDS = 0.6;
const GLOW_SECONDS = 0.3;
const JACKPOT_SYMBOLS = 3;
const WIN_CUES = ['playGenericWin1GoldenFang', 'playGenericWin2GoldenFang', 'playGenericWin3GoldenFang'] as const;

/** Five reels that pay in ways, and give their dragons to the lantern during free spins. */
export class CompoGroupScrollLine extends LineBReelGroupBase<ScrollLine> {
  protected readonly Column = ScrollLine;
  protected readonly look: ReelLook = {
    atlas: atlas.itemSpin,
    columns: [0, 174, 344, 519, 694],
    firstRow: firstRowOf(atlas.itemSpin),
    rows: 3,
    pitch: 150,
    window: { x: -86, y: -3, width: 890, height: 454 },
    motion: { pass: 0.1, from: 0, to: 2, drop: 157 / 150, settle: { seconds: 0.2, ease: 'back.out(3)' } },
  };

  /** The dragons of the last free spin that haven't flown yet. */
  private _dragonsToCollect: Cell[] = [];

  protected override build(): void {
    super.build();
    this.setDefaultItem(PHUC, DRAGON);
    this.addPhucBorder(textures(atlas.effect, 'item2Border'), 220);
  }

  // The spin

  override playTurning(): void {
    super.playTurning();
    game().componentController.showGroupMatrixLineWin();
    if (game().gameBoard.isSpinDragon) game().displayController.effectFireToDragon();
  }

  override resetItem(): void {
    super.resetItem();
    this._dragonsToCollect = [];
  }

  protected spinOf(reel: number): ColumnSpin {
    const column = this.listLineScroll[reel]!;
    return {
      passes: this.passesOf(reel),
      delay: reel * REEL_GAP_SECONDS,
      ...(this.isAwaited(reel) && { settleSeconds: SLOW_SETTLE_SECONDS }),
      onStop: () => void this.playPhucBorderMovie(reel),
      onSettled: () => {
        column.showDragons();
        column.playPhucSounds();
        column.playEffectWild();
      },
    };
  }

  /** Stops all that moves in the game. Play doesn't go on by itself afterwards. */
  resetTweenAll(): void {
    for (const tween of gsap.globalTimeline.getChildren(true, true, false) as gsap.core.Tween[]) {
      if (tween.targets().some((target) => isWithin(target, game()))) tween.kill();
    }
  }

  // The wins

  playAnimationWinLineStep(): void {
    const { gameBoard: board, displayController: display, soundController } = game();
    if (board.locationItemJackpot.length >= JACKPOT_SYMBOLS) this.playMovieWinJackpot();
    if (board.isSpinDragon) display.releaseDragons();
    else if (board.isFreeSpin) this._dragonsToCollect = findSymbol(this.shown, DRAGON);

    const wins = sortByWin(board.resultData).filter(({ wcoin }) => wcoin > 0);
    wins.forEach((win, index) => this.winSteps.add(index * STEP_SECONDS, () => this._addClassWin(win)));
    this.playWinSteps(board.totalFreeSpin === 0);
    display.tweenCoinWin(board.coinWin);
    if (board.spinWin > 0) soundController.cue(WIN_CUES[board.winClassOf(board.spinWin)]);
    this._planEndOfWins(Math.max(0, wins.length - 1) * STEP_SECONDS);
  }

  private _planEndOfWins(lastStepAt: number): void {
    const { gameBoard: board, displayController: display, soundController } = game();
    if (board.isStartFreeSpin) {
      soundController.cue('playBellGoldenFang');
      display.schedule(BELL_SECONDS, () => display.goOn('wins'));
    } else if (board.isStartDragonFreeSpin) this.playEffectFireToLanterns(() => display.showEffectDragon());
    else if (board.isSpinDragon && board.coinWin > 0)
      display.schedule(lastStepAt + STEP_SECONDS, () => display.goOn('wins'));
    // The controls are free again when the last step begins.
    else display.schedule(lastStepAt, () => display.goOn('wins', STEP_SECONDS));
  }

  private _addClassWin({ sbid, wcoin }: WinRecord): void {
    const { groupMatrixLineWin: matrix } = game().componentController;
    const reels = waysCells(this.shown, sbid, { wild: DRAGON, scatter: PHUC });
    matrix.resetData();
    for (const { reel, row } of reels.flat()) matrix.changLineWinItem(reel, row);
    matrix.changItemResult(sbid, reels.length);
    matrix.updateTextLine(waysOf(reels), wcoin);
    this.playCells(reels.flat());
  }

  // Dragons to the lantern

  get hasDragonsToCollect(): boolean {
    return this._dragonsToCollect.length > 0;
  }

  /** `then` runs when the last dragon has arrived, or at once when there is none. */
  playEffectFireToLanterns(then: () => void): void {
    const dragons = this._dragonsToCollect.splice(0);
    let flying = dragons.length;
    if (flying === 0) return then();
    const onArrived = (): void => {
      if (--flying > 0) return;
      this.lower();
      then();
    };
    this.raise();
    this.bringOut(this.cellsAt(dragons));
    for (const cell of dragons) {
      this._addGlow(cell, 'item1LightSt');
      this._addGlow(cell, 'item1LightNd');
      this.after(GLOW_SECONDS, () =>
        game().displayController.getFireToLanterns().playEffect(this.placeOf(cell), onArrived),
      );
    }
  }

  private _addGlow(cell: Cell, frames: string): void {
    const { x, y } = this.placeOf(cell);
    const glow = this.addChild(centredSprite(textures(atlas.itemSpin, frames)[0]!, x - this.x, y - this.y));
    const keyframes = [
      { ...scaled(1.1), duration: GLOW_SECONDS },
      { ...scaled(1), alpha: 0, duration: 1 },
    ];
    gsap.to(glow, { keyframes, onComplete: () => glow.destroy() });
  }
}
