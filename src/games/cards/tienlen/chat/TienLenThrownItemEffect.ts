import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { THROWN_ITEMS } from '../../../../net/protocol/tienlen/constants.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { Pool } from '../widgets/Pool.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import type { ThrownItem } from './TienLenItemPicker.ts';

/** Items whose landing doesn't start at its first frame, or not on the middle of the seat. */
const LANDINGS: Record<string, { firstFrame: number; dx?: number; dy?: number } | undefined> = {
  Tomato: { firstFrame: 5 },
  Brick: { firstFrame: 10, dx: -20, dy: 15 },
};

/** Pixels a second: a long throw is twice as fast. */
const speedOver = (distance: number): number => (distance > 500 ? 1000 : 500);

/** Flies thrown items from seat to seat and plays their landing. */
export class TienLenThrownItemEffect extends TienLenCompo {
  declare children: Sprite[];

  private readonly _sprites = new Pool(this, () => new Sprite({ anchor: 0.5 }));
  private readonly _landings = new Pool(this, () => new MovieClip());

  constructor() {
    super({ label: 'thrownItems' });
    this.hide();
  }

  playItem(item: ThrownItem, from: PointData, seat: PointData): void {
    const { firstFrame = 0, dx = 0, dy = 0 } = LANDINGS[THROWN_ITEMS[item.id] ?? ''] ?? {};
    const to = { x: seat.x + dx, y: seat.y + dy };
    const distance = Math.hypot(to.x - from.x, to.y - from.y);
    const duration = distance / speedOver(distance);
    const sprite = this.addChild(this._sprites.take());
    sprite.texture = item.thumb;
    const onComplete = (): void => {
      this._land(item, to, firstFrame);
      this._release(sprite);
    };
    this.show();
    gsap.fromTo(sprite, { rotation: 0 }, { rotation: 6, duration, ease: 'none' });
    gsap.fromTo(
      sprite,
      { x: from.x, y: from.y, scaleX: 1, scaleY: 1 },
      { ...to, scaleX: 1.5, scaleY: 1.5, duration, onComplete },
    );
  }

  clear(): void {
    for (const child of this.children.slice()) this._release(child);
  }

  private _land({ movie }: ThrownItem, place: PointData, firstFrame: number): void {
    const landing = this.addChild(this._landings.take());
    landing.anchor.set(0.5);
    landing.loop = false;
    landing.position.copyFrom(place);
    landing.textures = movie;
    landing.onComplete = () => this._release(landing);
    landing.gotoAndPlay(firstFrame);
  }

  private _release(child: Sprite): void {
    gsap.killTweensOf(child);
    if (child instanceof MovieClip) {
      child.stop();
      this._landings.release(child);
    } else this._sprites.release(child);
    if (this.children.length === 0) this.hide();
  }
}
