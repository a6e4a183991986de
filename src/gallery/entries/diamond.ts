import { gsap } from 'gsap';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { boardFromTexts } from '../../rules/slots/board.ts';
import { heartGroups } from '../../rules/slots/hearts.ts';
import type { Entries } from '../Entries.ts';
import { slotScene } from '../slotScene.ts';

const showing = slotScene(GlobalConstants.DiamondSlotGameId, () => import('../../games/slots/diamond/index.ts'));

/** `reels` are the board's texts, with 12 for a locked cell. */
const lockFrames = (...reels: string[]) =>
  showing(({ componentController: { compoBonusGame } }) => {
    compoBonusGame.visible = true;
    compoBonusGame.compoLineLock.drawALlSquare(heartGroups(boardFromTexts(reels)));
  });

/** Lock frames of several shapes, and what no spin of Diamond shows. */
export const diamond: Entries = {
  DiamondLocks: lockFrames('12,0,12', '0,0,12', '0,0,0', '12,12,0', '0,12,0'),
  DiamondLargeLock: lockFrames('0,12,12', '12,12,0', '0,12,0', '12,12,12', '12,0,12'),
  DiamondMoreFree: showing(({ componentController }) => componentController.compoFreeSpin.showMoreFree(5)),
  DiamondFreeSpinResult: showing(({ componentController }) =>
    componentController.compoFreeSpin.showResultFreeSpin(5000),
  ),
  DiamondCollect: showing(({ displayController }) => {
    gsap
      .timeline({ repeat: -1, repeatDelay: 2 })
      .call(() => displayController.effectCollectMiniGame?.showEffect(), [], 0.1);
  }),
  DiamondDropIn: showing(({ displayController }) => {
    displayController.hideAllItemScrollLine();
    displayController.schedule(1, () => displayController.playTurningFakeHideStartFree());
  }),
  DiamondDebitGlow: showing(({ componentController }) => componentController.compoButton.btnSpin.playEffectDebitCoin()),
};
