import { gsap } from 'gsap';
import type { Sprite } from 'pixi.js';
import type { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { centredSprite } from '../../../shared/sceneParts.ts';
import { POPUP_CENTRE } from '../../framework/effects/WinPopupBase.ts';
import { makeShade } from '../../framework/shade.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { lineB } from '../lineB.ts';
import { makeFlash, scaled, startMovie, thereAndBack } from '../motion.ts';
import type { DragonArt } from './DragonArt.ts';

const LEAD_SECONDS = 0.1;
const LINGER_SECONDS = 1;

/** The full-screen banner that announces the dragon spin. */
export class GoldenFangEffectStartDragon extends SlotCompo {
  private _background!: Sprite;
  private _movies!: MovieClip;

  constructor(private readonly _art: DragonArt) {
    super();
  }

  protected build(): void {
    const { banner, bannerFire, blocksTaps } = this._art;
    this.addChild(makeShade()).eventMode = blocksTaps ? 'static' : 'none';
    this._background = this.addChild(centredSprite(banner, POPUP_CENTRE.x, POPUP_CENTRE.y));
    this._movies = this.addChild(makeFlash(bannerFire, { ...POPUP_CENTRE, scale: 1.8, speed: 1 / 4 }));
    this.hide();
  }

  effectStart(onEnd: () => void): void {
    lineB().soundController.cue('playDragonBanner');
    this.visible = true;
    this.after(LEAD_SECONDS, () => {
      startMovie(this._movies);
      this._effectBackground(onEnd);
    });
  }

  override hide(): void {
    this.visible = this._background.visible = false;
  }

  private _effectBackground(onEnd: () => void): void {
    this._background.visible = true;
    const leave = (): void => {
      this.hide();
      onEnd();
    };
    const swell = { ...scaled(1.2), ...thereAndBack, duration: 0.8, ease: 'back.out(2)', overwrite: true };
    gsap.to(this._background, { ...swell, onComplete: () => void this.after(LINGER_SECONDS, leave) });
  }
}
