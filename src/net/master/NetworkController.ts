import { AppInfo } from '../../core/AppInfo.ts';
import { inChosenLanguage } from '../../core/inChosenLanguage.ts';
import type { Observer } from '../../core/Observable.ts';
import type { PreLoaderPort } from '../../core/ports/shell.ts';
import { languageText, messageText } from '../../core/texts.ts';
import { Timer } from '../../core/Timer.ts';
import { platform } from '../../platform/Platform.ts';
import { hideDialogs } from '../../portal/loadDialogs.ts';
import { GameLauncher } from '../launcher/GameLauncher.ts';
import { missesTournament } from './tournament.ts';

/** Signs in again at once, then after one and after two of these periods. */
const RECONNECT_PERIOD = 10_000;
const RECONNECT_PERIODS = 3;

const missedTournament = {
  km: 'ការប្រកួតបានចាប់ផ្ដើម ពេលការតភ្ជាប់របស់អ្នកដាច់។',
  en: 'The tournament began while your connection was lost.',
  th: 'ทัวร์นาเมนต์เริ่มขึ้นในขณะที่การเชื่อมต่อของคุณหลุด',
};

/** Watches the phone's network and brings the player back after a lost connection. */
export class NetworkController {
  isOffLine = false;
  /** The attempts to sign in again have ended without success. */
  hasGivenUp = false;

  /** The loss closed a fish room; a notice says so once the connection is back. */
  private _lostRoom = false;
  private readonly _reconnectTimer = new Timer(
    RECONNECT_PERIOD,
    RECONNECT_PERIODS,
    () => this._onReconnectPeriod(),
    () => this._giveUp(),
  );
  private _loginObserver?: Observer<void>;

  /** `tellEarly` receives the network state until sockets and popups exist. */
  constructor(
    private readonly _preLoader: PreLoaderPort,
    private readonly _tellEarly?: (isOffLine: boolean) => void,
  ) {
    this._reconnectTimer.outlivesGames = true;
    platform.network.onOnline(() => this.onOnline());
    platform.network.onOffline(() => this.onOffline());
  }

  onOffline(): void {
    this.isOffLine = true;
    const { socketController, screenController, popUpController } = this._preLoader;
    if (!socketController) {
      this._tellEarly?.(true);
      return;
    }
    if (platform.network.type === 'none') hideDialogs(true);
    if (screenController.isGame()) {
      AppInfo.outGameFishing();
      this._lostRoom = true;
    } else GameLauncher.disconnectServerGame();
    if (screenController.isNodeJsGameScreen()) screenController.showNoInternet();
    else popUpController.showPopupNotifyCannotClose(languageText('key_network_lost_reconnect'));
    socketController.closeSocket(AppInfo.socketConfig.socketKey);
    this._preLoader.disconnectGameHTML();
  }

  onOnline(): void {
    if (!this.isOffLine) {
      // Another network may have taken over without a word, and the connections are dead.
      if (AppInfo.myInfo.userID !== 0) this._preLoader.requestController?.getUserCoin();
      return;
    }
    this.isOffLine = false;
    // Loading may have ended since the loss.
    this._tellEarly?.(false);
    hideDialogs(false);
    if (!this._preLoader.socketController || platform.network.type === 'none') return;
    // A launched game has a server of its own; the rest needs the master server.
    if (AppInfo.myInfo.userID !== 0 && !GameLauncher.hasServer()) this.signInAgain();
    else this._resume();
  }

  /** Called when a connection breaks. A broken sign-in of a running reconnect must not start another one. */
  tryConnectServer(key: string): void {
    if (platform.network.type === 'none') return;
    if (GameLauncher.hasServer()) {
      // A game goes on without the master server; the way back to the lobby signs in again.
      if (key !== AppInfo.socketConfig.socketKey) this._onGameLost();
      return;
    }
    if (this._reconnectTimer.running) return;
    this.onOffline();
    this.signInAgain();
  }

  get isSigningInAgain(): boolean {
    return this._reconnectTimer.running;
  }

  /** Repeats the sign-in until the master server answers or the time is up. */
  signInAgain(): void {
    const { receiveController } = this._preLoader;
    this.hasGivenUp = false;
    this.tellSigningIn();
    receiveController?.onLoginMasterObservable.remove(this._loginObserver);
    this._loginObserver = receiveController?.onLoginMasterObservable.addOnce(() => this._onConnectedMaster());
    this._reconnectTimer.Start(true);
    this._repeatSignIn();
  }

  /** After a sign-out nobody is to be brought back, or told of a lost room. */
  forgetPlayer(): void {
    this._reconnectTimer.Stop();
    this._preLoader.receiveController?.onLoginMasterObservable.remove(this._loginObserver);
    this._checkPhone();
    this._lostRoom = this.hasGivenUp = false;
  }

  tellSigningIn(): void {
    this._preLoader.popUpController.showPopupNotifyCannotClose(languageText('key_host_lost_reconnect'));
  }

  private _onGameLost(): void {
    const { screenController, popUpController } = this._preLoader;
    const text = messageText('DisconnectMessage');
    if (screenController.isLoading()) {
      screenController.showLobbyScreen();
      popUpController.showPopupNotify(text);
    } else {
      popUpController.showPopupNotifyWithBtnRefresh(text);
    }
  }

  private _resume(): void {
    this._preLoader.popUpController.hideAllPopup();
    this._tellLoss();
    this._preLoader.reconnectGameHTML();
    GameLauncher.reconnectServerGame();
  }

  private _tellLoss(): void {
    const { popUpController } = this._preLoader;
    if (missesTournament()) popUpController.showPopupNotify(inChosenLanguage(missedTournament));
    else if (this._lostRoom)
      popUpController.showPopupNotify(messageText('LostRoomMessage', messageText('DisconnectMessage')));
    this._lostRoom = false;
  }

  private _onReconnectPeriod(): void {
    if (this._reconnectTimer.counterPass < RECONNECT_PERIODS) this._repeatSignIn();
  }

  /** The busy sign would cover the notice, which says the same. */
  private _repeatSignIn(): void {
    this._preLoader.userAutoLogin();
    platform.hideSpinner();
  }

  private _onConnectedMaster(): void {
    this._reconnectTimer.Stop();
    this.isOffLine = this.hasGivenUp = false;
    if (!GameLauncher.hasServer()) this._resume();
  }

  /** The last sign-in may still get through on a slow line, and takes the notice away then. */
  private _giveUp(): void {
    this.hasGivenUp = true;
    this._checkPhone();
    platform.hideSpinner();
    this._preLoader.popUpController.showPopupNotifyWithBtnRefresh(messageText('DisconnectMessage'));
  }

  /** It may have had a network all along. */
  private _checkPhone(): void {
    this.isOffLine = platform.network.type === 'none';
  }
}
