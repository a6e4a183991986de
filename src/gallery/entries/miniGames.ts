import { Rectangle } from 'pixi.js';
import type { Container } from 'pixi.js';
import { Configs } from '../../core/Configs.ts';
import type { MiniGameBase } from '../../minigames/MiniGameBase.ts';
import { MiniGameMain } from '../../minigames/MiniGameMain.ts';
import { MiniPokerGame } from '../../minigames/poker/MiniPokerGame.ts';
import { MiniSlotGame } from '../../minigames/slot/MiniSlotGame.ts';
import { MiniTaiXiuGame } from '../../minigames/taixiu/MiniTaiXiuGame.ts';
import { getConfigResourceMiniGame } from '../../net/resources/miniGameResources.ts';
import type { Entries } from '../Entries.ts';

const JACKPOTS = { bets: [100], amounts: [1_250_000] };

/** The sandbox's pictures for the default skin stand beside the others, under these names. */
function useDefaultSkin(): void {
  Configs.GeneralConfig.Skin.UseSkinId = -1;
  Configs.MiniSlotResources = { Atlas: ['minislot/AtlasMiniSlot-default.json'] };
  Configs.MiniPokerResources = {
    Atlas: ['minipoker/AtlasMiniPoker-default.json', 'minipoker/AtlasMiniPokerCard.json'],
  };
}

/** The three panels and the button, without a server. */
async function open(place: Container): Promise<void> {
  const main = place.addChild(new MiniGameMain({ screen: new Rectangle(0, 0, 1280, 720) }));
  const ids = Object.values(Configs.ResourceConfig.GAME);
  await main.addLoadAllResources(Object.fromEntries(ids.map((id) => [id, getConfigResourceMiniGame(id)])));
  const info = { gameId: 0, flashVar: '', socketKey: '' };
  const add = <Game extends MiniGameBase>(game: Game, x: number, y: number): Game =>
    Object.assign(main.layerCompo.addChild(game), { x, y, scale: 0.85, visible: true });
  add(new MiniTaiXiuGame(main, info, undefined), -260, -160).componentManager.startTimeOutGame(30);
  for (const game of [
    add(new MiniPokerGame(main, info, undefined), 350, -190),
    add(new MiniSlotGame(main, info, undefined), 350, 150),
  ]) {
    game.componentManager.compoBackground.updateCoinTypeJackpot(JACKPOTS.bets);
    game.componentManager.updateCoinJackpot(JACKPOTS.amounts);
  }
  main.showButtonMiniGame({ x: 120, y: 400 });
}

export const miniGames: Entries = {
  MiniGames: (place) => void open(place),
  MiniGamesDefaultSkin(place) {
    useDefaultSkin();
    void open(place);
  },
};
