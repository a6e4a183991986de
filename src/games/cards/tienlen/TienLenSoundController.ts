import { SoundManager } from '../../../core/sound/SoundManager.ts';
import type { SoundOptions } from '../../../core/sound/SoundManager.ts';
import { paths } from '../../../net/resources/paths.ts';

const DEALING = 'Deal';
const TIME_WARNING = 'Clock';

const addressOf = (name: string): string => `${paths.appResources()}own/tienlen/TienLen_${name}.mp3`;

/** A portal has no sounds for this game, so they are among the app's own files. */
export class TienLenSoundController extends SoundManager {
  /** My turn has come. */
  playSoundToiLuot(): void {
    this._play('MyTurn');
  }

  /** Somebody has passed. */
  playSoundBoQua(): void {
    this._play('Pass');
  }

  playDealCard(): void {
    this._play(DEALING, { loop: true });
  }

  stopDealCard(): void {
    this.stop(addressOf(DEALING));
  }

  /** My hand is in order after the deal. */
  playSoundXepBai(): void {
    this._play('Sorted');
  }

  /** A play was chopped. */
  playSoundChatNe(): void {
    this._play('Bomb');
  }

  playSoundDownCard(): void {
    this._play('Cards');
  }

  playSoundDownCardSoft(): void {
    this._play('CardSoft');
  }

  playSoundDownCardHard(): void {
    this._play('CardHard');
  }

  /** I have gone out. */
  playSoundToi(): void {
    this._play('Win');
  }

  /** I have won with the deal. */
  playSoundChiaBaiToiTrang(): void {
    this._play('BigWin');
  }

  playOpenExplosive(): void {
    this._play('Jackpot');
  }

  /** My time is running out. */
  playSoundThoiGian(): void {
    this._play(TIME_WARNING, { loop: true });
  }

  stopSoundThoiGian(): void {
    this.stop(addressOf(TIME_WARNING));
  }

  private _play(name: string, options?: SoundOptions): void {
    this.play(addressOf(name), options);
  }
}
