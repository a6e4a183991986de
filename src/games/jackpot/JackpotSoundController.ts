import { SoundManager } from '../../core/sound/SoundManager.ts';
import type { ScenePart } from '../shared/GameMovieBase.ts';

const PICK_CUES = ['CoinPick0', 'CoinPick1', 'CoinPick2'];

export class JackpotSoundController extends SoundManager implements ScenePart {
  private _picks = 0;

  initInGame(): void {
    this._picks = 0;
  }

  disposeInGame(): void {
    this.stopAll();
    this.dispose();
  }

  playCoinPick(): void {
    this.playSound(PICK_CUES[this._picks++ % PICK_CUES.length]!);
  }

  playClickJackpot(): void {
    this.playSound('ClickJackpot');
  }

  playJackpotHit(): void {
    this.playSound('JackpotHit');
  }

  playWinGrand(): void {
    this.playSound('GrandJackpot');
  }

  playWinMajor(): void {
    this.playSound('MajorJackpot');
  }

  playWinMinor(): void {
    this.playSound('MinorJackpot');
  }

  playWinMini(): void {
    this.playSound('MiniJackpot');
  }

  playLose(): void {
    this.playSound('Lose');
  }

  playCongTienThang(): void {
    this.playSound('CongTienThang');
  }

  playCoinWin(): void {
    this.playSound('CoinWin', { loop: -1 });
  }

  stopCoinWin(): void {
    this.stopSound('CoinWin');
  }

  playBackground(): void {
    this.playSound('GrandJackpot');
  }

  stopBackgroundMusic(): void {
    this.stopSound('GrandJackpot');
  }
}
