import type { SocketName } from '../../sandbox/sockets/index.ts';
import { JSONKeysCore } from '../../src/net/protocol/JSONKeys.ts';
import { MasterReplies } from '../../src/net/protocol/masterMessages.ts';
import { readHeader } from '../../src/net/protocol/Message.ts';
import { RequestKeys } from '../../src/net/protocol/RequestKeys.ts';
import { SystemAction } from '../../src/net/protocol/rooms.ts';
import type { OtherServers } from './OtherServer.ts';

/** Milliseconds after which they notice that a connection is gone. */
const HOLD = 12_000;
const { ERR_GP_ERROR_OTHER_SESSION: code } = RequestKeys.LoginMaster.HandleCode;

/** Who comes back sooner than a server notices the loss is taken for somebody else. */
export const heldSessions = {
  'hold a lost connection for a while': (bench) => {
    const players = new Map<SocketName, number>();
    const freeAt = new Map<SocketName, number>();
    const isHeld = (server: SocketName): boolean => {
      const isBack = players.get(server) === bench.player && !bench.screens.isLoading();
      players.set(server, bench.player);
      const at = freeAt.get(server) ?? Date.now() + HOLD;
      if (isBack && Date.now() < at) return !!freeAt.set(server, at);
      freeAt.delete(server);
      return false;
    };
    return {
      binary(message, server) {
        const isLogin =
          server === 'master' &&
          readHeader(new DataView(Uint8Array.from(message).buffer)).main === RequestKeys.LoginMaster.Main;
        if (!isLogin || !isHeld(server)) return [message];
        const { buffer } = MasterReplies.otherSession.encode({}, { code, main: RequestKeys.LoginMaster.Main });
        return [new Uint8Array(buffer as ArrayBuffer)];
      },
      json(frame, server) {
        const [controllerId, actionId] = frame;
        const isLogin = controllerId === JSONKeysCore.SYSTEM_CONTROLLER_ID && actionId === SystemAction.LOGIN;
        if (server !== 'games' || !isLogin || !isHeld(server)) return [frame];
        return [[controllerId, actionId, { ep: 'The user is already logged in' }]];
      },
    };
  },
} satisfies OtherServers;
