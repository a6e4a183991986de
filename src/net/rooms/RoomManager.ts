import { Observable } from '../../core/Observable.ts';
import type { ObserverCallback } from '../../core/Observable.ts';
import type { RoomArray } from '../protocol/rooms.ts';
import { Room } from './Room.ts';
import type { RoomUserEvent } from './Room.ts';

/** The rooms that the open game's server has announced, and the one where the player is. */
class RoomManagerClass {
  roomOwner?: Room;

  private readonly _rooms: Room[] = [];
  private readonly _onJoin = new Observable<RoomUserEvent>();
  private readonly _onLeave = new Observable<RoomUserEvent>();

  /** A room that is announced again keeps its identity and its users. */
  fromJSON(data: RoomArray | null | undefined): Room {
    if (!data) throw new Error('RoomManager.fromJSON: the data is missing');
    const [id, name, groupId, isGame, isHidden, isPasswordProtected, userCount, maxUser, variables] = data;
    const room = this.getRoomId(id) ?? this._create(id, name, groupId);
    Object.assign(room, { isGame, isHidden, isPasswordProtected, userCount, maxUser });
    room.setVariables(variables);
    if (isGame) {
      const [spectatorCount = 0, maxSpectator = 0, ownerId = 0] = data.slice(9) as number[];
      Object.assign(room, { spectatorCount, maxSpectator, ownerId });
    }
    return room;
  }

  private _create(id: number, name: string, groupId: string): Room {
    const room = new Room(id, name, groupId);
    room.onUserJoinRoom.add((event) => this._onJoin.notifyObservers(event));
    room.onUserLeaveRoom.add((event) => this._onLeave.notifyObservers(event));
    this._rooms.push(room);
    return room;
  }

  getRoomId(id: number): Room | null {
    return this._rooms.find((room) => room.id === id) ?? null;
  }

  getAllRoom(): Room[] {
    return [...this._rooms];
  }

  removeRoomById(id: number): void {
    this.removeRoom(this.getRoomId(id));
  }

  removeRoom(room: Room | null | undefined): void {
    const index = room ? this._rooms.indexOf(room) : -1;
    if (index >= 0) this._rooms.splice(index, 1);
  }

  isRoomDefault(id: number): boolean {
    return this.getRoomId(id)?.isDefault ?? false;
  }

  addCallBackUserJoinRoom(callback: ObserverCallback<RoomUserEvent>, scope?: object): void {
    this._onJoin.add(callback, -1, false, scope);
  }

  addCallBackUserLeaveRoom(callback: ObserverCallback<RoomUserEvent>, scope?: object): void {
    this._onLeave.add(callback, -1, false, scope);
  }

  clearCallBack(): void {
    this._onJoin.clear();
    this._onLeave.clear();
  }

  /** The current room stays until another one is joined. */
  clear(): void {
    this.clearCallBack();
    this._rooms.length = 0;
  }

  get ownerCoin(): number {
    return this.roomOwner?.getMeInRoom()?.coin ?? 0;
  }
}

export const RoomManager = new RoomManagerClass();
