import { gsap } from 'gsap';
import { AppInfo } from '../../../../../core/AppInfo.ts';
import { listText } from '../../../../../core/texts.ts';
import { CompoBase } from '../../../../../ui/widgets/CompoBase.ts';
import type { BanCa } from '../../../room/BanCa.ts';
import { bossTimes } from '../bossConfig.ts';
import { FlashingTitle } from './FlashingTitle.ts';

const FROM_TOP = 200;
/** Seconds in the middle while the dancing boss comes in. */
const PAUSE = 3;
/** Slows down in the middle, where the title can be read. */
const lurch = (share: number): number => share - 0.09 * Math.sin(4 * Math.PI * share);

/** The warning that runs across the sea before a boss. */
export class CompoBossComing extends CompoBase {
  private _title!: FlashingTitle;

  constructor(private readonly _room: BanCa) {
    super();
    this.eventMode = 'none';
    this.name = 'bossComing';
  }

  override init(): void {
    if (!this._isDisposed) return;
    this._isDisposed = false;
    this._title = this.addChild(new FlashingTitle(listText('ComingBoss'), 120, 'gold'));
    this._rest();
  }

  /** The boss comes when the title has gone; a dancing one comes under it. Shown again, it starts anew. */
  showEffect(onCome: () => void): void {
    const seconds = bossTimes().timeShowWarningBossComing;
    this._rest();
    this.visible = true;
    this._title.blink();
    this._room.soundController.playSound('Warning');
    if (this._room.gameBoard.boss33Dance) {
      gsap.to(this.position, {
        x: AppInfo.appRealWidth / 2,
        duration: seconds,
        ease: 'power2.out',
        onComplete: onCome,
      });
      gsap.to(this.position, {
        x: -this._outside,
        duration: seconds / 2,
        delay: seconds + PAUSE,
        ease: 'none',
        onComplete: () => this._rest(),
      });
    } else {
      const leave = (): void => {
        this._rest();
        onCome();
      };
      gsap.to(this.position, { x: -this._outside, duration: seconds, ease: lurch, onComplete: leave });
    }
  }

  /** Nobody comes after all. */
  cancel(): void {
    this._rest();
  }

  override dispose(): void {
    if (this.destroyed) return;
    super.dispose();
    this._rest();
    this.removeFromParent();
    this.destroy({ children: true });
  }

  private get _outside(): number {
    return this._title.width / 2;
  }

  private _rest(): void {
    gsap.killTweensOf(this.position);
    this._title.rest();
    this.visible = false;
    this.position.set(AppInfo.appRealWidth + this._outside, FROM_TOP);
  }
}
