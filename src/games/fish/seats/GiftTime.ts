import { Container, Sprite, Text } from 'pixi.js';
import { Countdown } from '../../../core/Countdown.ts';
import { listText } from '../../../core/texts.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { BanCaConstants } from '../../../rules/fish/BanCaConstants.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { CompoBaseStation } from './CompoBaseStation.ts';
import { placeOnSeat } from './seatLayout.ts';

const { FREE_BULLET, SPEED_BULLET, DOUBLE_BULLET } = BanCaConstants.GIFT_BOX_REWARD_TYPE;

const CAPTIONS: Record<number, string> = {
  [FREE_BULLET]: 'FreeBullet',
  [SPEED_BULLET]: 'FastBullet',
  [DOUBLE_BULLET]: 'X2Bullet',
};

/** Free, fast or double bullets: my seat shows how long I still have them. */
export class GiftTime {
  private readonly _countdown: Countdown;
  private _badge?: Container;
  private _seconds?: Text;
  private _caption?: Text;

  constructor(private readonly _seat: CompoBaseStation) {
    this._countdown = new Countdown(
      (left) => this._show(left),
      () => this.stop(),
    );
  }

  /** False for gifts that don't last. */
  start(kind: number): boolean {
    const { timeFreeGun, valueFastBulletReward, valueX2BulletReward } = this._seat.room.gameBoard;
    const milliseconds = {
      [FREE_BULLET]: timeFreeGun,
      [SPEED_BULLET]: valueFastBulletReward,
      [DOUBLE_BULLET]: valueX2BulletReward,
    }[kind];
    if (milliseconds === undefined) return false;
    this._seat.change({ gift: kind });
    this._countdown.start(milliseconds / 1000);
    if (this._caption) this._caption.text = listText(CAPTIONS[kind]!);
    return true;
  }

  stop(): void {
    this._countdown.stop();
    if (this._badge) this._badge.visible = false;
    if (this._seat.state.gift !== undefined) this._seat.change({ gift: undefined });
  }

  dispose(): void {
    this._countdown.stop();
  }

  private _show(left: number): void {
    this._badge ??= this._makeBadge();
    this._badge.visible = true;
    this._seconds!.text = `${left}s`;
  }

  private _makeBadge(): Container {
    const badge = new Container({ label: 'giftTime', eventMode: 'none' });
    badge.addChild(new Sprite({ texture: texture('AtlasBossMini', 'rewardFreeGunNoText'), anchor: 0.5 }));
    const style = { fontSize: 30, fontWeight: 'bold', fill: '#33ff00', strokeThickness: 4 } as const;
    this._seconds = badge.addChild(new Text({ text: '', anchor: 0.5, style: toTextStyle(style) }));
    this._seconds.position.y = 20;
    const small = { fontSize: 18, fontWeight: 'bold', fill: '#ffffff', strokeThickness: 4 } as const;
    this._caption = badge.addChild(new Text({ text: '', anchor: 0.5, style: toTextStyle(small) }));
    this._caption.position.y = 50;
    return placeOnSeat(this._seat.addChildAt(badge, 1), this._seat.layout, -104, -206);
  }
}
