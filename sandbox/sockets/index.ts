import { gameSocket } from '../gameServer/gameSocket.ts';
import { masterSocket } from '../master/masterSocket.ts';
import { fishSocket } from '../games/fish/fishSocket.ts';
import { tienLenOtherSocket, tienLenSocket } from '../games/tienlen/socket.ts';
import type { SocketService } from './SocketService.ts';

/** Every socket server of the portal; each listens on a free port of its own. */
export const socketServices = {
  master: masterSocket,
  games: gameSocket,
  // The app tells the mini games' sockets apart by their addresses.
  miniTaiXiu: gameSocket,
  miniSlot: gameSocket,
  miniPoker: gameSocket,
  fish: fishSocket,
  tienlen: tienLenSocket,
  tienlenOther: tienLenOtherSocket,
} satisfies Record<string, SocketService>;

export type SocketName = keyof typeof socketServices;
