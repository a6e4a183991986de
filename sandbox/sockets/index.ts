import { unanswered } from './SocketService.ts';
import type { SocketService } from './SocketService.ts';

/** Every socket server of the portal; each listens on a free port of its own. */
export const socketServices = {
  master: unanswered('master'),
  games: unanswered('games'),
  mini: unanswered('mini'),
  fish: unanswered('fish'),
} satisfies Record<string, SocketService>;

export type SocketName = keyof typeof socketServices;
