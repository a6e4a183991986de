import { Container, Sprite } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';

/** Pixels from dot to dot. */
const GAP = 100;

/** Dots from my gun to the fish that it aims at. */
export class CompoLockLine extends Container {
  private readonly _dots: Sprite[] = [];

  constructor() {
    super({ eventMode: 'none' });
  }

  /** From so far up the barrel to a place that is seen from the gun. None lies on the fish. */
  updateBall(angle: number, barrel: number, x: number, y: number): void {
    this.visible = true;
    this.rotation = angle;
    const distance = Math.hypot(x, y) - barrel;
    const count = Math.max(Math.ceil(distance / GAP), 0);
    while (this._dots.length < count) this._addDot();
    for (let i = 0; i < this._dots.length; i++) {
      const dot = this._dots[i]!;
      dot.visible = i < count;
      dot.position.y = -barrel - i * GAP;
    }
  }

  hide(): void {
    this.visible = false;
  }

  private _addDot(): void {
    this._dots.push(this.addChild(new Sprite({ texture: texture('AtlasGun', 'LineLock'), anchor: 0.5 })));
  }
}
