/** A queue for each game of the results that a test has ordered. */
export class Outcomes {
  /** By game: throws on an outcome that its open table can't deal, for whoever orders it. */
  readonly checks = new Map<string, (outcome: unknown) => void>();

  private readonly _queues = new Map<string, unknown[]>();

  order(game: string, outcome: unknown): void {
    this.checks.get(game)?.(outcome);
    const queue = this._queues.get(game) ?? [];
    queue.push(outcome);
    this._queues.set(game, queue);
  }

  /** From now on the game's outcomes have these names, and whoever orders another is told so. */
  allow(game: string, names: readonly unknown[]): void {
    this.checks.set(game, (outcome) => {
      if (!names.includes(outcome)) throw new Error(`No outcome ${JSON.stringify(outcome)}, only ${names.join(', ')}`);
    });
  }

  /** Puts outcomes before those that are already waiting. */
  orderFirst(game: string, outcomes: readonly unknown[]): void {
    this._queues.set(game, [...outcomes, ...(this._queues.get(game) ?? [])]);
  }

  /** The next ordered outcome, taken off the list. The game checks its form. */
  take(game: string): unknown {
    return this._queues.get(game)?.shift();
  }

  /** Takes the next outcome only when it `fits`: for a game whose outcomes concern different requests. */
  takeIf(game: string, fits: (outcome: unknown) => boolean): unknown {
    const queue = this._queues.get(game);
    return queue?.length && fits(queue[0]) ? queue.shift() : undefined;
  }

  countOf(game: string): number {
    return this._queues.get(game)?.length ?? 0;
  }

  clear(): void {
    this._queues.clear();
  }
}
