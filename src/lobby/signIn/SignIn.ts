import { AppInfo } from '../../core/AppInfo.ts';
import { ErrorCode, isRefusal } from '../../net/protocol/ErrorCode.ts';
import { platform } from '../../platform/Platform.ts';
import type { SignInRecord } from '../../portal/ClientInstantHelper.ts';
import { pageText } from '../../portal/pageText.ts';
import { byCookie, facebook, playNow } from './ways.ts';
import type { Way } from './ways.ts';

/** How a sign-in has ended. */
export interface Entry {
  /** What was lost may be tried again. */
  outcome: 'in' | 'lost' | 'refused';
  /** For the player, unless the notices of the connection tell it. */
  text?: string;
}

/** Signs the player in, from the question to the portal up to the master server's answer. One at a time. */
export class SignIn {
  private _entry?: Promise<Entry>;
  private _renewal?: Promise<boolean>;
  private _onMaster = (_entry: Entry): void => {};

  /**
   * A way that the player has chosen takes the place of a sign-in that is under way. Without one the last is repeated,
   * and whoever asks meanwhile gets the same outcome. With a `player`, nobody else is let in.
   */
  enter(way?: Way, player = way ? 0 : AppInfo.myInfo.userID): Promise<Entry> {
    if (!way && this._entry) return this._entry;
    // Nobody is signed in again who has signed out.
    if (!way && AppInfo.myInfo.userID === 0) return Promise.resolve({ outcome: 'refused' });
    this.end('lost');
    const { loginScreen } = AppInfo.preLoader.screenController;
    loginScreen.takesTaps = false;
    const { userID } = AppInfo.myInfo;
    const isWanted = (): boolean => this._entry === entry && userID === AppInfo.myInfo.userID;
    const entry = this._enter(way ?? lastWay(), player, !!way, isWanted).finally(() => {
      if (this._entry !== entry) return;
      this._entry = undefined;
      loginScreen.takesTaps = true;
    });
    return (this._entry = entry);
  }

  /**
   * The portal's session has ended, as after a night. Whoever needs no form for it gets a new one, and goes on. False when
   * that isn't possible. Fails when the portal gives no answer.
   */
  renew(): Promise<boolean> {
    // Some portals take back the token of one sign-in with the next.
    if (this._entry) return this._entry.then(({ outcome }) => outcome !== 'refused');
    return (this._renewal ??= this._renew().finally(() => (this._renewal = undefined)));
  }

  /** The master server has answered or is lost, or nobody waits for it any longer. */
  end(outcome: Entry['outcome']): void {
    this._onMaster({ outcome });
  }

  private async _renew(): Promise<boolean> {
    const { userID } = AppInfo.myInfo;
    const isWanted = (): boolean => userID === AppInfo.myInfo.userID;
    const way = lastWay();
    // In a browser only that session told who a guest is. The portal would let in another one, without the coins.
    const isPossible = way !== byCookie && !(way === playNow && platform.isBrowser);
    const reply = isPossible ? await way(isWanted, false) : undefined;
    if (isPossible && !reply && isWanted()) throw new Error('No answer to the sign-in');
    if (reply?.Code !== ErrorCode.WEBHelper.SUCCESS || !isWanted()) return false;
    const { userId, flashVar, accessToken } = reply.Data;
    if (userId === userID) Object.assign(AppInfo.myInfo, { flashVars: flashVar, accessToken });
    else AppInfo.logout();
    return userId === userID;
  }

  private async _enter(way: Way, player: number, isChosen: boolean, isWanted: () => boolean): Promise<Entry> {
    const reply = await way(isWanted, isChosen);
    if (!isWanted()) return { outcome: 'lost' };
    if (!reply) return { outcome: 'lost', text: pageText('NotifiMess3') };
    const { Code, Message, Data } = reply;
    const { networkController, screenController } = AppInfo.preLoader;
    if (Code !== ErrorCode.WEBHelper.SUCCESS) {
      const isRefused = isRefusal(Code);
      // The portal's session has ended, as after a night. A purchase that asks must not end a game.
      if (isRefused && way === byCookie && !networkController.isPlaying) AppInfo.logout();
      return { outcome: isRefused ? 'refused' : 'lost', text: Message };
    }
    if (player !== 0 && player !== Data.userId) {
      // The session has ended here too, and the portal has taken the phone for somebody else.
      AppInfo.logout();
      return { outcome: 'refused' };
    }
    connect(way, Data);
    if (!AppInfo.socketConfig.socketKey) {
      console.error('No master server: neither has the portal named one, nor the configuration in "ServerAndPort"');
      AppInfo.logout();
      return { outcome: 'refused', text: pageText('NotifiMess3') };
    }
    // Whoever is brought back reads a notice, which it would cover.
    if (isChosen && screenController.isLogin()) platform.showSpinner();
    return new Promise((resolve) => (this._onMaster = resolve));
  }
}

function connect(way: Way, record: SignInRecord): void {
  const { preLoader, gameSetting } = AppInfo;
  const [isLoginFb, isLoginPlayNow] = [way === facebook, way === playNow];
  if (gameSetting.reloadChangeLanguage.userId === record.userId) preLoader.networkController.comeBack();
  preLoader.addListDataCache(record, isLoginFb, isLoginPlayNow);
  AppInfo.loginMaster(record);
  // The next start signs in in the same way, but never with a password.
  const isReload = isLoginFb || isLoginPlayNow;
  gameSetting.reloadChangeLanguage = { isReload, isLoginFb, isLoginPlayNow, userId: record.userId };
  preLoader.storageController.save();
}

function lastWay(): Way {
  const { isLoginFB, isLoginPlayNow } = AppInfo.MyInfo;
  if (isLoginFB) return facebook;
  return isLoginPlayNow ? playNow : byCookie;
}
