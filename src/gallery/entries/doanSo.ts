import type { Container } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { DoanSoComponentController } from '../../games/betting/doanso/DoanSoComponentController.ts';
import type { DoanSoGameMovie } from '../../games/betting/doanso/DoanSoGameMovie.ts';
import { getConfigMiniGame } from '../../net/launcher/GameLaunchConfig.ts';
import { applyConfiguration, loadGameTexts } from '../../net/launcher/gameTexts.ts';
import { loadResourceMiniGame } from '../../net/resources/gameResources.ts';
import type { RoomUser } from '../../net/rooms/RoomUser.ts';
import { pictures } from '../../shell/state/pictures.ts';
import { table } from '../../shell/state/table.ts';
import type { Entries } from '../Entries.ts';

type Show = (components: DoanSoComponentController, scene: DoanSoGameMovie) => void;

const REPEAT_MS = 3500;

/** The room's scene without a server, over the whole stage. */
async function openRoom(place: Container, show: Show): Promise<void> {
  const config = getConfigMiniGame(GlobalConstants.DoanSoGameId)!;
  const { Game } = await import('../../games/betting/doanso/index.ts');
  await loadResourceMiniGame(config);
  applyConfiguration(config, await loadGameTexts(config));
  PreLoaderConfig.isShowCompoChat = false;
  Object.assign(AppInfo, pictures, { preLoader: {}, betCoin: 100, getMatchId: table.getMatchId });
  const scene = place.addChild(new Game());
  place.position.set(0, 0);
  scene.init();
  scene.updatePosition([]);
  show(scene.componentController, scene);
}

const inRoom = (show: Show) => (place: Container) => void openRoom(place, show);

function repeat(play: () => void): void {
  play();
  setInterval(play, REPEAT_MS);
}

/** What no round of Doan So shows. */
export const doanSo: Entries = {
  DoanSoResultEffect: inRoom(({ hieuUngXocDia }, { gameBoard }) => {
    gameBoard.currentResult = '5,17,17,42';
    hieuUngXocDia.showResult(gameBoard.currentResult);
    hieuUngXocDia.runEffectShowResult();
  }),
  DoanSoStarBurst: inRoom(({ starEffect }, { gameBoard }) => {
    gameBoard.currentResult = '5,17,17,42';
    starEffect.position.set(600, 280);
    starEffect.play();
  }),
  DoanSoFireworks: inRoom(({ effectFireWork }) => repeat(() => effectFireWork.show())),
  DoanSoBanker: inRoom(({ containerOwner, containerBoard }, { layerEffect }) => {
    const banker = { id: 1, nickName: 'Sokha', coin: 50_000_000, emotionPath: '3.png' } as RoomUser;
    // In the room the board lies over the lower half of this seat.
    layerEffect.addChild(containerOwner).setInfoForCompoOwnerInfo(banker);
    containerBoard.betInfoOnBoard.visible = true;
  }),
  DoanSoBanner: inRoom(({ hieuUngChu }) => {
    hieuUngChu.xocDiaText();
    hieuUngChu.traCuocText();
  }),
};
