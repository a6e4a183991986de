import { SlotSoundBase } from '../framework/SlotSoundBase.ts';

const cues = {
  playSoundBackground: { sound: 'IndianSlot_bg', loop: true, volume: 0.8, group: 'music' },
  playSpecialEvent: { sound: 'IndianSlot_event_loop', loop: true, volume: 0.8, group: 'music' },
  playBackgroundBonus: { sound: 'IndianSlot_BackgroundBonus', loop: true, volume: 0.5, group: 'music' },
  playClickSpin: { sound: 'IndianSlot_BtnSpinClick' },
  playBet: { sound: 'IndianSlot_Bet' },
  playSoundScrollEnd: { sound: 'IndianSlot_Scroll_End', volume: 0.5 },

  // Wins
  playCoinWin: { sound: 'IndianSlot_CoinWin' },
  playSoundMiniWin: { sound: 'IndianSlot_MiniWin', loop: true, volume: 0.5 },
  playSoundNormalWin: { sound: 'IndianSlot_BigWin', volume: 0.5 },
  playSoundBigWin: { sound: 'IndianSlot_BigBigWin', volume: 0.5 },
  playSoundBangupEnd: { sound: 'IndianSlot_Bangup_End' },

  // Free spins
  playSoundFree: { sound: 'IndianSlot_Free' },
  playCloseDoor: { sound: 'IndianSlot_Open_Doors' },
  playPlusFree: { sound: 'IndianSlot_CounterCoin' },
  playSoundPlus: { sound: 'IndianSlot_PlusOne' },
  playSoundEndFreeGame: { sound: 'IndianSlot_EndFreeGame' },

  // The bonus game
  playCollectMiniGame: { sound: 'IndianSlot_EffectCollectMiniGame' },
  playCoinPick: { sound: 'IndianSlot_Coin_Pick' },
};

export class IndianSoundController extends SlotSoundBase<keyof typeof cues> {
  protected readonly cues = cues;
}
