import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { Text, Texture } from 'pixi.js';
import { sinceFrame } from '../../../../core/clock.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import type { Delay } from '../../../shared/GameCompo.ts';
import { Anchor, makeText } from '../makeText.ts';
import { room } from '../room.ts';

export interface CountdownLook {
  face: Texture;
  style: TextStyleRecord;
  /** How many seconds sooner than the given time the count reaches 0. */
  secondsEarly: number;
  /** Each time the number changes, also to 0 and also while the clock is hidden. */
  onSecond?(seconds: number): void;
  onHide?(): void;
}

const DEFAULT_SECONDS = 30;
/** The number is red from here down. */
export const LAST_SECONDS = 5;
const SECONDS_SHOWING_ZERO = 1;
/** Seconds that a count lasts at least, even if its time is over. */
const SHORTEST = 0.1;
const [WHITE, RED] = [0xffffff, 0xff0000];

/** The clock of the betting time. */
export class BetCountdown extends GameCompo {
  /** Seconds left; whole ones once the count runs. */
  countDown = 0;
  readonly textField: Text;
  private _shown?: number;
  private _count?: gsap.core.Tween;
  private _hiding?: Delay;

  constructor(private readonly _look: CountdownLook) {
    super();
    const { face, style } = _look;
    this.textField = makeText('', style, face.width / 2, face.height / 2, Anchor.CENTRE);
  }

  protected build(): void {
    this.addChild(new Sprite(this._look.face), this.textField);
    this.eventMode = 'none';
    this.visible = false;
  }

  override show(seconds?: number): void {
    const time = { left: seconds || DEFAULT_SECONDS };
    this._count?.kill();
    this._hiding?.kill();
    this._shown = undefined;
    this.countDown = time.left;
    this.textField.text = '';
    this.textField.style.fill = time.left > LAST_SECONDS + 1 ? WHITE : RED;
    this.visible = true;
    const duration = Math.max(0, time.left - this._look.secondsEarly);
    const onUpdate = (): void => this._tick(time.left);
    // The tween engine never tells of a count that is over from the start.
    const delay = Math.max(sinceFrame(), SHORTEST - duration);
    this._count = this.keep(gsap.to(time, { left: 0, delay, duration, ease: 'none', onUpdate }));
  }

  /** The count goes on unseen. */
  override hide(): void {
    this._hiding?.kill();
    this.textField.text = '';
    this.visible = false;
    this._look.onHide?.();
  }

  /** Ends the count at 0 and hides the clock. */
  stop(): void {
    this._count?.kill();
    this.countDown = 0;
    this.hide();
  }

  private _tick(left: number): void {
    this.countDown = Math.floor(left);
    if (this.countDown === this._shown) return;
    this._shown = this.countDown;
    this.textField.text = String(this.countDown);
    if (this.countDown <= LAST_SECONDS) this.textField.style.fill = RED;
    if (this.countDown === 0) {
      this._hiding = this.after(SECONDS_SHOWING_ZERO, () => this.hide());
      room().receiveController?.onTimeOver();
    }
    this._look.onSecond?.(this.countDown);
  }
}
