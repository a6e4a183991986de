import type { Observer } from '../../../core/Observable.ts';
import { SoundManager } from '../../../core/sound/SoundManager.ts';
import { Sounds, soundLoadedObservable } from '../../../core/sound/Sounds.ts';
import type { SlotPart } from './parts.ts';

export interface Cue {
  /** Name of the loaded sound. */
  sound: string;
  loop?: boolean;
  volume?: number;
}

/** Cues that every slot has, each with sounds of its own. */
export type CommonCue =
  | 'music'
  | 'bet'
  | 'scrollEnd'
  | 'countSmall'
  | 'countMedium'
  | 'countBig'
  | 'countEnd'
  | 'collect';

/** A slot's sounds by what they are for. */
export abstract class SlotSoundBase<Own extends string = never> extends SoundManager implements SlotPart {
  protected abstract readonly cues: Record<CommonCue | Own, Cue>;
  private _waiting?: Observer<void> | undefined;

  initInGame(): void {
    const { sound } = this.cues.music;
    if (Sounds.has(sound)) {
      this.cue('music');
      return;
    }
    this._waiting = soundLoadedObservable.add(() => {
      if (!Sounds.has(sound)) return;
      this._stopWaiting();
      this.cue('music');
    });
  }

  /** Plays it from its beginning. */
  cue(name: CommonCue | Own): void {
    const { sound, loop, volume } = this.cues[name];
    this.playSound(sound, { ...(loop && { loop: -1 }), ...(volume !== undefined && { volume }) });
  }

  silence(...names: (CommonCue | Own)[]): void {
    for (const name of names) this.stopSound(this.cues[name].sound);
  }

  disposeInGame(): void {
    this._stopWaiting();
    this.dispose();
  }

  private _stopWaiting(): void {
    soundLoadedObservable.remove(this._waiting);
    this._waiting = undefined;
  }
}
