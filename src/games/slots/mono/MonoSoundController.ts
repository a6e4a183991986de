import { SlotSoundBase } from '../framework/SlotSoundBase.ts';
import type { Cue } from '../framework/SlotSoundBase.ts';

const music = (sound: string, loop = false): Cue => ({ sound, loop, volume: 0.5, group: 'music' });
const bigWin = { sound: 'SF_BigWin', volume: 0.8 };

const cues = {
  music: music('BGGameLoop'),
  secondMusic: music('BGGameLoop1'),
  thirdMusic: music('BGGameLoop2'),
  freeMusic: music('BGFreeGameLoop', true),
  wheelMusic: music('BgSoundBonus', true),

  spin: { sound: 'SF_Spin_Button' },
  bet: { sound: 'SoundClickNormal' },
  upDownBet: { sound: 'SF_Bet' },
  maxBet: { sound: 'SoundMaxBet' },
  scrollEnd: { sound: 'SF_Scroll_End' },

  countSmall: { sound: 'SF_MiniWin', loop: true },
  countMedium: bigWin,
  countBig: bigWin,
  countEnd: { sound: 'SF_Bangup_End', volume: 0.5 },
  jackpot: { sound: 'SF_WinJackpot' },

  collect: { sound: 'SF_EffectCollectMiniGame' },
  chooseCard: { sound: 'SF_ChooseFreeSpin' },
  endFree: { sound: 'SF_EndFreeSpin' },
  closeCurtains: { sound: 'SoundCloseCurtains' },
  openCurtains: { sound: 'SoundOpenCurtains' },
};

const TRACKS = ['music', 'secondMusic', 'thirdMusic'] as const;

export class MonoSoundController extends SlotSoundBase<keyof typeof cues> {
  protected readonly cues = cues;
  private readonly _tracks = Math.random() > 0.5 ? TRACKS : TRACKS.toReversed();
  private _played = 0;

  /** Plays the next of the three tracks, which follow each other without end. */
  override startMusic(): void {
    this.cue(this._tracks[this._played++ % TRACKS.length]!, () => this.startMusic());
  }
}
