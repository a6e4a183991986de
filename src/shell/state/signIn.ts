import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { languageText, messageText } from '../../core/texts.ts';
import { getCookie } from '../../core/utilities/cookies.ts';
import { saveInfoDevice } from '../../core/utilities/deviceLog.ts';
import { isUseRawSocketKey } from '../../core/utilities/settings.ts';
import { platform } from '../../platform/Platform.ts';
import type { SignInRecord } from '../../portal/ClientInstantHelper.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import type { PreLoader } from '../PreLoader.ts';

declare module '../../core/AppInfo.ts' {
  interface AppInfoOperations extends ReturnType<typeof signInOperations> {}
}

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Ask before a game is left. */
    ConfirmBackLobby?: boolean;
  }
}

const SIGN_IN_COOKIE = '.XFORM_VENDRAL_WEB_BC_API';

/** Signing in, signing out and returning to the lobby. */
export function signInOperations(preLoader: PreLoader) {
  const cookieAtStart = getCookie(SIGN_IN_COOKIE);

  const operations = {
    /** The portal has accepted the player; the master server's answer then opens the lobby. */
    loginMaster(record: SignInRecord): void {
      saveInfoDevice('Login web success!');
      if (getCookie(SIGN_IN_COOKIE) === cookieAtStart) saveInfoDevice('Cookie giống nhau!');
      const { userId, email, flashVar, accessToken } = record;
      Object.assign(AppInfo.myInfo, { userID: userId, email, flashVars: flashVar, accessToken });
      AppInfo.MyInfo.userID = userId;
      const isRaw = isUseRawSocketKey(PreLoaderConfig.GameID);
      AppInfo.socketConfig.socketKey = isRaw ? record.SocketKeyRaw : record.socketKey;
      if (record.IsNewUser) reportRegistration();
      preLoader.receiveController?.onLoginMasterObservable.addOnce(() => {
        preLoader.screenController.showLobbyScreen();
        preLoader.reconnectGameHTML();
      });
      operations.reconnectMaster();
    },

    reconnectMaster(): void {
      preLoader.StartTimeConnectGame();
      preLoader.requestController?.connectToServerMaster();
    },

    logout(): void {
      preLoader.socketController?.closeSocket(AppInfo.socketConfig.socketKey);
      preLoader.StopTimeConnectGame();
      preLoader.storageController.resetReloadChangeLanguage();
      // Else the next start of the lobby would sign in again, and throw out whoever took over the account.
      preLoader.lastSignIn.remember(undefined);
      Object.assign(AppInfo.myInfo, { userID: 0, email: '', flashVars: '', password: '', accessToken: undefined });
      AppInfo.MyInfo.userID = 0;
      preLoader.screenController.showLogin();
      preLoader.screenController.lobbyScreen.refreshUserInfo();
      const text = messageText('LogoutMessage');
      if (text) preLoader.popUpController.showPopupNotify(text);
      preLoader.hideMiniGameButton();
      preLoader.disconnectGameHTML();
    },

    /** The account was opened on another device. */
    onOtherLoginSession(): void {
      operations.logout();
      preLoader.popUpController.hideAllPopup();
      const text = messageText('LoginOtherSessionMessage');
      if (text) preLoader.popUpController.showPopupNotify(text);
    },

    /** Out of the fish game at once. */
    outGameFishing(): void {
      const game = AppInfo.gameMovie;
      game?.socketController?.closeSocket(AppInfo.GameInfo.serverAndPort);
      preLoader.globalCompoController.compoNotifyGame.hideMessageInGame();
      preLoader.popUpController.hideAllPopup();
      if (game?.gameBoard) game.gameBoard.backToLobby = true;
      preLoader.screenController.showLobbyScreen();
      preLoader.reconnectGameHTML();
      ClientWebHelper.ToggleButtonSupport();
    },

    /** The games' back buttons. */
    onRequestBackToLobby(askFirst = false): void {
      const leave = (): void => preLoader.screenController.showLobbyScreen();
      if (askFirst || PreLoaderConfig.ConfirmBackLobby) {
        preLoader.popUpController.showPopupNotifyWithBtnAgreeAndDisagree(languageText('left_game_mgs'), leave);
      } else {
        leave();
      }
    },

    breakToLobby(): void {},

    /** Runs an action for which somebody must be signed in; nobody is asked for it again after a sign-in. */
    callFunctionCheckLogin(action: () => void): void {
      if (AppInfo.myInfo.userID !== 0) action();
      else preLoader.screenController.showLogin();
    },

    /** True when a table or a game may be opened; otherwise shows the maintenance notice. */
    isMaintaining(): boolean {
      if (!AppInfo.isCanPlay) preLoader.popUpController.showPopupNotify(messageText('MaintainDialog'));
      return AppInfo.isCanPlay;
    },
  };
  return operations;
}

function reportRegistration(): void {
  const { EVENT_NAME_COMPLETED_REGISTRATION, EVENT_PARAM_REGISTRATION_METHOD } = GlobalConstants.FacebookSDK;
  platform.social?.logEvent(EVENT_NAME_COMPLETED_REGISTRATION, {
    [EVENT_PARAM_REGISTRATION_METHOD]: AppInfo.typeLogin,
  });
}
