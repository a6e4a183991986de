import type { FederatedPointerEvent } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import type { BanCa } from './BanCa.ts';
import { CompoTooltipLockFish } from './CompoTooltipLockFish.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    LockFishConfig?: {
      /** The types below can't be chosen. */
      enableLock: boolean;
      listFish: number[];
      /** Red fish can't be chosen either. */
      enableRedFish: boolean;
      /** Tells so. */
      message: string;
    };
  }
}

/** Pixels a millisecond; faster than any hand. */
const QUICKEST_HAND = 1.5;
/** What this app has told the server already. */
const reported = new Set<string>();

/** Lets the player choose the fish that all shots follow. */
export class LockChoice {
  /** A tournament has none. */
  private _tooltip?: CompoTooltipLockFish;

  constructor(private readonly _room: BanCa) {}

  showTooltips(): void {
    this._tooltip = this._room.layerComponent.addChild(new CompoTooltipLockFish());
    this._tooltip.init();
  }

  onReadyLockFish(): void {
    const { gameBoard } = this._room;
    this._tooltip?.show();
    gameBoard.waitLockFish = true;
    for (const fish of gameBoard.listFish) fish.lockMark.readyForLock();
  }

  onUnreadyLockFish(): void {
    const { gameBoard } = this._room;
    this._tooltip?.hide();
    gameBoard.waitLockFish = false;
    for (const fish of gameBoard.listFish) fish.lockMark.unreadyForLock();
  }

  onMousecClickToClock(fish: EntityFish, wasPointedAt: boolean): void {
    const { gameBoard, seats, componentController } = this._room;
    if (!canBeLocked(fish)) {
      componentController.compoToast.addMessage(PreLoaderConfig.LockFishConfig?.message ?? '');
      return;
    }
    this.onUnreadyLockFish();
    gameBoard.lockFish = fish;
    if (seats.myBaseStation) seats.myBaseStation.compoGun.lockFishID = fish.id;
    this._reportRobots(wasPointedAt);
  }

  /** A tap on a fish makes it the target of my lightning. */
  onWaitingFireLightning(): void {
    const { gameBoard } = this._room;
    gameBoard.waitLightning = true;
    for (const fish of gameBoard.listFish) fish.lockMark.readyForFireLightning();
  }

  endLightningChoice(): void {
    const { gameBoard } = this._room;
    gameBoard.waitLightning = false;
    gameBoard.fishLightning = undefined;
    for (const fish of gameBoard.listFish) fish.lockMark.unreadyForLock();
  }

  dispose(): void {
    this._tooltip?.dispose();
  }

  /** Tells the server of a sign of a bot, each once for each run of the app. */
  report(sign: string, ...values: number[]): void {
    if (reported.has(sign)) return;
    reported.add(sign);
    this._room.requestController.userLog([sign, ...values].join('|'));
  }

  private _reportRobots(wasPointedAt: boolean): void {
    const { gameBoard, displayController } = this._room;
    if (!wasPointedAt) this.report('1');
    const { timeMouseClickBtnLockFish: since, mousePositionClickBtnLockFish: from } = gameBoard;
    if (!from) return;
    const { x, y } = displayController.firing.lastPoint;
    const speed = Math.hypot(x - from.x, y - from.y) / Math.max(performance.now() - since, 1);
    if (speed > QUICKEST_HAND) this.report('2', speed);
  }
}

/** A mouse points at a thing before it clicks it, but not every program does. A finger can't. */
export const isAimed = ({ pointerType }: FederatedPointerEvent, wasPointedAt: boolean): boolean =>
  wasPointedAt || pointerType !== 'mouse';

export function canBeLocked({ type, isRedFish }: EntityFish): boolean {
  const { enableLock, listFish, enableRedFish } = PreLoaderConfig.LockFishConfig ?? {};
  return !(enableLock && listFish?.includes(type)) && !(enableRedFish && isRedFish);
}
