/*
 * Adapts the shared reel group to this game: it supplies the columns and their layout, works out
 * from the result how long each reel turns, and picks the sound of a win. Scatter and bonus
 * effects are passed on to the display controller, which is looked up through `game()` at the time
 * of the call. The background is swapped between normal and free spins without touching the
 * columns.
 */
import { Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { LineReelGroup } from '../../framework/reels/LineReelGroup.ts';
import type { ColumnSpin } from '../../framework/reels/ReelLook.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { LIST_THAN_THU_ID, symbols } from '../symbols.ts';
import { reelLook, REELS_TOP } from './reelLook.ts';
import { ScrollLine } from './ScrollLine.ts';

const SECONDS_BEFORE_EXTRA_SPINS = 0.5;

const winCues = {
  [symbols.wild]: 'playSoundFree',
  [symbols.scatter]: 'playSoundThanTai',
  [symbols.dragon]: 'playSoundDragons',
  4: 'playSoundPhoenix',
  5: 'playSoundTiger',
} as const;

export class CompoGroupScrollLine extends LineReelGroup<ScrollLine> {
  protected readonly Column = ScrollLine;
  protected readonly look = reelLook();
  private _background!: Sprite;

  protected override build(): void {
    // Added before the base builds its part, so that the background lies behind what is added
    // there.
    this._background = this.addChild(new Sprite());
    this._background.position.set(-86, REELS_TOP);
    this.setBGScrollNormal();
    super.build();
  }

  /**
   * A dragon on the first reel makes all reels turn longer, and each further dragon lands with a shake
   * as long as every reel before it holds a dragon or a wild.
   */
  protected spinOf(index: number): ColumnSpin {
    const { listResult } = this.board;
    // A reel that is missing from the result counts as holding none of the symbols.
    const has = (reel: number, ...wanted: number[]): boolean =>
      listResult[reel]?.some((symbol) => wanted.includes(symbol)) ?? false;
    const passes = PreLoaderConfig.NumberRepeatScroll;
    if (!has(0, symbols.dragon)) return { passes: 1.5 * index + passes };
    // For the first reel the slice is empty and `every` gives true, so its dragon needs nothing
    // before it.
    const isUnbroken = listResult.slice(0, index).every((_, reel) => has(reel, symbols.dragon, symbols.wild));
    // The fourth reel, index 3, gets 12 additional passes here instead of the 4.5 of a spin
    // without a dragon in front.
    const spin = { passes: 4 * index + passes };
    if (!isUnbroken || !has(index, symbols.dragon)) return spin;
    return { ...spin, settleSeconds: 0.1, onStop: () => this.effectDragonInScroll() };
  }

  effectDragonInScroll(): void {
    game().soundController.cue('playSoundDragons');
    game().componentController.compoBackground.effectDragonInScroll();
    this.shake();
  }

  setBGScrollNormal(): void {
    this._background.texture = texture(atlas.background, 'BgScrollLine');
  }
  setBGScrollInFree(): void {
    this._background.texture = texture(atlas.background, 'BgScrollLineFree');
  }

  protected override playSoundWithItemId(symbol: number): void {
    // The cast only satisfies the type checker: a symbol without an entry gives undefined and
    // falls back to the plain win sound.
    game().soundController.cue(winCues[symbol as keyof typeof winCues] ?? 'playSoundWin');
  }

  playAnimationSpecialEffects(): void {
    game().displayController.freeSpinTrigger.play();
  }

  playTurningFakeHideStartFree(): void {
    const { componentController, displayController } = game();
    const { freeSpinTrigger } = displayController;
    // The reels return from the callback, so the announcement is dealt with before they move.
    componentController.compoFreeSpin.hideStartFreeSpin(() => freeSpinTrigger.playTurningFakeHideStartFree());
  }

  protected override playAnimationScatterInFreeSpin(): void {
    const { totalFreeSpin, locationItemScatter } = this.board;
    if (totalFreeSpin === 0 || locationItemScatter.length === 0) return;
    const { displayController } = game();
    // Taken before the delay starts, not inside it, so the hold already stands during the half
    // second of waiting. It is released when the extra spins' animation reports its end.
    const release = displayController.hold();
    displayController.schedule(SECONDS_BEFORE_EXTRA_SPINS, () => {
      displayController.hideLineWin();
      displayController.extraSpins.play(locationItemScatter, () => release(0));
    });
  }

  protected override collectBonusPoints(): void {
    for (const cell of this.visibleCells) if (LIST_THAN_THU_ID.includes(cell.type)) cell.playMovieBonusGame();
    game().displayController.effectCollectMiniGame?.showEffect();
  }
}
