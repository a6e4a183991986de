import { gsap } from 'gsap';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { SlotCellBase } from '../../framework/reels/SlotCellBase.ts';

const FADE_SECONDS = 0.2;

/** A cell with a light that can flash over its symbol. */
export abstract class FlashingCellBase extends SlotCellBase {
  private _light!: MovieClip;

  protected override build(): void {
    super.build();
    const look = { anchor: 0.5, loop: false, visible: false, animationSpeed: this.speed };
    const light = (this._light = this.addChild(new MovieClip(textures(this.atlas, 'lightRun'), look)));
    light.onComplete = () => {
      gsap.to(light, { alpha: 0, duration: FADE_SECONDS, ease: 'none', onComplete: () => (light.visible = false) });
    };
  }

  playLight(): void {
    gsap.killTweensOf(this._light);
    this._light.alpha = 1;
    this._light.visible = true;
    this._light.gotoAndPlay(0);
  }

  /** Scatters and bonus symbols move once, without the light. */
  playEffectScatter(): void {
    super.playEffect(0);
  }

  override stopEffect(): void {
    super.stopEffect();
    gsap.killTweensOf(this._light);
    this._light.visible = false;
  }
}
