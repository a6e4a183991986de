import type { Size } from 'pixi.js';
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
/** Radians that wheels turn in a frame of the rate that the portal names for the room. */
const SPIN = 0.005;

/** Lets formations swim through the empty sea. */
export class CaTranManager {
  constructor(private readonly _room: BanCa) {}

  /** Does nothing for a layout that this app doesn't know. */
  initCaTran(record: FormationRecord): void {
    const { gameBoard } = this._room;
    const { BanCa, Default } = PreLoaderConfig.FPS;
    const swimmers = planFormation(record, {
      time: PreLoaderConfig.configCaTran?.time || SECONDS,
      // Not the phone's own rate: everybody at the table sees the same fish.
      spin: SPIN * (BanCa || Default),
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
