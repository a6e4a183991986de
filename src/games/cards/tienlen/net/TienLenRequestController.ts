import { CardSocketSender } from './CardSocketSender.ts';
import { TienLenMessageBuilder as builder } from './TienLenMessageBuilder.ts';
import { PATIENCE_IN_HAND } from './TienLenSilence.ts';

/** Every request of the card game. */
export class TienLenRequestController extends CardSocketSender {
  readonly joiningRoom = this._plays(builder.joiningRoom);
  readonly joiningRoomById = this._plays(builder.joiningRoomById);
  readonly sit = this._moves(builder.sit);
  readonly stand = this._moves(builder.stand);
  readonly createTable = this._plays(builder.createTable);
  readonly updateRoomLobby = this._sends(builder.updateRoomLobby);
  readonly lobbyUsers = this._sends(builder.lobbyUsers);
  readonly invite = this._sends(builder.invite);
  readonly inviteAnswer = this._sends(builder.inviteAnswer);
  readonly getUserInfo = this._sends(builder.getUserInfo);
  readonly sendChatEmoticon = this._sends(builder.sendChatEmoticon);
  readonly clearAccDev = this._sends(builder.clearAccDev);
  readonly jackpotWinRate = this._sends(builder.jackpotWinRate);
  readonly getTopJackpot = this._plays(builder.getTopJackpot);
  // Lost with their connection, these two are made again on the next one.
  readonly downCard = this._asks(builder.downCard, PATIENCE_IN_HAND, false);
  readonly pass = this._asks(builder.pass, PATIENCE_IN_HAND, false);
  readonly sendGetTopUserTour = this._plays(builder.sendGetTopUserTour);
  readonly sendGetInfoTour = this._sends(builder.sendGetInfoTour);
  readonly ping = this._sends(builder.ping);
}
