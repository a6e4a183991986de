import { Container } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { JackpotCounter } from './JackpotCounter.ts';
import { JackpotLockMark } from './JackpotLockMark.ts';
import type { LockPlace } from './JackpotLockMark.ts';
import { tierLock } from './tiers.ts';

const lockedTint = 0x5d5d5d;

/** One of the jackpots: its amount grows, it shines when the stake reaches it, and the VIP level may lock it. */
export abstract class JackpotItem extends Container {
  private readonly _counter = new JackpotCounter((amount) => this.showAmount(Coin(amount)));
  private _lock?: JackpotLockMark;

  constructor(
    readonly tier: number,
    private readonly lockPlace: LockPlace,
  ) {
    super({ label: `typeJackpot${tier}` });
  }

  abstract light(on: boolean): void;

  protected abstract showAmount(text: string): void;

  /** Of what can be locked. */
  protected abstract set shade(tint: number);

  /** What answers to the pointer. */
  protected abstract get target(): Container;

  update(amount: number): void {
    this._counter.update(amount);
  }

  onHover(over: () => void, out: () => void): void {
    this.target.pointerOver(over);
    this.target.pointerOut(out);
  }

  updateLock(): void {
    const lock = tierLock(this.tier);
    if (!lock) return;
    const isLocked = !lock.Enable;
    if (isLocked) this._lock ??= this.addChild(new JackpotLockMark(this.lockPlace, lock.Level ?? ''));
    if (this._lock) this._lock.visible = isLocked;
    this.shade = isLocked ? lockedTint : 0xffffff;
  }

  override destroy(): void {
    this._counter.stop();
    super.destroy({ children: true });
  }
}
