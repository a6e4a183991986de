/*
 * Shows one symbol on a reel and plays its effects. A win step picks a blink or the icon's own
 * animation by the kind of symbol, while a bonus collection starts the animation with light
 * directly. They all work on the same `itemIcon`, so `stopEffect` has to clear tweens, frames and
 * light together.
 */
import { gsap } from 'gsap';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { SlotCellBase } from '../../framework/reels/SlotCellBase.ts';
import { atlas } from '../atlases.ts';
import { symbols } from '../symbols.ts';
import { ItemType } from './ItemType.ts';

/** Ticks in which a win animation runs, for each second of its step. */
const TICKS_PER_SECOND = 20;
const DRAGON_TICKS_PER_SECOND = 35;
const BONUS_MOVIE_TICKS = 30;
const SECONDS_BEFORE_BLINK = 0.2;
/** A delay that ends with the next frame, whatever the frame rate. */
const NEXT_FRAME = 0.001;

export class ScrollItem extends SlotCellBase {
  protected readonly atlas = atlas.item;
  protected override readonly jackpotLower = 25;
  private _effectLight!: MovieClip;

  protected override build(): void {
    // Added before the base builds the cell, so that the light lies behind the icon.
    const light = (this._effectLight = this.addChild(
      new MovieClip(textures(this.atlas, 'lightRun'), { anchor: 0.5, loop: false, visible: false }),
    ));
    light.onComplete = () => (light.visible = false);
    super.build();
  }

  override playEffect(seconds: number): void {
    this.raise();
    const kind = ItemType.getType(this.type);
    // A step of 2 seconds gives 40 ticks, or 70 for the dragon, whose animation therefore runs
    // slower.
    const ticks = (this.type === symbols.dragon ? DRAGON_TICKS_PER_SECOND : TICKS_PER_SECOND) * seconds;
    if (kind === ItemType.TYPE_ITEM_SPRITE) this._blink();
    else this._playIn(ticks, kind === ItemType.TYPE_ITEM_LIGHT);
  }

  /** Played by the beasts when a spin brings bonus points. */
  playMovieBonusGame(): void {
    this._playIn(BONUS_MOVIE_TICKS, true);
  }

  /** Swells once; `order` staggers the columns. */
  startFreeSpinEffect(order: number): void {
    const swell = { scaleX: 1.3, scaleY: 1.3, duration: 0.2, ease: 'none', yoyo: true, repeat: 1 };
    gsap.to(this.itemIcon, { ...swell, delay: 0.1 * order, overwrite: true });
  }

  override stopEffect(): void {
    // A delayed `set` is a tween too, so this also calls off a blink that is still waiting.
    gsap.killTweensOf(this.itemIcon);
    super.stopEffect();
    this._effectLight.visible = false;
    this._effectLight.gotoAndStop(0);
  }

  private _playIn(ticks: number, withLight: boolean): void {
    // Fits the icon's whole animation into the ticks: 40 frames in 20 ticks advance 2 frames per
    // tick. The light takes the same speed, whatever its own length.
    const speed = this.itemIcon.totalFrames / ticks;
    for (const movie of withLight ? [this.itemIcon, this._effectLight] : [this.itemIcon]) {
      movie.visible = true;
      movie.animationSpeed = speed;
      movie.gotoAndPlay(0);
    }
  }

  private _blink(): void {
    const showAgain = (): void => void gsap.set(this.itemIcon, { alpha: 1, delay: NEXT_FRAME });
    gsap.set(this.itemIcon, { alpha: 0, delay: SECONDS_BEFORE_BLINK, onComplete: showAgain });
  }
}
