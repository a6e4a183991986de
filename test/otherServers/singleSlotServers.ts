import type { OtherServers } from './OtherServer.ts';

/** Servers of single slots. */
export const singleSlotServers = {} satisfies OtherServers;
