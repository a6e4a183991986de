import type { Player } from '../Players.ts';
import type { ApiCall } from './ApiMethod.ts';

const firstCoins = 5_000_000;

export function newPlayer(call: Pick<ApiCall, 'portal'>, values: Partial<Omit<Player, 'id'>> = {}): Player {
  const player = call.portal.players.create(values);
  call.portal.wallet.set(player.id, firstCoins);
  return player;
}

/** Signs the player in on the web and gives what the app needs for the sockets. */
export function signInRecord({ portal, signIn }: Pick<ApiCall, 'portal' | 'signIn'>, player: Player, isNew = false) {
  signIn.start(player);
  return {
    userId: player.id,
    email: player.email,
    flashVar: portal.tokens.issue(player.id, 'master'),
    socketKey: portal.addresses.master,
    SocketKeyRaw: portal.addresses.master,
    accessToken: portal.tokens.issue(player.id, 'access'),
    IsNewUser: isNew,
  };
}
