import { AppInfo } from '../../../core/AppInfo.ts';
import { Timer } from '../../../core/Timer.ts';
import type { BanCa } from './BanCa.ts';

/** Milliseconds beyond the shortest time between two shots. */
const SLACK = 50;

/** Shoots for the player, anywhere. It rests while the app takes no touches. */
export class AutoFire {
  private readonly _timer = new Timer(1, 0, () => this._shoot());
  private _isPaused = false;

  constructor(private readonly _room: BanCa) {}

  get isRunning(): boolean {
    return this._timer.running;
  }

  autoFire(): void {
    this._isPaused = false;
    if (this.isRunning) return;
    this._timer.Interval = this._room.displayController.firing.gap + SLACK;
    this._timer.Start();
  }

  /** Also when the player can't afford any gun. */
  stopAutoFire(): void {
    this._isPaused = false;
    if (!this.isRunning) return;
    this._timer.Stop();
    this._room.displayController.idleTimers.watch();
  }

  pauseAutoFire(): void {
    if (!this.isRunning) return;
    this.stopAutoFire();
    this._isPaused = true;
  }

  /** Goes on after a pause; with `force` it starts in any case. */
  resumeAutoFire(force = false): void {
    if (this._isPaused || force) this.autoFire();
  }

  private _shoot(): void {
    const { firing, idleTimers } = this._room.displayController;
    if (this._room.inputGate.isClosed) return;
    idleTimers.rest();
    firing.fireAt(Math.random() * AppInfo.appRealWidth, Math.random() * AppInfo.appRealHeight);
  }
}
