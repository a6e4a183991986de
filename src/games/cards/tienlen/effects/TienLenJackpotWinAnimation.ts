import type { PointData } from 'pixi.js';
import { Observable } from '../../../../core/Observable.ts';
import { loadSkeleton } from '../resources.ts';
import { Pool } from '../widgets/Pool.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { TienLenJackpotWinItem } from './TienLenJackpotWinItem.ts';

/** Lets the amount fly from there, and calls `onLeave` when it does. */
export type OnCounted = (from: PointData, onLeave: () => void) => void;

/** Shows jackpot wins over the seats. Wins that come while its animation is loading wait for it. */
export class TienLenJackpotWinAnimation extends TienLenCompo {
  declare children: TienLenJackpotWinItem[];

  /** Told the stage position of an amount that has finished counting. */
  readonly onShowObservable = new Observable<PointData>();

  private readonly _pool = new Pool(this, () => new TienLenJackpotWinItem(this._skeleton ?? ''));
  private readonly _queue: { position: PointData; coins: number; onCounted?: OnCounted }[] = [];
  private _skeleton?: string;
  private _loading?: Promise<string>;

  constructor() {
    super({ eventMode: 'none' });
  }

  override show(position: PointData, coins: number, onCounted?: OnCounted): void {
    this._queue.push({ position, coins, onCounted });
    this.loadSpine(() => this.dequeue());
  }

  loadSpine(callback: () => void): void {
    if (this._skeleton !== undefined) return callback();
    this._loading ??= loadSkeleton('SpineJackpotWin');
    void this._loading.then((name) => {
      this._skeleton = name;
      if (!this.destroyed) callback();
    });
  }

  dequeue(): void {
    for (const { position, coins, onCounted } of this._queue.splice(0)) this.addJackpotWin(position, coins, onCounted);
  }

  addJackpotWin(position: PointData, coins: number, onCounted?: OnCounted): void {
    const item = this.addChild(this._pool.take());
    item.position.copyFrom(position);
    item.show(coins, () => {
      const from = item.amount.getGlobalPosition();
      // My amount flies from here in large digits, between which the small ones would show.
      item.amount.visible = !onCounted;
      onCounted?.(from, () => (item.amount.visible = true));
      this.onShowObservable.notifyObservers(from);
    });
  }

  /** Wins of the hand that is over must not turn up in a later one. */
  override hide(): void {
    this._queue.length = 0;
    for (const item of this.children.slice()) {
      item.hide();
      this._pool.release(item);
    }
  }
}
