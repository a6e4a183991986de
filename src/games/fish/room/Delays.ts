import { gsap } from 'gsap';

/** A room's delayed calls. Each ends with its owner, and with the room. */
export class Delays {
  private readonly _calls = new Map<object, Set<gsap.core.Tween>>();

  /** The call can also be killed by itself. */
  after(seconds: number, action: () => void, owner: object): gsap.core.Tween {
    const calls = this._calls.get(owner) ?? new Set();
    this._calls.set(owner, calls);
    const call = gsap.delayedCall(seconds, () => {
      calls.delete(call);
      if (!calls.size && this._calls.get(owner) === calls) this._calls.delete(owner);
      action();
    });
    calls.add(call);
    return call;
  }

  /** Everything that this owner still waits for. */
  stop(owner: object): void {
    for (const call of this._calls.get(owner) ?? []) call.kill();
    this._calls.delete(owner);
  }

  dispose(): void {
    for (const owner of this._calls.keys()) this.stop(owner);
  }
}
