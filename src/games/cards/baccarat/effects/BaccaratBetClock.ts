import { gsap } from 'gsap';
import { TimerNew } from '../../../../core/utilities/TimerNew.ts';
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
  private readonly _timer = new TimerNew(
    1,
    0,
    (passed) => this._tick(passed),
    () => game().componentManager.endBet(),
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
    this._showNumber(this._seconds);
    this._timer.repeat = this._seconds - 1;
    this._timer.reset();
  }

  /** Ends the count and its sound, and fades out. */
  stop(): void {
    if (!this.isRunning) return;
    this._seconds = 0;
    this._timer.Stop();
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
    this._timer.dispose();
    super.dispose();
  }

  private _tick(passed: number): void {
    const left = Math.max(0, this._seconds - 1 - passed);
    this._showNumber(left);
    if (left >= WARNING.below) return;
    game().soundManager.playCountDown();
    this._effect.speed = WARNING.speed;
  }

  private _showNumber(seconds: number): void {
    this._number.text = seconds;
    this._number.tint = seconds < WARNING.below ? WARNING.colour : WHITE;
  }
}
