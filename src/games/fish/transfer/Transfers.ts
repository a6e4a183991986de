/*
 * Lets callers wait for an empty sea. A sweep stops the firing, holds the input, waits a moment
 * and then sends one wave, which serves the callbacks queued until it ends. The fish present at
 * its start are moved to the swept list, and when it has passed they are sorted together with
 * later arrivals: bosses stay, others go back to the pool. Then the input is released and the
 * queue is called.
 */
import { AppInfo } from '../../../core/AppInfo.ts';
import { listText } from '../../../core/texts.ts';
import type { FormationRecord } from '../../../rules/fish/formations/planFormation.ts';
import { isBoss } from '../../../rules/fish/fishTypes.ts';
import { AlertBanner } from '../fish/bosses/banners/AlertBanner.ts';
import type { BanCa } from '../room/BanCa.ts';
import { TransferScreenEffect } from './TransferScreenEffect.ts';

const CALM = 1;

/** Clears the sea between two phases: a wave takes the small fish away and brings another floor. */
export class Transfers {
  private _wave?: TransferScreenEffect;
  /**
   * Covers the time between the request and the wave, when _wave isn't set yet.
   */
  private _isWaiting = false;
  /** What comes when the sea is empty. Several may wait for the same wave. */
  private _next: (() => void)[] = [];

  constructor(private readonly _room: BanCa) {}

  get isRunning(): boolean {
    return this._isWaiting || this._wave !== undefined;
  }

  startTransferScreenToBattleField(formation: FormationRecord): void {
    const { displayController, layerEffect } = this._room;
    if (AppInfo.GameInfo.tournamentRoom) return;
    const banner = layerEffect.addChild(new AlertBanner(this._room, listText('ComingFish')));
    banner.init();
    banner.showEffectDrop();
    // Resumed in addGroupCaTran, which the sweep calls when the sea is empty.
    displayController.firing.autoFire.pauseAutoFire();
    this.sweep(() => this.addGroupCaTran(formation));
  }

  addGroupCaTran(formation: FormationRecord): void {
    const { caTranManager, firing } = this._room.displayController;
    caTranManager.initCaTran(formation);
    firing.autoFire.resumeAutoFire();
  }

  startTransferScreen(): void {
    this.sweep(() => {});
  }

  /** Nobody fires meanwhile. A tournament keeps its floor: there it goes on at once. */
  sweep(next: () => void, seconds = CALM): void {
    const { displayController, gameBoard, inputGate } = this._room;
    displayController.firing.onMouseUpToStopFire();
    if (AppInfo.GameInfo.tournamentRoom) {
      gameBoard.medusaDie = false;
      next();
      return;
    }
    // Queued before the check, so a call during a running sweep joins it. Its own seconds are then
    // ignored.
    this._next.push(next);
    if (this.isRunning) return;
    this._isWaiting = true;
    inputGate.hold(this);
    // The last argument marks the delay as ours, so that dispose can cancel it.
    this._room.after(seconds, () => this._start(), this);
  }

  /**
   * Callbacks that still wait are dropped without being called.
   */
  dispose(): void {
    this._room.stopDelays(this);
    this._wave?.dispose();
    this._wave = undefined;
    this._next = [];
  }

  private _start(): void {
    const { layerFish, gameBoard } = this._room;
    this._isWaiting = false;
    // splice(0) empties the list in place, so listFish goes on as the same array and takes the
    // fish that arrive under the wave.
    gameBoard.swept.push(...gameBoard.listFish.splice(0));
    this._wave = layerFish.addChild(new TransferScreenEffect(this._room, () => this._end()));
    this._wave.playEffectStart();
    // Adding a child again moves it to the top, so the boss is drawn over the wave.
    if (gameBoard.currentBoss?.parent === layerFish) layerFish.addChild(gameBoard.currentBoss);
  }

  private _end(): void {
    const { gameBoard, inputGate } = this._room;
    gameBoard.currentCaTran?.dispose();
    // Some have come while the wave was under way.
    for (const fish of [...gameBoard.swept.splice(0), ...gameBoard.listFish.splice(0)]) {
      // Fish that have swum off or died are left alone; pooling them here could put them back a
      // second time.
      if (!fish.isOnStage || fish.hasDie) continue;
      if (isBoss(fish.type)) {
        fish.lockMark.unLock();
        gameBoard.listFish.push(fish);
      } else if (fish.runTween) {
        fish.addToPool();
      }
    }
    // Cleared before the callbacks run, so that one of them can begin a new sweep.
    this._wave?.dispose();
    this._wave = undefined;
    gameBoard.medusaDie = false;
    inputGate.release(this);
    // The queue is emptied before the first call, so a callback added meanwhile waits for the next
    // wave.
    for (const next of this._next.splice(0)) next();
  }
}
