import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import type { CommandContent } from '../../../../net/game/KingReceiveController.ts';
import type { BetRange, ListedUser } from '../../../../net/protocol/betting.ts';
import type { PopupBetDialog } from '../../../../popups/table/PopupBetDialog.ts';
import { coinText } from '../../framework/amounts.ts';
import { BettingPopupsBase } from '../../framework/BettingPopupsBase.ts';
import { BetRangePopup } from '../../framework/popups/BetRangePopup.ts';
import { game } from '../game.ts';
import type { HistoryEntry } from '../XocDiaGameBoard.ts';
import { RoomUsersPopup } from './RoomUsersPopup.ts';
import { XocDiaHistoryPopup } from './XocDiaHistoryPopup.ts';
import type { XocDiaRuleOptions } from './XocDiaRuleOptions.ts';
import { XocDiaTopPlayersPopup } from './XocDiaTopPlayersPopup.ts';

/** The room's popups. Each is made when it is first shown. */
export class XocDiaPopupController extends BettingPopupsBase {
  ruleOptions?: XocDiaRuleOptions;
  private _users?: RoomUsersPopup;
  private _history?: XocDiaHistoryPopup;
  private _ranges?: BetRangePopup;
  private _topPlayers?: XocDiaTopPlayersPopup;

  override get popupBetDialog(): PopupBetDialog {
    const dialog = super.popupBetDialog;
    if (dialog.compoLuatGame !== this.ruleOptions) dialog.compoLuatGame = this.ruleOptions;
    return dialog;
  }

  showPopupListUserInBoard_XocDia(message?: CommandContent): void {
    this._users ??= this._keep(new RoomUsersPopup(this));
    this._raise(this._users).show(game().readListedUsers(message));
  }

  showPopupHistory_XocDia(history?: readonly HistoryEntry[]): void {
    this._history ??= this._keep(new XocDiaHistoryPopup(this));
    this._raise(this._history).show(game().shownRounds(history));
  }

  showPopupPopupChoiceBetRate(ranges: readonly BetRange[]): void {
    const onConfirm = ({ brmc, brxc }: BetRange): void => {
      game().gameBoard.setMaxBet(brxc);
      game().gameBoard.minBetCoinRoom = brmc;
    };
    this._ranges ??= this._keep(new BetRangePopup(this, onConfirm));
    this._raise(this._ranges).show(ranges);
  }

  showPopupVuaXocDia(players: readonly ListedUser[], endTime: string): void {
    this._topPlayers ??= this._keep(new XocDiaTopPlayersPopup(this));
    this._topPlayers.ShowWithData(players, endTime);
    this.showPopup(this._topPlayers);
  }

  /** Not every server tells the time, and the phase banner asks to wait too. */
  showRejoinNotice(seconds: string): void {
    if (!seconds) return;
    const text = messageText('txtWaitForNewMatch', 'Vui lòng đợi {0}s để bắt đầu ván mới');
    this.showUntilNextRound(StringUtils.formatString(text, seconds));
  }

  /** `onAgree` runs at most once, and never after `closeBetAllQuestion`. */
  askBetAll(stake: number, onAgree: () => void): void {
    const { currency = '' } = PreLoaderConfig;
    const question = StringUtils.formatString(messageText('CoinBetAll'), currency, coinText(stake), currency);
    this.showPopupNotifyWithBtnAgreeAndDisagree(question, () => {
      if (this.closeBetAllQuestion()) onAgree();
    });
    this.markPassing('betAll');
  }

  /** False when the question wasn't open. */
  closeBetAllQuestion(): boolean {
    return this.closePassing('betAll');
  }
}
