import type { Container } from 'pixi.js';
import { EnterFrameInfo } from '../../core/frames.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { CandyGameMovie } from '../../games/slots/candy/CandyGameMovie.ts';
import { gameConfigOf } from '../../net/launcher/GameLaunchConfig.ts';
import { loadGameTexts } from '../../net/launcher/gameTexts.ts';
import { loadGameResources } from '../../net/resources/gameResources.ts';
import type { Entries } from '../Entries.ts';
import { onLayers } from './overlays.ts';

/** Candy's whole scene, without a server. */
async function openCandy(place: Container): Promise<CandyGameMovie> {
  const config = gameConfigOf(GlobalConstants.CandySlotGameId)!;
  const texts = await loadGameTexts(config);
  await loadGameResources(config);
  const MessagesConfig = { ...PreLoaderConfig.MessagesConfig, ...texts };
  Object.assign(PreLoaderConfig, config, { MessagesConfig, CompoChat: { visible: false } });
  const { Game } = await import('../../games/slots/candy/index.ts');
  const scene = place.addChildAt(new Game(), 0);
  place.position.set(0, 0);
  scene.init();
  EnterFrameInfo.startEventEnterFrame();
  return scene;
}

const showing =
  (show: (scene: CandyGameMovie) => void): Entries[string] =>
  (place) =>
    onLayers(() => void openCandy(place).then(show))(place);

/** What no spin of Candy shows. */
export const candy: Entries = {
  CandySetting: showing(({ componentController }) => componentController.compoSetting?.show()),
  CandyMoreFree: showing(({ componentController }) => componentController.compoFreeSpin.showMoreFree(12)),
  CandyFreeSpinResult: showing(({ componentController: { compoFreeSpin } }) => {
    compoFreeSpin.numFree = 7;
    compoFreeSpin.showResultFreeSpin(5000);
  }),
  CandyDropIn: showing(({ displayController }) => {
    displayController.hideAllItemScrollLine();
    displayController.schedule(1, () => displayController.playTurningFakeHideStartFree());
  }),
  CandyLineResult: showing(({ displayController }) => displayController.showItemsWinAndCoinWinForLine(1500, 5, 3)),
};
