import { gsap } from 'gsap';
import { AppInfo } from '../../../../../core/AppInfo.ts';
import { listText } from '../../../../../core/texts.ts';
import { RoomEffect } from '../../../effects/RoomEffect.ts';
import { LEVEL } from '../../../room/places.ts';
import { bossTimes } from '../bossConfig.ts';
import { FlashingTitle } from './FlashingTitle.ts';

const FROM_TOP = 135;
/** Seconds in the middle while the dancing boss comes in. */
const PAUSE = 3;
/** An ease that lurches forward and back on its way. */
const lurch = gsap.utils.interpolate([0, 0.36, 0.3, 0.56, 0.48, 0.72, 1]);

/** The warning that runs across the sea before a boss. */
export class CompoBossComing extends RoomEffect {
  private _title!: FlashingTitle;

  protected override build(): void {
    this.name = 'bossComing';
    this.zIndex = LEVEL.bossComing;
    this._title = this.addChild(new FlashingTitle(listText('ComingBoss'), 120, 'gold'));
    this.hide();
  }

  /** The boss comes when the title has gone; a dancing one comes under it. Shown again, it starts anew. */
  showEffect(onCome: () => void): void {
    const seconds = bossTimes().timeShowWarningBossComing;
    this.hide();
    this.visible = true;
    this._title.blink();
    this.room.soundController.playWarning();
    if (this.room.gameBoard.boss33Dance) {
      gsap.to(this.position, {
        x: AppInfo.appRealWidth / 2,
        duration: seconds,
        ease: lurch,
        onComplete: onCome,
      });
      gsap.to(this.position, {
        x: -this._outside,
        duration: seconds / 2,
        delay: seconds + PAUSE,
        ease: 'none',
        onComplete: () => this.hide(),
      });
    } else {
      const leave = (): void => {
        this.hide();
        onCome();
      };
      gsap.to(this.position, { x: -this._outside, duration: seconds, ease: lurch, onComplete: leave });
    }
  }

  /** Also when no boss follows. */
  override hide(): void {
    gsap.killTweensOf(this.position);
    this._title.rest();
    this.visible = false;
    this.position.set(AppInfo.appRealWidth + this._outside, FROM_TOP + this._title.height / 2);
  }

  private get _outside(): number {
    return this._title.width / 2;
  }
}
