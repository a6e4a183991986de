import { SlotSoundBase } from '../framework/SlotSoundBase.ts';

const music = (sound: string) => ({ sound, loop: true, volume: 0.5, group: 'music' });
const bigWin = { sound: 'Diamond_BigBigWin', volume: 0.8 };

const cues = {
  playSoundBackground: music('Diamond_BGGameLoop'),
  playSoundSpecialEventDiamond: music('Diamond_BGFreeGameLoop'),
  playBGBonusDiamond: music('Diamond_BGBonusLoop'),

  playSoundSpinDiamond: { sound: 'Diamond_Spin_Button' },
  playBet: { sound: 'Diamond_Bet' },
  playUpDownBetDiamond: { sound: 'Diamond_UpDownBet' },
  playSoundScrollEnd: { sound: 'Diamond_Scroll_End', volume: 0.5 },

  // Counting a win up
  playSoundMiniWin: { sound: 'Diamond_MiniWin', loop: true, volume: 0.5 },
  playSoundNormalWin: bigWin,
  playSoundBigWin: bigWin,
  playSoundTweenCoinDiamond: { sound: 'Diamond_SoundTweenCoinWin', volume: 0.8 },
  playSoundBangupEnd: { sound: 'Diamond_Bangup_End' },

  // Free spins
  playSoundFreeDiamond: { sound: 'Diamond_Free' },
  playSoundStartFreeDiamond: { sound: 'Diamond_StartFree', volume: 1 },
  playSoundEndFreeGameDiamond: { sound: 'Diamond_EndFreeSpin' },

  // The heart bonus
  playSoundStartBonusDiamond: { sound: 'Diamond_SoundStartBonus' },
  playSoundShowHeartDiamond: { sound: 'Diamond_SoundShowHeart' },
  playEndBonusDiamond: { sound: 'Diamond_EndBonus' },
  /** The game has no sound for it. */
  playCollectMiniGame: { sound: '' },
};

export class DiamondSoundController extends SlotSoundBase<keyof typeof cues> {
  protected readonly cues = cues;

  override startCount(): void {
    super.startCount();
    this.cue('playSoundTweenCoinDiamond');
  }
}
