import { SoundManager } from '../../../../core/sound/SoundManager.ts';

const FOREVER = -1;

export class BaccaratSoundManager extends SoundManager {
  playCountDown(volume = 1): void {
    if (!this.isSoundPlaying('CountDown')) this.playSound('CountDown', { volume, loop: FOREVER });
  }

  playDealCard(volume = 1): void {
    this.playSound('DealCard', { volume });
  }

  playFlipCard(volume = 1): void {
    if (!this.isSoundPlaying('FlipCard')) this.playSound('FlipCard', { volume });
  }

  playStartGame(): void {
    this.playSound('EffectStartGame', { volume: 0.5 });
    this.playSound('StartGame');
  }

  playResultGame(volume = 1): void {
    this.playSound('ShowResultGame', { volume });
  }

  playEffectChip(volume = 1): void {
    this.playSound('EffectChip', { volume });
  }

  playEffectChips(volume = 1): void {
    this.playSound('EffectChips', { volume });
  }

  stopCountDown(): void {
    this.stopSound('CountDown');
  }

  stopDealCard(): void {
    this.stopSound('DealCard');
  }

  stopEffectChip(): void {
    this.stopSound('EffectChip');
  }

  stopEffectChips(): void {
    this.stopSound('EffectChips');
  }
}
