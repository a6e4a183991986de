import { SoundManager } from '../../../core/sound/SoundManager.ts';
import { Playlist } from './Playlist.ts';

/** The sounds of the sea, by what they are for. One that isn't loaded stays silent. */
export class FishSoundController extends SoundManager {
  readonly playlist = new Playlist(this);

  override dispose(): void {
    this.playlist.dispose();
    super.dispose();
  }

  playGunFireSound(): void {
    this.playSound('SungBan', { volume: 0.5 });
  }
  playChangeGunSound(): void {
    this.playSound('DoiSung');
  }
  playTrungCa(): void {
    this.playSound('TrungCa', { volume: 0.4 });
  }
  playFishDieNormalSound(): void {
    this.playSound('BanTrungCaThuong', { volume: 0.5 });
  }
  playFishDieBigSound(): void {
    this.playSound('BanTrungCaLon', { volume: 0.5 });
  }
  playCoinWin1(): void {
    this.playSound('CoinWin1', { volume: 0.5 });
  }
  playCoinBayVe1(): void {
    this.playSound('CoinBayVe1', { volume: 0.5 });
  }
}
