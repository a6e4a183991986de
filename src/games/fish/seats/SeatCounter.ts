import { BitmapText, Container, Sprite } from 'pixi.js';
import { Coin } from '../../../core/utilities/coins.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { gemTexture } from '../effects/gemTexture.ts';
import type { CompoBaseStation } from './CompoBaseStation.ts';
import { placeOnSeat } from './seatLayout.ts';

/** What a player collects beside coins, and where it is counted, from the seat's edge of the screen. */
const KINDS = {
  gem: { picture: gemTexture, height: 34, y: -18 },
  ticket: { picture: () => texture('AtlasEffectsInGame', 'ticket'), height: 28, y: -56 },
};
export type CounterKind = keyof typeof KINDS;

/** A picture and a number beside a seat. */
export class SeatCounter extends Container {
  private readonly _count = new BitmapText({ text: '', style: { fontFamily: 'CoinWinOwner', fontSize: 20 } });
  private _value = 0;

  constructor(seat: CompoBaseStation, kind: CounterKind) {
    super({ label: `${kind}Counter`, eventMode: 'none' });
    const { picture, height, y } = KINDS[kind];
    const icon = this.addChild(new Sprite({ texture: picture(), anchor: 0.5 }));
    icon.scale.set(height / (icon.texture.height || height));
    const { side } = seat.layout;
    this._count.anchor.set(side > 0 ? 0 : 1, 0.5);
    this._count.position.x = 28 * side;
    this.addChild(this._count);
    placeOnSeat(seat.addChild(this), seat.layout, 190, y);
  }

  get value(): number {
    return this._value;
  }

  updateValue(count: number): void {
    this._value = count;
    this._count.text = Coin(count);
  }
}
