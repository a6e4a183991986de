import { gsap } from 'gsap';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import type { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { POPUP_CENTRE } from '../../framework/effects/WinPopupBase.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { curveThrough, hideMovie, makeMovie, scaled, startMovie } from '../../lineb/motion.ts';
import { atlas } from '../atlases.ts';
import { DedOzirOverlayBase } from '../DedOzirOverlayBase.ts';
import { game } from '../game.ts';

const FLIGHTS = [
  {
    from: { x: 40, y: 260 },
    path: [
      { x: 390, y: 160 },
      { x: 480, y: 640 },
    ],
  },
  {
    from: { x: 1260, y: 50 },
    path: [
      { x: 890, y: 0 },
      { x: 500, y: 640 },
    ],
  },
];

/** The firefly and the explosion that open the cards and the total, and the count-downs of both. */
export class DedOzirEffectFreeSpin extends DedOzirOverlayBase {
  private _fireFly!: MovieClip;
  private _fireExplode!: MovieClip;
  private _timeOut?: Delay;

  protected build(): void {
    this._fireFly = this.addChild(
      makeMovie(textures(atlas.freeSpin, 'fireFly'), { speed: 1 / 4, loop: true, visible: false }),
    );
    this._fireExplode = this.addChild(
      makeMovie(textures(atlas.freeSpin, 'fireExplode'), { ...POPUP_CENTRE, speed: 1 / 4, scale: 2.5, visible: false }),
    );
    this._fireExplode.onComplete = () =>
      void gsap.to(this._fireExplode, { alpha: 0, duration: 0.4, onComplete: () => hideMovie(this._fireExplode) });
  }

  startEffectFreeSpin(): void {
    const { componentController, soundController } = game();
    soundController.cue('play8FreeStart');
    soundController.cue('playSoundBonus');
    this._open('TotalAutoChooseFreeSpinType', () => componentController.compoFreeSpinChoice.autoClickButtonChoose());
  }

  endEffectFreeSpin(): void {
    const { componentController, soundController } = game();
    soundController.cue('playBonusEnd');
    this._open('TotalAutoOffBigWin', () => componentController.compoFreeSpinChoice.onClickContainerNotify());
  }

  stopCountTime(): void {
    this._timeOut?.kill();
  }

  private _open(textKey: string, onTimeOut: () => void): void {
    this.stopCountTime();
    this._timeOut = this.countDownTo(textKey, PreLoaderConfig.CountDownTimeChooseFreeSpinType, onTimeOut);
    const { from, path } = FLIGHTS[NumberUtils.randRange(0, FLIGHTS.length - 1)]!;
    this._fireFly.position.copyFrom(from);
    this._fireFly.scale.set(0.5);
    startMovie(this._fireFly);
    gsap.to(this._fireFly, {
      ...curveThrough(path, 1, -Math.PI / 2),
      ...scaled(1),
      duration: 0.8,
      onComplete: () => this._explode(),
    });
  }

  private _explode(): void {
    hideMovie(this._fireFly);
    gsap.killTweensOf(this._fireExplode);
    this._fireExplode.alpha = 1;
    startMovie(this._fireExplode);
    game().componentController.compoFreeSpinChoice.show();
  }
}
