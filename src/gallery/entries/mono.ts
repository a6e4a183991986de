import { gsap } from 'gsap';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import type { Entries } from '../Entries.ts';
import { slotScene } from '../slotScene.ts';

const showing = slotScene(GlobalConstants.RozivovoSlotGameId, () => import('../../games/slots/mono/index.ts'));

const every = (seconds: number, call: () => void): void =>
  void gsap.timeline({ repeat: -1, repeatDelay: seconds }).call(call, [], 0.1);

/** What no spin of Mono shows. */
export const mono: Entries = {
  MonoDebitGlow: showing(({ componentController }) => componentController.compoButton.btnSpin.playEffectDebitCoin()),
  MonoLineResult: showing(({ displayController }) => displayController.showItemsWinAndCoinWinForLine(1500, 6, 7)),
  MonoDropIn: showing(({ displayController }) => every(2, () => displayController.playTurningFakeHideStartFree())),
  MonoMenPause: showing(({ displayController }) =>
    every(8, () => displayController.effectBackground.onPlayEffectMan()),
  ),
  MonoCountDown: showing(({ displayController }) => {
    displayController.switchAutoSpin(true);
    displayController.showEffectWinBonusSpin(1500);
    displayController.checkAutoSpinEndEffect(false);
  }),
  MonoCurtains: showing(({ displayController }) => every(4, () => displayController.effectCloseCurtains())),
};
