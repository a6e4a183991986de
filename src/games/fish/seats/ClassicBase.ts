import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import type { Sprite } from 'pixi.js';
import { turnOnSeat } from './seatLayout.ts';
import type { SeatLayout } from './seatLayout.ts';
import { seatPicture } from './seatPicture.ts';

const TURN = { duration: 0.2, ease: 'circ.out', overwrite: true };

/** The older base of a gun, with a disc that turns with the aim. The plates replace it, so rooms keep it hidden. */
export class ClassicBase {
  readonly baseStationBack: Sprite;
  readonly baseStationFront: Sprite;
  readonly componentSpinner: Container;
  readonly spinner = seatPicture('Spinner');

  constructor(layout: SeatLayout) {
    this.baseStationBack = turnOnSeat(seatPicture('BaseStationBack'), layout, 2);
    this.baseStationFront = turnOnSeat(seatPicture('BaseStationFront'), layout);
    this.componentSpinner = turnOnSeat(new Container({ children: [this.spinner] }), layout, 0, -35);
    for (const part of [this.baseStationBack, this.baseStationFront]) part.anchor.set(0.5, 1);
    this.spinner.anchor.set(0.5);
    this.visible = false;
  }

  set visible(isShown: boolean) {
    for (const part of [this.baseStationBack, this.baseStationFront, this.componentSpinner]) part.visible = isShown;
  }

  /** Called on every pointer move, so a hidden disc starts no tween. */
  tweenSpinnerByAngle(rotation: number): void {
    if (this.componentSpinner.visible) gsap.to(this.spinner, { rotation, ...TURN });
  }
}
