import { SlotSoundBase } from '../framework/SlotSoundBase.ts';

const music = { loop: true, group: 'music' };

const cues = {
  playSoundBackground: { ...music, sound: 'music_bg_ThanTai_loop', volume: 0.5 },
  freeMusic: { ...music, sound: 'music_ThanTaiSlot_event_loop', volume: 0.8 },
  bonusMusic: { ...music, sound: 'ThanTaiSlot_BackgroundBonus', volume: 0.5 },
  playBet: { sound: 'ThanTaiSlot_Bet' },
  playSoundScrollEnd: { sound: 'ThanTaiSlot_Scroll_End', volume: 0.5 },
  coinWin: { sound: 'ThanTaiSlot_CoinWin' },
  playCollectMiniGame: { sound: 'ThanTaiSlot_EffectCollectMiniGame' },

  // Free spins
  free: { sound: 'ThanTaiSlot_Free' },
  closeDoor: { sound: 'ThanTaiSlot_Open_Doors' },
  endFreeGame: { sound: 'ThanTaiSlot_EndFreeGame' },

  // The peach game
  bonus: { sound: 'ThanTaiSlot_Bonus' },
  showGod: { sound: 'ThanTaiSlot_ShowThanTai' },
  coinPick: { sound: 'ThanTaiSlot_Coin_Pick' },
  showEndBonus: { sound: 'ThanTaiSlot_ShowEndBonus' },
  endBonus: { sound: 'ThanTaiSlot_Win_Bonus' },

  // Counting a win up
  playSoundMiniWin: { sound: 'ThanTaiSlot_MiniWin', loop: true, volume: 0.5 },
  playSoundNormalWin: { sound: 'ThanTaiSlot_BigWin', volume: 0.5 },
  playSoundBigWin: { sound: 'ThanTaiSlot_BigBigWin', volume: 0.5 },
  playSoundBangupEnd: { sound: 'ThanTaiSlot_Bangup_End' },
};

export class ThanTaiSoundController extends SlotSoundBase<keyof typeof cues> {
  protected readonly cues = cues;
}
