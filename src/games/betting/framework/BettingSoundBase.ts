import { gsap } from 'gsap';
import { SoundManager } from '../../../core/sound/SoundManager.ts';
import type { ScenePart } from '../../shared/GameMovieBase.ts';

/** A room's sounds by what they are for. */
export abstract class BettingSoundBase<Cue extends string | number> extends SoundManager implements ScenePart {
  /** The name of each cue's sound. A cue without an entry is silent. */
  protected abstract readonly sounds: Partial<Record<Cue, string>>;
  private readonly _playedAt = new Map<string, number>();

  initInGame(): void {}

  disposeInGame(): void {
    this.dispose();
  }

  /** Plays at most once in a frame: a snapshot starts hundreds of chips together. */
  cue(cue: Cue): void {
    const name = this.sounds[cue];
    const now = gsap.globalTimeline.time();
    if (name === undefined || this._playedAt.get(name) === now) return;
    this._playedAt.set(name, now);
    this.playSound(name);
  }

  protected cues(cue: Cue): () => void {
    return () => this.cue(cue);
  }
}
