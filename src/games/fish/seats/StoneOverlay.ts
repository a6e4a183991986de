import { gsap } from 'gsap';
import type { Container } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import type { CompoBaseStation } from './CompoBaseStation.ts';
import { turnOnSeat } from './seatLayout.ts';
import { makeScrews, seatPicture } from './SeatView.ts';
import type { SeatView } from './SeatView.ts';

const SECONDS = 10;
const SCREW_GAP = 143;

/** A seat that the Medusa has turned to stone: its shots go the wrong way until it crumbles. */
export class StoneOverlay {
  private readonly _stones: Container[];

  constructor(
    private readonly _seat: CompoBaseStation,
    { beforeGun, screws }: SeatView,
  ) {
    const screwsStone = makeScrews('ScrewStone', SCREW_GAP, _seat.layout);
    this._stones = [beforeGun.addChildAt(screwsStone, beforeGun.getChildIndex(screws) + 1)];
    if (AppInfo.GameInfo.tournamentRoom) return;
    const baseStone = turnOnSeat(seatPicture('BaseStone'), _seat.layout);
    baseStone.name = 'stone';
    baseStone.anchor.set(0.5, 1);
    this._stones.push(beforeGun.addChildAt(baseStone, 0));
  }

  /** Another gaze starts the time anew. */
  startMedusaCountDown(): void {
    const { room } = this._seat;
    room.stopDelays(this);
    room.after(SECONDS, () => this.stopMedusaCountDown(), this);
    this._seat.change({ medusaCC: true });
    for (const stone of this._stones) {
      stone.visible = true;
      gsap.fromTo(stone, { alpha: 0 }, { alpha: 1, duration: 0.5, repeat: 4, yoyo: true, overwrite: true });
    }
  }

  stopMedusaCountDown(): void {
    this._seat.room.stopDelays(this);
    this._seat.change({ medusaCC: false });
    for (const stone of this._stones) {
      const hide = (): void => void (stone.visible = false);
      gsap.to(stone, { alpha: 0, duration: 2, ease: 'bounce.out', overwrite: true, onComplete: hide });
    }
  }

  dispose(): void {
    this._seat.room.stopDelays(this);
  }
}
