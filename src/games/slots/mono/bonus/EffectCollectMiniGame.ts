import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { CollectFlight } from '../../parts/bonus/CollectFlight.ts';
import { game } from '../game.ts';

const WAY = [
  { x: 640, y: 360 },
  { x: 300, y: 200 },
  { x: 300, y: 150 },
];

/** Particles that fly from the middle of the reels to the money bar. */
export class EffectCollectMiniGame extends CollectFlight {
  showEffect(onOver: () => void): void {
    const { soundController, componentController } = game();
    const { x, y, width, height } = componentController.compoMoneyBar;
    soundController.cue('playCollectMiniGame');
    const path = [...WAY, { x: x + width / 2, y: y + height / 2 }];
    this.fly({ path, seconds: PreLoaderConfig.BonusGame.timeShowEffectParticle, onOver });
  }
}
