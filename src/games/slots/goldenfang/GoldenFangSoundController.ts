import { SlotSoundBase } from '../framework/SlotSoundBase.ts';

const silent = { sound: '' };

const cues = {
  music: { sound: 'GoldenFang_Banner_loop', loop: true, volume: 0.3 },
  bet: { sound: 'GoldenFang_Bet' },
  scrollEnd: { sound: 'GoldenFang_Scroll_End' },
  collect: { sound: 'GoldenFang_Dragon_Fireball' },

  // Counting a win up
  countSmall: { sound: 'GoldenFang_Generic_Win1' },
  countMedium: { sound: 'GoldenFang_Generic_Win2' },
  countBig: { sound: 'GoldenFang_Generic_Win3' },
  countEnd: silent,

  // Winning symbols
  dragon: { sound: 'GoldenFang_Win_Dragon' },
  phoenix: { sound: 'GoldenFang_Win_Phoenix' },
  monkey: { sound: 'GoldenFang_Win_Monkey' },
  luck: { sound: 'GoldenFang_Phuc' },
  luckNear: { sound: 'GoldenFang_Phuc_Quay' },
};

export class GoldenFangSoundController extends SlotSoundBase<keyof typeof cues> {
  protected readonly cues = cues;
}
