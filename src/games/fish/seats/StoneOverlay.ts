import { gsap } from 'gsap';
import type { Container } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { Atlas, texture } from '../../../net/resources/Atlases.ts';
import type { ClassicBase } from './ClassicBase.ts';
import type { CompoBaseStation } from './CompoBaseStation.ts';
import { turnOnSeat } from './seatLayout.ts';
import { seatPicture } from './seatPicture.ts';
import { makeScrews } from './SeatView.ts';
import type { SeatView } from './SeatView.ts';

const SECONDS = 10;
const SCREW_GAP = 143;
const BLINK = { alpha: 1, duration: 0.5, repeat: 4, yoyo: true, overwrite: true };
const CRUMBLE = { alpha: 0, duration: 2, ease: 'bounce.out', overwrite: true };
const TOURNAMENT_ATLAS = 'AtlasBattle';

/** A seat that the Medusa has turned to stone: its shots go the wrong way until it crumbles. */
export class StoneOverlay {
  private readonly _stones: Container[];
  private readonly _base: ClassicBase;

  constructor(
    private readonly _seat: CompoBaseStation,
    { beforeGun, screws, classicBase }: SeatView,
  ) {
    const addAbove = (part: Container, stone: Container): Container =>
      beforeGun.addChildAt(stone, beforeGun.getChildIndex(part) + 1);
    const spinnerStone = classicBase.componentSpinner.addChild(seatPicture('SpinnerStone'));
    spinnerStone.anchor.set(0.5);
    this._base = classicBase;
    this._stones = [spinnerStone, addAbove(screws, makeScrews('ScrewStone', SCREW_GAP, _seat.layout))];
    if (AppInfo.GameInfo.tournamentRoom) return;
    const baseStone = turnOnSeat(seatPicture('BaseStone'), _seat.layout);
    baseStone.name = 'stone';
    baseStone.anchor.set(0.5, 1);
    this._stones.push(addAbove(classicBase.baseStationFront, baseStone));
  }

  /** Another gaze starts the time anew. */
  startMedusaCountDown(): void {
    const { room } = this._seat;
    room.stopDelays(this);
    room.after(SECONDS, () => this.stopMedusaCountDown(), this);
    this._seat.change({ medusaCC: true });
    if (AppInfo.GameInfo.tournamentRoom) this._showFront('baseGunStone');
    for (const stone of this._stones) stone.visible = true;
    gsap.fromTo(this._stones, { alpha: 0 }, { ...BLINK, onComplete: () => void (this._base.spinner.visible = false) });
  }

  stopMedusaCountDown(): void {
    this._seat.room.stopDelays(this);
    this._seat.change({ medusaCC: false });
    this._base.spinner.visible = true;
    gsap.to(this._stones, { ...CRUMBLE, onComplete: () => this._hide() });
  }

  dispose(): void {
    this._seat.room.stopDelays(this);
    gsap.killTweensOf(this._stones);
  }

  private _hide(): void {
    for (const stone of this._stones) stone.visible = false;
    this._showFront('baseGun');
  }

  private _showFront(frame: string): void {
    if (Atlas.has(TOURNAMENT_ATLAS)) this._base.baseStationFront.texture = texture(TOURNAMENT_ATLAS, frame);
  }
}
