import type { OtherServers } from './OtherServer.ts';

/** The master server, the fish room and Tien Len. */
export const binaryServers = {} satisfies OtherServers;
