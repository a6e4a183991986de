import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Timer } from '../../../core/Timer.ts';
import type { BanCa } from './BanCa.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Milliseconds. */
    TimeIntervalTraceGun?: number;
  }
}

/** While I aim with a skill, the others see how my gun turns. */
export class GunTrace {
  private readonly _timer = new Timer(PreLoaderConfig.TimeIntervalTraceGun, 0, () => this.onTickToTraceGun());

  constructor(private readonly _room: BanCa) {}

  startTraceGun(): void {
    this._timer.Start();
  }

  stopTraceGun(): void {
    this._timer.Stop();
  }

  onTickToTraceGun(): void {
    const { seats, requestController, displayController } = this._room;
    const gun = seats.myBaseStation?.compoGun;
    const { x, y } = displayController.firing.lastPoint;
    if (gun) requestController.gunTrace(gun.type, gun.angleTo(x, y), x, y);
  }
}
