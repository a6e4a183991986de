import type { OtherServers } from './OtherServer.ts';

/** Servers of the mini games. */
export const miniGameServers = {} satisfies OtherServers;
