import { SoundManager } from '../../../core/sound/SoundManager.ts';
import type { SoundOptions } from '../../../core/sound/SoundManager.ts';
import { paths } from '../../../net/resources/paths.ts';

const DEALING = 'Deal';
const TIME_WARNING = 'Clock';

const addressOf = (name: string): string => `${paths.appResources()}own/tienlen/TienLen_${name}.mp3`;

/** A portal has no sounds for this game, so they are among the app's own files. */
export class TienLenSoundController extends SoundManager {
  /** My turn has come. */
  readonly playSoundToiLuot = this._plays('MyTurn');
  /** Somebody has passed. */
  readonly playSoundBoQua = this._plays('Pass');
  readonly playDealCard = this._plays(DEALING, { loop: true });
  /** My hand is in order after the deal. */
  readonly playSoundXepBai = this._plays('Sorted');
  /** A play was chopped. */
  readonly playSoundChatNe = this._plays('Bomb');
  readonly playSoundDownCard = this._plays('Cards');
  readonly playSoundDownCardSoft = this._plays('CardSoft');
  readonly playSoundDownCardHard = this._plays('CardHard');
  /** I have gone out. */
  readonly playSoundToi = this._plays('Win');
  /** I have won with the deal. */
  readonly playSoundChiaBaiToiTrang = this._plays('BigWin');
  readonly playOpenExplosive = this._plays('Jackpot');
  /** My time is running out. */
  readonly playSoundThoiGian = this._plays(TIME_WARNING, { loop: true });

  stopDealCard(): void {
    this.stop(addressOf(DEALING));
  }

  stopSoundThoiGian(): void {
    this.stop(addressOf(TIME_WARNING));
  }

  private _plays(name: string, options?: SoundOptions): () => void {
    return () => this.play(addressOf(name), options);
  }
}
