import { Container } from 'pixi.js';
import { isWithin } from './isWithin.ts';

/** Milliseconds in which a finger on its way can't be held back, whatever has changed by itself. */
export const REACTION = 400;
/** Milliseconds in which the second tap of a double tap follows. */
const DOUBLE_TAP = 600;
/** How far apart the taps of a double tap lie at most, in pixels of the page. */
const REACH = 30;
const TOUCHES = ['pointertap', 'pointerdown', 'pointerup'] as const;

/**
 * Of a double tap on these or in them only the first tap counts: buttons that close what they have opened, and notices,
 * which the next one may follow in the same place.
 */
export const switches = new WeakSet<object>();

const isSwitch = (node: Container): boolean => switches.has(node) || (node.parent !== null && isSwitch(node.parent));

/** What takes a tap: the button, not the picture on it. */
export const takerOf = (hit: Container | null): Container | null =>
  !hit || TOUCHES.some((type) => hit.listenerCount(type) > 0 || hit[`on${type}`]) ? hit : takerOf(hit.parent);

/**
 * Whoever taps twice at a place means what lay there at first. So the second tap doesn't count if the first one has put
 * something else there, be it a bet below a popup that has closed or the shade that closes a new one.
 */
export class SecondTap {
  private _x = NaN;
  private _y = NaN;
  private _at = -Infinity;
  private _meant: object | null = null;
  /** Whether the last press is meant for what it has hit. */
  private _counts = true;

  /** `find` returns what takes a tap at this place. */
  constructor(private readonly _find: (x: number, y: number) => object | null) {}

  /** Tells whether a press counts. Times are in milliseconds. */
  press(x: number, y: number, time: number): boolean {
    const taker = this._find(x, y);
    const isSecond = time - this._at < DOUBLE_TAP && Math.hypot(x - this._x, y - this._y) < REACH;
    this._counts = !(isSecond && this._isUnseen(taker));
    if (!this._counts) return false;
    // A button that is locked for a moment lets the tap through to its ground.
    if (!isSecond || !isWithin(this._meant, taker)) this._meant = taker;
    [this._x, this._y, this._at] = [x, y, time];
    return true;
  }

  /** On a phone that stalls it takes a while until the player sees what the tap has changed; then `drawn` follows. */
  release(): void {
    if (this._counts) this._at = Infinity;
  }

  drawn(time: number): void {
    if (this._at === Infinity) this._at = time;
  }

  private _isUnseen(taker: object | null): boolean {
    if (taker instanceof Container && taker === this._meant) return isSwitch(taker);
    // A neighbour may be tapped as soon as one likes.
    return this._isOther(taker) && this._isOther(this._find(this._x, this._y));
  }

  private _isOther(taker: object | null): boolean {
    return !isWithin(taker, this._meant) && !isWithin(this._meant, taker);
  }
}
