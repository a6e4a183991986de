import { GlobalConstants } from '../../core/GlobalConstants.ts';
import type { Entries } from '../Entries.ts';
import { slotScene } from '../slotScene.ts';

const showing = slotScene(GlobalConstants.GoldenFangGameId, () => import('../../games/slots/goldenfang/index.ts'));

/** What no spin of Zozava Rizo shows. */
export const goldenFang: Entries = {
  GoldenFangBackButton: showing((scene) => (scene.getChildByLabel('btnBackGame', true)!.visible = true)),
  GoldenFangWithoutMatrix: showing(({ componentController }) => componentController.hideGroupMatrixLineWin()),
  GoldenFangStoppedTweens: showing(({ componentController }) =>
    componentController.compoGroupScrollLine.resetTweenAll(),
  ),
};
