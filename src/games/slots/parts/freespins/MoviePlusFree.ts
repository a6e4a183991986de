import type { Texture } from 'pixi.js';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';

/** A plus that leaps out of a scatter. */
export class MoviePlusFree extends MovieClip {
  constructor(frames: Texture[]) {
    super(frames, { anchor: 0.5, animationSpeed: 0.45, loop: false, visible: false });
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
