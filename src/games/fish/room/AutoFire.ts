import { AppInfo } from '../../../core/AppInfo.ts';
import { Timer } from '../../../core/Timer.ts';
import type { BanCa } from './BanCa.ts';

/** Milliseconds beyond the shortest time between two shots. */
const SLACK = 50;

/** Shoots for the player, anywhere. It rests while the app takes no touches. */
export class AutoFire {
  private readonly _timer = new Timer(1, 0, () => this._shoot());

  constructor(private readonly _room: BanCa) {}

  get isRunning(): boolean {
    return this._timer.running;
  }

  start(): void {
    if (this.isRunning) return;
    this._timer.Interval = this._room.displayController.firing.gap + SLACK;
    this._timer.Start();
  }

  /** Also when he can't pay for any gun. */
  stop(): void {
    if (!this.isRunning) return;
    this._timer.Stop();
    this._room.displayController.idleTimers.watch();
  }

  private _shoot(): void {
    const { firing, idleTimers } = this._room.displayController;
    if (this._room.inputGate.isClosed) return;
    idleTimers.rest();
    firing.fireAt(Math.random() * AppInfo.appRealWidth, Math.random() * AppInfo.appRealHeight);
  }
}
