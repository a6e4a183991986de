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

  readonly playMusicClick = this.cues(C.SOUND_BUTTONS);
  readonly playMusicHuyCuoc = this.cues(C.SOUND_CANCEL_BET);
  readonly playMusicWin = this.cues(C.SOUND_WIN);
  readonly playMusicHetGio = this.cues(C.SOUND_TIME_OUT);
  readonly playMusicCuocIt = this.cues(C.SOUND_BET_LITTLE);
  readonly playMusicCuocNhieu = this.cues(C.SOUND_BET_MUCH);
  readonly playMusicLose = this.cues(C.SOUND_LOSE);
  readonly playMusicXocDia = this.cues(C.SOUND_ROLL);
  readonly playMusicXoKetQua = this.cues(C.SOUND_XO_KET_QUA);
  readonly playMusicDemGio = this.cues(C.SOUND_DEM_GIO);
  readonly playMusicDemGioZero = this.cues(C.SOUND_DEM_GIO_0);
  readonly playMusicLoopBg = this.cues(C.SOUND_BG);
  readonly playMusicMoDia = this.cues(C.SOUND_MO_DIA);
  readonly playMusicUpDia = this.cues(C.SOUND_UP_DIA);
  readonly playMusicDemGioBg = this.cues(C.SOUND_DEM_GIO_BG);
  readonly playMusicDemGioDo = this.cues(C.SOUND_DEM_GIO_DO);
}
