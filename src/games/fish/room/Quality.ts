import { AppInfo } from '../../../core/AppInfo.ts';
import { EnterFrameInfo } from '../../../core/frames.ts';
import type { BanCa } from './BanCa.ts';

/** 0 on a fast device, 1 and 2 on slower ones. */
export type SpeedRange = 0 | 1 | 2;

/** The number of consecutive slow or fast frames that changes the quality level. */
const PATIENCE = [15, 15, 30];

/** Drops the most expensive effects when frames take too long. */
export class Quality {
  /** How long the last frames took. */
  range: SpeedRange = 0;
  /** The range that the room has settled for. */
  settled: SpeedRange = 0;
  private _counting = 0;

  constructor(private readonly _room: BanCa) {}

  /** On the slowest devices small fish glide. */
  get movesFins(): boolean {
    return this.settled < 2;
  }
  /** Shadows, and the nets that open where bullets hit. */
  get showsExtras(): boolean {
    return this.settled === 0;
  }

  performanceTracing(elapsed: number): void {
    if (!AppInfo.visibility) return;
    const range = rangeOf(elapsed / EnterFrameInfo.mlpf);
    if (range === undefined) return;
    if (range !== this.range) {
      this.range = range;
      this._counting = 1;
    } else if (this._counting < PATIENCE[range]!) {
      this._counting++;
    } else if (range !== this.settled) {
      this._settleFor(range);
    }
  }

  private _settleFor(range: SpeedRange): void {
    this.settled = range;
    this._room.displayController.compoBackground.showWaves(range < 2);
    for (const fish of this._room.gameBoard.listFish) fish.moveFins();
  }
}

function rangeOf(frames: number): SpeedRange | undefined {
  if (frames > 3) return 2;
  if (frames > 2) return 1;
  return frames < 1.5 ? 0 : undefined;
}
