import type { ApiMethod } from './ApiMethod.ts';
import { lobbyApi } from './lobby.ts';
import { pagesApi } from './pages.ts';
import { playerApi } from './player.ts';
import { signInApi } from './signIn.ts';
import { startApi } from './start.ts';
import { storeApi } from './store.ts';

/** The methods of the web API by their wire name. Each area adds its own table: `...lobbyApi`. */
export const apiMethods: Record<string, ApiMethod> = {
  ...startApi,
  ...signInApi,
  ...playerApi,
  ...pagesApi,
  ...storeApi,
  ...lobbyApi,
};
