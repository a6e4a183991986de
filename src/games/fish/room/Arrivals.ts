import type { PathPoint } from '../../../rules/fish/paths.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import type { BanCa } from './BanCa.ts';

export interface NewFish {
  id: number;
  type: number;
  path: readonly PathPoint[];
}

/** Lets fish and bosses into the room. */
export class Arrivals {
  constructor(private readonly _room: BanCa) {}

  addGroupFish({ id, type, path }: NewFish, isRed = false, isMultifish = false): void {
    const { gameBoard } = this._room;
    if (gameBoard.currentCaTran && gameBoard.newMessFishTrace) return;
    if (this._isTwice(id)) return;
    const fish = this._room.displayController.poolManger.getFish(type, id, isRed);
    fish.isMultifish = isMultifish;
    this.release(fish, path);
  }

  /** Adds the fish to those that can be hit. */
  release(fish: EntityFish, path: readonly PathPoint[]): void {
    const { gameBoard } = this._room;
    if (gameBoard.boss33Dance) {
      gameBoard.listFishBoss33Run.push(fish);
      return;
    }
    const listNoteFish = gameBoard.currentBoss?.listNoteFish;
    if (listNoteFish) {
      fish.pathArray = path;
      listNoteFish.push(fish);
      return;
    }
    // Its swim started when the server sent the message.
    fish.indexInGroup = -this._room.receiveController.lateNews.age;
    gameBoard.listFish.push(fish);
    fish.enterWater();
    fish.run(path);
  }

  /** A second fish with the same id removes the first, and the id is blocked from then on. */
  private _isTwice(id: number): boolean {
    const { gameBoard } = this._room;
    if (gameBoard.listFishIDDuplicate.has(id)) return true;
    const first = gameBoard.getFishByID(id);
    if (!first) return false;
    gameBoard.listFishIDDuplicate.add(id);
    first.dispose();
    return true;
  }
}
