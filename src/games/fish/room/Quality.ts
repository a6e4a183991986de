import { AppInfo } from '../../../core/AppInfo.ts';
import { EnterFrameInfo } from '../../../core/frames.ts';
import type { BanCa } from './BanCa.ts';

/** 0 on a fast device, 1 and 2 on slower ones. */
export type SpeedRange = 0 | 1 | 2;

/** So many frames of a kind must follow one another before the room changes its ways. */
const PATIENCE = [15, 15, 30];

/** Leaves out what costs most where frames take too long. */
export class Quality {
  range: SpeedRange = 0;
  private _counting = 0;

  constructor(private readonly _room: BanCa) {}

  performanceTracing(elapsed: number): void {
    if (!AppInfo.visibility) return;
    const range = rangeOf(elapsed / EnterFrameInfo.mlpf);
    if (range === undefined) return;
    if (range !== this.range) {
      this.range = range;
      this._counting = 1;
    } else if (this._counting < PATIENCE[range]!) {
      this._counting++;
      if (this._counting === PATIENCE[range]) this._apply(range);
    }
  }

  private _apply(range: SpeedRange): void {
    this._room.displayController.background?.showWaves(range < 2);
  }
}

function rangeOf(frames: number): SpeedRange | undefined {
  if (frames > 3) return 2;
  if (frames > 2) return 1;
  return frames < 1.5 ? 0 : undefined;
}
