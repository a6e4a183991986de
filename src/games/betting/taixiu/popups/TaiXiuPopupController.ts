import type { Popup } from '../../../../core/ports/popups.ts';
import type { BetRange, ListedUser } from '../../../../net/protocol/betting.ts';
import type { RoomUser } from '../../../../net/rooms/RoomUser.ts';
import { BettingPopupsBase } from '../../framework/BettingPopupsBase.ts';
import { BetRangePopup } from '../../framework/popups/BetRangePopup.ts';
import type { TaiXiuBetHistoryEntry, TaiXiuResultHistoryEntry } from '../TaiXiuGameBoard.ts';
import { game } from '../game.ts';
import { TaiXiuHistoryPopup } from './TaiXiuHistoryPopup.ts';
import { TaiXiuStatisticsPopup } from './TaiXiuStatisticsPopup.ts';
import { RoomUsersPopup } from './RoomUsersPopup.ts';

/** The room's popups. Each is made when it is first shown. */
export class TaiXiuPopupController extends BettingPopupsBase {
  popupChoiceBetRate?: BetRangePopup;
  popupUsersInBoardTaiXiu?: RoomUsersPopup;
  popupStatisticalTaiXiu?: TaiXiuStatisticsPopup;
  popupHistoryBetTaiXiuV2?: TaiXiuHistoryPopup;

  private get _own(): (Popup | undefined)[] {
    return [
      this.popupHistoryBetTaiXiuV2,
      this.popupUsersInBoardTaiXiu,
      this.popupStatisticalTaiXiu,
      this.popupChoiceBetRate,
    ];
  }

  showPopupChooseBetRate(ranges: readonly BetRange[]): void {
    this.popupChoiceBetRate ??= this._keep(new BetRangePopup(this));
    this._raise(this.popupChoiceBetRate).show(ranges);
  }

  showPopupUsersInBoards(users: readonly RoomUser[]): void {
    const scene = game();
    this.showListedUsers(
      users.map((user) => ({ userId: user.id, nickName: user.nickName ?? '', coin: scene.shownBalanceOf(user) })),
    );
  }

  showListedUsers(users: ListedUser[]): void {
    this.popupUsersInBoardTaiXiu ??= this._keep(new RoomUsersPopup(this));
    this.popupUsersInBoardTaiXiu.paserData(users);
    this.showPopup(this.popupUsersInBoardTaiXiu);
  }

  showPopupStatisticalTaiXiu(results: readonly TaiXiuResultHistoryEntry[]): void {
    this.popupStatisticalTaiXiu ??= this._keep(new TaiXiuStatisticsPopup(this));
    this.popupStatisticalTaiXiu.paserData(game().shownRounds(results));
    this.showPopup(this.popupStatisticalTaiXiu);
  }

  showPopupHistoryBetTaiXiuV2(bets: readonly TaiXiuBetHistoryEntry[]): void {
    this.popupHistoryBetTaiXiuV2 ??= this._keep(new TaiXiuHistoryPopup(this));
    this._raise(this.popupHistoryBetTaiXiuV2).show(game().shownRounds(bets));
  }

  /** Not called when other players come and go: that would take the list away from whoever reads it. */
  hidePopupHistoryBetTaiXiu(): void {
    if (this.popupHistoryBetTaiXiuV2?.visible) this.popupHistoryBetTaiXiuV2.hide();
  }

  hideAllPopupInGameTaiXiu(): void {
    for (const popup of this._own) if (popup?.visible) popup.hide();
  }

  /** The player may take longer than a round to choose a range. */
  protected override staysOpen(popup: Popup): boolean {
    return popup === this.popupChoiceBetRate;
  }

  override disposeInGame(): void {
    super.disposeInGame();
    this.disposePopupTaixui();
  }

  disposePopupTaixui(): void {
    for (const popup of this._own) if (popup && !popup.destroyed) popup.destroy({ children: true });
    this.popupHistoryBetTaiXiuV2 = this.popupUsersInBoardTaiXiu = undefined;
    this.popupStatisticalTaiXiu = this.popupChoiceBetRate = undefined;
  }
}
