import type { Container } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { BauCuaGameMovie } from '../../games/betting/baucua/BauCuaGameMovie.ts';
import type { BettingGameMovieBase } from '../../games/betting/framework/BettingGameMovieBase.ts';
import { Md5LinkPanel } from '../../games/betting/framework/panels/Md5LinkPanel.ts';
import { ConsecutiveWinBanner } from '../../games/betting/framework/round/ConsecutiveWinBanner.ts';
import type { TaiXiuGameMovie } from '../../games/betting/taixiu/TaiXiuGameMovie.ts';
import type { XocDiaGameMovie } from '../../games/betting/xocdia/XocDiaGameMovie.ts';
import { getConfigMiniGame } from '../../net/launcher/GameLaunchConfig.ts';
import { applyConfiguration, loadGameTexts } from '../../net/launcher/gameTexts.ts';
import { loadResourceMiniGame } from '../../net/resources/gameResources.ts';
import { ResourceManager } from '../../net/resources/ResourceManager.ts';
import { table } from '../../shell/state/table.ts';
import type { Entries } from '../Entries.ts';
import { showBetDialog } from './appPopups.ts';

/** A room's scene without a server, over the whole stage. */
async function openRoom<S extends BettingGameMovieBase>(
  place: Container,
  gameId: number,
  load: () => Promise<{ Game: new () => S }>,
): Promise<S> {
  const config = getConfigMiniGame(gameId)!;
  await loadResourceMiniGame(config);
  await ResourceManager.loadAtlas(['AtlasPopupCreateTable.json']);
  applyConfiguration(config, await loadGameTexts(config));
  PreLoaderConfig.CompoChat = { visible: false };
  Object.assign(AppInfo, { preLoader: {}, getMaxBet: () => 4000, getUser: table.getUser, rules: '1,0' });
  const { Game } = await load();
  const scene = place.addChild(new Game());
  place.position.set(0, 0);
  scene.init();
  return scene;
}

function showMinimumBet({ gameBoard, displayController }: XocDiaGameMovie): void {
  gameBoard.setMinBet(1000);
  displayController.containerBoard.setInfoBoard();
  displayController.containerBoard.betInfoOnBoard.visible = true;
}

function showRuleOptions(scene: XocDiaGameMovie): void {
  scene.handleUnknownObject('CompoDialogPosition');
  showBetDialog(scene.popupController);
}

async function showWinCombo(place: Container): Promise<void> {
  await ResourceManager.loadAtlas(['AtlasConsecutiveWin.json']);
  const banner = place.addChild(new ConsecutiveWinBanner());
  const announce = (): void => banner.parseData({ c: 25_000, nw: 3 });
  banner.init();
  announce();
  setInterval(announce, 4000);
}

async function showDigest(place: Container): Promise<void> {
  await ResourceManager.loadAtlas(['AtlasMD5.json']);
  const panel = place.addChild(new Md5LinkPanel());
  panel.init();
  panel.md5 = '1a71d52dfe9533ab0985db2a2992b1cf';
  panel.key = '4-45a89f5cd16c9ca2';
}

/** The statistics button, the undo button and the online text, without the parts that would cover them. */
function showHiddenControls({ componentController: parts }: TaiXiuGameMovie): void {
  for (const part of [parts.buttonLichSuCuoc, parts.btnUndo, parts.boardMC.txtOnline]) part.visible = true;
  for (const part of [parts.compoMenu, parts.btnCuocThem, parts.userInfoPlay]) part.visible = false;
}

const inRoom = (show: (scene: XocDiaGameMovie) => void) => (place: Container) =>
  void openRoom(place, GlobalConstants.XocDiaGameId, () => import('../../games/betting/xocdia/index.ts')).then(show);

const inTaiXiu = (show: (scene: TaiXiuGameMovie) => void) => (place: Container) =>
  void openRoom(place, GlobalConstants.TaiXiuGameId, () => import('../../games/betting/taixiu/index.ts')).then(show);

const inBauCua = (show: (scene: BauCuaGameMovie) => void) => (place: Container) =>
  void openRoom(place, GlobalConstants.BauCuaGameId, () => import('../../games/betting/baucua/index.ts')).then(show);

/** What no round of Xoc Dia, Tai Xiu or Bau Cua shows. */
export const betting: Entries = {
  XocDiaRuleOptions: inRoom(showRuleOptions),
  betInfoOnBoard: inRoom(showMinimumBet),
  TaiXiuHiddenControls: inTaiXiu(showHiddenControls),
  TaiXiuMaskBoard: inTaiXiu(({ displayController }) => (displayController.maskBoard.visible = true)),
  BauCuaResultBadge: inBauCua((scene) =>
    scene.componentController.compoGroupUser.myCompoUser._showCoinResultEffect(2500),
  ),
  ConsecutiveWinBanner: (place) => void showWinCombo(place),
  Md5LinkPanel: (place) => void showDigest(place),
};
