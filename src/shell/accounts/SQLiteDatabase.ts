import { platform } from '../../platform/Platform.ts';

const SERVICE = 'SQLitePlugin';

/** An account as the phone keeps it. */
export interface SavedAccount {
  userId: number;
  /** The name typed at sign-in. */
  nickName: string;
  /** Sealed. */
  password: string;
}

/** The phone's account database: one action of its service for each operation. */
export class SQLiteDatabase {
  openDatabase(name: string): Promise<unknown> {
    return this._call('open_db', [name]);
  }

  saveAccount(
    userId: number,
    accountName: string,
    displayName: string,
    avatar: string,
    password: string,
    time: number,
  ): Promise<unknown> {
    return this._call('save_account_user', [userId, accountName, displayName, avatar, password, String(time)]);
  }

  removeAccount(userId: number): Promise<unknown> {
    return this._call('delete_user', [userId]);
  }

  getAllUser(): Promise<SavedAccount[]> {
    return this._call('get_all_user', []) as Promise<SavedAccount[]>;
  }

  getUserById(userId: number): Promise<SavedAccount> {
    return this._call('get_user', [userId]) as Promise<SavedAccount>;
  }

  updateAvatarUser(userId: number, avatar: string): Promise<unknown> {
    return this._call('update_avatar_user', [userId, avatar]);
  }

  updateNameUser(userId: number, name: string): Promise<unknown> {
    return this._call('update_name_user', [userId, name]);
  }

  updatePassUser(userId: number, password: string): Promise<unknown> {
    return this._call('update_pass_user', [userId, password]);
  }

  updateDateUser(userId: number, time: number): Promise<unknown> {
    return this._call('update_date_save_user', [userId, String(time)]);
  }

  private _call(action: string, parameters: unknown[]): Promise<unknown> {
    return new Promise((resolve, reject) => {
      // Only the action is named in errors: the parameters hold passwords.
      const fail = (): void => reject(new Error(`The account store refused ${action}`));
      if (platform.call) platform.call(SERVICE, action, parameters, resolve, fail);
      else fail();
    });
  }
}
