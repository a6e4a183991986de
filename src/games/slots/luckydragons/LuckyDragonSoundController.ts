import { SlotSoundBase } from '../framework/SlotSoundBase.ts';

const cues = {
  playSoundBackground: { sound: 'music_bg_lucky_dragons_loop', loop: true, volume: 0.8, group: 'music' },
  playSpecialEventLD: { sound: 'music_lucky_dragon_event_loop', loop: true, volume: 0.8, group: 'music' },
  playBet: { sound: 'LuckyDragons_Bet' },
  playSoundScrollEnd: { sound: 'LuckyDragons_Scroll_End', volume: 0.5 },

  // Winning symbols
  playSoundFree: { sound: 'LuckyDragons_Free' },
  playSoundThanTai: { sound: 'LuckyDragons_ThanTai' },
  playSoundDragons: { sound: 'LuckyDragons_Effect_Dragons', volume: 0.5 },
  playSoundPhoenix: { sound: 'LuckyDragons_Effect_Phoenix', volume: 0.5 },
  playSoundTiger: { sound: 'LuckyDragons_Tiger' },
  playSoundWin: { sound: 'LuckyDragons_Win', volume: 0.5 },

  // Counting a win up
  playSoundMiniWin: { sound: 'LuckyDragons_MiniWin', loop: true, volume: 0.5 },
  playSoundNormalWin: { sound: 'LuckyDragons_BigWin', volume: 0.5 },
  playSoundBigWin: { sound: 'LuckyDragons_BigBigWin', volume: 0.5 },
  playSoundBangupEnd: { sound: 'LuckyDragons_Bangup_End' },

  // Free spins
  playSoundStartFree: { sound: 'LuckyDragons_StartFree', volume: 0.3 },
  playSoundOngDia: { sound: 'LuckyDragons_OngDiaCuoi' },
  playSoundSpecialEffect: { sound: 'LuckyDragons_EffectWildLine' },
  playPlusFree: { sound: 'LuckyDragons_CounterCoin' },
  playSoundPlus: { sound: 'LuckyDragons_PlusOne' },
  playSoundEndFreeGame: { sound: 'LuckyDragons_EndFreeGame' },

  // The bonus game
  playCollectMiniGame: { sound: 'LuckyDragons_EffectCollectMiniGame' },
  playCoinPick: { sound: 'LuckyDragons_Coin_Pick' },
};

export class LuckyDragonSoundController extends SlotSoundBase<keyof typeof cues> {
  protected readonly cues = cues;
}
