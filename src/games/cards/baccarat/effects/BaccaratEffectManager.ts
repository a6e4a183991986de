import { game } from '../game.ts';
import { BaccaratTextEffects } from './BaccaratTextEffects.ts';

export class BaccaratEffectManager {
  readonly effectStatusGame = game().layerEffect.addChild(new BaccaratTextEffects());

  showEffectStartGame(): void {
    this.effectStatusGame.showTextStartGame();
  }

  showEffectTei(): void {
    this.effectStatusGame.showTextTei();
  }

  dispose(): void {
    this.effectStatusGame.dispose();
  }
}
