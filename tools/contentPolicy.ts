import { readFileSync } from 'node:fs';

const manual = readFileSync('docs/operating.md', 'utf8');
/** This machine has no certificates. */
const local = (scheme: string): string => `${scheme}://127.0.0.1:* ${scheme}://*.localhost:*`;

/** The policy that the manual recommends, for servers on this machine. */
export const contentPolicy = /^default-src .*$/m
  .exec(manual)![0]
  .replaceAll('https://*.example.com', local('http'))
  .replaceAll('wss://*.example.com', local('ws'));
