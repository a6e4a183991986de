import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { CollectFlight } from '../../parts/bonus/CollectFlight.ts';
import { game } from '../game.ts';

const centre = { x: 640, y: 360 };

/** New points for the bonus game fly from the reels to their meter. */
export class EffectCollectMiniGame extends CollectFlight {
  showEffect(): void {
    const { soundController, componentController, displayController } = game();
    const { compoBonusInfo } = componentController;
    if (!compoBonusInfo) return;
    soundController.cue('playCollectMiniGame');
    // A full meter opens the bonus game only when the points have arrived.
    const release = game().gameBoard.isBounsGame ? displayController.hold() : undefined;
    this.fly({
      path: [centre, { x: 300, y: 200 }, { x: 300, y: 150 }, this.toLocal({ x: 0, y: 0 }, compoBonusInfo.txtPoint)],
      seconds: PreLoaderConfig.BonusGame.timeShowEffectParticle,
      onArrived: () => {
        const { bonusPoint, bonusMaxPoint, bonusCoin } = game().gameBoard;
        compoBonusInfo.updateBonusInfo(bonusPoint, bonusMaxPoint, bonusCoin);
      },
      onOver: () => release?.(),
    });
  }
}
