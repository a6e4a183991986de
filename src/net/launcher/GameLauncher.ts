import { gsap } from 'gsap';
import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { messageText } from '../../core/texts.ts';
import type { TextTable } from '../../core/texts.ts';
import { isUseRawSocketKey } from '../../core/utilities/settings.ts';
import { platform } from '../../platform/Platform.ts';
import { ClientInstantHelper } from '../../portal/ClientInstantHelper.ts';
import type { SocketKeyRecord } from '../../portal/ClientInstantHelper.ts';
import type { ApiReply } from '../../portal/web/callApi.ts';
import { ErrorCode } from '../protocol/ErrorCode.ts';
import { gameOf } from '../protocol/games.ts';
import { loadResourceMiniGame, clearResourceMiniGame } from '../resources/gameResources.ts';
import { getConfigMiniGame } from './GameLaunchConfig.ts';
import type { GameLaunchConfig } from './GameLaunchConfig.ts';
import { gamePackages } from './gamePackages.ts';
import type { GamePackage } from './gamePackages.ts';
import { applyConfiguration, loadGameTexts } from './gameTexts.ts';

/** Seconds for the login of a game that opens, where a slow server costs nothing, and until the player is in a room. */
const [longestLogin, longestJoin] = [28, 45];

interface Opening {
  readonly config: GameLaunchConfig;
}

/** The game that is open or opening. Each step of an opening aborts when this has changed. */
let current: Opening | undefined;
let lastSocket: { key: string; raw: boolean; isKing: boolean } | undefined;

/** Opens a game from the lobby: resources, code, texts and the connection to its server. */
export const GameLauncher = {
  /** From the moment a game begins to load until it is torn down, whatever screen is shown. */
  isOpen: (): boolean => PreLoaderConfig.miniGameConfig?.GameID !== undefined,

  /** A game without one hears of coins from elsewhere as the lobby does. */
  hasServer(): boolean {
    const id = PreLoaderConfig.miniGameConfig?.GameID;
    return id !== undefined && !gameOf(id)?.withoutServer;
  },

  loadAndConnectSlot(gameId: number): void {
    // A second tap on the icon must not start a second opening.
    if (current) return;
    const config = getConfigMiniGame(gameId);
    const load = gamePackages.get(gameId);
    if (!config || !load) {
      showNotice();
      return;
    }
    const opening = { config };
    current = opening;
    PreLoaderConfig.miniGameConfig = { ...config };
    const [code, texts] = [load(), loadGameTexts(config)];
    // Avoids an unhandled rejection: they may fail long before they are awaited.
    for (const part of [code, texts]) part.catch(() => undefined);
    AppInfo.preLoader.screenController.showLoadingScreenFunny(
      (watcher) => loadResourceMiniGame(config, watcher, () => current === opening),
      () => void launch(opening, code, texts),
      () => giveUp(opening),
    );
  },

  /** When the network is back, or the old connection has died. */
  reconnectServerGame(patience?: number): void {
    if (!lastSocket) return;
    const { key, raw, isKing } = lastSocket;
    AppInfo.preLoader.requestController?.connectToServerGame(key, raw, isKing, patience);
  },

  /**
   * Moves the card game to another server, by default with the game's usual transport. The old socket closes first:
   * its messages would pass for the new one's.
   */
  connectOtherSocket(key: string, raw = isUseRawSocketKey(PreLoaderConfig.GameID)): void {
    if (!lastSocket) return;
    GameLauncher.disconnectServerGame();
    AppInfo.GameInfo.serverAndPortNodeJsGame = key;
    lastSocket = { ...lastSocket, key, raw };
    GameLauncher.reconnectServerGame();
  },

  disconnectServerGame(): void {
    if (lastSocket) AppInfo.preLoader.socketController?.closeSocket(lastSocket.key);
  },

  /** Disconnects for good: the return of the network opens no new connection. */
  leaveServerGame(): void {
    GameLauncher.disconnectServerGame();
    lastSocket = undefined;
  },

  /** The first step of leaving a game: closes its socket and aborts an opening in progress. */
  closeGame(): void {
    GameLauncher.leaveServerGame();
    const closed = current;
    current = undefined;
    AppInfo.GameInfo.gameId = undefined;
    // The scene still draws with its pictures until its screen is gone.
    if (closed) queueMicrotask(() => clearResourceMiniGame(closed.config.GameID));
  },
};

async function launch(opening: Opening, code: Promise<GamePackage>, texts: Promise<TextTable>): Promise<void> {
  const { config } = opening;
  try {
    const [game, table] = await Promise.all([code, texts]);
    if (current !== opening) return;
    applyConfiguration(config, table);
    AppInfo.GameInfo.gameId = config.GameID;
    PreLoaderConfig.miniGameConfig = { ...config, PathGameClass: game.Game, PathReceive: game.Receive };
    await connectToServer(opening);
  } catch (error) {
    console.error(`The game ${config.GameID} could not be opened`, error);
    if (current !== opening) return;
    giveUp(opening);
    // A browser doesn't ask again for code that it couldn't load, until the page is loaded anew.
    code.catch(() => AppInfo.preLoader.popUpController.showPopupNotifyWithBtnRefresh(messageText('DisconnectMessage')));
  }
}

async function connectToServer(opening: Opening): Promise<void> {
  const { config } = opening;
  const { screenController } = AppInfo.preLoader;
  if (!GameLauncher.hasServer()) {
    screenController.showSlotScreen();
    return;
  }
  if (config.GameID === GlobalConstants.TLKMNode) screenController.showNodeJsGameScreen();
  if (platform.isBrowser || PreLoaderConfig.isRunLocalMobile) {
    connectToServerGame(opening, { SocketKey: config.ServerAndPort, SocketKeyRaw: config.ServerAndPort });
    return;
  }
  await getSocketAndConnect(opening);
}

async function getSocketAndConnect(opening: Opening): Promise<void> {
  const reply = await askSocketKey(opening.config);
  if (current !== opening) return;
  if (reply?.Code !== ErrorCode.WEBHelper.SUCCESS) {
    giveUp(opening, reply?.Message);
    return;
  }
  connectToServerGame(opening, reply.Data);
}

function askSocketKey({ GameAlias }: GameLaunchConfig): Promise<ApiReply<SocketKeyRecord> | undefined> {
  return new Promise((resolve) =>
    ClientInstantHelper.GetSocketKey(GameAlias, AppInfo.myInfo.accessToken, resolve, () => resolve(undefined)),
  );
}

function connectToServerGame(opening: Opening, keys: Partial<SocketKeyRecord>): void {
  const { GameID } = opening.config;
  const raw = isUseRawSocketKey(GameID);
  const key = raw ? keys.SocketKeyRaw : keys.SocketKey;
  if (!key) return giveUp(opening);
  const isKing = GameID !== GlobalConstants.TLKMNode;
  if (isKing) AppInfo.GameInfo.serverAndPortMiniGame = key;
  else AppInfo.GameInfo.serverAndPortNodeJsGame = key;
  AppInfo.GameInfo.flashVars = keys.FlashVars;
  lastSocket = { key, raw, isKing };
  GameLauncher.reconnectServerGame(longestLogin);
  gsap.delayedCall(longestJoin, () => {
    if (current === opening && AppInfo.preLoader.screenController.isLoading()) giveUp(opening);
  });
}

/** Returns to the lobby, which tears down whatever exists of the game. */
function giveUp(opening: Opening, message?: string): void {
  if (current !== opening) return;
  AppInfo.preLoader.screenController.showLobbyScreen();
  showNotice(message);
}

function showNotice(message = messageText('DisconnectMessage')): void {
  AppInfo.preLoader.popUpController.showPopupNotify(message);
}
