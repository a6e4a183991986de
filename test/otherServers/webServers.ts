import type { OtherServers } from './OtherServer.ts';

/** The web API. */
export const webServers = {} satisfies OtherServers;
