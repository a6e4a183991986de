import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { stringText } from '../../../../core/texts.ts';
import { isSoloKind, TienLenJoinFailCode } from '../../../../net/protocol/tienlen/constants.ts';
import type * as Wire from '../../../../net/protocol/tienlen/messages.ts';
import { ClientWebHelper } from '../../../../portal/ClientWebHelper.ts';
import type { Cards } from '../../../../rules/cards/tienlen/shapes.ts';
import { myUserId } from '../game.ts';
import type { TienLenLobbyScreen } from '../lobby/TienLenLobbyScreen.ts';
import { SOLO_POSITION } from '../seats/places.ts';
import type { TienLenGameMovie } from '../table/TienLenGameMovie.ts';
import type { TienLenScreen } from '../TienLenScreen.ts';

type TourList = readonly Wire.TienLenTourUser[] | undefined;

function orDropped<T>(screen: T | undefined, name: string): T | undefined {
  if (!screen) console.warn(`Tien Len: dropped an event that came without its ${name}`);
  return screen;
}

/** The two players of a solo table always face each other. A viewer sees the first one at the bottom. */
function faceEachOther(users: readonly Wire.TienLenSeatUser[]): Wire.TienLenSeatUser[] {
  const near = users.find(({ userId }) => userId === myUserId()) ?? users[0];
  return users.map((user) => ({ ...user, position: user === near ? SOLO_POSITION.near : SOLO_POSITION.far }));
}

/** Takes each decoded event of the server to the lobby, the table, the popups or the root. */
export class TienLenHandledController {
  constructor(private readonly _screen: TienLenScreen) {}

  private get _lobby(): TienLenLobbyScreen | undefined {
    return orDropped(this._screen.lobbyScreen, 'lobby');
  }

  private get _table(): TienLenGameMovie | undefined {
    return orDropped(this._screen.isGame() ? this._screen.gameScreen?.game : undefined, 'table');
  }

  // Lobby and seats

  addOrRemoveRooms(rooms: readonly Wire.TienLenRoomInfo[]): void {
    this._lobby?.addOrRemoveRooms(rooms);
  }

  updateRoomLobby(roomId: number, tables: readonly Wire.TienLenTableInfo[]): void {
    this._lobby?.updateRoomLobby(roomId, tables);
  }

  updateTableByListId(roomId: number, tables: readonly Wire.TienLenTableInfo[]): void {
    this._screen.lobbyScreen?.updateTableByListId(roomId, tables);
  }

  joinRoomAfterCreate(tableId: number, position: number): void {
    this._lobby?.joinRoomAfterCreate(tableId, position);
  }

  joiningTable(joined: Wire.TienLenJoinedTable): void {
    const users = joined.users.map((user) => this._withTourAvatar(user));
    const isShown = this._screen.isGame();
    const { game } = this._screen.showGame();
    if (isShown) {
      game.reset();
      game.displayController.sendPing();
    }
    game.joiningTable({ ...joined, users: isSoloKind(joined.kind) ? faceEachOther(users) : users });
  }

  joiningTableFailed(code: number): void {
    const popups = this._screen.popupController;
    if (code !== TienLenJoinFailCode.NOT_ENOUGH_COINS) popups.showPopupNotify(stringText('UnAutoJoinMessage'));
    else {
      const deposit = (): void => ClientWebHelper.showDepositBrisaInGame();
      popups.showPopupNotifyWithBtnConfirm(stringText('CannotSitDownMessage'), deposit);
    }
  }

  otherUserJoiningTable(user: Wire.TienLenSeatUser, seated: boolean): void {
    if (seated) this._table?.componentController.addUserSit(this._withTourAvatar(user));
  }

  otherUserStand(userId: number): void {
    if (userId === myUserId()) this._screen.showLobby();
    else this._table?.componentController.removeUserSit(userId);
  }

  // Other players

  lobbyUsers(users: readonly Wire.TienLenLobbyUser[]): void {
    this._screen.popupController.popupInvite.updateUsers(users);
  }

  inviteUser(invitation: Wire.TienLenInvitation): void {
    this._screen.popupController.showPopupInviteToPlayer(invitation);
  }

  inviteAnswer(accepted: boolean, userId: number): void {
    this._table?.inviteAnswer(accepted, userId);
  }

  updateInfoUser(info: Wire.TienLenUserInfo): void {
    this._screen.popupController.updateInfoUser(info);
  }

  showChatEmotion(fromUserId: number, code: number, toUserId: number): void {
    this._table?.displayController.showChatEmotion(fromUserId, code, toUserId);
  }

  showNotifyError(text: string): void {
    this._screen.popupController.showPopupNotify(text);
  }

  // Coins

  updateCoins(userId: number, coins: number): void {
    this._screen.updateCoins(userId, coins);
  }

  updateCoinJackpot(minBet: number, coins: number): void {
    if (this._screen.isLobby()) this._lobby?.updateCoinJackpot(minBet, coins);
    else this._table?.updateCoinJackpot(minBet, coins);
  }

  updateJackpotWinRate(rates: readonly Wire.TienLenJackpotRate[]): void {
    this._table?.componentController.compoJackpot?.updateJackpotRate(rates);
  }

  userWinJackpot(userId: number, coins: number): void {
    this._table?.componentController.userWinJackpot(userId, coins);
  }

  updateInfoTopJackpot(list: readonly Wire.TienLenTopJackpotEntry[]): void {
    this._screen.popupController.updateInfoTopJackpot(list);
  }

  levelUp(level: number, coins: number): void {
    this._table?.levelUp(level, coins);
  }

  // The hand

  startGame(milliseconds: number): void {
    this._table?.startGame(milliseconds);
  }

  dealCards(deal: Wire.TienLenDeal): void {
    this._table?.dealCards({ ...deal, players: deal.players.map((user) => this._withTourAvatar(user)) });
  }

  instantWin(wins: readonly Wire.TienLenInstantWin[]): void {
    this._table?.instantWin(wins);
  }

  downCards(play: Wire.TienLenPlay): void {
    this._table?.componentController.flow.downCards(play);
  }

  pass(pass: Wire.TienLenPass): void {
    const table = this._table;
    if (!table) return;
    table.pass(pass);
    this._screen.soundController.playSoundBoQua();
  }

  errorCard(): void {
    this._table?.errorCard();
  }

  /** The coins of a chop. */
  xxx(chop: Wire.TienLenChop): void {
    this._table?.componentController.xxx(chop);
  }

  finishGame(playerNo: number, cards: Cards): void {
    this._table?.finishGame(playerNo, cards);
  }

  endGame(results: readonly Wire.TienLenGameResult[]): void {
    this._table?.endGame(results);
  }

  reconnect(hand: Wire.TienLenRunningHand): void {
    this._table?.reconnect({ ...hand, players: hand.players.map((user) => this._withTourAvatar(user)) });
  }

  // The tournament

  joinOtherSever(unread: number, address: string, secureAddress: string): void {
    this._screen.joinTour(unread, address, secureAddress);
  }

  updateTableTour(info: Wire.TienLenTourInfo): void {
    this._screen.lobbyScreen?.updateTour(info);
  }

  updatePopupTopUserRound(round1: TourList, round2: TourList, round3: TourList): void {
    this._screen.popupController.updatePopupTopUserRound(round1, round2, round3);
  }

  showRankTour(round: number, rank: number): void {
    this._lobby?.showRankTour(round, rank);
  }

  /** All players of a tournament show the default avatar. */
  private _withTourAvatar<User extends Wire.TienLenSeatUser>(user: User): User {
    return this._screen.isTour ? { ...user, avatar: PreLoaderConfig.PathToDefaultAvatar } : user;
  }
}
