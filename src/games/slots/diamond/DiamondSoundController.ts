import { SlotSoundBase } from '../framework/SlotSoundBase.ts';

const music = (sound: string) => ({ sound, loop: true, volume: 0.5, group: 'music' });
const bigWin = { sound: 'Diamond_BigBigWin', volume: 0.8 };

const cues = {
  playSoundBackground: music('Diamond_BGGameLoop'),
  freeMusic: music('Diamond_BGFreeGameLoop'),
  bonusMusic: music('Diamond_BGBonusLoop'),

  spin: { sound: 'Diamond_Spin_Button' },
  playBet: { sound: 'Diamond_Bet' },
  upDownBet: { sound: 'Diamond_UpDownBet' },
  playSoundScrollEnd: { sound: 'Diamond_Scroll_End', volume: 0.5 },

  // Counting a win up
  playSoundMiniWin: { sound: 'Diamond_MiniWin', loop: true, volume: 0.5 },
  playSoundNormalWin: bigWin,
  playSoundBigWin: bigWin,
  countStart: { sound: 'Diamond_SoundTweenCoinWin', volume: 0.8 },
  playSoundBangupEnd: { sound: 'Diamond_Bangup_End' },

  // Free spins
  scatters: { sound: 'Diamond_Free' },
  startFree: { sound: 'Diamond_StartFree', volume: 1 },
  endFree: { sound: 'Diamond_EndFreeSpin' },

  // The heart bonus
  startBonus: { sound: 'Diamond_SoundStartBonus' },
  showHeart: { sound: 'Diamond_SoundShowHeart' },
  endBonus: { sound: 'Diamond_EndBonus' },
  /** The game has no sound for it. */
  playCollectMiniGame: { sound: '' },
};

export class DiamondSoundController extends SlotSoundBase<keyof typeof cues> {
  protected readonly cues = cues;
}
