import { MasterReplies, MasterRequests } from '../../src/net/protocol/masterMessages.ts';
import { RequestKeys } from '../../src/net/protocol/RequestKeys.ts';
import type { Player } from '../Players.ts';
import type { Portal } from '../Portal.ts';
import type { SocketService } from '../sockets/SocketService.ts';
import { BinaryPeer } from './BinaryPeer.ts';
import { fishServer } from './fishServer.ts';
import { enter, leave } from './signedIn.ts';
import { Tournament } from './Tournament.ts';

const { ERR_GP_ERROR_OTHER_SESSION } = RequestKeys.LoginMaster.HandleCode;
const { ERR_GP_LIST_FINISH } = RequestKeys.GetServerGameInfo.HandleCode;

/** A player's secret for the fish servers, which have no accounts of their own. */
export const digestOf = (player: Player): string => player.id.toString(16).padStart(32, '0');

/** Sign-in, balance, room servers and notices. Everything but the sign-in is only for those signed in. */
export const masterSocket: SocketService = (socket, portal) => {
  const peer = new BinaryPeer('master', socket, portal);

  peer.on(MasterRequests.login, ({ token, email }) => {
    const player = portal.players.get(portal.tokens.check(token, 'master') ?? 0);
    if (!player || player.email !== email || portal.outcomes.take('refuse master')) {
      // The only refusal that the app knows.
      peer.send(MasterReplies.loginRefused, {}, ERR_GP_ERROR_OTHER_SESSION);
      return;
    }
    enter(portal, player.id, peer);
    socket.once('close', () => leave(portal, player.id, peer));
    answerPlayer(peer, portal, player);
    peer.send(MasterReplies.login, {
      userId: player.id,
      nickName: player.displayName,
      balance: portal.masterBalance(player.id),
      level: player.level,
      md5Pass: digestOf(player),
    });
    Tournament.of(portal).invite(player.id);
  });
};

function answerPlayer(peer: BinaryPeer, portal: Portal, player: Player): void {
  peer.on(MasterRequests.coin, () => peer.send(MasterReplies.coin, { balance: portal.masterBalance(player.id) }));
  peer.on(MasterRequests.roomServer, ({ kind }) =>
    peer.send(MasterReplies.roomServer, fishServer(portal, kind), ERR_GP_LIST_FINISH),
  );
  peer.on(MasterRequests.bossServer, ({ boss }) =>
    peer.send(MasterReplies.bossServer, fishServer(portal, 0, boss), ERR_GP_LIST_FINISH),
  );
  peer.on(MasterRequests.joinTournament, ({ tournament, kind }) =>
    Tournament.of(portal).register(player.id, tournament, kind),
  );
  peer.on(MasterRequests.language, ({ key }) => void (player.notes['language'] = key));

  // Nothing in the app waits for an answer to these.
  const { ping, avatar, missions, missionReward, topHitBoss, chat, tournamentRank } = MasterRequests;
  for (const message of [ping, avatar, missions, missionReward, topHitBoss, chat, tournamentRank]) {
    peer.on(message, () => {});
  }
}
