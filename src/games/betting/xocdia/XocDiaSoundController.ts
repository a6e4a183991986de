import { BettingSoundBase } from '../framework/BettingSoundBase.ts';
import { roomSounds } from '../framework/roomConstants.ts';
import { XocDiaConstants as C } from './XocDiaConstants.ts';

/** The room has no music, and only these eight of its cues make a sound. */
export class XocDiaSoundController extends BettingSoundBase<number> {
  protected readonly sounds = { ...roomSounds, [C.SOUND_BUTTONS]: 'ClickButton', [C.SOUND_ROLL]: 'XocDia' };

  readonly playMusicClickXDV = this.cues(C.SOUND_BUTTONS);
  readonly playMusicHuyCuocXDV = this.cues(C.SOUND_CANCEL_BET);
  readonly playMusicWinXDV = this.cues(C.SOUND_WIN);
  readonly playMusicLoseXDV = this.cues(C.SOUND_LOSE);
  readonly playMusicHetGioXDV = this.cues(C.SOUND_TIME_OUT);
  readonly playMusicXocDiaXDV = this.cues(C.SOUND_ROLL);
  readonly playMusicCuocItXDV = this.cues(C.SOUND_BET_LITTLE);
  readonly playMusicCuocNhieuXDV = this.cues(C.SOUND_BET_MUCH);
}
