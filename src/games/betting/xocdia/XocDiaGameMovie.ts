import type { Texture } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { readInteger } from '../../../net/protocol/betting.ts';
import type { BetRange } from '../../../net/protocol/betting.ts';
import { readSecondsLeft, readXocDiaEnd, XocDiaWireKeys as Key } from '../../../net/protocol/xocdia.ts';
import type { XocDiaBody } from '../../../net/protocol/xocdia.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { RoomManager } from '../../../net/rooms/RoomManager.ts';
import type { RoomUser } from '../../../net/rooms/RoomUser.ts';
import { globalListenerController } from '../../../popups/table/globalListenerController.ts';
import type { UserSeat } from '../../../popups/table/seat/UserSeat.ts';
import { isResult } from '../../../rules/betting/xocdia.ts';
import { BettingGameMovieBase } from '../framework/BettingGameMovieBase.ts';
import { isMe } from '../framework/room.ts';
import { XocDiaPopupController } from './popups/XocDiaPopupController.ts';
import { XocDiaRuleOptions } from './popups/XocDiaRuleOptions.ts';
import { XocDiaComponentController } from './XocDiaComponentController.ts';
import { XocDiaConstants as C } from './XocDiaConstants.ts';
import { XocDiaDisplayController } from './XocDiaDisplayController.ts';
import { XocDiaGameBoard } from './XocDiaGameBoard.ts';
import { XocDiaGameUser } from './XocDiaGameUser.ts';
import { XocDiaHeader } from './XocDiaHeader.ts';
import { XocDiaRequestController } from './XocDiaRequestController.ts';
import { XocDiaSoundController } from './XocDiaSoundController.ts';

/** Xoc Dia: four beads, red on one face and white on the other, are shaken under a bowl. */
export class XocDiaGameMovie extends BettingGameMovieBase {
  readonly miniGameButtonPlace = { x: 1215, y: 660 };

  readonly gameBoard = new XocDiaGameBoard();
  readonly gameUser = new XocDiaGameUser();
  readonly requestController = new XocDiaRequestController();
  readonly popupController = new XocDiaPopupController(this.layerPopup);
  readonly displayController = new XocDiaDisplayController();
  readonly componentController = new XocDiaComponentController();
  readonly soundController = new XocDiaSoundController();

  /** The end string has come, and its amounts wait for the end of the chip flights. */
  isReceiveMoreInfo = false;
  private readonly _header = this.layerBackground.addChild(new XocDiaHeader());
  protected readonly background: Texture = texture('AtlasBackGround', 'BackGround');

  constructor() {
    super();
    AppInfo.minBet = PreLoaderConfig.BetRateMoney ?? 0;
  }

  protected override build(): void {
    super.build();
    this.updateBetCoin();
    this.setGameConfig();
  }

  // A match

  processGameDataForViewer(snapshot: XocDiaBody): void {
    const { gameBoard: board, displayController: display, componentController: components } = this;
    board.readSnapshot(snapshot);
    board.minBetCoinRoom = this.offerRanges(snapshot)?.brmc ?? board.minBetCoinRoom;
    this.useMinBet(board.betMin);
    components.compoBetCoin.setDefaultBet();
    this.updateMatchId(AppInfo.getMatchId());
    if (AppInfo.betTime > 0) this.updateTimeBet(AppInfo.betTime);
    this._drawPastResults(snapshot[Key.LIST_RESULT_MATCH]);
    const digest = snapshot[Key.MD5_RESULT];
    if (digest) display.setTextMD5(digest, '');
    if (board.gameState === C.TIME_BET_MORE) display.containerBoard.markSold(board.lockDoor);
    const seconds = readSecondsLeft(snapshot);
    if (seconds > 0 && board.gameState !== C.BAN_CUA) components.compoCountDownTimer.show(seconds);
    display.showHieuUngChu(C.HU_TEXT_DOIVANMOI);
    components.hieuUngXocDia.cancelEffect();
    components.hieuUngXocDia.reset();
    this.updatePosition(RoomManager.roomOwner?.getPlayerList() ?? [], true);
    this._placeStandingBets(snapshot);
    this._readRejoin(snapshot);
  }

  override updateInterfaceWhenEndMatchAndGetResultString(_resultData: unknown, moreInfo: string): string {
    if (!moreInfo) return '';
    const { gameBoard: board } = this;
    const { records, recordsText, result, matchId } = readXocDiaEnd(moreInfo);
    const chips = this.componentController.compoPhinhAnimation;
    const mine = records.find(({ userId }) => isMe(userId));
    board.currentMoreInfo = recordsText;
    if (isResult(result)) board.currentResult = result;
    if (mine) board.addToHistory(mine, matchId, result);
    chips.listResult.push(...records.map(({ userId, net }): [number, number] => [userId, net]));
    // The amounts rise after the later of this string and the chip flights.
    this.isReceiveMoreInfo = !chips.isPlayEffectCoinFy;
    if (chips.isPlayEffectCoinFy) chips.onCompleteEffectUserWinGold();
    chips.isPlayEffectCoinFy = false;
    return '';
  }

  override showRanges(ranges: readonly BetRange[]): void {
    this.popupController.showPopupPopupChoiceBetRate(ranges);
  }

  /** Only the configuration can keep the choice closed. */
  protected override get asksForRange(): boolean {
    return PreLoaderConfig.ShowPopupBetRate ?? true;
  }

  /** The chips, and the header's minimum, follow the minimum bet. */
  useMinBet(minBet: number): void {
    AppInfo.minBet = minBet;
    this.updateBetCoin();
    this.displayController.containerBoard.setInfoBoard();
    this.componentController.compoBetCoin.processListDefine(minBet);
  }

  clearUI(): void {
    if (!this.isDisposed) this.clearRound();
  }

  protected resetRound(): void {
    this.gameBoard.resetData();
    this.gameUser.resetData();
    this.displayController.clearUI();
    this.popupController.closeBetAllQuestion();
    this.isReceiveMoreInfo = false;
  }

  private _drawPastResults(text: string): void {
    const { compoResult } = this.displayController.containerResult;
    compoResult.clearAllResult();
    compoResult._resultTypeHistory.drawListResult(text.split(',').map(readInteger).filter(isResult));
  }

  private _placeStandingBets(snapshot: XocDiaBody): void {
    const { compoPhinhAnimation: chips, compoOwnerInfo: panel } = this.componentController;
    for (const { userId, betId, coin } of snapshot[Key.CUOC_INFO]) {
      if (isMe(userId)) this.gameBoard.tienDaDat += coin;
      chips.movePhinh(betId, coin, isMe(userId), userId);
    }
    panel.resetCoinBetWin();
    panel.updateCoinOwner(AppInfo.MyInfo.userID);
  }

  private _readRejoin(snapshot: XocDiaBody): void {
    const { gameUser: user } = this;
    user.remainItem = snapshot[Key.REMAIN_GIFTITEM];
    user.isUserLeaveRejoinRoom = snapshot[Key.IS_LEAVE];
    if (user.isUserLeaveRejoinRoom) this.popupController.showRejoinNotice(snapshot[Key.TIME_WAIT_TO_NEW_MATCH]);
    else user.haveBetCurrentMatch = false;
  }

  // Seats

  updatePosition(players: RoomUser[], _rebuild?: boolean): void {
    players.sort(this.sortListUserByCoin);
    this.componentController.containerUser.seatAll(players);
    this.displayController.containerBoard.setRule(AppInfo.rules);
    this.displayController.showBanker();
    // A filled seat has the room's balance, which during a reveal would give the result away.
    for (const player of players) this._showSeatBalance(player);
    this.gameBoard.checkFirstTimeJoinGame = false;
    this.updateTotalOnline();
  }

  /** `minusOne` is for a user who is leaving but still in the room's list. */
  updateTotalOnline(minusOne = false): void {
    const players = RoomManager.roomOwner?.getPlayerList().length ?? 0;
    this.displayController.btnUserList.setUserQuantity(players - Number(minusOne));
  }

  addUserSit(userId: number): void {
    const user = AppInfo.getUser(userId);
    if (!user) return;
    this.updateTotalOnline();
    if (!this.seatOf(userId)) this.componentController.containerUser.addCompoUserInfoPlay(user);
  }

  override userLeaveGame(userId: number): void {
    const { containerUser } = this.componentController;
    containerUser.removeCompoUserInfoPlayByIndex(containerUser.findIndexUserInfoPlayByUserID(userId));
    this.updateTotalOnline(true);
  }

  seatOf(userId: number): UserSeat | undefined {
    return this.componentController.containerUser.seatOf(userId);
  }

  /** Only the player's own seat changes. */
  updateAvatar(_userId: number, avatar: string): void {
    this.componentController.containerUser.updateAvatar(this.seatOf(AppInfo.MyInfo.userID), avatar);
  }

  protected showBalance(user: RoomUser): void {
    this._showSeatBalance(user);
    if (isMe(user.id)) this.componentController.compoOwnerInfo.setValueMyCoin(this.shownBalanceOf(user));
  }

  private _showSeatBalance(user: RoomUser): void {
    const { containerUser, containerOwner } = this.componentController;
    const coin = this.shownBalanceOf(user);
    containerUser.updateUserInfo(user.id, coin);
    containerOwner.showCoinOf(user.id, coin);
  }

  // Header

  override updateMatchId(matchId: number): void {
    this._header.matchId = matchId;
  }

  updateTimeBet(seconds: number): void {
    this._header.bettingSeconds = seconds;
    this.updateBetCoin();
  }

  updateBetCoin(): void {
    this._header.minBet = AppInfo.minBet;
  }

  // Requests of the shell

  setGameConfig(_config?: unknown): void {
    const options = new XocDiaRuleOptions(this.popupController);
    options.init();
    this.componentController.compoLuatXocDia?.dispose();
    this.componentController.compoLuatXocDia = this.popupController.ruleOptions = options;
    globalListenerController.setGameRule({ luatgame: options });
  }

  /** The other names, those for music among them, ask for nothing that this room has. */
  handleUnknownObject(name: string, _value?: unknown): void {
    const { componentController: components, displayController: display } = this;
    if (name === 'CompoDialogPosition') components.compoLuatXocDia?.fitBetDialog();
    if (name === 'CompoSettingPosition') components.compoLuatXocDia?.fitRoomSettings();
    if (name !== 'goToGameScreen') return;
    this.updateMatchId(AppInfo.getMatchId());
    display.containerBoard.setInfoBoard();
    components.containerBoardInfo.show();
  }
}
