import type { Fields, Values } from '../../../../net/protocol/fields.ts';
import type { BinaryReader } from '../../../../net/protocol/tienlen/BinaryReader.ts';
import { JOIN_ACCEPTED, TienLenReplies as Replies } from '../../../../net/protocol/tienlen/messages.ts';
import { commandKey } from '../../../../net/protocol/tienlen/TienLenMessage.ts';
import type { TienLenMessage } from '../../../../net/protocol/tienlen/TienLenMessage.ts';
import { root } from '../game.ts';
import type { TienLenHandledController } from './TienLenHandledController.ts';
import type { TienLenReceiver } from './TienLenReceiveController.ts';

type Route = (reader: BinaryReader) => void;

const on = <F extends Fields>(
  message: TienLenMessage<F>,
  raise: (values: Values<F>, events: TienLenHandledController) => void,
): [string, Route] => [message.key, (reader) => raise(message.read(reader), root().handledController)];

const ROUTES = new Map<string, Route>([
  on(Replies.error, ({ text }, events) => events.showNotifyError(text)),
  on(Replies.rooms, ({ rooms }, { lobby }) => lobby?.addOrRemoveRooms(rooms)),
  on(Replies.updateRoom, ({ roomId, tables }, events) => events.updateRoomLobby(roomId, tables)),
  on(Replies.listTableById, ({ roomId, tables }) => root().lobbyScreen?.updateTableByListId(roomId, tables)),
  on(Replies.createTable, ({ tableId, position }, { lobby }) => lobby?.joinRoomAfterCreate(tableId, position)),
  on(Replies.joiningTable, ({ code, table }, events) => {
    if (code !== JOIN_ACCEPTED) events.joiningTableFailed(code);
    else if (table) events.joiningTable(table);
    else throw new RangeError('a seat without its table');
  }),
  on(Replies.otherUserJoin, ({ seated, ...user }, events) => events.otherUserJoiningTable(user, seated)),
  on(Replies.standUp, ({ userId }, events) => events.otherUserStand(userId)),

  on(Replies.lobbyUsers, ({ users }) => {
    root().onLobbyUsers();
    root().popupController.popupInvite.updateUsers(users);
  }),
  on(Replies.invite, (invitation) => root().popupController.showPopupInviteToPlayer(invitation)),
  on(Replies.inviteAnswer, ({ accepted, userId }, { table }) => table?.inviteAnswer(accepted, userId)),
  on(Replies.userInfo, (info) => root().popupController.updateInfoUser(info)),
  on(Replies.chat, ({ userId, code, targetUserId }, { table }) =>
    table?.displayController.showChatEmotion(userId, code, targetUserId),
  ),
  on(Replies.updateCoins, ({ userId, coins }) => root().updateCoins(userId, coins)),

  on(Replies.broadcast, ({ text, repeat }) => root().updateBroadCast(text, repeat)),
  on(Replies.loginOtherSession, () => root().showLoginOtherSession()),
  on(Replies.kickIdle, () => root().showIdleMaxTimeLobby()),

  on(Replies.jackpotInfo, ({ minBet, coins }, events) => events.updateCoinJackpot(minBet, coins)),
  on(Replies.jackpotWin, ({ userId, coins }, { table }) => table?.componentController.userWinJackpot(userId, coins)),
  on(Replies.jackpotWinRate, ({ rates }, { table }) =>
    table?.componentController.compoJackpot?.updateJackpotRate(rates),
  ),
  on(Replies.topJackpot, ({ entries }) => root().popupController.updateInfoTopJackpot(entries)),

  on(Replies.startGame, ({ milliseconds }, { table }) => table?.startGame(milliseconds)),
  on(Replies.dealCards, (deal, events) => events.dealCards(deal)),
  on(Replies.instantWin, ({ wins }, { table }) => table?.instantWin(wins)),
  on(Replies.downCards, (play, { table }) => table?.componentController.flow.downCards(play)),
  on(Replies.pass, (pass, events) => events.pass(pass)),
  on(Replies.errorCard, (_none, { table }) => table?.errorCard()),
  on(Replies.chop, (chop, { table }) => table?.componentController.xxx(chop)),
  on(Replies.finish, ({ playerNo, cards }, { table }) => table?.finishGame(playerNo, cards)),
  on(Replies.endGame, ({ results }, { table }) => table?.endGame(results)),
  on(Replies.levelUp, ({ level, coins }, { table }) => table?.componentController.levelUp(level, coins)),
  on(Replies.reconnect, (hand, events) => events.reconnect(hand)),

  on(Replies.joinOtherServer, ({ unread, address, secureAddress }) => root().joinTour(unread, address, secureAddress)),
  on(Replies.infoTour, (info) => root().lobbyScreen?.updateTour(info)),
  on(Replies.topUserTour, ({ round1, round2, round3 }) =>
    root().popupController.updatePopupTopUserRound(round1, round2, round3),
  ),
  on(Replies.rankRoundTour, ({ round, rank }, { lobby }) => lobby?.showRankTour(round, rank)),
]);

/** Turns each message into one event. A payload is read whole first, so a short message changes nothing. */
export class TienLenServerMessageParser implements TienLenReceiver {
  onMessage(main: number, sub: number, reader: BinaryReader): void {
    ROUTES.get(commandKey(main, sub))?.(reader);
  }
}
