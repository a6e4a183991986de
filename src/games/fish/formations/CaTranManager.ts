import type { Size } from 'pixi.js';
import { EnterFrameInfo } from '../../../core/frames.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { planFormation } from '../../../rules/fish/formations/planFormation.ts';
import type { FormationRecord } from '../../../rules/fish/formations/planFormation.ts';
import { swimFramesOf } from '../fish/fishFrames.ts';
import { isSkeletonType, SkeletonMovie } from '../fish/SkeletonMovie.ts';
import type { BanCa } from '../room/BanCa.ts';
import { CaTranBase } from './CaTranBase.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds that snakes and sliding wheels of fish take. */
    configCaTran?: { time?: number };
  }
}

const SECONDS = 45;
/** Radians that wheels turn in a frame. */
const SPIN = 0.005;

/** Lets formations swim through the empty sea. */
export class CaTranManager {
  constructor(private readonly _room: BanCa) {}

  /** Does nothing for a layout that this app doesn't know. */
  initCaTran(record: FormationRecord): void {
    const { gameBoard } = this._room;
    const swimmers = planFormation(record, {
      time: PreLoaderConfig.configCaTran?.time || SECONDS,
      spin: SPIN * EnterFrameInfo.fps,
      sizeOf,
    });
    if (!swimmers.length) return;
    gameBoard.currentCaTran?.dispose();
    gameBoard.currentCaTran = new CaTranBase(this._room, swimmers);
  }

  /** While a boss dances, the fish come one by one to be swallowed. */
  addFishCaTranInBoss({ fishId, fishType }: FormationRecord): void {
    const { gameBoard, displayController } = this._room;
    fishId.forEach((id, i) => {
      gameBoard.listFishBoss33Run.push(displayController.poolManger.getFish(fishType[i]!, id));
    });
  }

  dispose(): void {
    this._room.gameBoard.currentCaTran?.dispose();
  }
}

function sizeOf(type: number): Size {
  if (!isSkeletonType(type)) return swimFramesOf(type)[0]!;
  const sample = new SkeletonMovie(type);
  const size = sample.getSize();
  sample.destroy();
  return size;
}
