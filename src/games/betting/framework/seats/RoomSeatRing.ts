import type { Container, PointData } from 'pixi.js';
import type { RoomUser } from '../../../../net/rooms/RoomUser.ts';
import { UserSeat } from '../../../../popups/table/seat/UserSeat.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { fillSeat, showSeatCoin } from './fillSeat.ts';

export interface SeatRingLook {
  /** The top-left corner of each seat, in the order in which seats are taken. */
  points: readonly PointData[];
  /** How many of the points are used. */
  count: number;
  /** Where the chips of a user without a seat come from and go to. */
  seatless: PointData;
  /** What shows on an empty seat; nothing without it. */
  makeMarker?(): Container;
  /** Changes a seat after it has been placed and filled. */
  dress?(seat: UserSeat, index: number): void;
}

/** The players' seats. It doesn't choose who sits where: users take the first empty seat in the order given. */
export class RoomSeatRing extends GameCompo {
  readonly listPositon: readonly PointData[];
  /** A seat is made on first need and reused; it is occupied while it is visible. */
  readonly listCompoUserAndPositon: { marker?: Container; seat?: UserSeat }[] = [];

  constructor(private readonly _look: SeatRingLook) {
    super();
    this.listPositon = _look.points;
  }

  protected build(): void {
    for (const point of this.listPositon.slice(0, this._look.count)) {
      const marker = this._look.makeMarker?.();
      if (marker) this.addChild(marker).position.copyFrom(point);
      this.listCompoUserAndPositon.push({ marker });
    }
  }

  /** Puts the markers on their points. */
  updatePosition(): void {
    this.listCompoUserAndPositon.forEach(({ marker }, index) => marker?.position.copyFrom(this.listPositon[index]!));
  }

  /** Empties the ring and seats these users, as many as fit. */
  seatAll(users: readonly RoomUser[]): void {
    for (const index of this.listCompoUserAndPositon.keys()) this.removeCompoUserInfoPlayByIndex(index);
    for (const user of users) this.addCompoUserInfoPlay(user);
  }

  createUser(): UserSeat {
    return new UserSeat();
  }

  /** False when every seat is taken. */
  addCompoUserInfoPlay(user: RoomUser): boolean {
    const index = this.getFirstEmptySeat();
    const place = this.listCompoUserAndPositon[index];
    if (!place) return false;
    const seat = this.addChild((place.seat ??= this.createUser()));
    seat.label = `compoUserInfoPlay_${index}`;
    seat.visible = true;
    seat.position.copyFrom(this.listPositon[index]!);
    this.setInfoForCompoUserInfo(seat, user, false, index + 1);
    seat.IndexStartFromMe = index;
    seat.IsOwner = false;
    if (place.marker) place.marker.visible = false;
    this._look.dress?.(seat, index);
    return true;
  }

  setInfoForCompoUserInfo(seat: UserSeat, user: RoomUser | undefined, isMe = false, seatNumber = 1): void {
    fillSeat(seat, user, isMe, seatNumber);
  }

  removeCompoUserInfoPlayByIndex(index: number): void {
    const { marker, seat } = this.listCompoUserAndPositon[index] ?? {};
    if (marker) marker.visible = true;
    if (seat) seat.visible = false;
  }

  /** -1 when every seat is taken. */
  getFirstEmptySeat(): number {
    return this.listCompoUserAndPositon.findIndex(({ seat }) => !seat?.visible);
  }

  /** -1 for a user without a seat. An emptied seat still knows its last user, but doesn't count. */
  findIndexUserInfoPlayByUserID(userId: number): number {
    return this.listCompoUserAndPositon.findIndex(({ seat }) => seat?.visible && seat.UserId === userId);
  }

  seatOf(userId: number): UserSeat | undefined {
    return this.listCompoUserAndPositon[this.findIndexUserInfoPlayByUserID(userId)]?.seat;
  }

  getUserInfoPlayPosByID(userId: number): PointData {
    return this.listPositon[this.findIndexUserInfoPlayByUserID(userId)] ?? this._look.seatless;
  }

  /** `coin` is in server coins. */
  override updateUserInfo(userId?: unknown, coin = 0): void {
    const seat = this.seatOf(Number(userId));
    if (seat) showSeatCoin(seat, coin);
  }

  updateAvatar(seat: UserSeat | undefined, path: string): void {
    if (seat) seat.Avatar = path;
  }

  override destroy(): void {
    for (const { seat } of this.listCompoUserAndPositon) seat?.dispose();
    super.destroy();
  }
}
