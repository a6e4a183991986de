import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { slot } from '../../framework/slot.ts';
import { CollectFlight } from './CollectFlight.ts';

const PATH = [
  { x: 640, y: 360 },
  { x: 300, y: 200 },
  { x: 300, y: 150 },
];

/** A stream of particles before the bonus game, for games without a meter. None of their flows plays it. */
export class EffectCollectMiniGame extends CollectFlight {
  constructor(private readonly _target: PointData) {
    super();
  }

  /** A bonus that is due is asked for when the particles have gone. */
  showEffect(): void {
    const { soundController, displayController } = slot();
    soundController.cue('playCollectMiniGame');
    const release = displayController.hold();
    const seconds = PreLoaderConfig.BonusGame.timeShowEffectParticle;
    this.fly({ path: [...PATH, this._target], seconds, onOver: () => release() });
  }
}
