import type { PointData } from 'pixi.js';
import type { BanCa } from '../../room/BanCa.ts';
import type { EntityFish } from '../EntityFish.ts';

interface NewPassenger {
  id: number;
  type: number;
}

/** Fish that a boss brings along or has swallowed. Whoever hits the boss may win one of them. */
export class CarriedFish {
  constructor(private readonly _room: BanCa) {}

  addFishInsideFish(carrierId: number, fish: readonly NewPassenger[]): void {
    const carrier = this._room.gameBoard.getFishByID(carrierId);
    const { poolManger } = this._room.displayController;
    if (carrier) carrier.listFishInSide.push(...fish.map(({ type, id }) => poolManger.getFish(type, id)));
  }

  /** The one that a hit on this fish is meant for. */
  pick(carrier: EntityFish): EntityFish | undefined {
    const list = this._listOf(carrier);
    return list[Math.floor(Math.random() * list.length)];
  }

  /** Out of the boss; it was caught there. */
  take(id: number): { type: number; from: PointData } | undefined {
    const { currentBoss, boss33Dance, listFishBoss33Run } = this._room.gameBoard;
    // A dancing boss that is only announced has the fish already.
    const lists = currentBoss ? [this._listOf(currentBoss), currentBoss.listNoteFish ?? []] : [listFishBoss33Run];
    const list = lists.find((one) => one.some((fish) => fish.id === id));
    if (!list) return undefined;
    const index = list.findIndex((fish) => fish.id === id);
    const [fish] = list.splice(index, 1) as [EntityFish];
    const place = currentBoss ?? fish;
    // It swam off before the boss came.
    if (place.destroyed) return undefined;
    const { stageX: x, stageY: y } = place;
    if (boss33Dance) fish.dispose();
    else fish.addToPool();
    return { type: fish.type, from: { x, y } };
  }

  private _listOf(carrier: EntityFish): EntityFish[] {
    const { boss33Dance, currentBoss, listFishBoss33Run } = this._room.gameBoard;
    return boss33Dance && carrier === currentBoss ? listFishBoss33Run : carrier.listFishInSide;
  }
}
