/*
 * Adds a one-shot light to the win effect of a reel cell. The light plays its clip once, fades out
 * and is then hidden with its alpha restored, and playEffect or stopEffect may cut in at any point
 * of that.
 */
import { gsap } from 'gsap';
import { textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { SlotCellBase } from '../framework/reels/SlotCellBase.ts';
import { atlas } from './atlases.ts';

/** A winning symbol moves once, and a light flashes over it. */
export class ScrollItem extends SlotCellBase {
  protected readonly atlas = atlas.item;
  protected override readonly jackpotLower = 25;
  private _light!: MovieClip;

  protected override build(): void {
    super.build();
    this._light = this.addChild(new MovieClip(textures(this.atlas, 'lightRun')));
    this._light.anchor.set(0.5);
    this._light.loop = false;
    this._light.animationSpeed = this.speed;
    this._light.visible = false;
    this._light.onComplete = () => this._fadeLight();
  }

  override playEffect(seconds: number): void {
    super.playEffect(seconds);
    // A fade left from the last win would go on dimming the new light and then hide it.
    gsap.killTweensOf(this._light);
    this._light.alpha = 1;
    this._light.visible = true;
    this._light.gotoAndPlay(0);
  }

  /** Scatters and bonus symbols move without the light. */
  playEffectScatter(): void {
    // Goes straight to the base method, past the override above that would start the light.
    super.playEffect(0);
  }

  override stopEffect(): void {
    super.stopEffect();
    // Also drops the fade's onComplete, so alpha may stay below 1 until playEffect sets it back.
    gsap.killTweensOf(this._light);
    this._light.visible = false;
  }

  private _fadeLight(): void {
    gsap.to(this._light, {
      alpha: 0,
      duration: 0.2,
      ease: 'none',
      onComplete: () => {
        this._light.visible = false;
        this._light.alpha = 1;
      },
    });
  }
}
