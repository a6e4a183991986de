/** Lets an action through at most once in a period. The first one always passes. */
export class Throttle {
  private _last = -Infinity;

  /** Whether more than `seconds` have passed since the last action that was let through. */
  allows(seconds = 0): boolean {
    const now = performance.now();
    if (now - this._last <= seconds * 1000) return false;
    this._last = now;
    return true;
  }

  reset(): void {
    this._last = -Infinity;
  }
}
