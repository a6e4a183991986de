import { SlotSoundBase } from '../framework/SlotSoundBase.ts';
import { game } from './game.ts';

const cues = {
  playSoundBackground: { sound: 'DedOzirSlot_BG', loop: true, volume: 0.2, group: 'music' },
  bonusMusic: { sound: 'DedOzirSlot_Bonus', loop: true, group: 'music' },
  playBet: { sound: 'DedOzirSlot_Bet' },
  playSoundScrollEnd: { sound: 'DedOzirSlot_Scroll_End' },
  phuc: { sound: 'DedOzirSlot_Phuc', volume: 1 },
  phucQuay: { sound: 'DedOzirSlot_Phuc_Quay' },
  playCollectMiniGame: { sound: 'DedOzirSlot_EffectCollectMiniGame' },

  // Wins
  miniWin: { sound: 'DedOzirSlot_MiniWin', volume: 0.8 },
  playSoundBangupEnd: { sound: 'DedOzirSlot_Bangup_End', volume: 0.8 },
  playSoundMiniWin: { sound: 'DedOzirSlot_Generic_Win1' },
  playSoundNormalWin: { sound: 'DedOzirSlot_Generic_Win2' },
  playSoundBigWin: { sound: 'DedOzirSlot_Generic_Win3' },
  winDragon: { sound: 'DedOzirSlot_Win_Dragon', volume: 0.6 },
  winMonkey: { sound: 'DedOzirSlot_Win_Monkey' },
  winPhoenix: { sound: 'DedOzirSlot_Win_Phoenix' },
  bigWin: { sound: 'DedOzirSlot_BigWin', volume: 0.6 },

  // Free spins
  bell: { sound: 'DedOzirSlot_Bell', volume: 0.6 },
  freeStart: { sound: 'DedOzirSlot_pop8Free_start', volume: 0.6 },
  bonusEnd: { sound: 'DedOzirSlot_BonusEnd', volume: 0.2 },
  dragonFireBall: { sound: 'DedOzirSlot_Dragon_Fireball', volume: 0.6 },
  dragonBanner: { sound: 'DedOzirSlot_Dragon_Banner', volume: 0.6 },
};

export class DedOzirSoundController extends SlotSoundBase<keyof typeof cues> {
  protected readonly cues = cues;

  override startMusic(): void {
    this.cue(game().gameBoard.totalFreeSpin > 0 ? 'bonusMusic' : 'playSoundBackground');
  }
}
