import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { isUseRawSocketKey } from '../../core/utilities/settings.ts';
import type { Invitation, TableRules } from '../protocol/jsonBuilders.ts';
import { MessageHelper } from '../protocol/MessageHelper.ts';
import { RoomManager } from '../rooms/RoomManager.ts';
import type { OutgoingMessage } from '../sockets/Connection.ts';
import type { SocketController } from '../sockets/SocketController.ts';
import { UnansweredRequests } from './UnansweredRequests.ts';

/** Turns each request of the shell into a message for the server that answers it. */
export class RequestController extends UnansweredRequests {
  constructor(readonly socketController: SocketController) {
    super();
  }

  /** Where binary requests go; the fish game has a server of its own. */
  get defaultServerAndPortGame(): string {
    return AppInfo.socketConfig.socketKey;
  }

  connectToServerMaster(): void {
    this.socketController.initSocket(AppInfo.socketConfig.socketKey, isUseRawSocketKey(PreLoaderConfig.GameID), false);
  }

  connectToServerGame(key: string, isRaw = false, isKing = true): void {
    this.socketController.initSocket(key, isRaw, isKing);
    // A game's server answers the login, which follows by itself.
    this.socketController.expectMessage(key);
  }

  loginToServerMaster(): void {
    this._ask(MessageHelper.loginMasterMessage());
  }
  /** The fish server of a kind of room. */
  getServerGameInfo(roomKind?: number): void {
    this._ask(MessageHelper.getServerGameInfoMessage(roomKind));
  }
  getServerBossInfo(bossId?: number): void {
    this._ask(MessageHelper.getServerBossInfoMessage(bossId));
  }
  /** Keeps the connection alive. */
  checkSocket(): void {
    this._ask(MessageHelper.checkSocket());
  }
  getUserAvatar(): void {
    this._ask(MessageHelper.UpdateUserAvatar());
  }
  getUserCoin(): void {
    this._ask(MessageHelper.UpdateUserCoin());
    this.socketController.expectMessage(this.defaultServerAndPortGame);
  }
  getListMission(): void {
    this._ask(MessageHelper.getListMission());
  }
  getRewardMission(missionId: number): void {
    this._ask(MessageHelper.getRewardMission(missionId));
  }
  setLanguage(length: number, text: string): void {
    this._ask(MessageHelper.setLanguage(length, text));
  }
  setLanguageGame(length: number, text: string): void {
    this._ask(MessageHelper.setLanguageInGame(length, text));
  }
  userChatLobby(first: number, second: number, text: string): void {
    this._ask(MessageHelper.userChatLobby(first, second, text));
  }
  userSendResultTournament(userId: number, tournamentId: string, roomKind: number): void {
    this._ask(MessageHelper.userSendResultTournament(userId, tournamentId, roomKind));
  }
  sendUserIDLiveDefender(userId: number): void {
    this._ask(MessageHelper.sendUserIDLiveDefender(userId));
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
  sendUpdateListRoom(): void {
    this._askGame(MessageHelper.sendUpdateListRoom());
  }
  joinRoomMiniGame(roomId: number, position?: number): void {
    this._askGame(MessageHelper.joinRoomMiniGame(roomId, position));
  }
  sendSetBetRange(betRangeId: number): void {
    this._askGame(MessageHelper.sendSetBetRange(betRangeId));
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
  requestStartGame(bet: number, mark: number, timeOut: number, rules: string): void {
    this._askGame(MessageHelper.requestStartGame(bet, mark, timeOut, rules));
  }
  responseStartGame(answer: boolean): void {
    this._askGame(MessageHelper.responseStartGame(answer));
  }

  inviteJoinBoard(invitation: Invitation, table: TableRules): void {
    if (AppInfo.isMaintaining()) this._askGame(MessageHelper.inviteJoinBoard(invitation, table));
  }
  confirmInvite(answer: boolean, userId: number, position: number, table: TableRules): void {
    this._askGame(MessageHelper.confirmInvite(answer, userId, position, table));
  }

  sendExtCommandRequest(): void {
    this._askGame(MessageHelper.sendExtCommandRequest());
  }
  sendRewardJackpotRate(): void {
    this._askGame(MessageHelper.sendRewardJackpotRate());
  }
  sendGetTopWinJackpot(): void {
    this._askGame(MessageHelper.sendGetTopWinJackpot());
  }
  sendGetLobbyUsers(): void {
    this._askGame(MessageHelper.sendGetLobbyUsers());
  }
  sendKickBlackList(): void {
    this._askGame(MessageHelper.sendKickBlackList());
  }

  sendPlayEmotion(emotionName: string): void {
    this._askGame(MessageHelper.sendPlayEmotion(emotionName));
  }
  /** Messages are Base64 already. */
  sendTextChat(userId: number, nickName: string, message: string): void {
    this._askGame(MessageHelper.sendTextChat(userId, nickName, message));
  }
  sendTextChatAllRoom(nickName: string, message: string): void {
    this._askGame(MessageHelper.sendTextChatAllRoom(nickName, message));
  }

  private _ask(message: OutgoingMessage): void {
    this.socketController.sendMessage(message, this.defaultServerAndPortGame);
  }

  private _askGame(message: OutgoingMessage): void {
    this.socketController.sendMessage(message, AppInfo.GameInfo.serverAndPortMiniGame);
  }
}
