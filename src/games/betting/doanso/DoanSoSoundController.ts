import { BettingSoundBase } from '../framework/BettingSoundBase.ts';
import { roomSounds } from '../framework/roomConstants.ts';
import { DoanSoConstants as C } from './DoanSoConstants.ts';

const ENDLESS = -1;
const QUIET = 0.2;

export class DoanSoSoundController extends BettingSoundBase<number | 'coinWin'> {
  protected readonly sounds = { ...roomSounds, coinWin: 'CoinWin' };

  /** The other sound ids are silent in this room. */
  playSoundGame(id: number): void {
    this.cue(id);
  }

  playClickButton(): void {
    this.playSound('ClickButton');
  }

  playMusicCoinWin(): void {
    this.cue('coinWin');
  }

  playMusicCuocNhieu(): void {
    this.cue(C.SOUND_BET_MUCH);
  }

  playMusicNumberSpecial(): void {
    this.playSound('NumberSpecial', { volume: QUIET });
  }

  playMusicKhiDatSo(): void {
    this.playSound('KhiDatSo', { loop: ENDLESS, volume: QUIET });
  }

  stopMusicKhiDatSo(): void {
    this.stopSound('KhiDatSo');
  }

  playMusicXoSo(): void {
    this.playSound('XoSo', { loop: ENDLESS });
  }

  stopMusicXoSo(): void {
    this.stopSound('XoSo');
  }
}
