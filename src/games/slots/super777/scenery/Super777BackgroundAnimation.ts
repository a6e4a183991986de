import type { SpriteOptions } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { atlas } from '../atlases.ts';

/** The frame lists of the scenery: skull, bottle, wave, rope and bird. */
export const NAMEITEM = {
  daulau: 'bgDualau',
  binh: 'bgBinh',
  song: 'bgWave',
  dayThung: 'bgDayThung',
  bird: 'bird',
} as const;

/** A looping part of the scenery. It stands on its first frame until it is played. */
export class Super777BackgroundAnimation extends MovieClip {
  /** `speed` is in frames for each tick of the screen. */
  constructor(name: string, speed: number, place: Partial<SpriteOptions> = {}) {
    super(textures(atlas.scenery, name));
    Object.assign(this, { animationSpeed: speed, eventMode: 'none' }, place);
  }
}
