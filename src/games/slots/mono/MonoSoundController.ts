import { SlotSoundBase } from '../framework/SlotSoundBase.ts';
import type { Cue } from '../framework/SlotSoundBase.ts';

const music = (sound: string, loop = false): Cue => ({ sound, loop, volume: 0.5, group: 'music' });
const bigWin = { sound: 'SF_BigWin', volume: 0.8 };

const cues = {
  playSoundBackground: music('BGGameLoop'),
  secondMusic: music('BGGameLoop1'),
  thirdMusic: music('BGGameLoop2'),
  playSoundSpecialEvent: music('BGFreeGameLoop', true),
  playSoundBgBonusSpin: music('BgSoundBonus', true),

  playSoundSpin: { sound: 'SF_Spin_Button' },
  playBet: { sound: 'SoundClickNormal' },
  playUpDownBet: { sound: 'SF_Bet' },
  playMaxBet: { sound: 'SoundMaxBet' },
  playSoundScrollEnd: { sound: 'SF_Scroll_End' },

  playSoundMiniWin: { sound: 'SF_MiniWin', loop: true },
  playSoundNormalWin: bigWin,
  playSoundBigWin: bigWin,
  playSoundBangupEnd: { sound: 'SF_Bangup_End', volume: 0.5 },
  playSoundWinJackpot: { sound: 'SF_WinJackpot' },

  playCollectMiniGame: { sound: 'SF_EffectCollectMiniGame' },
  playSoundChooseFreeSpin: { sound: 'SF_ChooseFreeSpin' },
  playSoundEndFreeGame: { sound: 'SF_EndFreeSpin' },
  playDongMan: { sound: 'SoundCloseCurtains' },
  playMoMan: { sound: 'SoundOpenCurtains' },
};

const TRACKS = ['playSoundBackground', 'secondMusic', 'thirdMusic'] as const;

export class MonoSoundController extends SlotSoundBase<keyof typeof cues> {
  protected readonly cues = cues;
  private readonly _tracks = Math.random() > 0.5 ? TRACKS : TRACKS.toReversed();
  private _played = 0;

  override startMusic(): void {
    this._played = 0;
    this.playSoundBGMiniGame();
  }

  /** Plays the next of the three tracks, which follow each other without end. */
  playSoundBGMiniGame(): void {
    this.cue(this._tracks[this._played++ % TRACKS.length]!, () => this.playSoundBGMiniGame());
  }
}
