import { BettingSoundBase } from '../framework/BettingSoundBase.ts';
import { roomSounds } from '../framework/roomConstants.ts';
import { BauCuaConstants as C } from './BauCuaConstants.ts';

export class BauCuaSoundController extends BettingSoundBase<number> {
  protected readonly sounds = {
    ...roomSounds,
    [C.SOUND_BUTTONS]: 'ClickButton',
    [C.SOUND_ROLL]: 'XocDia',
    [C.SOUND_XO_KET_QUA]: 'ketqua',
    [C.SOUND_DEM_GIO]: 'demgio',
    [C.SOUND_DEM_GIO_0]: 'timezero',
    [C.SOUND_BG]: 'BGMusic',
    [C.SOUND_MO_DIA]: 'modia',
    [C.SOUND_UP_DIA]: 'updia',
    [C.SOUND_DEM_GIO_BG]: 'demgiobg',
    [C.SOUND_DEM_GIO_DO]: 'demgiodo',
  };

  readonly playMusicClick = this._player(C.SOUND_BUTTONS);
  readonly playMusicHuyCuoc = this._player(C.SOUND_CANCEL_BET);
  readonly playMusicWin = this._player(C.SOUND_WIN);
  readonly playMusicHetGio = this._player(C.SOUND_TIME_OUT);
  readonly playMusicCuocIt = this._player(C.SOUND_BET_LITTLE);
  readonly playMusicCuocNhieu = this._player(C.SOUND_BET_MUCH);
  readonly playMusicLose = this._player(C.SOUND_LOSE);
  readonly playMusicXocDia = this._player(C.SOUND_ROLL);
  readonly playMusicXoKetQua = this._player(C.SOUND_XO_KET_QUA);
  readonly playMusicDemGio = this._player(C.SOUND_DEM_GIO);
  readonly playMusicDemGioZero = this._player(C.SOUND_DEM_GIO_0);
  readonly playMusicLoopBg = this._player(C.SOUND_BG);
  readonly playMusicMoDia = this._player(C.SOUND_MO_DIA);
  readonly playMusicUpDia = this._player(C.SOUND_UP_DIA);
  readonly playMusicDemGioBg = this._player(C.SOUND_DEM_GIO_BG);
  readonly playMusicDemGioDo = this._player(C.SOUND_DEM_GIO_DO);

  /** The other sound ids are silent in this room. */
  playSoundGame(id: number): void {
    this.cue(id);
  }

  private _player(id: number): () => void {
    return () => this.cue(id);
  }
}
