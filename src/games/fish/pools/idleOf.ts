interface Pooled {
  readonly idle: boolean;
  init?(): void;
}

/** One of the pool that is idle and fits, or a new one. */
export function idleOf<T extends Pooled>(pool: T[], make: () => T, fits?: (one: T) => boolean): T {
  const idle = pool.findLast((one) => one.idle && (!fits || fits(one)));
  if (idle) return idle;
  const made = make();
  made.init?.();
  pool.push(made);
  return made;
}
