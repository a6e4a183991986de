import { SoundManager } from '../../../core/sound/SoundManager.ts';

const DEALING = 'TienLen_Deal';
const TIME_WARNING = 'TienLen_Clock';

export class TienLenSoundController extends SoundManager {
  /** My turn has come. */
  playSoundToiLuot(): void {
    this.playSound('TienLen_MyTurn_Ting');
  }

  /** Somebody has passed. */
  playSoundBoQua(): void {
    this.playSound('TienLen_Pass');
  }

  playDealCard(): void {
    this.playSound(DEALING, { loop: true });
  }

  stopDealCard(): void {
    this.stopSound(DEALING);
  }

  /** My hand is in order after the deal. */
  playSoundXepBai(): void {
    this.playSound('TienLen_Open');
  }

  /** A play was chopped. */
  playSoundChatNe(): void {
    this.playSound('TienLen_Bomb');
  }

  playSoundDownCard(): void {
    this.playSound('TienLen_Cards');
  }

  playSoundDownCardSoft(): void {
    this.playSound('TienLen_CardSoft');
  }

  playSoundDownCardHard(): void {
    this.playSound('TienLen_Slam_Stop');
  }

  /** I have gone out. */
  playSoundToi(): void {
    this.playSound('TienLen_Win');
  }

  /** I have won with the deal. */
  playSoundChiaBaiToiTrang(): void {
    this.playSound('TienLen_BigWin');
  }

  playOpenExplosive(): void {
    this.playSound('TienLen_Jackpot');
  }

  /** My time is running out. */
  playSoundThoiGian(): void {
    this.playSound(TIME_WARNING, { loop: true });
  }

  stopSoundThoiGian(): void {
    this.stopSound(TIME_WARNING);
  }
}
