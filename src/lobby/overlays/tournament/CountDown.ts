import type { Text } from 'pixi.js';
import { Timer } from '../../../core/Timer.ts';

const HOUR = 3600;

/** Minutes and seconds; whole hours are left out. */
export function formatCountDown(seconds: number): string {
  const rest = Math.max(0, seconds) % HOUR;
  const two = (value: number): string => String(value).padStart(2, '0');
  return `${two(Math.floor(rest / 60))}:${two(rest % 60)}`;
}

/**
 * Writes the time that is left into one or more texts. A tournament doesn't wait while games are opened and left, nor
 * while the phone sleeps, so each tick reads the clock.
 */
export class CountDown {
  private readonly timer = new Timer(1000, 0, () => this.tick());
  private endsAt = 0;

  constructor(
    private readonly texts: Text[],
    private readonly onEnd: () => void,
  ) {
    this.timer.outlivesGames = true;
  }

  /** Starts anew. Without any time left it ends at once. */
  start(seconds: number): void {
    this.endsAt = Date.now() + seconds * 1000;
    this.timer.Start(true);
    this.tick();
  }

  stop(): void {
    this.timer.Stop();
  }

  private tick(): void {
    const left = Math.max(0, Math.round((this.endsAt - Date.now()) / 1000));
    for (const text of this.texts) text.text = formatCountDown(left);
    if (left > 0) return;
    this.stop();
    this.onEnd();
  }
}
