import type { ApiMethod } from './ApiMethod.ts';

/** The methods of the web API by their wire name. Each area adds its own table: `...lobbyApi`. */
export const apiMethods: Record<string, ApiMethod> = {};
