import { gameToShown } from '../../../../core/money.ts';
import type { RoomUser } from '../../../../net/rooms/RoomUser.ts';
import { UserSeat } from '../../../../popups/table/seat/UserSeat.ts';
import { CompoToolTipChat } from '../../../../ui/chat/CompoToolTipChat.ts';

/** The side of the chat balloon and of the owner's mark for the seat numbers 1 to 4. */
const ALIGNMENTS: Record<number, [balloon: number, mark: number] | undefined> = {
  1: [CompoToolTipChat.TOP_RIGHT, UserSeat.LEFT],
  2: [CompoToolTipChat.TOP_LEFT, UserSeat.RIGHT],
  3: [CompoToolTipChat.BOTTOM_RIGHT, UserSeat.LEFT],
  4: [CompoToolTipChat.TOP_RIGHT, UserSeat.LEFT],
};

/** `coin` is in server coins. */
export function showSeatCoin(seat: UserSeat, coin: number): void {
  seat.Coin = gameToShown(coin);
}

/** Copies a room user into a seat. With `isMe` a tap on it opens the emotions, else the user's card. */
export function fillSeat(seat: UserSeat, user: RoomUser | undefined, isMe = false, seatNumber = 1): void {
  if (user) {
    const userId = user.userId ?? user.id;
    // It belongs to whoever sat here before.
    if (userId !== seat.UserId) seat.main_movie.emotion.stopEmotion();
    seat.UserId = userId;
    seat.Avatar = user.emotionPath;
    seat.IsOwner = user.isRoomOwner;
    seat.NickName = user.nickName ?? '';
    seat.Sex = user.genderString;
    seat.UserType = user.userKind ?? 0;
    seat.Level = user.levelUser ?? 0;
    showSeatCoin(seat, user.coin ?? 0);
  }
  seat.IsMe = isMe;
  seat.NoPlayer = 1;
  seat.IndexStartFromMe = seatNumber;
  alignSeat(seat);
}

/** Turns the chat balloon and the owner's mark by the seat's number. Other numbers than 1 to 4 change nothing. */
function alignSeat(seat: UserSeat): void {
  const alignment = ALIGNMENTS[seat.IndexStartFromMe];
  if (alignment) [seat.TooltipChatPosition, seat.BoardOwnerIconPosition] = alignment;
}
