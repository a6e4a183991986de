import { AppInfo } from '../../core/AppInfo.ts';
import { messageText } from '../../core/texts.ts';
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
  private _end = (_entry: Entry): void => {};

  /**
   * A way that the player has chosen takes the place of a sign-in that is under way. Without one the last is repeated,
   * and whoever asks meanwhile gets the same outcome. With a `player`, nobody else is let in.
   */
  enter(way?: Way, player = way ? 0 : AppInfo.myInfo.userID): Promise<Entry> {
    if (!way && this._entry) return this._entry;
    // Nobody is signed in again who has signed out.
    if (!way && AppInfo.myInfo.userID === 0) return Promise.resolve({ outcome: 'refused' });
    this.end('lost');
    AppInfo.preLoader.screenController.loginScreen.interactiveChildren = false;
    this._entry = new Promise((resolve) => (this._end = resolve));
    void this._ask(way ?? lastWay(), player, !!way);
    return this._entry;
  }

  /** The master server has answered or is lost, or nobody waits any longer. */
  end(outcome: Entry['outcome'], text?: string): void {
    this._end({ outcome, text });
    this._end = () => {};
    this._entry = undefined;
    AppInfo.preLoader.screenController.loginScreen.interactiveChildren = true;
  }

  private async _ask(way: Way, player: number, isChosen: boolean): Promise<void> {
    const { _end: end } = this;
    const isWanted = (): boolean => this._end === end;
    const reply = await way(isWanted);
    if (!isWanted()) return;
    if (!reply) return this.end('lost', pageText('NotifiMess3'));
    const { Code, Message, Data } = reply;
    if (Code === ErrorCode.WEBHelper.SUCCESS) {
      // The portal's session has ended, and it has taken the phone for somebody else.
      if (player !== 0 && player !== Data.userId) AppInfo.logout();
      else this._connect(way, Data, isChosen);
      return;
    }
    const isRefused = isRefusal(Code);
    this.end(isRefused ? 'refused' : 'lost', Message);
    // The session has ended here too, as after a night. A purchase that asks must not end a game.
    if (isRefused && way === byCookie && !AppInfo.preLoader.networkController.isPlaying) AppInfo.logout();
  }

  private _connect(way: Way, record: SignInRecord, isChosen: boolean): void {
    const { preLoader, gameSetting, socketConfig } = AppInfo;
    if (!record.socketKey && !record.SocketKeyRaw && !socketConfig.socketKey)
      return this.end('lost', messageText('DisconnectMessage'));
    const [isLoginFb, isLoginPlayNow] = [way === facebook, way === playNow];
    preLoader.addListDataCache(record, isLoginFb, isLoginPlayNow);
    AppInfo.loginMaster(record);
    // The next start signs in in the same way, but never with a password.
    const isReload = isLoginFb || isLoginPlayNow;
    gameSetting.reloadChangeLanguage = { isReload, isLoginFb, isLoginPlayNow, userId: record.userId };
    preLoader.storageController.save();
    // Whoever is brought back reads a notice, which it would cover.
    if (isChosen && preLoader.screenController.isLogin()) platform.showSpinner();
  }
}

function lastWay(): Way {
  const { isLoginFB, isLoginPlayNow } = AppInfo.MyInfo;
  if (isLoginFB) return facebook;
  return isLoginPlayNow ? playNow : byCookie;
}
