import type { OtherServers } from './OtherServer.ts';

/** Servers of betting tables, Baccarat and jackpot tickets. */
export const tableServers = {} satisfies OtherServers;
