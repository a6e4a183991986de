import { AppInfo } from '../../../../core/AppInfo.ts';
import { RoomManager } from '../../../../net/rooms/RoomManager.ts';
import type { UserSeat } from '../../../../popups/table/seat/UserSeat.ts';
import { RoomSeatRing } from '../../framework/seats/RoomSeatRing.ts';
import { game, TaiXiuConstants } from '../game.ts';
import { TaiXiuSeatMarker } from './TaiXiuSeatMarker.ts';

const SEAT_POINTS = [184, 280, 375, 470, 740, 835, 930, 1025].map((x) => ({ x, y: 4 }));
const TEXT_SCALE = 1.1;
const TEXT_OVERLAP = 2;
const MARGIN = 2;

/** Enlarges name and coins where they have room. The seat places them anew at each change, so this runs after every one. */
function dress({ main_movie: { txtNickName: name, txtCoin: coin, _txtBG: plate } }: UserSeat): void {
  for (const text of [name, coin]) {
    text.scale.set(1);
    text.scale.set(Math.min(TEXT_SCALE, (plate.width - 2 * MARGIN) / text.width));
    text.x = (plate.width - text.width) / 2;
  }
  name.y = plate.y - TEXT_OVERLAP;
  coin.y = name.y + name.height - TEXT_OVERLAP;
}

/** The row of eight seats along the top, the richest player at the left. */
export class TaiXiuSeatRing extends RoomSeatRing {
  constructor() {
    super({
      points: SEAT_POINTS,
      count: TaiXiuConstants.MAX_USER_SEAT,
      seatless: { x: 1105, y: 5 },
      makeMarker: () => new TaiXiuSeatMarker(),
      dress,
    });
  }

  protected override build(): void {
    super.build();
    for (const [index, { marker }] of this.listCompoUserAndPositon.entries()) marker!.label = `Position_btn_${index}`;
  }

  updateUserSeat(): void {
    const players = RoomManager.roomOwner?.getPlayerList() ?? [];
    this.seatAll(players.sort(game().sortListUserByCoin));
  }

  /** The first index at which nobody has ever sat; -1 without one. */
  checkEmptySeat(): number {
    return this.listCompoUserAndPositon.findIndex(({ seat }) => !seat);
  }

  updateUserCoin(userId: number): void {
    const user = AppInfo.getUser(userId);
    if (user) this.updateUserInfo(userId, game().shownBalanceOf(user));
  }

  override updateUserInfo(userId?: unknown, coin?: number): void {
    super.updateUserInfo(userId, coin);
    const seat = this.seatOf(Number(userId));
    if (seat) dress(seat);
  }
}
