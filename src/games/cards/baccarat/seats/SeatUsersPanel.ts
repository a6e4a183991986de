import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import type { RoomUser } from '../../../../net/rooms/RoomUser.ts';
import { game } from '../game.ts';
import { TablePart } from '../parts.ts';
import { BaccaratSeatUser } from './BaccaratSeatUser.ts';

/** Place 3 in the middle is the player's own. */
const SEATS = [
  { index: 0, x: 1153 },
  { index: 1, x: 983 },
  { index: 2, x: 813 },
  { index: 4, x: 373 },
  { index: 5, x: 203 },
  { index: 6, x: 33 },
];

export const richestFirst = (users: readonly RoomUser[]): RoomUser[] =>
  users.toSorted((a, b) => (b.coin ?? 0) - (a.coin ?? 0));

/** The six seats of other players. */
export class SeatUsersPanel extends TablePart {
  private readonly _shown = new Map<number, BaccaratSeatUser>();
  private readonly _pool: BaccaratSeatUser[] = [];

  updateAllUser(): void {
    for (const id of this._shown.keys()) this.removeUserById(id);
    this._fillSeats();
  }

  /** Takes a free seat by chance. After a reconnection the room reports everybody as joining, the player too. */
  addUser(user: RoomUser): void {
    const taken = new Set([...this._shown.values()].map(({ index }) => index));
    const free = SEATS.filter(({ index }) => !taken.has(index));
    if (user.isItMe || this._shown.has(user.id) || free.length === 0) return;

    const { index, x } = free[NumberUtils.randRange(0, free.length - 1)]!;
    const seat = this.addChild(this._pool.pop() ?? new BaccaratSeatUser());
    seat.updateUser(user.id, user.nickName ?? '', user.coin ?? 0, user.emotionPath);
    seat.updateIndex(index);
    seat.x = x;
    this._shown.set(user.id, seat);
  }

  /** The richest player without a seat moves up. */
  removeUser(user: RoomUser): void {
    if (this.removeUserById(user.id)) this._fillSeats();
  }

  removeUserById(id: number): boolean {
    const seat = this._shown.get(id);
    if (!seat) return false;
    this._shown.delete(id);
    seat.userId = -1;
    this._pool.push(this.removeChild(seat));
    return true;
  }

  getUserInBoardById(id: number): BaccaratSeatUser | undefined {
    return this._shown.get(id);
  }

  override dispose(): void {
    for (const seat of this._pool) seat.dispose();
    super.dispose();
  }

  private _fillSeats(): void {
    for (const user of richestFirst(game().room?.getAllUserInRoom(true) ?? [])) this.addUser(user);
  }
}
