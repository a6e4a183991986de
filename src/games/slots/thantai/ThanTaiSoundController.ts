import { SlotSoundBase } from '../framework/SlotSoundBase.ts';

const cues = {
  music: { sound: 'music_bg_ThanTai_loop', loop: true, volume: 0.5 },
  freeMusic: { sound: 'music_ThanTaiSlot_event_loop', loop: true, volume: 0.8 },
  bet: { sound: 'ThanTaiSlot_Bet' },
  scrollEnd: { sound: 'ThanTaiSlot_Scroll_End', volume: 0.5 },
  collect: { sound: 'ThanTaiSlot_EffectCollectMiniGame' },

  // Counting a win up
  countSmall: { sound: 'ThanTaiSlot_MiniWin', loop: true, volume: 0.5 },
  countMedium: { sound: 'ThanTaiSlot_BigWin', volume: 0.5 },
  countBig: { sound: 'ThanTaiSlot_BigBigWin', volume: 0.5 },
  countEnd: { sound: 'ThanTaiSlot_Bangup_End' },
};

export class ThanTaiSoundController extends SlotSoundBase<keyof typeof cues> {
  protected readonly cues = cues;
}
