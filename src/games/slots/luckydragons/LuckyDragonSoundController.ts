import { SlotSoundBase } from '../framework/SlotSoundBase.ts';

const cues = {
  music: { sound: 'music_bg_lucky_dragons_loop', loop: true, volume: 0.8, group: 'music' },
  freeMusic: { sound: 'music_lucky_dragon_event_loop', loop: true, volume: 0.8, group: 'music' },
  bet: { sound: 'LuckyDragons_Bet' },
  scrollEnd: { sound: 'LuckyDragons_Scroll_End', volume: 0.5 },

  // Winning symbols
  wild: { sound: 'LuckyDragons_Free' },
  scatter: { sound: 'LuckyDragons_ThanTai' },
  dragon: { sound: 'LuckyDragons_Effect_Dragons', volume: 0.5 },
  phoenix: { sound: 'LuckyDragons_Effect_Phoenix', volume: 0.5 },
  tiger: { sound: 'LuckyDragons_Tiger' },
  win: { sound: 'LuckyDragons_Win', volume: 0.5 },

  // Counting a win up
  countSmall: { sound: 'LuckyDragons_MiniWin', loop: true, volume: 0.5 },
  countMedium: { sound: 'LuckyDragons_BigWin', volume: 0.5 },
  countBig: { sound: 'LuckyDragons_BigBigWin', volume: 0.5 },
  countEnd: { sound: 'LuckyDragons_Bangup_End' },

  // Free spins
  startFree: { sound: 'LuckyDragons_StartFree', volume: 0.3 },
  lastScatter: { sound: 'LuckyDragons_OngDiaCuoi' },
  reelBurst: { sound: 'LuckyDragons_EffectWildLine' },
  plusFree: { sound: 'LuckyDragons_CounterCoin' },
  plusOne: { sound: 'LuckyDragons_PlusOne' },
  endFree: { sound: 'LuckyDragons_EndFreeGame' },

  // The bonus game
  collect: { sound: 'LuckyDragons_EffectCollectMiniGame' },
  coinPick: { sound: 'LuckyDragons_Coin_Pick' },
};

export class LuckyDragonSoundController extends SlotSoundBase<keyof typeof cues> {
  protected readonly cues = cues;
}
