import type { RoomUser } from '../../../../net/rooms/RoomUser.ts';
import { UserSeat } from '../../../../popups/table/seat/UserSeat.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { fillSeat, showSeatCoin } from './fillSeat.ts';

/** The banker's place: one seat, hidden while the house banks. */
export class BankerPanel extends GameCompo {
  readonly compoUserInfoOwner = new UserSeat();

  protected build(): void {
    this.addChild(this.compoUserInfoOwner).position.set(-5, 5);
    this.compoUserInfoOwner.label = 'compoUserInfoOwner';
    this.setVisibleOwner(false);
  }

  setVisibleOwner(visible: boolean): void {
    this.compoUserInfoOwner.visible = visible;
  }

  setInfoForCompoOwnerInfo(user: RoomUser | undefined, isMe = false, seatNumber = 1): void {
    this.setVisibleOwner(true);
    fillSeat(this.compoUserInfoOwner, user, isMe, seatNumber);
    this.compoUserInfoOwner.IsOwner = false;
  }

  /** Only when the user is the banker. `coin` is in server coins. */
  showCoinOf(userId: number, coin: number): void {
    if (this.compoUserInfoOwner.UserId === userId) showSeatCoin(this.compoUserInfoOwner, coin);
  }

  override destroy(): void {
    this.compoUserInfoOwner.dispose();
    super.destroy();
  }
}
