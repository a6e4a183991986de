import type { Text } from 'pixi.js';
import { Timer } from '../../../core/Timer.ts';

const HOUR = 3600;

/** Minutes and seconds; whole hours are left out. */
export function formatCountDown(seconds: number): string {
  const rest = Math.max(0, seconds) % HOUR;
  const two = (value: number): string => String(value).padStart(2, '0');
  return `${two(Math.floor(rest / 60))}:${two(rest % 60)}`;
}

/** Writes the time that is left into one or more texts. A tournament doesn't wait while games are opened and left. */
export class CountDown {
  private readonly timer = new Timer(
    1000,
    0,
    () => this.write(),
    () => this.onEnd(),
  );

  constructor(
    private readonly texts: Text[],
    private readonly onEnd: () => void,
  ) {
    this.timer.outlivesGames = true;
  }

  /** Starts anew. Without any time left it ends at once. */
  start(seconds: number): void {
    this.timer.Stop();
    this.timer.counter = Math.max(0, Math.round(seconds));
    this.write();
    // For the timer, 0 would mean without end.
    if (this.timer.counter > 0) this.timer.Start();
    else this.onEnd();
  }

  stop(): void {
    this.timer.Stop();
  }

  private write(): void {
    const left = formatCountDown(this.timer.counter - this.timer.counterPass);
    for (const text of this.texts) text.text = left;
  }
}
