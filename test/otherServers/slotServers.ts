import type { OtherServers } from './OtherServer.ts';

/** Servers of all slots. */
export const slotServers = {} satisfies OtherServers;
