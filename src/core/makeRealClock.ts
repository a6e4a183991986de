/**
 * Tells the seconds that have really passed, from `seconds` on. Neither clock of the page does: `Date` jumps when the
 * phone's clock is set, and `performance.now()` stands still while some phones sleep. A phone hides the page before it
 * sleeps, so `Date` is needed only then.
 */
export function makeRealClock(seconds: number): () => number {
  let latest = seconds;
  let isHidden = document.hidden;
  const look = () => ({ seconds: latest, steady: performance.now(), date: Date.now() });
  let start = look();
  const read = (): number => {
    const awake = performance.now() - start.steady;
    const passed = isHidden ? Math.max(awake, Date.now() - start.date) : awake;
    return (latest = Math.max(latest, start.seconds + passed / 1000));
  };
  document.addEventListener('visibilitychange', () => {
    read();
    start = look();
    isHidden = document.hidden;
  });
  return read;
}
