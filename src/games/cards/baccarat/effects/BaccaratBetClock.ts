import { gsap } from 'gsap';
import { Countdown } from '../../../../core/Countdown.ts';
import { SkeletonView } from '../../../../net/resources/SkeletonView.ts';
import { setNonEvent } from '../../../../ui/touch.ts';
import { game } from '../game.ts';
import { font, makeText, TablePart, WHITE } from '../parts.ts';

/** Below this many seconds the clock turns red, ticks aloud and runs faster. */
const WARNING = { below: 5, colour: 0xff0000, speed: 1.5 };

/** Counts the betting time down and closes the bet areas at its end. */
export class BaccaratBetClock extends TablePart {
  private readonly _background = this.addChild(new SkeletonView('BaccaratBgClock'));
  private readonly _number = this.addChild(
    makeText('', {
      fontFamily: font('UTMHELVE'),
      fontSize: 45,
      fontWeight: 'bold',
      strokeThickness: 3,
      lineJoin: 'round',
    }),
  );
  private readonly _effect = this.addChild(new SkeletonView('BaccaratClock'));
  private readonly _timer = new Countdown(
    (left) => this._tick(left),
    () => {
      game().componentManager.endBet();
      game().handledManager.starts.onTimeOver();
    },
  );
  /** The betting time of the running count; 0 while the clock stands. */
  private _seconds = 0;

  constructor() {
    super({ label: 'betClock' });
    setNonEvent(this);
    this.hide();
  }

  get isRunning(): boolean {
    return this._seconds > 0;
  }

  /** A clock that is running starts afresh. */
  playEffect(seconds = 0): void {
    if (!(seconds > 0)) return;
    game().soundManager.stopCountDown();
    this._seconds = Math.ceil(seconds);
    this.show();
    this._timer.start(this._seconds);
  }

  /** Ends the count and its sound, and fades out. */
  stop(): void {
    if (!this.isRunning) return;
    this._seconds = 0;
    this._timer.stop();
    game().soundManager.stopCountDown();
    gsap.to(this, { alpha: 0, duration: 0.2, onComplete: () => this.hide() });
  }

  show(): void {
    gsap.killTweensOf(this);
    this.alpha = 1;
    this.visible = true;
    for (const view of [this._background, this._effect]) view.play('animation', { loop: true });
  }

  hide(): void {
    this.visible = false;
    this._background.paused = this._effect.paused = true;
  }

  override dispose(): void {
    this._timer.stop();
    super.dispose();
  }

  private _tick(left: number): void {
    // The server's clock is ahead of this one by the way of its message.
    if (left < WARNING.below) game().componentManager.awaitResult();
    // The clock ends with the last second, and never shows 0.
    if (left === 0) return;
    this._number.text = left;
    this._number.tint = left < WARNING.below ? WARNING.colour : WHITE;
    if (left >= WARNING.below || left === this._seconds) return;
    game().soundManager.playCountDown();
    this._effect.speed = WARNING.speed;
  }
}
