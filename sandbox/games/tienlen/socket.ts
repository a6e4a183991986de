import { LOGIN_ACCEPTED, TienLenReplies, TienLenRequests } from '../../../src/net/protocol/tienlen/messages.ts';
import type { Player } from '../../Players.ts';
import type { Portal } from '../../Portal.ts';
import { siteOf } from '../../site/Site.ts';
import type { SocketService } from '../../sockets/SocketService.ts';
import { gameId } from './rules.ts';
import { Connection } from './server/Connection.ts';
import { answerRequests } from './server/requests.ts';
import { World } from './server/World.ts';

const LOGIN_REFUSED = 0;

/** In a plain browser the app asks for no key of the game, and presents the one of its sign-in. */
function playerOf(portal: Portal, token: string): Player | undefined {
  return portal.players.get(portal.tokens.check(token, String(gameId)) ?? portal.tokens.check(token, 'master') ?? 0);
}

const cardSocket =
  (which: 'home' | 'other'): SocketService =>
  (socket, portal) => {
    const server = World.of(portal)[which];
    const connection = new Connection(socket, portal);

    const logIn = (member: Player | undefined, language: string): void => {
      connection.setLanguage(language);
      if (!member || portal.outcomes.take(`refuse ${server.name}`)) {
        const text = connection.say('loginRefused');
        connection.send(TienLenReplies.login, { code: LOGIN_REFUSED, userId: 0, coins: 0, text });
        return;
      }
      const coins = portal.wallet.balance(member.id);
      connection.send(TienLenReplies.login, { code: LOGIN_ACCEPTED, userId: member.id, coins, text: '' });
      const session = { member, connection, server };
      answerRequests(session);
      server.enter(session);
    };

    connection.on(TienLenRequests.login, ({ token, language }) => logIn(playerOf(portal, token), language));
    connection.on(TienLenRequests.loginDev, ({ email, password, language }) =>
      logIn(siteOf(portal).accounts.signIn(email, password), language),
    );
  };

export const tienLenSocket = cardSocket('home');
export const tienLenOtherSocket = cardSocket('other');
