import type { SocketName } from '../../sandbox/sockets/index.ts';
import type { LobbyBench } from '../lobbyBench.ts';

export type Frame = [controllerId: number, actionId: number, content: Record<string, unknown>];

/** What a server of another operator sends in place of a message of the local portal. */
export interface OtherServer {
  /** Changes a message of a JSON game or of a mini game. */
  json?: (frame: Frame, server: SocketName) => Frame[];
  /** Changes a message of any other server. */
  binary?: (message: Uint8Array, server: SocketName) => Uint8Array[];
  /** Changes a whole reply of the web API. */
  reply?: (reply: unknown, method: string) => unknown;
  /** Changes each value in the data of a reply. */
  api?: (value: unknown, key: string) => unknown;
  /** The HTTP status of a reply. */
  statusOf?: (reply: unknown) => number;
}

/** Servers, named by what they do otherwise. They are made anew for each visit, so they may remember what they sent. */
export type OtherServers = Record<string, (bench: LobbyBench) => OtherServer>;
