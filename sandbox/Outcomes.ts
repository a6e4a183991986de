/** What a test wants to happen next, in order, by game: "the next spin shows this". */
export class Outcomes {
  private readonly queues = new Map<string, unknown[]>();

  order(game: string, outcome: unknown): void {
    const queue = this.queues.get(game) ?? [];
    queue.push(outcome);
    this.queues.set(game, queue);
  }

  /** The next ordered outcome, taken off the list. The game checks its form. */
  take(game: string): unknown {
    return this.queues.get(game)?.shift();
  }

  clear(): void {
    this.queues.clear();
  }
}
