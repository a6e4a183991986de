import type { Container } from 'pixi.js';
import type { GlobalCompoControllerPort, LobbyScreenPort, LoginScreenPort } from './lobby.ts';
import type { NetworkControllerPort, RequestControllerPort, SocketControllerPort } from './net.ts';
import type { PopUpControllerPort } from './popups.ts';

export interface ScreenControllerPort {
  currentScreen?: Container;
  lobbyScreen: LobbyScreenPort;
  loginScreen: LoginScreenPort;
  showLobbyScreen(): void;
  /** Behind the loading bar; `load` tells the bar how far it is, in percent. */
  showGameLoadingScreen(
    load: (watcher: {
      onProgress?: (percent: number) => void;
      onFonts?: (done: number, total: number) => void;
    }) => Promise<void>,
    onComplete: () => void,
  ): void;
  showSlotScreen(): void;
  showNodeJsGameScreen(): void;
  isLoading(): boolean;
  showLogin(): void;
  isLobby(): boolean;
  isGame(): boolean;
  isMiniGame(): boolean;
  isBettingGame(): boolean;
  onResize(event?: unknown): void;
  updateUserInfo(data?: unknown): void;
  updateUserCoin(coin: number): void;
}

export interface SoundControllerPort {
  IsMuteAll: boolean;
  playButtonClick(): void;
  playBackgroundMusic(): void;
  /** The lobby's music while a tournament runs. */
  playSoundDefLobby(): void;
  stopAll(): void;
}

export interface StorageControllerPort {
  LoadSetting(): void;
  save(): void;
  resetReloadChangeLanguage(): void;
}

/** The application object: the layers, bottom to top, and the controllers that live as long as the page. */
export interface PreLoaderPort extends Container {
  layerScreen: Container;
  layerComponent: Container;
  layerPopupOther: Container;
  layerPopup: Container;
  layerDisconnect: Container;

  popUpController: PopUpControllerPort;
  screenController: ScreenControllerPort;
  globalCompoController: GlobalCompoControllerPort;
  soundController: SoundControllerPort;
  storageController: StorageControllerPort;
  networkController: NetworkControllerPort;
  socketController?: SocketControllerPort;
  requestController?: RequestControllerPort;

  StartTimeConnectGame(): void;
  StopTimeConnectGame(): void;
  setLanguage(key: string): void;
  userAutoLogin(): void;
  startRender(): void;
  stopRender(): void;
  showMiniGameButton(): void;
  hideMiniGameButton(): void;
  moveToBtnHTMLGame(x: number, y: number): void;
  reconnectGameHTML(): void;
  disconnectGameHTML(): void;
}
