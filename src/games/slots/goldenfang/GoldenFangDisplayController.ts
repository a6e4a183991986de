import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import type { DragonArt } from '../lineb/dragons/DragonArt.ts';
import { FREE_SPIN_PAUSE, LineBDisplayBase } from '../lineb/LineBDisplayBase.ts';
import { atlas } from './atlases.ts';
import { GoldenFangEffectBigWin } from './effects/GoldenFangEffectBigWin.ts';
import { GoldenFangEffectFreeBall } from './effects/GoldenFangEffectFreeBall.ts';
import { GoldenFangEffectFreeSpin } from './effects/GoldenFangEffectFreeSpin.ts';
import { game } from './game.ts';
import { STEP_SECONDS } from './reels/CompoGroupScrollLine.ts';

export class GoldenFangDisplayController extends LineBDisplayBase {
  effectFreeSpin!: GoldenFangEffectFreeSpin;
  effectFreeBall!: GoldenFangEffectFreeBall;
  effectBigWin!: GoldenFangEffectBigWin;
  protected readonly dragonArt: DragonArt = {
    banner: texture(atlas.popup, 'BGDragon'),
    bannerFire: textures(atlas.effect, 'fireDragon'),
    blocksTaps: false,
    fire: textures(atlas.effect, 'fire'),
    dragon: textures(atlas.itemSpin, 'item1Run')[0]!,
  };

  override initInGame(): void {
    this.effectFreeSpin = this.addEffect('effectFreeSpin', new GoldenFangEffectFreeSpin());
    this.effectFreeBall = this.addEffect('effectFreeBall', new GoldenFangEffectFreeBall());
    this.effectFreeBall.position.set(1130, 185);
    this.effectBigWin = this.addEffect('effectBigWin', new GoldenFangEffectBigWin());
    this.addDragonBanner();
  }

  protected get lantern(): GoldenFangEffectFreeBall {
    return this.effectFreeBall;
  }

  /** The dragons of a free spin fly to the lantern before the next spin is asked for. */
  override startSpin(): void {
    const reels = game().componentController.compoGroupScrollLine;
    if (this.board.isInScroll || !reels.hasDragonsToCollect) super.startSpin();
    else reels.playEffectFireToLanterns(this.hold());
  }

  // The free spins' count is dim while the reels turn.

  override playTurning(): void {
    super.playTurning();
    if (this.board.isFreeSpin) this.parts.compoButton.disableItemFreeSpin();
  }

  protected override onReelsStopped(): void {
    super.onReelsStopped();
    if (this.board.isFreeSpin) this.parts.compoButton.enableItemFreeSpin();
  }

  // The start of free spins

  protected override startFreeSpin(): void {
    this.effectFreeSpin.updateNumberFree(this.board.totalFreeSpin);
    this.effectFreeSpin.show(() => this._onFreeSpinsCollected());
  }

  private _onFreeSpinsCollected(): void {
    this.resetCoinWin();
    this.updateCoin();
    this.updateBackgroundStartFreeSpin();
    this.effectFreeBall.show(() => {
      this.changeNumBtnSpin(this.board.totalFreeSpin);
      this.goOn('startFreeSpins', FREE_SPIN_PAUSE);
    });
  }

  // Their end

  protected override endFreeSpin(): void {
    const { coinWin } = this.board;
    if (coinWin === 0) this._leaveFreeSpins(STEP_SECONDS);
    else {
      const isBig = coinWin >= PreLoaderConfig.LimitBigWin;
      this.effectBigWin.showEffectBigWin(isBig, coinWin, (seconds) => this._leaveFreeSpins(seconds));
    }
  }

  private _leaveFreeSpins(secondsToNextSpin: number): void {
    this.updateBackgroundEndFreeSpin();
    this.resetCoinWin();
    this.goOn('endFreeSpins', secondsToNextSpin);
  }

  override updateBackgroundEndFreeSpin(): void {
    super.updateBackgroundEndFreeSpin();
    this.effectFreeBall.hide();
  }
}
