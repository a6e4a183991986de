import { GlobalConstants } from '../../core/GlobalConstants.ts';
import type { DedOzirGameMovie } from '../../games/slots/dedozir/DedOzirGameMovie.ts';
import type { Entries } from '../Entries.ts';
import { slotScene } from '../slotScene.ts';

const inScene = slotScene(GlobalConstants.DedOzirSlotGameId, () => import('../../games/slots/dedozir/index.ts'));

const showing = (show: (scene: DedOzirGameMovie) => void) =>
  inScene((scene) => {
    scene.componentController.compoWaitingRoom!.visible = false;
    show(scene);
  });

/** What no spin of Ded Ozir shows. */
export const dedOzir: Entries = {
  DedOzirDragonBanner: showing(({ displayController }) => displayController.showEffectDragon()),
  DedOzirFireTrails: showing(({ gameBoard, displayController }) => {
    gameBoard.listPositionDragon = [
      [0, 0],
      [1, 2],
      [3, 1],
    ];
    displayController.effectFireToDragon();
  }),
  DedOzirAllLines: showing(({ componentController }) => componentController.compoBetLine.enableAllItemLineBet()),
};
