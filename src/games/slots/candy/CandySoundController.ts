import { gsap } from 'gsap';
import { SlotSoundBase } from '../framework/SlotSoundBase.ts';

const cues = {
  playSoundBackground: { sound: 'CandyBGGameLoop', loop: true, volume: 0.5, group: 'music' },
  playSoundSpecialEvent: { sound: 'CandyBGFreeGameLoop', loop: true, volume: 0.5, group: 'music' },
  playBet: { sound: 'CandyBet' },
  playUpDownBet: { sound: 'CandyUpDownBet' },
  playSoundSpin: { sound: 'CandySpinButton' },
  playSoundScrollEnd: { sound: 'CandyScrollEnd', volume: 0.5 },
  playCollectMiniGame: { sound: 'CandyEffectCollectMiniGame' },

  // Free spins
  playSoundFree: { sound: 'CandyFree' },
  playSoundStartFree: { sound: 'CandyStartFree' },
  playSoundEndFreeGame: { sound: 'CandyEndFreeSpin' },

  // Counting a win up
  playSoundTweenCoin: { sound: 'CandySoundTweenCoinWin', volume: 0.8 },
  playSoundMiniWin: { sound: 'CandyMiniWin', loop: true, volume: 0.5 },
  playSoundNormalWin: { sound: 'CandyBigBigWin', volume: 0.8 },
  playSoundBigWin: { sound: 'CandyBigBigWin', volume: 0.8 },
  playSoundBangupEnd: { sound: 'CandyBangUpEnd' },

  // The cascade
  playSoundCandyLand: { sound: 'CandyLand' },
  playSoundCandyLine: { sound: 'CandyLine' },
  playSoundCandyLine2: { sound: 'CandyLine2' },
  playColorWrap: { sound: 'CandyColorWrap' },
  playSoundColorBomb: { sound: 'CandyColorBomb' },
  playCreateStripes: { sound: 'CandyCreationStripes' },
  playCreateColor: { sound: 'CandyCreationColor' },
};

export type CandyCue = keyof typeof cues;

export class CandySoundController extends SlotSoundBase<CandyCue> {
  protected readonly cues = cues;

  /** The time of the frame in which each cue was last played by `cueOnce`. */
  private readonly _playedAt = new Map<CandyCue, number>();

  override startCount(): void {
    super.startCount();
    this.cue('playSoundTweenCoin');
  }

  /** Plays a cue once for all the candies that ask for it in the same frame. */
  cueOnce(name: CandyCue): void {
    const now = gsap.globalTimeline.time();
    if (this._playedAt.get(name) === now) return;
    this._playedAt.set(name, now);
    this.cue(name);
  }
}
