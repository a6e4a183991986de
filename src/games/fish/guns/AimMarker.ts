import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import type { AimMark } from './gunRecord.ts';

const TURN = 0.2;
const ALPHA = 0.8;

/** Shows where a skill will reach: a beam or a cone from the gun, or a ring under the pointer. */
export class AimMarker extends Sprite {
  constructor(
    gun: number,
    private readonly _mark: AimMark,
  ) {
    super({ texture: texture(`AtlasGun${gun}`, `bullet${gun}Area`) });
    // A ring shows when its place is known.
    this.alpha = _mark.isSpot ? 0 : ALPHA;
    this.anchor.set(..._mark.anchor);
    this.position.x = _mark.x ?? 0;
    if (_mark.height) this.height = _mark.height;
  }

  /** The pointer's place is seen from the gun. */
  aim(angle: number, x: number, y: number): void {
    this.alpha = ALPHA;
    if (this._mark.isSpot) this.position.set(x, y);
    else this.rotation = angle;
  }

  turn(angle: number, target?: PointData): void {
    const tween = { duration: TURN, overwrite: 'auto' } as const;
    if (!this._mark.isSpot) gsap.to(this, { rotation: angle, ...tween });
    else if (target) {
      this.alpha = ALPHA;
      gsap.to(this.position, { x: target.x, y: target.y, ...tween });
    }
  }

  hide(): void {
    this.visible = false;
  }
}
