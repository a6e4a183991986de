import { planContext, wayInGroup } from '../../../rules/fish/contexts.ts';
import type { FishContext } from '../../../rules/fish/contexts.ts';
import type { BanCa } from './BanCa.ts';

/** Spawns fish by a schedule that the server has sent in advance. */
export class FishContextTimeline {
  private _contexts: readonly FishContext[] = [];

  constructor(private readonly _room: BanCa) {}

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
    for (const { group, delay, firstId } of planContext(context, highestId, elapsed)) {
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
