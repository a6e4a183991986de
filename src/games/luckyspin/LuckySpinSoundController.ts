import { SoundManager } from '../../core/sound/SoundManager.ts';
import type { ScenePart } from '../shared/GameMovieBase.ts';

export class LuckySpinSoundController extends SoundManager implements ScenePart {
  /** The turning wheel. */
  readonly playVongQuay = this.plays('VongQuay');
  /** The pointer's tick. */
  readonly playCachCach = this.plays('CachCach');
  /** A win. */
  readonly playTrungThuong = this.plays('TrungThuong');

  initInGame(): void {}

  disposeInGame(): void {
    this.stopAll();
    this.dispose();
  }
}
