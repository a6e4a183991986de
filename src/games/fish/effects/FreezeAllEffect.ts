import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import { IceDrop } from './IceDrop.ts';
import { RoomEffect } from './RoomEffect.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds that ice falls. */
    TimeDropFrozenFish?: number;
  }
}

const PIECES = 20;
/** Pixels between the ice and the upper and lower edge: for the first drop of a piece, and for the later ones. */
const MARGIN = { first: 50, later: 100 };

/** Falling ice that keeps all fish frozen while it lasts. */
export class FreezeAllEffect extends RoomEffect {
  idle = true;
  private readonly _drops: IceDrop[] = [];
  private _isEnding = false;
  private _falling = 0;

  protected override build(): void {
    this.name = 'fishFrozenEffect';
    for (let i = 0; i < PIECES; i++) this._drops.push(this.addChild(new IceDrop()));
  }

  play(): void {
    this.idle = false;
    this._isEnding = false;
    this._falling = PIECES;
    const seconds = PreLoaderConfig.TimeDropFrozenFish ?? 0;
    this.room.after(seconds, () => (this._isEnding = true), this);
    // Not whenever a piece breaks: the fish must stand equally long on all phones.
    const { wins } = this.room.displayController;
    for (let second = 1; second <= seconds; second++) this.room.after(second, () => wins.freezeFish(), this);
    for (const drop of this._drops) this._drop(drop, MARGIN.first);
  }

  private _drop(drop: IceDrop, margin: number): void {
    drop.play(NumberUtils.randRange(100, 1180), NumberUtils.randRange(margin, AppInfo.appRealHeight - margin), () => {
      if (this._isEnding) {
        this.idle = --this._falling === 0;
        return;
      }
      this._drop(drop, MARGIN.later);
    });
  }
}
