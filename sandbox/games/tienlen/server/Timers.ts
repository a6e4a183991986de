/** Delayed calls that can be cancelled together. They don't keep the process alive. */
export class Timers {
  private readonly _pending = new Set<NodeJS.Timeout>();

  /** Returns the function that cancels the call. */
  after(seconds: number, call: () => void): () => void {
    const cancel = (): void => {
      clearTimeout(timer);
      this._pending.delete(timer);
    };
    const timer = setTimeout(() => {
      cancel();
      call();
    }, seconds * 1000).unref();
    this._pending.add(timer);
    return cancel;
  }

  clear(): void {
    for (const timer of this._pending) clearTimeout(timer);
    this._pending.clear();
  }
}
