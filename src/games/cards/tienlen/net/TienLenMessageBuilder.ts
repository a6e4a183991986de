import { BinaryWriter } from '../../../../net/protocol/tienlen/BinaryWriter.ts';
import { PING, TienLenRequests as Requests } from '../../../../net/protocol/tienlen/messages.ts';
import { myUserId } from '../game.ts';

export const TienLenMessageBuilder = {
  /** Without a table id the server picks a table of that kind and bet. */
  joiningRoom: (kind: number, bet: number, tableId?: number, position = 0) =>
    Requests.joiningRoom.encode({ kind, bet, seat: tableId === undefined ? undefined : { tableId, position } }),
  joiningRoomById: (tableId: number, bet: number, kind: number) =>
    Requests.joiningRoomById.encode({ tableId, bet, kind }),
  sit: (position: number) => Requests.sit.encode({ position }),
  stand: (leave: boolean) => Requests.stand.encode({ leave }),
  createTable: (bet: number, kind: number, turnMilliseconds: number, roomId: number) =>
    Requests.createTable.encode({ bet, kind, turnMilliseconds, roomId }),
  updateRoomLobby: (roomId: number) => Requests.updateRoomLobby.encode({ roomId }),

  lobbyUsers: () => Requests.lobbyUsers.encode({}),
  invite: (userId: number) => Requests.invite.encode({ userId }),
  inviteAnswer: (accept: boolean, userId: number) => Requests.inviteAnswer.encode({ accept, userId }),
  getUserInfo: (userId: number) => Requests.getUserInfo.encode({ userId }),
  sendChatEmoticon: (code: number, targetUserId: number) => Requests.sendChatEmoticon.encode({ code, targetUserId }),
  clearAccDev: () => Requests.clearAccDev.encode({ userId: myUserId() }),

  jackpotWinRate: () => Requests.jackpotWinRate.encode({}),
  getTopJackpot: () => Requests.getTopJackpot.encode({}),

  downCard: (cards: readonly number[]) => Requests.downCard.encode({ cards }),
  pass: () => Requests.pass.encode({}),

  sendGetTopUserTour: () => Requests.sendGetTopUserTour.encode({}),
  sendGetInfoTour: () => Requests.sendGetInfoTour.encode({}),

  ping: (): DataView => {
    const writer = new BinaryWriter(4);
    writer.writeInt32(PING);
    return writer.dataview;
  },
};
