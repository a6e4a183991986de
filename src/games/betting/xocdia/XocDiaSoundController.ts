import { BettingSoundBase } from '../framework/BettingSoundBase.ts';
import { roomSounds } from '../framework/roomConstants.ts';
import { XocDiaConstants as C } from './XocDiaConstants.ts';

/** The room has no music, and only these eight of its cues make a sound. */
export class XocDiaSoundController extends BettingSoundBase<number> {
  protected readonly sounds = { ...roomSounds, [C.SOUND_BUTTONS]: 'ClickButton', [C.SOUND_ROLL]: 'XocDia' };

  playSoundXocDiaXDV(cue: number): void {
    this.cue(cue);
  }

  playMusicClickXDV(): void {
    this.cue(C.SOUND_BUTTONS);
  }

  playMusicHuyCuocXDV(): void {
    this.cue(C.SOUND_CANCEL_BET);
  }

  playMusicWinXDV(): void {
    this.cue(C.SOUND_WIN);
  }

  playMusicLoseXDV(): void {
    this.cue(C.SOUND_LOSE);
  }

  playMusicHetGioXDV(): void {
    this.cue(C.SOUND_TIME_OUT);
  }

  playMusicXocDiaXDV(): void {
    this.cue(C.SOUND_ROLL);
  }

  playMusicCuocItXDV(): void {
    this.cue(C.SOUND_BET_LITTLE);
  }

  playMusicCuocNhieuXDV(): void {
    this.cue(C.SOUND_BET_MUCH);
  }
}
