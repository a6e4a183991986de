/*
 * Plays the plus once, hides it and then calls back. Each run sets onComplete anew, so a callback
 * from an earlier run is not called again.
 */
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { atlas } from '../atlases.ts';

/** A plus that leaps out of a scatter. */
export class MoviePlusFree extends MovieClip {
  constructor() {
    super(textures(atlas.item, 'plusFreeRun'));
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
