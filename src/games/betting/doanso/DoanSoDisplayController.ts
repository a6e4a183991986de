import { AppInfo } from '../../../core/AppInfo.ts';
import type { RoomUser } from '../../../net/rooms/RoomUser.ts';
import type { ScenePart } from '../../shared/GameMovieBase.ts';
import { DoanSoConstants as C } from './DoanSoConstants.ts';
import { components, game } from './game.ts';
import { DoanSoUserListButton } from './panels/buttons.ts';

const USER_LIST_BUTTON = { x: 81, y: 60 };

/** What changes several components at once: the phases of a round and the clean-up between rounds. */
export class DoanSoDisplayController implements ScenePart {
  btnUserList!: DoanSoUserListButton;

  initInGame(): void {
    this.btnUserList = game().layerComponent.addChildAt(new DoanSoUserListButton(), 0);
    this.btnUserList.position.copyFrom(USER_LIST_BUTTON);
  }

  disposeInGame(): void {
    this.btnUserList?.dispose();
  }

  /** `users` take the seats in this order. */
  updatePosition(users: readonly RoomUser[]): void {
    components().containerUser.seatAll(users);
    this.setInfoBoard();
  }

  setInfoBoard(): void {
    components().containerBoard.setInfoBoard();
  }

  updatePositionPopupSetting(): void {
    if (!Number.isFinite(AppInfo.maxBet)) AppInfo.maxBet = 0;
    game().popupController.popupBetDialog.maxBet = AppInfo.maxBet;
  }

  /**
   * Whether a bet of this many server coins may be sent now; always true without a kind or an amount. The listed
   * numbers are dropped.
   */
  vatlidateUserBet(kind?: number, numbers: readonly number[] = [], coin: number | null = null): boolean {
    this.dropNumbers(numbers);
    if (kind === undefined || coin === null) return true;
    return Math.trunc(coin) > 0 && game().gameBoard.isStartGame;
  }

  /** Takes the frame off the cells that hold no stake of the player's. */
  dropNumbers(numbers: readonly number[]): void {
    for (const number of numbers) components().containerBoard.getBetBoxById(number)?.removeHighlightWithoutStake();
  }

  /** Forgets an unfinished bet on several numbers. */
  dropPicks(): void {
    this.dropNumbers(game().gameBoard.listCurrentBetID.splice(0));
  }

  showBetting(seconds: number): void {
    components().compoCountDownTimer.show(seconds);
    this.showHieuUngChu(C.HU_TEXT_DATCUOC);
  }

  showWaiting(seconds: number): void {
    game().gameBoard.waitingStartGame = Math.max(0, Math.ceil(seconds));
    this.showHieuUngChu(C.HU_TEXT_NGUNGNHANCUOC);
  }

  showHieuUngChu(id: number): void {
    const { hieuUngChu: banner } = components();
    if (id === C.HU_TEXT_XOCDIA) banner.xocDiaText();
    else if (id === C.HU_TEXT_NGUNGNHANCUOC) banner.ngungNhanCuocText();
    else if (id === C.HU_TEXT_MODIA) banner.moDiaText();
    else if (id === C.HU_TEXT_TRACUOC) banner.traCuocText();
    else if (id === C.HU_TEXT_DOIVANMOI) banner.showWaitingStartGame();
    else banner.run();
  }

  visibleMaskForEffect(visible: boolean): void {
    components().maskForEffect.visible = visible;
  }

  setTextMD5(digest: string, key: string): void {
    components().containerBoardInfo.setTextMD5(digest);
    components().containerBoardInfo.setTextMD5Key(key);
  }

  playEffectShowResult(): void {
    components().containerBoard.endPress();
    components().compoCountDownTimer.hide();
    components().compoPhinhAnimation.handleResultEffect(game().gameBoard.currentResult);
  }

  clearUI(): void {
    const parts = components();
    parts.compoPhinhAnimation.reset();
    parts.containerBoard.reset();
    parts.compoBetInfo.clearUI();
    parts.compoCountDownTimer.hide();
    parts.compoBall.cancelDraw();
    parts.compoBall.hideItemBall();
    parts.compoEffectCoinTextFly.hide();
    parts.compoOwnerInfo.resetCoinBetWin();
    this.visibleMaskForEffect(false);
    parts.containerBoardInfo.reset();
  }
}
