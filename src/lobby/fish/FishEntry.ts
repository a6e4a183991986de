import { AppInfo } from '../../core/AppInfo.ts';
import type { GameScenePort } from '../../core/ports/games.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { messageText } from '../../core/texts.ts';
import { GameLauncher } from '../../net/launcher/GameLauncher.ts';
import { gamePackages } from '../../net/launcher/gamePackages.ts';
import { GameId } from '../../net/protocol/gameIds.ts';
import { loadGame } from '../../net/resources/fishRooms.ts';
import { uploadTextures } from '../../net/resources/Picture.ts';
import { closeDialogs } from '../../portal/loadDialogs.ts';
import { bossIdOf } from './fishRooms.ts';
import { lobbyText } from '../lobbyText.ts';

/** The largest, which would halt the room's first frames. */
const ATLASES = ['AtlasFish', 'AtlasGun0', 'AtlasGun1', 'AtlasGun2', 'AtlasGun3'];
/** Milliseconds on the loading screen before a registered player is taken to the tournament instead. */
const TOURNAMENT_WAIT = 6000;
/** Seconds that the master server may take to name the room's server. Soon after them the loading screen gives up. */
const LONGEST_SEARCH = 10;

type FishScene = GameScenePort & { requestController: { connectToRoom(): void } };

/** Entering a fish room from the lobby: the master server names the room's server. */
export const FishEntry = {
  /** By the room's key in the configuration, such as "RoomVip". */
  enter(room: string): void {
    open(room, () => {
      const { canConnectTour, accpectTournament } = AppInfo.GameInfo;
      const isWaitedFor = canConnectTour && accpectTournament && bossIdOf(room) === undefined;
      if (isWaitedFor) waitForTournament(room);
      else askForServer(room);
    });
  },

  /** While a registered player waits: who came too late would find the tournament closed. */
  loadAhead(): void {
    if (!AppInfo.preLoader.screenController.isLobby()) return;
    // Whoever needs them later meets their failure.
    for (const part of [loadGame('RoomThuong'), gamePackages.get(GameId.FISH)?.()]) part?.catch(() => undefined);
  },

  /** The master server has named the tournament's room already. */
  enterTournament(): void {
    const { preLoader, GameInfo } = AppInfo;
    GameInfo.tournamentRoom = true;
    // The room would open behind them.
    closeDialogs();
    open(GameInfo.kindID === PreLoaderConfig.RoomVip?.kindId ? 'RoomVip' : 'RoomThuong', () => {
      // The tournament's start notice would cover the room.
      preLoader.popUpController.hideAllPopup();
      preLoader.StartTimeConnectGame();
      joinServer();
    });
  },

  /** The room's server refuses the player, or is gone. */
  abandon(text = messageText('RoomClosedMessage', lobbyText('RoomClosedMessage'))): void {
    GameLauncher.giveUp(text);
  },
};

function open(room: string, connect: () => void): void {
  const { preLoader } = AppInfo;
  preLoader.disconnectGameHTML();
  GameLauncher.open({
    config: { GameID: GameId.FISH },
    async load(watcher) {
      await loadGame(room, watcher);
      await uploadTextures(ATLASES);
    },
    connect({ Game }) {
      AppInfo.GameBanCaModule = Game;
      preLoader.StopTimeConnectGame();
      connect();
    },
    close,
  });
}

function close(): void {
  const { preLoader, GameInfo, gameMovie } = AppInfo;
  preLoader.StopTimeConnectGame();
  stopWaiting();
  gameMovie?.socketController?.closeSocket(GameInfo.serverAndPort);
  // Until the server lets the player in, the scene is on no screen that would take it down.
  if (!gameMovie?.parent) gameMovie?.destroy({ children: true });
  preLoader.reconnectGameHTML();
}

/** For the tournament, or for the name of the room's server. */
let stopWaiting = (): void => {};

function waitForTournament(room: string): void {
  const { preLoader, GameInfo } = AppInfo;
  const wait = setTimeout(() => {
    // It may have ended meanwhile.
    if (!GameInfo.canConnectTour) return askForServer(room);
    preLoader.screenController.showLobbyScreen();
    preLoader.globalCompoController.compoTourInfo?.connectTour();
    AppInfo.scaleToScreen();
  }, TOURNAMENT_WAIT);
  stopWaiting = () => clearTimeout(wait);
}

function askForServer(room: string): void {
  const { preLoader, GameInfo, socketConfig } = AppInfo;
  const { RoomThuong, RoomVip } = PreLoaderConfig;
  const boss = bossIdOf(room);
  // A normal room has the sea's own speeds.
  GameInfo.roomSevenSeaKind = boss ?? 0;
  const ask = (): void => {
    preLoader.networkController.ensureConnected();
    if (boss !== undefined) preLoader.requestController?.getServerBossInfo(boss);
    else preLoader.requestController?.getServerGameInfo((room === 'RoomVip' ? RoomVip : RoomThuong)?.kindId);
    preLoader.socketController?.watch(socketConfig.socketKey).ask(LONGEST_SEARCH);
    preLoader.StartTimeConnectGame();
  };
  const { onGameServerObservable, onLoginMasterObservable } = preLoader.receiveController!;
  const answer = onGameServerObservable.addOnce(joinServer);
  // The question or its answer may be lost with the connection.
  const signIn = onLoginMasterObservable.add(ask);
  stopWaiting = () => {
    onGameServerObservable.remove(answer);
    onLoginMasterObservable.remove(signIn);
  };
  ask();
}

/** The scene connects by itself; the answer to its login shows it. */
function joinServer(): void {
  stopWaiting();
  const scene = new AppInfo.GameBanCaModule!() as FishScene;
  AppInfo.gameMovie = scene;
  scene.requestController.connectToRoom();
}
