import { ownText } from '../ownTexts.ts';
import type { OwnText } from '../ownTexts.ts';

const units: [milliseconds: number, word: OwnText][] = [
  [86_400_000, 'Days'],
  [3_600_000, 'Hours'],
  [60_000, 'Minute'],
  [1000, 'Seconds'],
];

/** The time left, from the largest unit that isn't 0 down to the seconds. */
export function timeLeft(milliseconds: number): string {
  let rest = milliseconds;
  const parts = units.map(([size, word]) => {
    const count = Math.floor(rest / size);
    rest -= count * size;
    return { count, word };
  });
  const from = parts.findIndex(({ count }) => count > 0);
  return parts
    .slice(from < 0 ? -1 : from)
    .map(({ count, word }) => `${count} ${ownText(word)} `)
    .join('');
}

/** Counts down to the date in the element's `time` data. */
export function CountDownTimer(element: HTMLElement): void {
  const { time } = element.dataset;
  if (!time) {
    element.textContent = ownText('Expired');
    return;
  }
  const end = new Date(time).getTime();
  const timer = setInterval(() => {
    const left = end - Date.now();
    const isRunning = left >= 0;
    element.textContent = isRunning ? timeLeft(left) : ownText('Expired');
    // Stops the count-down once its dialog has been emptied.
    if (!isRunning || !element.isConnected) clearInterval(timer);
  }, 1000);
}
