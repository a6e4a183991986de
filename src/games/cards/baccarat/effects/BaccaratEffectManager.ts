import { game } from '../game.ts';
import { BaccaratTextEffects } from './BaccaratTextEffects.ts';

export class BaccaratEffectManager {
  readonly effectStatusGame = game().layerEffect.addChild(new BaccaratTextEffects());

  dispose(): void {
    this.effectStatusGame.dispose();
  }
}
