import { gsap } from 'gsap';
import type { Container, FederatedPointerEvent } from 'pixi.js';
import { sinceFrame } from '../../core/clock.ts';
import { TAP_SLIP } from './PressState.ts';

export interface LongPressOptions {
  /** How long the press must last. */
  seconds: number;
  /** Asked when a press begins. Without it every press can become a long one. */
  canHold?(): boolean;
  /** The press has lasted long enough to show that holding does something. */
  onHint?(): void;
  onHold(): void;
  /** The wait is over: the finger has gone, or `onHold` comes next. */
  onReset?(): void;
  /** A tap, but never the one that comes with the release of a long press. */
  onTap(): void;
}

const HINT_SECONDS = 0.3;

/**
 * Tells a long press of a node from a tap. Only the time really held counts, and it ends when the finger goes away, or
 * with the node.
 */
export class LongPress {
  private _timer?: gsap.core.Timeline | undefined;
  private _wasHeld = false;
  private _start = { pointerId: 0, x: 0, y: 0 };

  constructor(
    private readonly _target: Container,
    private readonly _options: LongPressOptions,
  ) {
    _target.on('pointerdown', (event) => this._begin(event));
    _target.on('globalpointermove', (event) => this._follow(event));
    for (const event of ['pointerup', 'pointerupoutside'] as const) _target.on(event, () => this.cancel());
    _target.mouseclick = () => this._onTap();
    _target.once('destroyed', () => void this._timer?.kill());
  }

  /** The last press has been a long one, and its release hasn't come yet. */
  get wasHeld(): boolean {
    return this._wasHeld;
  }

  cancel(): void {
    if (!this._timer) return;
    this._timer.kill();
    this._timer = undefined;
    this._options.onReset?.();
  }

  private _begin({ pointerId, global }: FederatedPointerEvent): void {
    this.cancel();
    this._start = { pointerId, x: global.x, y: global.y };
    this._wasHeld = false;
    const options = this._options;
    if (options.canHold?.() === false) return;
    this._timer = gsap
      .timeline({
        delay: sinceFrame(),
        // A button that is switched off doesn't hear of the release.
        onUpdate: () => {
          if (!this._target.isInteractive()) this.cancel();
        },
      })
      .call(() => options.onHint?.(), undefined, HINT_SECONDS)
      .call(() => this._hold(), undefined, options.seconds);
  }

  private _follow({ pointerId, global }: FederatedPointerEvent): void {
    const { x, y } = this._start;
    if (pointerId === this._start.pointerId && Math.hypot(global.x - x, global.y - y) > TAP_SLIP) this.cancel();
  }

  private _hold(): void {
    this._wasHeld = true;
    this.cancel();
    this._options.onHold();
  }

  private _onTap(): void {
    if (this._wasHeld) this._wasHeld = false;
    else this._options.onTap();
  }
}
