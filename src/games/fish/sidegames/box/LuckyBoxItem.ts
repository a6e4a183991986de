import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';

const ATLAS = 'AtlasEffectsInGame';
const LIFT = 0.5;
/** How far a dish swings out for each pixel of its way, so that it passes the others. */
const SWING = 0.5;

const part = (frame: string): Sprite => new Sprite({ texture: texture(ATLAS, frame), anchor: 0.5, scale: 0.8 });

/** A covered dish. */
export class LuckyBoxItem extends Container {
  private readonly _body = this.addChild(part('DiaBody'));
  private readonly _lid = this.addChild(part('DiaHead'));

  constructor(
    readonly id: number,
    /** One of the places in the row. */
    public place: number,
  ) {
    super({ label: `box${id}` });
  }

  /** The fish lies on the dish, under the lid. */
  hide(fish: Container): void {
    this.addChildAt(fish, 1);
  }

  openItem(): void {
    gsap.to(this._lid.position, { y: -this._body.height, duration: LIFT, overwrite: true });
  }

  closeItem(): void {
    gsap.to(this._lid.position, { y: 0, duration: LIFT, overwrite: true });
  }

  /** Along a bow in front of the row, or behind it. */
  moveTo(x: number, direction: 1 | -1, duration: number): void {
    const bow = Math.abs(x - this.position.x) * SWING * direction;
    gsap.to(this.position, { x, duration, ease: 'none' });
    gsap.to(this.position, { y: bow, duration: duration / 2, ease: 'sine.out', repeat: 1, yoyo: true });
  }
}
