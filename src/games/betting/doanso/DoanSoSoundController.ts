import { BettingSoundBase } from '../framework/BettingSoundBase.ts';
import { roomSounds } from '../framework/roomConstants.ts';
import { DoanSoConstants as C } from './DoanSoConstants.ts';

const ENDLESS = -1;
const QUIET = 0.2;

export class DoanSoSoundController extends BettingSoundBase<number | 'coinWin'> {
  protected readonly sounds = { ...roomSounds, coinWin: 'CoinWin' };

  readonly playClickButton = this.plays('ClickButton');
  readonly playMusicNumberSpecial = this.plays('NumberSpecial', { volume: QUIET });
  readonly playMusicKhiDatSo = this.plays('KhiDatSo', { loop: ENDLESS, volume: QUIET });
  readonly stopMusicKhiDatSo = this.stops('KhiDatSo');
  readonly playMusicXoSo = this.plays('XoSo', { loop: ENDLESS });
  readonly stopMusicXoSo = this.stops('XoSo');

  readonly playMusicCoinWin = this.cues('coinWin');
  readonly playMusicCuocNhieu = this.cues(C.SOUND_BET_MUCH);
}
