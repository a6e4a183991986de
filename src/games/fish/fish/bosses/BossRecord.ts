import type { Texture } from 'pixi.js';
import type { PathPoint } from '../../../../rules/fish/paths.ts';
import type { NodeTree } from '../../collision/NodeTree.ts';
import type { BanCa } from '../../room/BanCa.ts';
import type { FishSoundController } from '../../sound/FishSoundController.ts';
import type { EntityFish } from '../EntityFish.ts';
import type { Boss } from './Boss.ts';
import type { Step } from './RouteRunner.ts';

/** What one kind of boss looks like, and what it does. The rest is the same for all. */
export interface BossRecord {
  atlas: string;
  /** Its first frames, unless they are those of any fish of its type. */
  swimFrames?(): Texture[];
  /** Frames advanced in 1/60 s. */
  speed?: number;
  scale?: number;
  /** While it swims it turns along its way, looks to the side it swims to, or keeps as it is. */
  heading?: 'along' | 'side' | 'fixed';
  shadowAlpha?: number;
  /** Its lock mark doesn't turn. */
  hasStillLock?: boolean;
  /** The room's music pauses while it is present. */
  holdsPlaylist?: boolean;
  /** Its own music. */
  music?: { play(sounds: FishSoundController): void; stop(sounds: FishSoundController): void };
  /** Hits and kills of these are told by messages of their own, and they may carry fish. */
  isBossMap: boolean;
  /** Its death shows by itself when the coins fall, with `showWin`. */
  showsWinLate?: boolean;
  /** Announces the boss, and calls `enter` when it may appear. */
  announce?(room: BanCa, pathNumber: number, enter: () => void): { dispose(): void };
  /** Called once the pictures stand. */
  play(boss: Boss): BossPlay;
}

/** A boss in action. */
export interface BossPlay {
  /** Where it can be hit, when that isn't one box around it. */
  nodes?: readonly NodeTree[];
  /** From its entry to its leaving. Only bosses of the common fish traces get a path. */
  route(path: readonly PathPoint[]): readonly Step[];
  onHit?(): void;
  /** A boss with this list captures all new fish instead of letting them spawn. */
  listNoteFish?: EntityFish[];
  /** At the end of its route, where it isn't simply gone. */
  leave?(): void;
  /** Shows its death in its own way and calls `gone` at the end. Without it, it dies like a fish. */
  die?(gone: () => void): void;
  /** It was killed, replaced or has left: stops everything that it has started. */
  end?(): void;
  /** It is gone, after its death if it had one. */
  dispose?(): void;
}
