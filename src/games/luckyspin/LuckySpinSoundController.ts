import { SoundManager } from '../../core/sound/SoundManager.ts';
import type { ScenePart } from '../shared/GameMovieBase.ts';

export class LuckySpinSoundController extends SoundManager implements ScenePart {
  initInGame(): void {}

  disposeInGame(): void {
    this.stopAll();
    this.dispose();
  }

  /** The turning wheel. */
  playVongQuay(): void {
    this.playSound('VongQuay');
  }

  /** The pointer's tick. */
  playCachCach(): void {
    this.playSound('CachCach');
  }

  /** A win. */
  playTrungThuong(): void {
    this.playSound('TrungThuong');
  }
}
