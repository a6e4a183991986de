import { AppInfo } from '../../core/AppInfo.ts';
import { Observable } from '../../core/Observable.ts';
import { roomVariables, VariableKeys } from '../protocol/rooms.ts';
import type { UserArray } from '../protocol/rooms.ts';
import { RoomUser } from './RoomUser.ts';
import { RoomUserInfo } from './RoomUserInfo.ts';
import { parseList, withVariables } from './Variables.ts';

declare module '../../core/AppInfo.ts' {
  interface AppInfoOperations {
    /** The player as a user of the room that was joined last; many games read the balance here. */
    userOwner?: RoomUser;
  }
}

export interface RoomUserEvent {
  room: Room;
  user: RoomUser;
}

/** Somewhere in the name of the room where a game begins. */
const DEFAULT_ROOM = 'default';
const ROOM_TYPE_B = 1;

/** A lobby room or a game table. Users are known only for the room where the player is. */
export class Room extends withVariables(roomVariables) {
  /** A game table, not a lobby room. */
  isGame = false;
  isHidden = false;
  isPasswordProtected = false;
  userCount = 0;
  maxUser = 0;
  spectatorCount = 0;
  maxSpectator = 0;
  ownerId = 0;
  /** The users in the order in which they came. */
  readonly listUser: RoomUser[] = [];

  readonly onUserJoinRoom = new Observable<RoomUserEvent>();
  readonly onUserLeaveRoom = new Observable<RoomUserEvent>();

  constructor(
    readonly id: number,
    readonly name: string,
    readonly groupId: string,
  ) {
    super();
  }

  /** Adds the user, or updates one who is already in the room. */
  addUser([id, name, privilegeId, playerId, variables]: UserArray): void {
    const known = this.getUserByID(id);
    const user = known ?? new RoomUser(id, name);
    user.privilegeId = privilegeId;
    user.playerId = playerId;
    user.setVariables(variables);
    user.room = this;
    if (!known) {
      this.listUser.push(user);
      this.onUserJoinRoom.notifyObservers({ room: this, user });
    }
    // Last, so that observers can still compare with the former one.
    if (id === AppInfo.MyInfo.userID || id === AppInfo.myInfo.userID) AppInfo.userOwner = user;
  }

  removeUser(userId: number): RoomUser | undefined {
    const index = this.listUser.findIndex((user) => user.userId === userId);
    if (index < 0) return undefined;
    const [user] = this.listUser.splice(index, 1) as [RoomUser];
    this.onUserLeaveRoom.notifyObservers({ room: this, user });
    return user;
  }

  /** Tells nobody. */
  removeAllUser(): void {
    this.listUser.length = 0;
  }

  updateCoinUser(userId: number, coin: number): void {
    const user = this.getUserByID(userId);
    if (user) user.coin = coin;
  }

  /** Triples of user id, something else, and balance. */
  updateCoinListUser(list: readonly (readonly [userId: number, unused: unknown, coin: number])[]): void {
    for (const [userId, , coin] of list) {
      for (const user of this.listUser) if (user.userId === userId) user.coin = coin;
    }
  }

  getUserByID(id: number): RoomUser | undefined {
    return this.listUser.find((user) => user.id === id);
  }

  getMeInRoom(): RoomUser | undefined {
    return this.getUserByID(AppInfo.MyInfo.userID);
  }

  getPlayerList(): RoomUser[] {
    return this.listUser.filter((user) => user.isPlayer);
  }

  getAllUserInRoom(withoutMe = true): RoomUser[] {
    return this.listUser.filter((user) => !withoutMe || !user.isItMe);
  }

  get isDefault(): boolean {
    return this.name.toLowerCase().includes(DEFAULT_ROOM);
  }

  get isRoomOwner(): boolean {
    return AppInfo.MyInfo.userID === this.ownerId;
  }

  /** A table of the second kind. */
  get isB(): boolean {
    return this.roomType === ROOM_TYPE_B;
  }

  get isLocked(): boolean {
    return this.oKhoa === 1;
  }

  set isLocked(isLocked: boolean) {
    this.oKhoa = Number(isLocked);
  }

  /** Who sits at a table that the player only sees from the lobby. */
  get arrNick(): Partial<RoomUserInfo>[] {
    return parseList<Record<string, unknown>>(this.getVariable(VariableKeys.ARR_NICK)).map((record) =>
      RoomUserInfo.fromJSON(record),
    );
  }
}
