import { AppInfo } from '../../../core/AppInfo.ts';

/** A player in the room's list. Seats are in the room's numbering, 0 to 3. */
export interface UserOnlineModel {
  userID: number;
  nickName: string;
  /** In server units. */
  money: number;
  levelUserInfo: number;
  deskStation: number;
  deskNO?: number;
  lock?: number;
  userState?: number;
  isDeskOwner?: number;
}

/** The players that the server has announced, in that order. */
export class UserOnlineList {
  private readonly _users = new Map<number, UserOnlineModel>();

  get myUserOnlineModel(): UserOnlineModel | undefined {
    return this._users.get(AppInfo.MyInfo.userID);
  }

  /** Takes the place of an older record of the same player. */
  addUserOnlineModel(user: UserOnlineModel): void {
    this._users.delete(user.userID);
    this._users.set(user.userID, user);
  }

  getUserOnlineModel(userID: number): UserOnlineModel | undefined {
    return this._users.get(userID);
  }

  removeUserOnlineModel(userID: number): void {
    this._users.delete(userID);
  }

  getAllUsers(): UserOnlineModel[] {
    return [...this._users.values()];
  }

  resetListUsers(): void {
    this._users.clear();
  }
}
