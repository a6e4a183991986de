import { BitmapText, Container, Sprite } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { Coin } from '../../../core/utilities/coins.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { gemTexture } from '../effects/gemTexture.ts';
import type { CompoBaseStation } from './CompoBaseStation.ts';
import { placeOnSeat } from './seatLayout.ts';

const ICON_HEIGHT = 24;

/** What a player collects beside coins: a picture and a number, on the side of the gun that faces the middle. */
export abstract class SeatCounter extends Container {
  private readonly _count = new BitmapText({ text: '', style: { fontFamily: 'CoinWinOwner', fontSize: 18 } });
  private _value = 0;

  constructor({ layout }: CompoBaseStation, label: string, picture: Texture, { x, y }: PointData) {
    super({ label, eventMode: 'none' });
    const icon = this.addChild(new Sprite({ texture: picture, anchor: 0.5 }));
    icon.scale.set(ICON_HEIGHT / (picture.height || ICON_HEIGHT));
    this._count.anchor.set(layout.side > 0 ? 0 : 1, 0.5);
    this._count.position.x = ICON_HEIGHT * layout.side;
    this.addChild(this._count);
    placeOnSeat(this, layout, x, y);
  }

  get value(): number {
    return this._value;
  }

  updateValue(count: number): void {
    this._value = count;
    this._count.text = Coin(count);
  }
}

/** On my own seat the counters leave room for the lock button. */
const counterX = ({ isMe }: CompoBaseStation): number => (isMe ? 215 : 120);

export class Gem extends SeatCounter {
  constructor(seat: CompoBaseStation) {
    super(seat, 'gemCounter', gemTexture(), { x: counterX(seat), y: -13 });
  }
}

export class TicketGame extends SeatCounter {
  constructor(seat: CompoBaseStation) {
    super(seat, 'ticketCounter', texture('AtlasEffectsInGame', 'ticket'), { x: counterX(seat), y: -43 });
  }
}
