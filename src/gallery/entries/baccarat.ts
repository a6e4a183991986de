import type { Container } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { BaccaratGame } from '../../games/cards/baccarat/BaccaratGame.ts';
import { applyConfiguration, loadGameTexts } from '../../net/launcher/gameTexts.ts';
import { loadResourceMiniGame } from '../../net/resources/gameResources.ts';
import { dealHands, DECK_SIZE, pointOf, winnersOf } from '../../rules/baccarat/hands.ts';
import type { Entries } from '../Entries.ts';

/** The table without a server, over the whole stage. */
async function openTable(place: Container): Promise<BaccaratGame> {
  const config = PreLoaderConfig.baccaratConfig!;
  const [{ Game }, texts] = await Promise.all([
    import('../../games/cards/baccarat/index.ts'),
    loadGameTexts(config),
    loadResourceMiniGame({ ...config, isUIMobilePage: AppInfo.isRunAndroidAndIOS }),
  ]);
  applyConfiguration(config, texts);
  place.position.set(0, 0);
  const game = place.addChild(new Game());
  game.init();
  return game;
}

function showRoads({ componentManager }: BaccaratGame): void {
  for (let round = 0; round < 45; round++) {
    const hands = dealHands(() => Math.floor(Math.random() * DECK_SIZE));
    const points = [pointOf(hands.player), pointOf(hands.banker)] as const;
    componentManager.compoRoadMap.updateRoadMap(
      winnersOf(hands),
      Math.max(...points),
      hands.player,
      hands.banker,
      ...points,
    );
  }
  componentManager.compoOwner.isShowRoadMap = true;
}

const onTable = (show: (game: BaccaratGame) => void) => (place: Container) => void openTable(place).then(show);

export const baccarat: Entries = {
  BaccaratRoadMapCompo: onTable(showRoads),
  showEffectTei: onTable((game) => game.effectManager.effectStatusGame.showTextTei()),
  startGameSolo: onTable((game) => game.componentManager.startGameSolo()),
};
