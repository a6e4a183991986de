import type { Player } from '../Players.ts';
import type { Portal } from '../Portal.ts';
import { siteOf } from '../site/Site.ts';
import type { ApiCall } from './ApiMethod.ts';

export const newPlayer = (portal: Portal, values: Partial<Omit<Player, 'id'>> = {}): Player =>
  siteOf(portal).welcome(values);

/** Signs the player in on the web and gives what the app needs for the sockets. */
export function signInRecord({ portal, signIn }: Pick<ApiCall, 'portal' | 'signIn'>, player: Player, isNew = false) {
  const session = signIn.start(player);
  return {
    userId: player.id,
    email: player.email,
    flashVar: portal.tokens.issue(player.id, 'master', session),
    socketKey: portal.addresses.master,
    SocketKeyRaw: portal.addresses.master,
    accessToken: portal.tokens.issue(player.id, 'access', session),
    IsNewUser: isNew,
  };
}
