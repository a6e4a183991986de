import type { OtherServers } from './OtherServer.ts';

/** What all JSON games have in common. */
export const sharedServers = {} satisfies OtherServers;
