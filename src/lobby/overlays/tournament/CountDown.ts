import type { Text } from 'pixi.js';
import { Countdown } from '../../../core/Countdown.ts';

const HOUR = 3600;

/** Minutes and seconds; whole hours are left out. */
export function formatCountDown(seconds: number): string {
  const rest = Math.max(0, seconds) % HOUR;
  const two = (value: number): string => String(value).padStart(2, '0');
  return `${two(Math.floor(rest / 60))}:${two(rest % 60)}`;
}

/** Writes the time that is left into one or more texts. A tournament doesn't wait while games are opened and left. */
export class CountDown extends Countdown {
  constructor(texts: Text[], onEnd: () => void) {
    super((left) => texts.forEach((text) => (text.text = formatCountDown(left))), onEnd);
  }
}
