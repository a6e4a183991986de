/** Where on the stage a finger came down last, and when on the browser's clock. */
export const lastTap = { x: 0, y: 0, at: -Infinity, isDown: false };

/** Milliseconds in which nobody has seen yet what a tap has changed: further ones still belong to it. */
export const DOUBLE_TAP = 600;
/** How far apart they may lie, in stage pixels. */
export const REACH = 40;
/** Milliseconds that a slow phone needs from the finger to the popup. */
const LATE = 1500;

/**
 * Something has opened or closed. If a tap did it, whoever taps twice doesn't mean what lies under the finger now, be it
 * a bet or the shade that closes a new popup, so `take` has to take the taps at this place.
 */
export function awaitSecondTap(take: (x: number, y: number) => void): void {
  const { x, y, at, isDown } = lastTap;
  if (performance.now() - at > LATE) return;
  // A tap that is still under way counts, whatever has changed beneath it.
  if (isDown) globalThis.addEventListener('pointerup', () => take(x, y), { once: true });
  else take(x, y);
}
