import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { JackpotCounter } from './JackpotCounter.ts';
import type { JackpotCountRules } from './JackpotCounter.ts';
import { CompoLockJackpot } from './CompoLockJackpot.ts';
import type { LockPlace } from './CompoLockJackpot.ts';
import { isTierLocked, tierLock } from './ItemJackpotType.ts';

const LOCKED_TINT = 0x5d5d5d;

/** One jackpot tier: it counts its amount up, lights when the stake reaches it, and shows its VIP lock. */
export abstract class JackpotItem extends Container {
  private readonly _counter: JackpotCounter;
  private _lock?: CompoLockJackpot;

  /** Without `lockPlace` the tier never shows a lock. */
  constructor(
    readonly tier: number,
    private readonly _lockPlace?: LockPlace,
    countRules?: JackpotCountRules,
  ) {
    super({ label: `typeJackpot${tier}` });
    this._counter = new JackpotCounter((amount) => this.showAmount(Coin(amount)), countRules);
  }

  abstract activeItemJackpot(on: boolean): void;

  /** The node that opens the tooltip. */
  abstract get target(): Container;

  protected abstract showAmount(text: string): void;

  /** Tints the nodes that turn grey under a lock. */
  protected abstract set shade(tint: number);

  /** `amount` is a server amount. */
  tweenTextCoin(amount: number): void {
    this._counter.tweenTextCoin(amount);
  }

  checkLock(): void {
    const lock = tierLock(this.tier);
    if (!lock || !this._lockPlace) return;
    const isLocked = isTierLocked(this.tier);
    if (isLocked) this._lock ??= this.addChild(new CompoLockJackpot(this._lockPlace, lock.Level ?? ''));
    if (this._lock) this._lock.visible = isLocked;
    if (this._lockPlace.tints !== false) this.shade = isLocked ? LOCKED_TINT : 0xffffff;
  }

  /** Swings a node between its own size and `scale`, 1 s each way. A scale of 1 stops it. */
  protected pulse(node: Container, scale: number, ease = 'none'): void {
    gsap.killTweensOf(node);
    node.scale.set(1);
    if (scale !== 1) gsap.to(node, { scaleX: scale, scaleY: scale, duration: 1, ease, yoyo: true, repeat: -1 });
  }

  override destroy(): void {
    this._counter.stop();
    super.destroy({ children: true });
  }
}
