import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import type { Observer } from '../../core/Observable.ts';
import type { GameScenePort } from '../../core/ports/games.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { messageText } from '../../core/texts.ts';
import { gamePackages } from '../../net/launcher/gamePackages.ts';
import type { GameServer } from '../../net/master/masterHandlers.ts';
import { loadGame } from '../../net/resources/fishRooms.ts';
import type { LoadWatcher } from '../../net/resources/ResourceManager.ts';
import { uploadTextures } from '../../net/resources/uploadTextures.ts';
import { closeDialogs } from '../../portal/loadDialogs.ts';
import { stage } from '../../ui/stage.ts';
import { bossIdOf } from './fishRooms.ts';
import { lobbyText } from '../lobbyText.ts';

const ATLASES = ['AtlasFish', 'AtlasGun0', 'AtlasGun1', 'AtlasGun2', 'AtlasGun3'];
/** Milliseconds on the loading screen before a registered player is taken to the tournament instead. */
const TOURNAMENT_WAIT = 6000;
/** Seconds that the master server may take to name the room's server. Soon after them the loading screen gives up. */
const LONGEST_SEARCH = 10;

type FishScene = GameScenePort & { requestController?: { connectToServerGame(key: string): void } };

/** Entering a fish room from the lobby: loads the resources and the code, then connects to the room's server. */
export const FishEntry = {
  /** By the room's key in the configuration, such as "RoomVip". */
  enter(room: string): void {
    const { preLoader, GameInfo } = AppInfo;
    const { networkController } = preLoader;
    // Its end would lead back to the lobby, and only the master server knows the room's address.
    if (networkController.isSigningInAgain) {
      networkController.tellSigningIn();
      return;
    }
    preLoader.disconnectGameHTML();
    preLoader.screenController.showLoadingScreenFunny(
      (watcher) => loadRoom(room, watcher),
      () => {
        // A lost network has led back to the lobby.
        if (!preLoader.screenController.isLoading()) return;
        const isWaitedFor = GameInfo.canConnectTour && GameInfo.accpectTournament && bossIdOf(room) === undefined;
        if (isWaitedFor) setTimeout(goToTournament, TOURNAMENT_WAIT);
        else void connectToServerGameInfo(room);
      },
      leaveWithNotice,
    );
  },

  /** While a registered player waits: who came too late would find the tournament closed. */
  loadAhead(): void {
    if (AppInfo.preLoader.screenController.isLobby()) loadRoom('RoomThuong', {}).catch(() => undefined);
  },

  /** The master server has named the tournament's room already. */
  enterTournament(): void {
    const { preLoader, GameInfo } = AppInfo;
    GameInfo.tournamentRoom = true;
    // The room would open behind them.
    closeDialogs();
    const room = GameInfo.kindID === PreLoaderConfig.RoomVip?.kindId ? 'RoomVip' : 'RoomThuong';
    preLoader.disconnectGameHTML();
    preLoader.screenController.showLoadingScreenFunny(
      (watcher) => loadRoom(room, watcher),
      () => {
        // The tournament's start notice would cover the room.
        preLoader.popUpController.hideAllPopup();
        void prepareGame().then(() => {
          preLoader.StartTimeConnectGame();
          joinServer();
        }, giveUp);
      },
      leaveWithNotice,
    );
  },

  /** The master connection was lost before it named the room's server. False when nobody waits for that. */
  askAgain(): boolean {
    if (!asked || !AppInfo.preLoader.screenController.isLoading()) return false;
    askForServer(asked.room);
    return true;
  },

  /** Returns to the lobby from any step: a refused login, a closed room, or code that failed to load. */
  abandon(text = messageText('RoomClosedMessage', lobbyText('RoomClosedMessage'))): void {
    const { preLoader, GameInfo, gameMovie } = AppInfo;
    preLoader.StopTimeConnectGame();
    stopWaiting();
    gameMovie?.socketController?.closeSocket(GameInfo.serverAndPort);
    if (gameMovie && !gameMovie.parent) gameMovie.destroy({ children: true });
    AppInfo.gameMovie = undefined;
    preLoader.screenController.showLobbyScreen();
    preLoader.reconnectGameHTML();
    preLoader.popUpController.showPopupNotify(text);
  },
};

const gameCode = () => gamePackages.get(GlobalConstants.BanCaGameID)?.();

/** The code travels beside the pictures. Whoever needs it later meets its failure. */
function loadRoom(room: string, watcher: LoadWatcher): Promise<void> {
  gameCode()?.catch(() => undefined);
  return loadGame(room, watcher);
}

/** The room whose server the master server is to name. */
let asked: { room: string; answer?: Observer<GameServer> } | undefined;

function stopWaiting(): void {
  AppInfo.preLoader.receiveController?.onGameServerObservable.remove(asked?.answer);
  asked = undefined;
}

async function connectToServerGameInfo(room: string): Promise<void> {
  const { preLoader } = AppInfo;
  try {
    await prepareGame();
  } catch (error) {
    giveUp(error);
    return;
  }
  stopWaiting();
  asked = { room, answer: preLoader.receiveController?.onGameServerObservable.addOnce(joinServer) };
  askForServer(room);
}

function askForServer(room: string): void {
  const { preLoader, GameInfo, socketConfig } = AppInfo;
  const boss = bossIdOf(room);
  // A normal room has the sea's own speeds.
  GameInfo.roomSevenSeaKind = boss ?? 0;
  if (boss === undefined) {
    const { RoomThuong, RoomVip } = PreLoaderConfig;
    preLoader.requestController?.getServerGameInfo((room === 'RoomVip' ? RoomVip : RoomThuong)?.kindId);
  } else {
    preLoader.requestController?.getServerBossInfo(boss);
  }
  preLoader.socketController?.watch(socketConfig.socketKey).ask(LONGEST_SEARCH);
  preLoader.StartTimeConnectGame();
}

/** Loads the game's code and uploads its largest textures to the GPU. */
async function prepareGame(): Promise<void> {
  const game = await gameCode();
  AppInfo.GameBanCaModule = game?.Game;
  if (stage.renderer) await uploadTextures(stage.renderer, ATLASES);
  AppInfo.preLoader.StopTimeConnectGame();
}

/** The scene connects by itself; the answer to its login shows it. */
function joinServer(): void {
  stopWaiting();
  const Game = AppInfo.GameBanCaModule;
  if (!Game) {
    FishEntry.abandon();
    return;
  }
  const scene = new Game() as FishScene;
  AppInfo.gameMovie = scene;
  scene.requestController?.connectToServerGame(AppInfo.GameInfo.serverAndPort);
}

function giveUp(error: unknown): void {
  console.error('The fish game could not be opened', error);
  leaveWithNotice();
  // A browser doesn't ask again for code that it couldn't load, until the page is loaded anew.
  AppInfo.preLoader.popUpController.showPopupNotifyWithBtnRefresh(messageText('DisconnectMessage'));
}

function leaveWithNotice(): void {
  FishEntry.abandon(messageText('DisconnectMessage'));
}

function goToTournament(): void {
  const { preLoader } = AppInfo;
  // The player has signed out meanwhile, or a lost network has led back to the lobby.
  if (!preLoader.screenController.isLoading()) return;
  preLoader.screenController.showLobbyScreen();
  preLoader.globalCompoController.compoTourInfo?.connectTour();
  AppInfo.scaleToScreen();
}
