import type { Container } from 'pixi.js';

/** Reuses display objects. The idle ones are in no scene, so they are destroyed together with their owner. */
export class Pool<T extends Container> {
  private readonly _idle: T[] = [];

  constructor(
    owner: Container,
    private readonly _make: () => T,
  ) {
    owner.once('destroyed', () => {
      for (const item of this._idle.splice(0)) item.destroy({ children: true });
    });
  }

  /** The one that has been idle longest, or a new one. */
  take(): T {
    return this._idle.shift() ?? this._make();
  }

  release(item: T): void {
    item.removeFromParent();
    this._idle.push(item);
  }
}

/** The children of a container as a list of reused rows. */
export class Rows<T extends Container> {
  private readonly _pool: Pool<T>;

  constructor(
    private readonly _list: Container,
    make: () => T,
  ) {
    this._pool = new Pool(_list, make);
  }

  get shown(): readonly T[] {
    return this._list.children as T[];
  }

  /** One row for each record. Those that are there stay, also under a finger. */
  fill<R>(records: readonly R[], update: (row: T, record: R, index: number) => void): void {
    for (const row of this.shown.slice(records.length)) this._pool.release(row);
    records.forEach((record, index) => {
      const row = this.shown[index] ?? this._pool.take();
      update(row, record, index);
      this._list.addChildAt(row, index);
    });
  }

  clear(): void {
    this.fill([], () => {});
  }
}
