import { gsap } from 'gsap';
import { AppInfo } from '../../../../../core/AppInfo.ts';
import { listText } from '../../../../../core/texts.ts';
import { RoomEffect } from '../../../effects/RoomEffect.ts';
import type { BanCa } from '../../../room/BanCa.ts';
import { FlashingTitle } from './FlashingTitle.ts';

const DROP = 2;

/** A title that drops into the room and slides away. It is used once. */
export class AlertBanner extends RoomEffect {
  private _title!: FlashingTitle;

  constructor(
    room: BanCa,
    private readonly _text = '',
  ) {
    super(room);
    this.name = 'alertBanner';
  }

  override init(): void {
    if (!this._isDisposed) return;
    this._isDisposed = false;
    this._title = this.addChild(new FlashingTitle(this._text || listText('RedAlert'), 100, 'white'));
  }

  showEffectDrop(): void {
    const { appRealWidth, appRealHeight } = AppInfo;
    this.position.set(appRealWidth / 2, -this._title.height / 2);
    gsap.to(this.position, {
      y: appRealHeight / 5 + this._title.height / 2,
      duration: DROP,
      ease: 'bounce.out',
      onComplete: () => this._title.blink(),
    });
    gsap.to(this.position, {
      x: -this._title.width,
      duration: 1,
      delay: DROP + 1,
      ease: 'back.in(3)',
      onComplete: () => this.dispose(),
    });
  }
}
