import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { CollectFlight } from '../../parts/bonus/CollectFlight.ts';
import { stars } from '../effects/stars.ts';
import { game } from '../game.ts';

const CURVE = [
  { x: 640, y: 360 },
  { x: 300, y: 200 },
  { x: 300, y: 150 },
];

/** Stars carry the bonus symbols to the meter. The game waits until they have arrived. */
export class EffectCollectMiniGame extends CollectFlight {
  constructor() {
    super(stars);
  }

  showEffect(): void {
    const { soundController, componentController, displayController } = game();
    const release = displayController.hold();
    soundController.cue('playCollectMiniGame');
    this.fly({
      path: [...CURVE, this.toLocal({ x: 0, y: 0 }, componentController.compoBonusInfo.txtPoint)],
      seconds: PreLoaderConfig.BonusGame.timeShowEffectParticle,
      onArrived: () => {
        displayController.showMeter();
        release();
      },
    });
  }
}
