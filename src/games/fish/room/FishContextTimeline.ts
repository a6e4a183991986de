import { now } from '../../../core/clock.ts';
import { planContext, wayInGroup } from '../../../rules/fish/contexts.ts';
import type { FishContext } from '../../../rules/fish/contexts.ts';
import type { BanCa } from './BanCa.ts';

/** Spawns fish by a schedule that the server has sent in advance. */
export class FishContextTimeline {
  private _contexts: readonly FishContext[] = [];
  private _lastComesAt = 0;

  constructor(private readonly _room: BanCa) {}

  /** Seconds until the last fish comes. The server may say nothing until then. */
  get secondsLeft(): number {
    return Math.max(0, this._lastComesAt - now());
  }

  /** What is under way goes on. */
  setupContext(contexts: readonly FishContext[]): void {
    this._room.gameBoard.newMessFishTrace = true;
    this._contexts = contexts;
  }

  /** The groups of another context that have not come yet stay away. */
  buildListFishByContextID(contextID: number, highestId: number, elapsed: number): void {
    const context = this._contexts.find((one) => one.contextID === contextID);
    if (!context) return;
    this._room.stopDelays(this);
    const coming = planContext(context, highestId, elapsed);
    this._lastComesAt = now() + Math.max(0, ...coming.map(({ delay }) => delay));
    for (const { group, delay, firstId } of coming) {
      const send = (): void => {
        for (let i = 0; i < group.quantity; i++) {
          const fish = { id: firstId + i, type: group.fishType, path: wayInGroup(group, i) };
          this._room.displayController.arrivals.addGroupFish(fish, false, true);
        }
      };
      this._room.after(delay, send, this);
    }
  }
}
