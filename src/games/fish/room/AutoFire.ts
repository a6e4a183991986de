import { AppInfo } from '../../../core/AppInfo.ts';
import { Timer } from '../../../core/Timer.ts';
import { isOutOfSight } from '../../../ui/isOutOfSight.ts';
import type { BanCa } from './BanCa.ts';

/** Milliseconds beyond the shortest time between two shots. */
const SLACK = 50;

/** Shoots for the player, at the locked fish or anywhere. It rests while a finger couldn't shoot either. */
export class AutoFire {
  private readonly _timer = new Timer(1, 0, () => this._shoot());
  private _isPaused = false;

  constructor(private readonly _room: BanCa) {}

  get isRunning(): boolean {
    return this._timer.running;
  }

  /** Also during a pause. */
  get isOn(): boolean {
    return this.isRunning || this._isPaused;
  }

  toggle(): void {
    if (this.isOn) this.stopAutoFire();
    else this.autoFire();
  }

  autoFire(): void {
    this._isPaused = false;
    if (this.isRunning) return;
    this.refreshInterval();
    this._timer.Start();
    this._show();
  }

  refreshInterval(): void {
    const interval = this._room.displayController.firing.gap + SLACK;
    if (this._timer.Interval !== interval) this._timer.Interval = interval;
  }

  /** Also when the player can't afford any gun. */
  stopAutoFire(): void {
    this._halt();
    this._isPaused = false;
    this._show();
  }

  pauseAutoFire(): void {
    if (!this.isRunning) return;
    this._halt();
    this._isPaused = true;
  }

  /** Goes on after a pause; with `force` it starts in any case. */
  resumeAutoFire(force = false): void {
    if (this._isPaused || force) this.autoFire();
  }

  private _halt(): void {
    if (!this.isRunning) return;
    this._timer.Stop();
    this._room.displayController.idleTimers.watch();
  }

  private _shoot(): void {
    const { displayController, inputGate, popupController, seats, gameBoard } = this._room;
    const { firing, idleTimers, sideGames, silence } = displayController;
    if (inputGate.isClosed || popupController._currentPopup || sideGames.coversWater || silence.isLong) return;
    if (isOutOfSight()) return;
    idleTimers.rest();
    // The only shot of a skill is left to the player, as with a finger that was down before.
    if (seats.myBaseStation?.compoGun.isSkillGun) return firing.onTickToFireGun(true);
    const { appRealWidth, appRealHeight } = AppInfo;
    const { stageX, stageY } = gameBoard.lockFish ?? {
      stageX: Math.random() * appRealWidth,
      stageY: Math.random() * appRealHeight,
    };
    firing.fireAt(stageX, stageY);
  }

  private _show(): void {
    this._room.seats.myBaseStation?.mine?.show();
  }
}
