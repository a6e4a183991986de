import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import type { CompoBaseStation } from './CompoBaseStation.ts';
import { placeOnSeat } from './seatLayout.ts';

const SECONDS = 10;
const GREY = 0x9a9a9a;

/** A seat that a boss has turned to stone: its shots go the wrong way until it crumbles. */
export class StoneOverlay {
  private readonly _plate: Sprite;

  constructor(private readonly _seat: CompoBaseStation) {
    this._plate = new Sprite({ texture: texture('AtlasBaseStation', 'BaseStone'), anchor: 0.5, eventMode: 'none' });
    this._plate.name = 'stone';
    this._plate.setSize(200, 62);
    this._plate.scale.y *= _seat.layout.up;
    placeOnSeat(_seat.coverPlate(this._plate), _seat.layout, 0, -28);
  }

  /** Another look begins the time anew. */
  start(): void {
    const { room } = this._seat;
    room.stopDelays(this);
    room.after(SECONDS, () => this._crumble(), this);
    this._seat.change({ isStone: true });
    this._plate.visible = true;
    gsap.fromTo(this._plate, { alpha: 0 }, { alpha: 1, duration: 0.5, repeat: 4, yoyo: true, overwrite: true });
  }

  /** A gun that comes onto the seat is of stone as well. */
  paint(): void {
    this._seat.compoGun.movie.tint = this._seat.state.isStone ? GREY : 0xffffff;
  }

  dispose(): void {
    this._seat.room.stopDelays(this);
  }

  private _crumble(): void {
    this._seat.change({ isStone: false });
    const hide = (): void => void (this._plate.visible = false);
    gsap.to(this._plate, { alpha: 0, duration: 2, ease: 'bounce.out', overwrite: true, onComplete: hide });
  }
}
