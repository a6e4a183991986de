/*
 * Plays the burst once, fades it out and then calls back. The clip hides itself at the end and can
 * be flashed again.
 */
import { gsap } from 'gsap';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { atlas } from '../atlases.ts';

/** Light that bursts over a reel whose scatter has won free spins. */
export class ItemEffectScatter extends MovieClip {
  constructor() {
    super(textures(atlas.item, 'winFreeRun'));
    this.anchor.set(0.5);
    this.animationSpeed = 0.25;
    this.loop = false;
    this.visible = false;
  }

  flash(onEnd?: () => void): void {
    this.visible = true;
    // The last fade has left alpha at 0, so without this a second flash would stay unseen.
    this.alpha = 1;
    this.onComplete = () => {
      gsap.to(this, { alpha: 0, duration: 0.4, ease: 'none', onComplete: () => this.end(onEnd) });
    };
    this.gotoAndPlay(0);
  }

  private end(onEnd?: () => void): void {
    this.visible = false;
    onEnd?.();
  }
}
