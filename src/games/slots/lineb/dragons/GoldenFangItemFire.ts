import type { PointData, Texture } from 'pixi.js';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { startMovie } from '../motion.ts';

/** A short burst of fire where a dragon lands. */
export class GoldenFangItemFire extends MovieClip {
  constructor(frames: Texture[]) {
    super(frames, { anchor: 0.5, animationSpeed: 0.4, loop: false, visible: false });
    this.onComplete = () => void (this.visible = false);
  }

  playAt(place: PointData, rotation: number): void {
    this.position.copyFrom(place);
    this.rotation = rotation;
    startMovie(this);
  }
}
