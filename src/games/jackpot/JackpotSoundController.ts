import { SoundManager } from '../../core/sound/SoundManager.ts';
import type { ScenePart } from '../shared/GameMovieBase.ts';

const PICK_CUES = ['CoinPick0', 'CoinPick1', 'CoinPick2'];

export class JackpotSoundController extends SoundManager implements ScenePart {
  private _picks = 0;

  readonly playClickJackpot = this.plays('ClickJackpot');
  readonly playJackpotHit = this.plays('JackpotHit');
  readonly playWinGrand = this.plays('GrandJackpot');
  readonly playWinMajor = this.plays('MajorJackpot');
  readonly playWinMinor = this.plays('MinorJackpot');
  readonly playWinMini = this.plays('MiniJackpot');
  readonly playLose = this.plays('Lose');
  readonly playCongTienThang = this.plays('CongTienThang');
  readonly playCoinWin = this.plays('CoinWin', { loop: -1 });
  readonly stopCoinWin = this.stops('CoinWin');
  readonly playBackground = this.plays('GrandJackpot');
  readonly stopBackgroundMusic = this.stops('GrandJackpot');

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
}
