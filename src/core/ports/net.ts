import type { Observable } from '../Observable.ts';

/** What lower floors need of the socket classes and the request controller. */
export interface SocketControllerPort {
  onConnectedObservable: Observable<string>;
  isConnected(key: string): boolean;
  closeSocket(key: string): void;
}

export interface RequestControllerPort {
  /** `key` is the server's host, colon and port. */
  connectToServerGame(key: string, raw?: boolean): void;
  requestStartGame(betCoin: number, betScore: number, betTime: number, rules: string): void;
  joinRoomMiniGame(roomId: number, position?: number): void;
  sendAutoJoin(): void;
  sendGetTopWinJackpot(): void;
  sendGetLobbyUsers(): void;
  sendUpdateListRoom(): void;
  joinLobby(): void;
  getLockBoard(): void;
  checkSocket(): void;
}

export interface FileControllerPort {
  saveResource(resource: unknown): void;
}

export interface NetworkControllerPort {
  isOffLine: boolean;
  /** Brings the player back after a broken connection. */
  tryConnectServer(): void;
}
