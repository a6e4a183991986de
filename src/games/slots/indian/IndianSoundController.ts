import { SlotSoundBase } from '../framework/SlotSoundBase.ts';

const cues = {
  music: { sound: 'IndianSlot_bg', loop: true, volume: 0.8, group: 'music' },
  freeMusic: { sound: 'IndianSlot_event_loop', loop: true, volume: 0.8, group: 'music' },
  bonusMusic: { sound: 'IndianSlot_BackgroundBonus', loop: true, volume: 0.5, group: 'music' },
  clickSpin: { sound: 'IndianSlot_BtnSpinClick' },
  bet: { sound: 'IndianSlot_Bet' },
  scrollEnd: { sound: 'IndianSlot_Scroll_End', volume: 0.5 },

  // Wins
  coinWin: { sound: 'IndianSlot_CoinWin' },
  countSmall: { sound: 'IndianSlot_MiniWin', loop: true, volume: 0.5 },
  countMedium: { sound: 'IndianSlot_BigWin', volume: 0.5 },
  countBig: { sound: 'IndianSlot_BigBigWin', volume: 0.5 },
  countEnd: { sound: 'IndianSlot_Bangup_End' },

  // Free spins
  free: { sound: 'IndianSlot_Free' },
  closeDoor: { sound: 'IndianSlot_Open_Doors' },
  plusFree: { sound: 'IndianSlot_CounterCoin' },
  plusOne: { sound: 'IndianSlot_PlusOne' },
  endFree: { sound: 'IndianSlot_EndFreeGame' },

  // The bonus game
  collect: { sound: 'IndianSlot_EffectCollectMiniGame' },
  coinPick: { sound: 'IndianSlot_Coin_Pick' },
};

export class IndianSoundController extends SlotSoundBase<keyof typeof cues> {
  protected readonly cues = cues;
}
