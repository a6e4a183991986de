import { SlotSoundBase } from '../framework/SlotSoundBase.ts';
import { unusedCues } from '../lineb/unusedCues.ts';

const cues = {
  ...unusedCues,
  playSoundBackground: { sound: 'GoldenFang_Banner_loop', loop: true, volume: 0.3 },
  playBet: { sound: 'GoldenFang_Bet' },
  playSoundSpinGoldenFang: {
    sound: 'GoldenFang_BtnSpinClick',
    stops: ['playGenericWin1GoldenFang', 'playGenericWin2GoldenFang', 'playGenericWin3GoldenFang'],
  },
  playSoundScrollEnd: { sound: 'GoldenFang_Scroll_End' },
  playPhuc: { sound: 'GoldenFang_Phuc' },
  playPhucQuay: { sound: 'GoldenFang_Phuc_Quay' },

  // Wins
  playGenericWin1GoldenFang: { sound: 'GoldenFang_Generic_Win1' },
  playGenericWin2GoldenFang: { sound: 'GoldenFang_Generic_Win2' },
  playGenericWin3GoldenFang: { sound: 'GoldenFang_Generic_Win3' },
  playWinDragonGoldenFang: { sound: 'GoldenFang_Win_Dragon' },
  playWinPhoenixGoldenFang: { sound: 'GoldenFang_Win_Phoenix' },
  playWinMonkeyGoldenFang: { sound: 'GoldenFang_Win_Monkey' },

  // Free spins
  playBellGoldenFang: { sound: 'GoldenFang_Bell' },
  play8FreeStartGoldenFang: { sound: 'GoldenFang_pop8Free_start' },
  playDragonFireBall: { sound: 'GoldenFang_Dragon_Fireball' },
  playDragonBanner: { sound: 'GoldenFang_Dragon_Banner' },
  playBigWinGoldenFang: { sound: 'GoldenFang_BigWin' },
};

export type GoldenFangCue = keyof typeof cues;

export class GoldenFangSoundController extends SlotSoundBase<GoldenFangCue> {
  protected readonly cues = cues;
}
