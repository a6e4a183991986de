import { Container, Sprite, Text } from 'pixi.js';
import { Countdown } from '../../../core/Countdown.ts';
import { Atlas, texture } from '../../../net/resources/Atlases.ts';
import { BanCaConstants } from '../../../rules/fish/BanCaConstants.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { CompoBaseStation } from './CompoBaseStation.ts';
import { placeOnSeat } from './seatLayout.ts';

const { FREE_BULLET, SPEED_BULLET, DOUBLE_BULLET } = BanCaConstants.GIFT_BOX_REWARD_TYPE;

/** Free, fast or double bullets: my seat shows how long I still have them. */
export class GiftTime {
  private readonly _countdown: Countdown;
  private _badge?: Container;
  private _seconds?: Text;

  constructor(private readonly _seat: CompoBaseStation) {
    this._countdown = new Countdown(
      (left) => this._show(left),
      () => this.StopCountDown(),
    );
  }

  /** False for gifts that don't last. */
  StartCountDown(kind: number): boolean {
    const { timeFreeGun, valueFastBulletReward, valueX2BulletReward } = this._seat.room.gameBoard;
    const milliseconds = {
      [FREE_BULLET]: timeFreeGun,
      [SPEED_BULLET]: valueFastBulletReward,
      [DOUBLE_BULLET]: valueX2BulletReward,
    }[kind];
    if (milliseconds === undefined) return false;
    this._seat.change({ gift: kind });
    this._countdown.start(milliseconds / 1000);
    return true;
  }

  StopCountDown(): void {
    this._countdown.stop();
    if (this._badge) this._badge.visible = false;
    if (this._seat.state.gift !== undefined) this._seat.change({ gift: undefined });
  }

  dispose(): void {
    this._countdown.stop();
  }

  private _show(left: number): void {
    if (!Atlas.has('AtlasBossMini')) return;
    this._badge ??= this._makeBadge();
    this._badge.visible = true;
    this._seconds!.text = `${left}s`;
  }

  private _makeBadge(): Container {
    const badge = new Container({ label: 'giftTime', eventMode: 'none' });
    badge.addChild(new Sprite({ texture: texture('AtlasBossMini', 'rewardFreeGunNoText'), anchor: 0.5 }));
    const style = toTextStyle({
      fontFamily: 'Open Sans',
      fontSize: 35,
      fontWeight: 'bold',
      fill: 0x33ff00,
      strokeThickness: 3,
    });
    this._seconds = badge.addChild(new Text({ anchor: 0.5, y: 20, style }));
    // Clear of the info panel, the bag and the skills.
    return placeOnSeat(this._seat.addChildAt(badge, 1), this._seat.layout, -160, -170);
  }
}
