import type { PathPoint } from '../../../../rules/fish/paths.ts';
import type { BanCa } from '../../room/BanCa.ts';
import { Boss } from './Boss.ts';
import { bossRecords } from './bossRecords.ts';

export interface NewBoss {
  id: number;
  type: number;
  /** Where some bosses come from. */
  path: number;
}

/** Lets bosses come. There is at most one great boss, and a newer one takes its place. */
export class BossProcess {
  constructor(private readonly _room: BanCa) {}

  addBossMap({ id, type, path }: NewBoss): void {
    if (!this._room.gameBoard.currentCaTran) this.enter(id, type, path);
  }

  /** Nothing for types that nobody has drawn. */
  make(id: number, type: number, pathNumber = 0): Boss | undefined {
    const record = bossRecords[type];
    if (!record) return undefined;
    const boss = new Boss(this._room, type, record, pathNumber);
    boss.id = id;
    boss.init();
    return boss;
  }

  /** As the room's one boss. */
  enter(id: number, type: number, pathNumber = 0, path?: readonly PathPoint[]): void {
    const { gameBoard, layerFish } = this._room;
    gameBoard.currentBoss?.dispose();
    const boss = this.make(id, type, pathNumber);
    if (!boss) return;
    gameBoard.currentBoss = boss;
    gameBoard.listFish.push(boss);
    layerFish.addChild(boss);
    boss.run(path);
  }

  dispose(): void {}
}
