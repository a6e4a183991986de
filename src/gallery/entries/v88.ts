/*
 * Opens the V88 slot and triggers its debit effect, its back button or its other background music
 * on the built scene.
 */
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import type { Entries } from '../Entries.ts';
import { slotScene } from '../slotScene.ts';

const showing = slotScene(GlobalConstants.Vovarodu88GameId, () => import('../../games/slots/v88/index.ts'));

/** What no spin of V88 shows. */
export const v88: Entries = {
  V88DebitGlow: showing(({ componentController }) => componentController.compoButton.btnSpin.playEffectDebitCoin()),
  V88BackButton: showing((scene) => (scene.getChildByLabel('btnBack', true)!.visible = true)),
  V88OtherTunes: showing(({ soundController }) => {
    // The first tune is stopped before the next starts, so they do not play over each other.
    soundController.stopGameBGSoundV88();
    soundController.playSoundBGF88();
  }),
};
