import type { Texture } from 'pixi.js';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';

/** A plus that leaps out of a scatter. */
export class MoviePlusFree extends MovieClip {
  constructor(frames: Texture[]) {
    super(frames);
    this.anchor.set(0.5);
    this.animationSpeed = 0.45;
    this.loop = false;
    this.visible = false;
  }

  playMovie(onEnd?: () => void): void {
    this.visible = true;
    this.onComplete = () => {
      this.visible = false;
      onEnd?.();
    };
    this.gotoAndPlay(0);
  }
}
