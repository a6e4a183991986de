import { onTestFinished } from 'vitest';
import { stage } from '../src/ui/stage.ts';

/** What follows in the test is done by a tap, and may be followed by the second tap of a double tap. */
export function justTapped(): void {
  stage.lastTap.at = performance.now();
  onTestFinished(() => void (stage.lastTap.at = -Infinity));
}
