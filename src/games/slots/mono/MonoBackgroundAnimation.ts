import { textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { atlas } from './atlases.ts';

/** The frame lists of the scenery's figures. */
export type FigureName = 'dogIdle' | 'dogFree' | 'menIdle' | 'menActive' | 'candle';

/** A figure of the scenery. It plays from the start, and anew when it gets other frames. */
export class MonoBackgroundAnimation extends MovieClip {
  /** `speed` is in frames for each tick of the screen. */
  constructor(name: FigureName, speed: number) {
    super();
    this.updateTextures(name, speed);
  }

  updateTextures(name: FigureName, speed = this.animationSpeed, loop = true): void {
    this.animationSpeed = speed;
    this.loop = loop;
    this.textures = textures(atlas.effectBackground, name);
  }
}
