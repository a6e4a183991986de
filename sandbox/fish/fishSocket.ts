import { FishKeys } from '../../src/net/protocol/fish/FishKeys.ts';
import { RoomReplies } from '../../src/net/protocol/fish/roomReplies.ts';
import { FishRequests } from '../../src/net/protocol/fishRequests.ts';
import { MasterRequests } from '../../src/net/protocol/masterMessages.ts';
import { RequestKeys } from '../../src/net/protocol/RequestKeys.ts';
import { serverSeat } from '../../src/rules/fish/seats.ts';
import { BinaryPeer } from '../master/BinaryPeer.ts';
import { digestOf } from '../master/masterSocket.ts';
import type { Portal } from '../Portal.ts';
import type { SocketService } from '../sockets/SocketService.ts';
import { FishPlayer } from './FishPlayer.ts';
import { findTable, smallestBalance } from './fishTables.ts';
import type { FishTable } from './FishTable.ts';

const { NOT_ENOUGHT_COIN, ERR_GP_ERROR_ROOM_FUIL } = RequestKeys.LoginGame.HandleCode;
const { ERR_GR_SIT_SUCCESS } = FishKeys.UserActionInfo.HandleCode;

/** A fish room. Nothing but the login is answered to somebody who isn't in. */
export const fishSocket: SocketService = (socket, portal) => {
  const peer = new BinaryPeer('fish', socket, portal);

  peer.on(MasterRequests.fishLogin, ({ nameId, userId, digest }) => {
    const account = portal.players.get(userId);
    const table = findTable(portal, nameId);
    const seat = table?.freeSeat();
    if (!account || !table || digest !== digestOf(account)) {
      peer.send(RoomReplies.loginRefused, {}, 1);
    } else if (portal.outcomes.take('refuse fish') || portal.wallet.balance(userId) < smallestBalance(nameId)) {
      peer.send(RoomReplies.loginRefused, {}, NOT_ENOUGHT_COIN);
    } else if (seat === undefined) {
      peer.send(RoomReplies.loginRefused, {}, ERR_GP_ERROR_ROOM_FUIL);
    } else {
      const player = new FishPlayer(portal, account, peer, seat);
      answer(peer, portal, table, player);
      table.enter(player);
      socket.once('close', () => table.leave(player));
    }
  });
};

/** Each matter of the game has its own answers. */
function answer(peer: BinaryPeer, _portal: Portal, table: FishTable, player: FishPlayer): void {
  peer.on(FishRequests.startGame, () => {});
  peer.on(FishRequests.getSkillList, () => {});
  peer.on(FishRequests.userUp, () => {
    const place = { lock: 0, deskNO: table.desk, deskStation: serverSeat(player.seat), userState: 0, isDeskOwner: 0 };
    player.tell(RoomReplies.userUp, { userID: player.id, ...place }, ERR_GR_SIT_SUCCESS);
    table.leave(player);
  });
  peer.on(FishRequests.userFire, ({ gunType, angle, power, lockedFish, bulletId }) => {
    player.stakes.set(bulletId, power);
    table.showShot(player, { gunType, bulletId, angle, power, lockedFish, money: player.coinsInHand });
  });
  peer.on(FishRequests.catchFish, ({ fishId, bulletId, power }) => {
    if (!player.charge(bulletId)) return;
    const fish = table.sea.get(fishId);
    const won = fish && table.sea.hit(fish, power);
    if (won === undefined) return;
    player.pay(won);
    table.showCatch(player, fishId, won);
  });
}
