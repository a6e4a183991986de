import { gsap } from 'gsap';
import { BitmapText, Container, Sprite } from 'pixi.js';
import { Coin } from '../../../core/utilities/coins.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import type { CompoBaseStation } from './CompoBaseStation.ts';
import { placeOnSeat } from './seatLayout.ts';

/** What a player collects beside coins, and where it is counted, from the seat's edge of the screen. */
const KINDS = { gem: { height: 34, y: -18 }, ticket: { height: 28, y: -56 } };
export type CounterKind = keyof typeof KINDS;

const FLIGHT = 1;

/** A picture and a number beside a seat. */
export class SeatCounter extends Container {
  private readonly _count = new BitmapText({ text: '', style: { fontFamily: 'CoinWinOwner', fontSize: 20 } });
  private readonly _icon: Sprite;

  constructor(
    private readonly _seat: CompoBaseStation,
    kind: CounterKind,
  ) {
    super({ label: `${kind}Counter`, eventMode: 'none' });
    const { height, y } = KINDS[kind];
    this._icon = this.addChild(new Sprite({ texture: texture('AtlasEffectsInGame', kind), anchor: 0.5 }));
    this._icon.scale.set(height / (this._icon.texture.height || height));
    this._count.anchor.set(0, 0.5);
    this._count.position.x = 28;
    this.addChild(this._count);
    placeOnSeat(_seat.addChild(this), _seat.layout, 190, y);
  }

  updateValue(count: number): void {
    this._count.text = Coin(count);
  }

  /** A new one comes from the middle of the sea before it is counted. */
  earn(count: number): void {
    const { layerEffect, displayController } = this._seat.room;
    const { movies } = displayController.skills;
    const prize = movies.take([this._icon.texture], layerEffect);
    prize.position.set(640, 360);
    gsap.fromTo(prize.scale, { x: 0, y: 0 }, { x: 1, y: 1, duration: FLIGHT / 2, ease: 'back.out(2)' });
    gsap.to(prize.position, {
      x: this._seat.position.x + this.position.x,
      y: this._seat.position.y + this.position.y,
      delay: FLIGHT,
      duration: FLIGHT,
      ease: 'power2.in',
      onComplete: () => {
        movies.release(prize);
        if (!this.destroyed) this.updateValue(count);
      },
    });
  }
}
