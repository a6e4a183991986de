import { Container, Sprite, Text } from 'pixi.js';
import { Countdown } from '../../../core/Countdown.ts';
import { Atlas, texture } from '../../../net/resources/Atlases.ts';
import { BanCaConstants } from '../../../rules/fish/BanCaConstants.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { CompoBaseStation } from './CompoBaseStation.ts';

const { FREE_BULLET, SPEED_BULLET, DOUBLE_BULLET } = BanCaConstants.GIFT_BOX_REWARD_TYPE;

/** The badge's middle, from the seat's origin on the screen. */
const BADGE_PLACE = { bottom: { x: -180, y: -80 }, top: { x: -170, y: 50 } };
/** The top left corner of the seconds by seat, from the badge's middle. They stand where the bag is otherwise. */
const TEXT_PLACES = [
  { x: 35, y: -27 },
  { x: 265, y: -27 },
  { x: 265, y: 20 },
  { x: 35, y: 20 },
];

/** Free, fast or double bullets: my seat shows how long I still have them. */
export class GiftTime {
  private readonly _countdown: Countdown;
  private _badge?: Container;
  private _seconds?: Text;

  constructor(private readonly _seat: CompoBaseStation) {
    this._countdown = new Countdown(
      (left) => this._updateTxtTimer(left),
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

  private _updateTxtTimer(left: number): void {
    if (!Atlas.has('AtlasBossMini')) return;
    this._badge ??= this._makeBadge();
    this._badge.visible = true;
    this._seconds!.text = `${left}s`;
  }

  private _makeBadge(): Container {
    const { isAtTop, basePosition } = this._seat;
    const position = isAtTop ? BADGE_PLACE.top : BADGE_PLACE.bottom;
    const badge = new Container({ label: 'giftTime', eventMode: 'none', position });
    badge.addChild(new Sprite({ texture: texture('AtlasBossMini', 'rewardFreeGunNoText'), anchor: 0.5 }));
    const style = toTextStyle({
      fontFamily: 'Open Sans',
      fontSize: 35,
      fontWeight: 'bold',
      fill: 0x33ff00,
      strokeThickness: 3,
    });
    this._seconds = badge.addChild(new Text({ position: TEXT_PLACES[basePosition] ?? TEXT_PLACES[0], style }));
    return this._seat.addChildAt(badge, 1);
  }
}
