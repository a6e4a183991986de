import { DANCING_BOSS } from '../../../../rules/fish/fishTypes.ts';
import { hastenLatePictures } from '../../../../net/resources/LatePicture.ts';
import type { NewFish } from '../../room/Arrivals.ts';
import type { BanCa } from '../../room/BanCa.ts';
import { CompoBossComing } from './banners/CompoBossComing.ts';
import { Boss } from './Boss.ts';
import { BossMiniFish } from './BossMiniFish.ts';
import type { BossRecord } from './BossRecord.ts';
import { bossRecords, loadGreatBosses } from './bossRecords.ts';
import { CarriedFish } from './CarriedFish.ts';
import { callToDance, endDance } from './Dance.ts';
import { killBoss } from './killBoss.ts';
import type { BossKill } from './killBoss.ts';

interface NewBoss {
  id: number;
  type: number;
  /** Where some bosses come from. */
  path: number;
}

/** Spawns and removes bosses. There is at most one great boss, and a newer one replaces it. */
export class BossProcess {
  /** Announced, but not there yet. */
  private _coming?: { id: number; cancel(): void };
  private _banner?: CompoBossComing;

  readonly carried: CarriedFish;

  constructor(private readonly _room: BanCa) {
    this.carried = new CarriedFish(_room);
  }

  /** One of many, which swims along with the fish. */
  addBossMini({ id, type, path }: NewFish): void {
    const { gameBoard, layerFish } = this._room;
    const boss = this._make(id, type, BossMiniFish(type));
    if (gameBoard.boss33Dance) {
      gameBoard.listFishBoss33Run.push(boss);
      return;
    }
    gameBoard.listFish.push(boss);
    layerFish.addChild(boss);
    // Great bosses are drawn above all fish.
    if (gameBoard.currentBoss?.parent === layerFish) layerFish.addChild(gameBoard.currentBoss);
    boss.run(path);
  }

  /** After its warning. The dancing one calls all fish to itself at once. */
  addBossFish({ id, type }: NewFish): void {
    const room = this._room;
    this._cancelComing();
    room.gameBoard.currentBoss?.dispose();
    hastenLatePictures(bossRecords[type]?.atlas);
    if (type === DANCING_BOSS) callToDance(room);
    const banner = (this._banner ??= room.layerEffect.addChild(new CompoBossComing(room)));
    banner.init();
    banner.showEffect(() => this.initBossByType(id, type));
    const cancel = (): void => {
      if (type === DANCING_BOSS) endDance(room);
    };
    this._coming = { id, cancel };
  }

  /** No great boss appears during a formation. */
  playEffectBossComing(boss: NewBoss): void {
    if (this._room.gameBoard.currentCaTran) return;
    this._cancelComing();
    const { id, type, path } = boss;
    const record = bossRecords[type];
    if (!record) {
      this._awaitCode(boss);
      return;
    }
    hastenLatePictures(record.atlas);
    const enter = (): void => this.initBossByType(id, type, path);
    const notice = record.announce?.(this._room, path, enter);
    if (notice) this._coming = { id, cancel: () => notice.dispose() };
    else enter();
  }

  /** A type without a record leaves the room as it is. */
  initBossByType(id: number, type: number, pathNumber?: number): void {
    this._coming = undefined;
    const record = bossRecords[type];
    if (record) this.setUpBoss(this._make(id, type, record, pathNumber));
  }

  setUpBoss(boss: Boss): void {
    const { gameBoard, layerFish } = this._room;
    gameBoard.currentBoss?.dispose();
    gameBoard.currentBoss = boss;
    gameBoard.listFish.push(boss);
    layerFish.addChild(boss);
    boss.run();
  }

  onBossMapDie(kill: BossKill): void {
    if (this._coming?.id === kill.id) this._cancelComing();
    killBoss(this._room, kill);
  }

  dispose(): void {
    this._cancelComing();
    this._banner?.dispose();
    this._banner = undefined;
  }

  /** It comes as soon as its code is there, unless it has died or been replaced by then. */
  private _awaitCode(boss: NewBoss): void {
    let isWanted = true;
    this._coming = { id: boss.id, cancel: () => void (isWanted = false) };
    const enter = (): void => {
      if (isWanted && bossRecords[boss.type]) this.playEffectBossComing(boss);
    };
    loadGreatBosses().then(enter, (error: unknown) => console.warn('A boss could not be loaded', error));
  }

  private _make(id: number, type: number, record: BossRecord, pathNumber?: number): Boss {
    const boss = new Boss(this._room, type, record, pathNumber);
    boss.id = id;
    boss.init();
    return boss;
  }

  private _cancelComing(): void {
    // A dancing boss comes while its title still stands.
    this._banner?.hide();
    this._coming?.cancel();
    this._coming = undefined;
  }
}
