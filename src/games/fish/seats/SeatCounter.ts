import { BitmapText, Container, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { Coin } from '../../../core/utilities/coins.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { gemTexture } from '../effects/gemTexture.ts';
import type { CompoBaseStation } from './CompoBaseStation.ts';

const ICON_HEIGHT = 24;
const WIDTH = 70;

/** What a player collects beside coins: a picture and a number, on the side of the gun that faces the middle. */
export abstract class SeatCounter extends Container {
  private readonly _count = new BitmapText({ text: '', style: { fontFamily: 'CoinWinOwner', fontSize: 18 } });
  private _value = 0;

  constructor(seat: CompoBaseStation, label: string, picture: Texture, y: number) {
    super({ label, eventMode: 'none' });
    const icon = this.addChild(new Sprite({ texture: picture, anchor: 0.5, x: ICON_HEIGHT / 2 }));
    icon.scale.set(ICON_HEIGHT / (picture.height || ICON_HEIGHT));
    this._count.anchor.set(0, 0.5);
    this._count.position.x = ICON_HEIGHT + 8;
    this.addChild(this._count);
    // Upright on a top seat too, where its right end is at the place.
    const x = counterX(seat);
    this.position.set(seat.isAtTop ? -x - WIDTH : x, y * seat.layout.up);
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
function counterX({ isMe, basePosition }: CompoBaseStation): number {
  if (basePosition % 2) return isMe ? -285 : -190;
  return isMe ? 215 : 100;
}

export class Gem extends SeatCounter {
  constructor(seat: CompoBaseStation) {
    super(seat, 'gemCounter', gemTexture(), -13);
  }
}

export class TicketGame extends SeatCounter {
  constructor(seat: CompoBaseStation) {
    super(seat, 'ticketCounter', texture('AtlasEffectsInGame', 'ticket'), -43);
  }
}
