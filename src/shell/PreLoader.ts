import { gsap } from 'gsap';
import { Container, Ticker } from 'pixi.js';
import type { Renderer } from 'pixi.js';
import { AppInfo } from '../core/AppInfo.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import type { GlobalCompoControllerPort } from '../core/ports/lobby.ts';
import type { NetworkControllerPort, RequestControllerPort, SocketControllerPort } from '../core/ports/net.ts';
import type { PopUpControllerPort } from '../core/ports/popups.ts';
import type { PreLoaderPort } from '../core/ports/shell.ts';
import { AppSoundController } from '../core/sound/AppSoundController.ts';
import { StorageController } from '../core/StorageController.ts';
import { messageText } from '../core/texts.ts';
import { Timer } from '../core/Timer.ts';
import { fileController } from '../net/files/FileController.ts';
import { KIND_LOBBY } from '../net/files/resourceKinds.ts';
import { platform } from '../platform/Platform.ts';
import { ClientWebHelper } from '../portal/ClientWebHelper.ts';
import type { Stage } from './createRenderer.ts';
import { registerGames } from './gameTable.ts';
import { applyLanguage, knownLanguage, loadLanguages } from './languages.ts';
import { MiniGames } from './MiniGames.ts';
import { ScreenController } from './screens/ScreenController.ts';
import { standIn } from './standIns.ts';

declare module '../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** A change empties the phone's file cache. */
    DeleteFilesStorageVersion?: number;
    /** Seconds that the master server may take for a sign-in. */
    TimeConnectSever?: number;
    /** The social network's page id of the portal. */
    IdFanpage?: string | number;
    PackageName?: string;
    VersionNumber?: number;
  }
}

const SUCCESS = 1;

function layer(name: string, takesTouches: boolean): Container {
  return new Container({ label: name, eventMode: takesTouches ? 'static' : 'passive' });
}

/** The application object: owns the layers and the controllers, and runs the start up to the sign-in screen. */
export class PreLoader extends Container implements PreLoaderPort {
  readonly layerScreen = layer('layerScreen', true);
  readonly layerComponent = layer('layerComponent', true);
  readonly layerPopupOther = layer('layerPopupOther', false);
  readonly layerPopup = layer('layerPopup', false);
  readonly layerDisconnect = layer('layerDisconnect', false);

  readonly popUpController = standIn<PopUpControllerPort>();
  readonly screenController = new ScreenController(this);
  readonly globalCompoController = standIn<GlobalCompoControllerPort>();
  readonly soundController = new AppSoundController();
  readonly storageController = new StorageController();
  readonly fileController = fileController;
  readonly networkController = standIn<NetworkControllerPort>({ isOffLine: false });
  readonly miniGames: MiniGames;
  socketController?: SocketControllerPort;
  requestController?: RequestControllerPort;

  private readonly _watchdog = new Timer(1000, 0, null, () => this._onCompleteTimer());
  private _isRendering = false;

  constructor(
    private readonly _renderer: Renderer,
    private readonly _stage: Stage,
  ) {
    super({ label: 'preLoader' });
    this.miniGames = new MiniGames(_renderer, _stage, () => Promise.reject(new Error('There are none yet')));
    this._watchdog.outlivesGames = true;
    this.addChild(this.layerScreen, this.layerComponent, this.layerPopupOther, this.layerPopup, this.layerDisconnect);
  }

  /** From here to the sign-in screen. */
  async init(): Promise<void> {
    AppInfo.preLoader = this;
    AppInfo.appScreenWidth = this._stage.stageWidth;
    AppInfo.appScreenHeight = this._stage.stageHeight;
    AppInfo.gameID = PreLoaderConfig.GameID;
    this.storageController.LoadSetting();
    this.soundController.init();
    registerGames();
    this._askForFanPage();
    await fileController.requestFileSystem();
    await this._checkVersionFilesStorage();
    this.startRender();

    this._askPhone();
    platform.hideSpinner();
    if (!platform.isBrowser) await fileController.loadVersions(KIND_LOBBY);
    if (PreLoaderConfig.enableCompoLanguage)
      await loadLanguages(knownLanguage() ?? PreLoaderConfig.DefaultLanguage.language);
    this.screenController.showLoadingScreen(() => this._onLoadResourceComplete());
  }

  startRender(): void {
    if (this._isRendering) return;
    this._isRendering = true;
    gsap.ticker.add(this._draw);
  }

  stopRender(): void {
    this._isRendering = false;
    gsap.ticker.remove(this._draw);
  }

  /** Watches over the road from a sign-in to the answer of the master server. */
  StartTimeConnectGame(): void {
    this._watchdog.counter = PreLoaderConfig.TimeConnectSever ?? 0;
    this._watchdog.Start();
  }

  StopTimeConnectGame(): void {
    this._watchdog.Stop();
  }

  setLanguage(key: string): void {
    applyLanguage(key);
  }

  userAutoLogin(): void {}

  reconnectInLobby(): void {}

  checkAppNewVersion(): void {}

  showMiniGameButton(): void {
    this.miniGames.showButton();
  }
  hideMiniGameButton(): void {
    this.miniGames.hideButton();
  }
  moveToBtnHTMLGame(x: number, y: number): void {
    this.miniGames.moveButton(x, y);
  }
  reconnectGameHTML(): void {
    this.miniGames.reconnect();
  }
  disconnectGameHTML(): void {
    this.miniGames.disconnect();
  }
  attachMiniGame(onAttached: () => void): void {
    void this.miniGames.attach().then(onAttached);
  }

  private readonly _draw = (): void => {
    Ticker.shared.update();
    this._renderer.render(this._stage);
  };

  private _askForFanPage(): void {
    ClientWebHelper.GetLinkFanpage(({ Code, Data }) => {
      if (Code === SUCCESS && Data?.ID) PreLoaderConfig.IdFanpage = Data.ID;
    });
  }

  private async _checkVersionFilesStorage(): Promise<void> {
    const { gameSetting } = AppInfo;
    const version = PreLoaderConfig.DeleteFilesStorageVersion;
    if (gameSetting.deleteFilesStorageVersion === version) return;
    if (!(await fileController.deleteRootDirectory()) || version === undefined) return;
    gameSetting.deleteFilesStorageVersion = version;
    this.storageController.save();
  }

  private _askPhone(): void {
    const { app } = platform;
    const ignore = (error: unknown): void => console.warn('The phone does not say', error);
    app.packageName().then((name) => (PreLoaderConfig.PackageName = name), ignore);
    app.versionNumber().then((version) => (PreLoaderConfig.VersionNumber = parseInt(version, 10) || 0), ignore);
    app
      .localeName()
      .then((name) => (AppInfo.GameInfo.locale = name.slice(name.indexOf('-') + 1).toLowerCase()), ignore);
  }

  private _onLoadResourceComplete(): void {
    this.screenController.showLogin();
  }

  private _onCompleteTimer(): void {
    this.popUpController.showPopupNotifyWithBtnRefresh(messageText('DisconnectMessage'));
    platform.hideSpinner();
  }
}
