import { Container } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { isOrdinaryGun } from '../../../rules/fish/BanCaConstants.ts';
import { SpriteButton } from '../../../ui/widgets/SpriteButton.ts';
import { roomGuns } from '../guns/gunSettings.ts';
import type { CompoBaseStation } from './CompoBaseStation.ts';
import { placeOnSeat } from './seatLayout.ts';

const ATLAS = 'AtlasBaseStation';
/** Seconds between two steps. */
const STEP_PAUSE = 0.5;

/** The buttons on my own seat. */
export class SeatControls extends Container {
  private _isStepping = false;

  constructor(private readonly _seat: CompoBaseStation) {
    super();
    const { layout } = _seat;
    // Minus is on the left wherever the seat is.
    this._addButton('BtnMinus', 'BtnMinus_UP', () => this._step(-1)).position.set(-72, -15 * layout.up);
    this._addButton('BtnPlus', 'BtnPlus_UP', () => this._step(1)).position.set(72, -15 * layout.up);
  }

  private _addButton(name: string, frame: string, action: () => void): SpriteButton {
    const button = this.addChild(new SpriteButton(texture(ATLAS, frame), name));
    button.anchor.set(0.5);
    button.mouseclick = () => {
      AppInfo.preLoader.soundController.playButtonClick();
      action();
    };
    return placeOnSeat(button, this._seat.layout, 0, 0);
  }

  /** To the next weaker or stronger gun, and round at the ends. */
  private _step(direction: number): void {
    const guns = roomGuns();
    const current = this._seat.compoGun.type;
    if (this._isStepping || !isOrdinaryGun(current) || !guns.length) return;
    this._isStepping = true;
    this._seat.room.after(STEP_PAUSE, () => (this._isStepping = false), this._seat);
    const index = guns.findIndex(({ id }) => id === current);
    this._seat.changeGun(guns[(index + direction + guns.length) % guns.length]!.id);
  }
}
