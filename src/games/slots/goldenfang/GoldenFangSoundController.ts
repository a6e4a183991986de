import { SlotSoundBase } from '../framework/SlotSoundBase.ts';

const silent = { sound: '' };

const cues = {
  playSoundBackground: { sound: 'GoldenFang_Banner_loop', loop: true, volume: 0.3 },
  playBet: { sound: 'GoldenFang_Bet' },
  spin: { sound: 'GoldenFang_BtnSpinClick', stops: ['playSoundMiniWin', 'playSoundNormalWin', 'playSoundBigWin'] },
  playSoundScrollEnd: { sound: 'GoldenFang_Scroll_End' },
  phuc: { sound: 'GoldenFang_Phuc' },
  phucQuay: { sound: 'GoldenFang_Phuc_Quay' },

  // Wins
  playSoundMiniWin: { sound: 'GoldenFang_Generic_Win1' },
  playSoundNormalWin: { sound: 'GoldenFang_Generic_Win2' },
  playSoundBigWin: { sound: 'GoldenFang_Generic_Win3' },
  playSoundBangupEnd: silent,
  winDragon: { sound: 'GoldenFang_Win_Dragon' },
  winPhoenix: { sound: 'GoldenFang_Win_Phoenix' },
  winMonkey: { sound: 'GoldenFang_Win_Monkey' },

  // Free spins
  bell: { sound: 'GoldenFang_Bell' },
  freeStart: { sound: 'GoldenFang_pop8Free_start' },
  dragonFireBall: { sound: 'GoldenFang_Dragon_Fireball' },
  dragonBanner: { sound: 'GoldenFang_Dragon_Banner' },
  bigWin: { sound: 'GoldenFang_BigWin' },
  playCollectMiniGame: silent,
};

export class GoldenFangSoundController extends SlotSoundBase<keyof typeof cues> {
  protected readonly cues = cues;
}
