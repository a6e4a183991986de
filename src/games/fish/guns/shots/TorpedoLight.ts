/*
 * Lines up pictures in a column that flies straight on by itself once run has placed it. The owner
 * passes the distance to move, and after FAR pixels the light hides and is idle until it is run
 * again.
 */
import { Container, Sprite } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';

const OVERLAP = 200;
const FAR = 2500;

/** The fire behind a torpedo. It runs on when the torpedo is thrown back. */
export class TorpedoLight extends Container {
  /**
   * Starts at the end of its way, so a new light is idle and move leaves it alone.
   */
  private _flown = FAR;

  constructor() {
    super({ eventMode: 'none', visible: false });
    let y = 0;
    for (const texture of textures('AtlasGun204', 'effectLight')) {
      const light = this.addChild(new Sprite({ texture, anchor: { x: 0.5, y: 0 } }));
      light.position.y = y;
      // Each picture begins OVERLAP pixels before the last one ends: after one 500 high, the next
      // starts 300 further down.
      y += texture.height - OVERLAP;
    }
  }

  get idle(): boolean {
    return this._flown >= FAR;
  }

  run(x: number, y: number, heading: number): void {
    this._flown = 0;
    this.visible = true;
    this.position.set(x, y);
    this.rotation = heading;
  }

  move(distance: number): void {
    if (this.idle) return;
    this._flown += distance;
    const { x, y } = this.position;
    this.position.set(x + Math.sin(this.rotation) * distance, y - Math.cos(this.rotation) * distance);
    this.visible = !this.idle;
  }
}
