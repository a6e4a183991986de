import { Rectangle } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { now } from '../../../core/clock.ts';
import { EnterFrameInfo } from '../../../core/frames.ts';
import { checkCollision } from '../../../core/utilities/checkCollision.ts';
import { removeElementAtIndex } from '../../../core/utilities/lists.ts';
import type { NodeTree } from '../collision/NodeTree.ts';
import { QuadTree } from '../collision/QuadTree.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import { shadowsOn } from '../fish/FishShadow.ts';
import { VelocitySwimFish } from '../fish/VelocitySwimFish.ts';
import type { Bullet } from '../guns/Bullet.ts';
import { isSkillGun } from '../../../rules/fish/BanCaConstants.ts';
import type { BanCa } from './BanCa.ts';

/** Milliseconds. A long frame counts as several: no bullet jumps over a fish, and as many hit as on a fast phone. */
const STEP = 17;
/** What the bullets make up for after a pause. */
const LONGEST_STALL = 500;

/** The per-frame update: guns turn, bullets fly and hit. It allocates nothing. */
export class FrameLoop {
  secondsOpen = 0;
  /** They move before the bullets do, so that hits see where the fish are now. */
  readonly swims = new VelocitySwimFish();
  private _lastTime = now();
  private readonly _quadTree: QuadTree<NodeTree<Bullet>>;
  private readonly _listPossibleCollision: NodeTree<Bullet>[] = [];

  constructor(private readonly _room: BanCa) {
    this._quadTree = new QuadTree(0, new Rectangle(0, 0, AppInfo.appRealWidth, AppInfo.appRealHeight));
    EnterFrameInfo.addEventEnterFrame(this.onEnterFrame);
  }

  readonly onEnterFrame = (): void => {
    const elapsed = (now() - this._lastTime) * 1000;
    this._lastTime = now();
    this.secondsOpen += elapsed / 1000;
    const { quality } = this._room.displayController;
    quality.performanceTracing(elapsed);
    this._room.layerFishShadow.visible = quality.showsExtras && shadowsOn();
    this.step(Math.min(elapsed, LONGEST_STALL));
  };

  /** Advances by a time in milliseconds. */
  step(elapsed: number): void {
    this._turnGuns();
    // Frames are seldom quite on time, and a rest would be as much work as a whole step.
    const steps = Math.max(1, Math.round(elapsed / STEP));
    const time = elapsed / steps;
    for (let i = 0; i < steps; i++) {
      this._moveBullets(time);
      this._room.displayController.skills.step(time);
      if (!this._quadTree.isEmpty()) this._findHits();
    }
  }

  dispose(): void {
    EnterFrameInfo.removeEventEnterFrame(this.onEnterFrame);
    this._quadTree.clear();
    this.swims.dispose();
  }

  private _turnGuns(): void {
    const { gameBoard, seats } = this._room;
    const mine = seats.myBaseStation?.compoGun;
    const lockID = gameBoard.lockFish?.id;
    if (mine && lockID !== undefined && mine.lockFishID !== lockID) mine.lockFishID = lockID;
    for (const seat of seats.listBaseStation) seat.compoGun.autoRotationGunFishLock();
  }

  private _moveBullets(elapsed: number): void {
    const { listBullet, enableHitFishMessage } = this._room.gameBoard;
    const { silence } = this._room.displayController;
    this._quadTree.clear();
    for (let i = listBullet.length - 1; i >= 0; i--) {
      const bullet = listBullet[i]!;
      if (bullet.idle) {
        removeElementAtIndex(listBullet, i);
        continue;
      }
      bullet.moveFollowAngle(elapsed);
      const isTested = !enableHitFishMessage || bullet.isMe || bullet.hasHitFish;
      if (!isTested || !bullet.visible || isSkillGun(bullet.type) || (silence.isLong && bullet.isMe)) continue;
      this._quadTree.insert(bullet.nodeTree);
    }
  }

  private _findHits(): void {
    const { listFish } = this._room.gameBoard;
    for (let i = listFish.length - 1; i >= 0; i--) {
      const fish = listFish[i];
      if (!fish?.isOnStage) {
        removeElementAtIndex(listFish, i);
        continue;
      }
      if (!fish.visible) continue;
      const nodes = fish.getNodeTree();
      if (!this._hitAnyNode(nodes, fish)) continue;
      // One hit of a plain fish a step; the other bullets have their turn in the next one.
      if (nodes.length === 1 || this._quadTree.isEmpty()) return;
    }
  }

  private _hitAnyNode(nodes: readonly NodeTree[], fish: EntityFish): boolean {
    for (const node of nodes) if (this._checkNodeCollision(node, fish)) return true;
    return false;
  }

  private _checkNodeCollision(node: NodeTree, fish: EntityFish): boolean {
    const box = node.getBoundingCollision();
    const candidates = this._quadTree.retrieve(this._listPossibleCollision, box);
    for (let i = 0; i < candidates.length; i++) {
      const candidate = candidates[i]!;
      if (!checkCollision(candidate.box, box)) continue;
      const bullet = candidate.owner;
      if (bullet.lockFishID !== 0 && bullet.lockFishID !== fish.id) continue;
      this._quadTree.remove(candidate);
      this._room.displayController.hits.onCollision(bullet, fish);
      return true;
    }
    return false;
  }
}
