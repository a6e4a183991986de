import { onTestFinished } from 'vitest';
import { lastTap } from '../src/core/awaitSecondTap.ts';

/** What follows in the test is done by a tap, and may be followed by the second tap of a double tap. */
export function justTapped(): void {
  lastTap.at = performance.now();
  onTestFinished(() => void (lastTap.at = -Infinity));
}
