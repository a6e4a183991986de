import { gsap } from 'gsap';
import { AppInfo } from '../../../../core/AppInfo.ts';
import type { RoomUser } from '../../../../net/rooms/RoomUser.ts';
import type { UserSeat } from '../../../../popups/table/seat/UserSeat.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import { coinText } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { showSeatCoin } from '../../framework/seats/fillSeat.ts';
import { RoomSeatRing } from '../../framework/seats/RoomSeatRing.ts';
import { DoanSoConstants as C } from '../DoanSoConstants.ts';
import { game } from '../game.ts';

/** Two groups of four, left and right of the clock. */
const SEAT_POINTS = [155, 250, 345, 440, 750, 845, 940, 1035].map((x) => ({ x, y: 25 }));
const SEAT_SHIFT = -4;
const WIN_STYLE = { fontSize: 22, fill: 0xf6ff00, ...outline(0, 4) } as const;
const WIN_TEXT = { x: 42.5, y: 50, rise: 50, seconds: 3 };

/** The row of eight seats along the top edge. */
export class DoanSoSeatRing extends RoomSeatRing {
  readonly listIndexPosition = SEAT_POINTS;
  /** The users whose win is still rising; their seats get the new balance at its end. */
  private readonly _rising = new Set<number>();

  constructor() {
    super({
      points: SEAT_POINTS,
      count: C.MAX_USER_SEAT,
      seatless: { x: 65, y: 45 },
      dress: (seat) => (seat.x += SEAT_SHIFT),
    });
  }

  override setInfoForCompoUserInfo(seat: UserSeat, user: RoomUser | undefined, isMe = false, index = 1): void {
    super.setInfoForCompoUserInfo(seat, user, isMe, index);
    // Seating the users anew during a draw must not show the balances that follow it.
    if (user) showSeatCoin(seat, game().shownBalanceOf(user));
  }

  override updateUserInfo(userId?: unknown, coin = 0): void {
    if (!this._rising.has(Number(userId))) super.updateUserInfo(userId, coin);
  }

  /** `amount` is in server coins. Nothing shows for a user without a seat. */
  showEffectCoinWin(userId: number, amount: number): void {
    if (!this.seatOf(userId)) return;
    const { layerEffect, reveal } = game();
    const { x, y } = this.getUserInfoPlayPosByID(userId);
    const text = makeText(coinText(amount), WIN_STYLE, x + WIN_TEXT.x, y + WIN_TEXT.y, Anchor.CENTRE);
    const onComplete = reveal.owe(() => {
      text.destroy();
      this._rising.delete(userId);
      this.updateUserInfo(userId, AppInfo.getUser(userId)?.coin);
    });
    this._rising.add(userId);
    gsap.to(layerEffect.addChild(text), { y: text.y - WIN_TEXT.rise, duration: WIN_TEXT.seconds, onComplete });
  }
}
