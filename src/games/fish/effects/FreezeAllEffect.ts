import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import type { BanCa } from '../room/BanCa.ts';
import { IceDrop } from './IceDrop.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds that ice falls. */
    TimeDropFrozenFish?: number;
  }
}

const PIECES = 20;

/** Ice that falls everywhere; wherever a piece breaks, the cold begins anew for all fish. */
export class FreezeAllEffect extends CompoBase {
  idle = true;
  private readonly _drops: IceDrop[] = [];
  private _isEnding = false;
  private _falling = 0;

  constructor(private readonly _room: BanCa) {
    super();
    this.eventMode = 'none';
    this.name = 'fishFrozenEffect';
  }

  override init(): void {
    if (!this._isDisposed) return;
    this._isDisposed = false;
    for (let i = 0; i < PIECES; i++) this._drops.push(this.addChild(new IceDrop()));
  }

  play(): void {
    this.idle = false;
    this._isEnding = false;
    this._falling = PIECES;
    this._room.after(PreLoaderConfig.TimeDropFrozenFish ?? 0, () => (this._isEnding = true), this);
    for (const drop of this._drops) this._drop(drop);
  }

  override dispose(): void {
    if (this.destroyed) return;
    super.dispose();
    this._room.stopDelays(this);
    this.removeFromParent();
    this.destroy({ children: true });
  }

  private _drop(drop: IceDrop): void {
    drop.play(NumberUtils.randRange(100, 1180), NumberUtils.randRange(50, 670), () => {
      if (this._isEnding) {
        this.idle = --this._falling === 0;
        return;
      }
      this._room.displayController.wins.freezeFish();
      this._drop(drop);
    });
  }
}
