import { Container, Graphics } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';

/** A bolt from one point to another. It grows out of the first one without being stretched. */
export class ThunderBeam extends Container {
  readonly length: number;
  private readonly _window: Graphics;

  constructor(frames: Texture[], from: PointData, to: PointData, speed = 0.125) {
    super({ eventMode: 'none' });
    this.length = Math.hypot(to.x - from.x, to.y - from.y);
    this.position.set(from.x, from.y);
    this.rotation = Math.atan2(to.y - from.y, to.x - from.x);
    const bolt = this.addChild(new MovieClip(frames, { anchor: { x: 0, y: 0.5 }, animationSpeed: speed }));
    // A bolt that is too short is stretched after all.
    bolt.scale.x = Math.max(this.length / bolt.texture.width, 1);
    bolt.play();
    const { height } = bolt.texture;
    this._window = this.addChild(new Graphics().rect(0, -height / 2, this.length, height).fill(0xffffff));
    this.mask = this._window;
    this.share = 0;
  }

  /** How much of it shows, from 0 to 1. */
  get share(): number {
    return this._window.scale.x;
  }
  set share(share: number) {
    this._window.scale.x = share;
    this.visible = share > 0;
  }
}
