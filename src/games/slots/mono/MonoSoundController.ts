import { SlotSoundBase } from '../framework/SlotSoundBase.ts';
import type { Cue } from '../framework/SlotSoundBase.ts';

const music = (sound: string, loop = false): Cue => ({ sound, loop, volume: 0.5, group: 'music' });
const bigWin = { sound: 'SF_BigWin', volume: 0.8 };

const cues = {
  playSoundBackground: music('BGGameLoop'),
  secondMusic: music('BGGameLoop1'),
  thirdMusic: music('BGGameLoop2'),
  freeMusic: music('BGFreeGameLoop', true),
  wheelMusic: music('BgSoundBonus', true),

  spin: { sound: 'SF_Spin_Button' },
  playBet: { sound: 'SoundClickNormal' },
  upDownBet: { sound: 'SF_Bet' },
  maxBet: { sound: 'SoundMaxBet' },
  playSoundScrollEnd: { sound: 'SF_Scroll_End' },

  playSoundMiniWin: { sound: 'SF_MiniWin', loop: true },
  playSoundNormalWin: bigWin,
  playSoundBigWin: bigWin,
  playSoundBangupEnd: { sound: 'SF_Bangup_End', volume: 0.5 },
  jackpot: { sound: 'SF_WinJackpot' },

  playCollectMiniGame: { sound: 'SF_EffectCollectMiniGame' },
  chooseCard: { sound: 'SF_ChooseFreeSpin' },
  endFree: { sound: 'SF_EndFreeSpin' },
  closeCurtains: { sound: 'SoundCloseCurtains' },
  openCurtains: { sound: 'SoundOpenCurtains' },
};

const TRACKS = ['playSoundBackground', 'secondMusic', 'thirdMusic'] as const;

export class MonoSoundController extends SlotSoundBase<keyof typeof cues> {
  protected readonly cues = cues;
  private readonly _tracks = Math.random() > 0.5 ? TRACKS : TRACKS.toReversed();
  private _played = 0;

  /** Plays the next of the three tracks, which follow each other without end. */
  override startMusic(): void {
    this.cue(this._tracks[this._played++ % TRACKS.length]!, () => this.startMusic());
  }
}
