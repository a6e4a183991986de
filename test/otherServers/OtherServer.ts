import type { SocketName } from '../../sandbox/sockets/index.ts';
import type { LobbyBench } from '../lobbyBench.ts';

export type Frame = [controllerId: number, actionId: number, content: Record<string, unknown>];

/** What a server of another operator sends in place of a message of the local portal. */
export interface OtherServer {
  /** For the servers of the JSON games and of the mini games. */
  json?: (frame: Frame, server: SocketName) => Frame[];
  /** For all other servers. */
  binary?: (message: Uint8Array, server: SocketName) => Uint8Array[];
  /** A whole reply of the web API. */
  reply?: (reply: unknown, method: string) => unknown;
  /** Each value in the data of such a reply. */
  api?: (value: unknown, key: string) => unknown;
  /** Its HTTP status. */
  statusOf?: (reply: unknown) => number;
}

/** By what they do otherwise. Each visit has servers of its own, which may remember what they have sent. */
export type OtherServers = Record<string, (bench: LobbyBench) => OtherServer>;
