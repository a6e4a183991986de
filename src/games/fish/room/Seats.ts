import { AppInfo } from '../../../core/AppInfo.ts';
import { SEAT_PLACES } from '../../../rules/fish/seats.ts';
import type { UserOnlineModel } from '../receive/UserOnlineList.ts';
import { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import type { GuildRecord } from '../seats/CompoBaseStation.ts';
import type { BanCa } from './BanCa.ts';

/** The room's seats: at most one seat for a player, and one player on a seat. */
export class Seats {
  readonly listBaseStation: CompoBaseStation[] = [];
  private _myBaseStation?: CompoBaseStation;

  constructor(private readonly _room: BanCa) {}

  get myBaseStation(): CompoBaseStation | undefined {
    return this._myBaseStation;
  }

  /**
   * Seats a player. One who has a seat already keeps its balance, since that in the list of players is older. The
   * bullets in flight lose their owner, and cost nothing.
   */
  sit(user: UserOnlineModel): void {
    this.addUserSeat({ ...user, money: this.getUserSeatByUserID(user.userID)?.coinBalance.booked ?? user.money });
  }

  addUserSeat({ userID, deskStation, nickName, money, levelUserInfo }: UserOnlineModel): CompoBaseStation {
    this.removeUserSeatByUserID(userID);
    this.removeUserSeatByPosition(deskStation);
    const seat = new CompoBaseStation(this._room, userID, deskStation, nickName, money);
    const place = SEAT_PLACES[deskStation] ?? { x: 0, y: Math.random() * AppInfo.appRealHeight };
    seat.position.set(place.x, place.y);
    seat.init();
    seat.updateLevel(levelUserInfo);
    this._room.layerComponent.addChildAt(seat, 0);
    this.listBaseStation.push(seat);
    if (seat.isMe) this._myBaseStation = seat;
    return seat;
  }

  removeUserSeatByUserID(userID: number): void {
    this._remove(this.getUserSeatByUserID(userID));
  }

  removeUserSeatByPosition(position: number): void {
    this._remove(this.getUserSeatByPosition(position));
  }

  getUserSeatByPosition(position: number): CompoBaseStation | undefined {
    return this.listBaseStation.findLast((seat) => seat.basePosition === position);
  }

  getUserSeatByUserID(userID: number): CompoBaseStation | undefined {
    return this.listBaseStation.findLast((seat) => seat.userID === userID);
  }

  updateGuild(records: GuildRecord | readonly GuildRecord[]): void {
    for (const record of [records].flat()) this.getUserSeatByUserID(record.userID)?.updateGuild(record);
  }

  /** For a battle with a boss I take seat 0, which moves to the middle of the bottom edge. */
  switchModeBattleBoss(totalBlood: number): void {
    const before = this._myBaseStation;
    const me = this._room.players.myUserOnlineModel;
    if (!before || !me) return;
    me.deskStation = 0;
    const seat = before.basePosition === 0 ? before : this.addUserSeat({ ...me, money: before.coin });
    seat.position.set(AppInfo.appRealWidth / 2, AppInfo.appRealHeight);
    seat.battle.totalBlood = totalBlood;
    seat.change({ isInBattle: true, baseGun: before.state.baseGun }, false);
  }

  dispose(): void {
    for (const seat of this.listBaseStation.slice()) this._remove(seat);
  }

  /** The player's bullets fly on without an owner. */
  private _remove(seat?: CompoBaseStation): void {
    if (!seat) return;
    for (const bullet of this._room.gameBoard.listBullet) {
      if (bullet.basePosition !== seat.basePosition) continue;
      bullet.basePosition = -1;
      bullet.hasHitFish = true;
    }
    this.listBaseStation.splice(this.listBaseStation.indexOf(seat), 1);
    if (this._myBaseStation === seat) this._myBaseStation = undefined;
    seat.dispose();
  }
}
