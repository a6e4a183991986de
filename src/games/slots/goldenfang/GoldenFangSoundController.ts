import { SlotSoundBase } from '../framework/SlotSoundBase.ts';

const silent = { sound: '' };

const cues = {
  music: { sound: 'GoldenFang_Banner_loop', loop: true, volume: 0.3 },
  bet: { sound: 'GoldenFang_Bet' },
  spin: { sound: 'GoldenFang_BtnSpinClick', stops: ['countSmall', 'countMedium', 'countBig'] },
  scrollEnd: { sound: 'GoldenFang_Scroll_End' },
  phuc: { sound: 'GoldenFang_Phuc' },
  phucQuay: { sound: 'GoldenFang_Phuc_Quay' },

  // Wins
  countSmall: { sound: 'GoldenFang_Generic_Win1' },
  countMedium: { sound: 'GoldenFang_Generic_Win2' },
  countBig: { sound: 'GoldenFang_Generic_Win3' },
  countEnd: silent,
  winDragon: { sound: 'GoldenFang_Win_Dragon' },
  winPhoenix: { sound: 'GoldenFang_Win_Phoenix' },
  winMonkey: { sound: 'GoldenFang_Win_Monkey' },

  // Free spins
  bell: { sound: 'GoldenFang_Bell' },
  freeStart: { sound: 'GoldenFang_pop8Free_start' },
  dragonFireBall: { sound: 'GoldenFang_Dragon_Fireball' },
  dragonBanner: { sound: 'GoldenFang_Dragon_Banner' },
  bigWin: { sound: 'GoldenFang_BigWin' },
  collect: silent,
};

export class GoldenFangSoundController extends SlotSoundBase<keyof typeof cues> {
  protected readonly cues = cues;
}
