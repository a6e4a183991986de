import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { CollectFlight } from '../framework/bonus/CollectFlight.ts';
import { slot } from '../framework/slot.ts';

/** The game has no meter, so the flight ends where the bonus shows its turns. */
const PATH = [
  { x: 640, y: 360 },
  { x: 300, y: 200 },
  { x: 300, y: 150 },
  { x: 640, y: 590 },
];

/** A stream of particles before the bonus. No flow of this game plays it. */
export class EffectCollectMiniGame extends CollectFlight {
  /** A bonus that is due is asked for when the particles have gone. */
  showEffect(): void {
    const { soundController, displayController } = slot();
    soundController.cue('collect');
    const release = displayController.hold();
    this.fly({ path: PATH, seconds: PreLoaderConfig.BonusGame.timeShowEffectParticle, onOver: () => release() });
  }
}
