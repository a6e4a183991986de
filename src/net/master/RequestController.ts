import { AppInfo } from '../../core/AppInfo.ts';
import { isUseRawSocketKey } from '../../core/utilities/settings.ts';
import type { Invitation, TableRules } from '../protocol/jsonBuilders.ts';
import { MessageHelper } from '../protocol/MessageHelper.ts';
import { RoomManager } from '../rooms/RoomManager.ts';
import type { OutgoingMessage } from '../sockets/Connection.ts';
import type { SocketController } from '../sockets/SocketController.ts';
import { NewsAge } from './NewsAge.ts';
import { UnansweredRequests } from './UnansweredRequests.ts';

/** Turns each request of the shell into a message for the server that answers it. */
export class RequestController extends UnansweredRequests {
  readonly loginToServerMaster = this.asks(MessageHelper.loginMasterMessage);
  /** The fish server of a kind of room. */
  readonly getServerGameInfo = this.asks(MessageHelper.getServerGameInfoMessage);
  readonly getServerBossInfo = this.asks(MessageHelper.getServerBossInfoMessage);
  /** Keeps the connection alive. */
  readonly checkSocket = this.asks(MessageHelper.checkSocket);
  readonly getUserAvatar = this.asks(MessageHelper.UpdateUserAvatar);
  readonly getListMission = this.asks(MessageHelper.getListMission);
  readonly getRewardMission = this.asks(MessageHelper.getRewardMission);
  readonly setLanguage = this.asks(MessageHelper.setLanguage);
  readonly setLanguageGame = this.asks(MessageHelper.setLanguageInGame);
  readonly userChatLobby = this.asks(MessageHelper.userChatLobby);
  readonly userSendResultTournament = this.asks(MessageHelper.userSendResultTournament);
  readonly sendUserIDLiveDefender = this.asks(MessageHelper.sendUserIDLiveDefender);

  readonly sendUpdateListRoom = this._asksGame(MessageHelper.sendUpdateListRoom);
  readonly joinRoomMiniGame = this._asksGame(MessageHelper.joinRoomMiniGame);
  readonly sendSetBetRange = this._asksGame(MessageHelper.sendSetBetRange);
  readonly requestStartGame = this._asksGame(MessageHelper.requestStartGame);
  readonly responseStartGame = this._asksGame(MessageHelper.responseStartGame);
  readonly confirmInvite = this._asksGame(MessageHelper.confirmInvite);
  readonly sendExtCommandRequest = this._asksGame(MessageHelper.sendExtCommandRequest);
  readonly sendRewardJackpotRate = this._asksGame(MessageHelper.sendRewardJackpotRate);
  readonly sendGetTopWinJackpot = this._asksGame(MessageHelper.sendGetTopWinJackpot);
  readonly sendGetLobbyUsers = this._asksGame(MessageHelper.sendGetLobbyUsers);
  readonly sendKickBlackList = this._asksGame(MessageHelper.sendKickBlackList);
  readonly sendPlayEmotion = this._asksGame(MessageHelper.sendPlayEmotion);
  /** Messages are Base64 already. */
  readonly sendTextChat = this._asksGame(MessageHelper.sendTextChat);
  readonly sendTextChatAllRoom = this._asksGame(MessageHelper.sendTextChatAllRoom);

  /** How old the balances are that the master server tells. */
  readonly newsAge = new NewsAge();

  constructor(readonly socketController: SocketController) {
    super();
  }

  /** Where binary requests go; the fish game has a server of its own. */
  get defaultServerAndPortGame(): string {
    return AppInfo.socketConfig.socketKey;
  }

  connectToServerMaster(): void {
    this.socketController.initSocket(AppInfo.socketConfig.socketKey, isUseRawSocketKey(AppInfo.gameID), false);
    this.socketController.watch(AppInfo.socketConfig.socketKey).expectLogin();
  }
  connectToServerGame(key: string, isRaw = false, isKing = true, longestLogin?: number): void {
    this.socketController.initSocket(key, isRaw, isKing);
    this.socketController.watch(key).expectLogin(longestLogin);
  }

  /** `patience` is how many seconds the answer may take at least. */
  getUserCoin(patience?: number): void {
    if (this.newsAge.isLoggingIn) return;
    this.newsAge.onQuestion();
    this.socketController.sendMessage(MessageHelper.UpdateUserCoin(), this.defaultServerAndPortGame);
    this.socketController.watch(this.defaultServerAndPortGame).ask(patience);
  }
  iniciarJuegoMessage(): void {
    this.socketController.sendMessage(MessageHelper.iniciarJuegoMessage(), AppInfo.GameInfo.serverAndPort);
  }

  loginToServerMiniGame(gameId: number, key: string, token?: string): void {
    this.socketController.sendMessage(MessageHelper.loginToServerMiniGame(gameId, token), key);
  }
  joinLobby(): void {
    this._askGame(MessageHelper.joinLobby(RoomManager.roomOwner?.groupId));
  }
  /** The room where a game begins can't be locked. */
  getLockBoard(): void {
    if (RoomManager.roomOwner?.isDefault === false) this._askGame(MessageHelper.getLockBoard());
  }
  createRoom(table: TableRules, maxPlayer: number): void {
    if (AppInfo.isMaintaining()) this._askGame(MessageHelper.createRoom(table, maxPlayer));
  }
  sendAutoJoin(): void {
    if (AppInfo.isMaintaining()) this._askGame(MessageHelper.sendAutoJoin());
  }
  inviteJoinBoard(invitation: Invitation, table: TableRules): void {
    if (AppInfo.isMaintaining()) this._askGame(MessageHelper.inviteJoinBoard(invitation, table));
  }

  /** An operation that sends this message. */
  protected asks<A extends unknown[]>(build: (...args: A) => OutgoingMessage): (...args: A) => void {
    return (...args) => this.socketController.sendMessage(build(...args), this.defaultServerAndPortGame);
  }

  private _asksGame<A extends unknown[]>(build: (...args: A) => OutgoingMessage): (...args: A) => void {
    return (...args) => this._askGame(build(...args));
  }

  private _askGame(message: OutgoingMessage): void {
    this.socketController.sendMessage(message, AppInfo.GameInfo.serverAndPortMiniGame);
  }
}
