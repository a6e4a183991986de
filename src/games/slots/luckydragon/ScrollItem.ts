/*
 * Plays the win effects of one cell. Plain symbols blink through a tween, the others run their
 * frames through playIn, and stopEffect ends both kinds.
 */
import { textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { gsap } from 'gsap';
import { SlotCellBase } from '../framework/reels/SlotCellBase.ts';
import { atlas } from './atlases.ts';
import { symbols } from './symbols.ts';

const ticksPerSecond = 20;
const dragonTicksPerSecond = 35;

/** Plain symbols blink, great ones move, and the beasts have a light behind them. */
export class ScrollItem extends SlotCellBase {
  protected readonly atlas = atlas.item;
  protected override readonly jackpotLower = 25;
  private _light!: MovieClip;

  protected override build(): void {
    // Added before super.build(), so that whatever is added there is drawn in front of the light.
    this._light = this.addChild(new MovieClip(textures(this.atlas, 'lightRun')));
    this._light.anchor.set(0.5);
    this._light.loop = false;
    this._light.visible = false;
    this._light.onComplete = () => (this._light.visible = false);
    super.build();
  }

  override playEffect(seconds: number): void {
    this.raise();
    if (symbols.plain.includes(this.type)) {
      this.blink();
      return;
    }
    // More ticks mean a slower movie: for 2.7 seconds the dragon gets 94.5 ticks and other symbols
    // 54.
    const ticks = (this.type === symbols.dragon ? dragonTicksPerSecond : ticksPerSecond) * seconds;
    this.playIn(ticks, symbols.beasts.includes(this.type));
  }

  /** The beasts celebrate points for the bonus game. */
  playMovieBonusGame(): void {
    this.playIn(30, true);
  }

  override stopEffect(): void {
    super.stopEffect();
    gsap.killTweensOf(this.itemIcon);
    this._light.visible = false;
    this._light.gotoAndStop(0);
  }

  private playIn(ticks: number, withLight: boolean): void {
    // An icon of 20 frames in 40 ticks advances 0.5 frames a tick. The light takes the same speed,
    // so with another number of frames it ends at another time.
    const speed = this.itemIcon.totalFrames / ticks;
    const movies = withLight ? [this.itemIcon, this._light] : [this.itemIcon];
    for (const movie of movies) {
      movie.visible = true;
      movie.animationSpeed = speed;
      movie.gotoAndPlay(0);
    }
  }

  private blink(): void {
    gsap.killTweensOf(this.itemIcon);
    // Four legs of 0.1 seconds, there and back twice, so the icon ends at full alpha.
    gsap.fromTo(this.itemIcon, { alpha: 1 }, { alpha: 0.15, duration: 0.1, yoyo: true, repeat: 3, ease: 'sine.inOut' });
  }
}
