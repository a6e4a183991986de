import { games } from '../games/index.ts';
import { accountApi } from './account.ts';
import type { ApiMethod } from './ApiMethod.ts';
import { closedApi } from './closed.ts';
import { giftsApi } from './gifts.ts';
import { lobbyApi } from './lobby.ts';
import { pagesApi } from './pages.ts';
import { playerApi } from './player.ts';
import { rankingApi } from './ranking.ts';
import { signInApi } from './signIn.ts';
import { startApi } from './start.ts';
import { storeApi } from './store.ts';

/** The methods of the web API by their wire name. Each area adds its own table: `...lobbyApi`. */
export const apiMethods: Record<string, ApiMethod> = {
  ...startApi,
  ...rankingApi,
  ...giftsApi,
  ...closedApi,
  ...accountApi,
  ...signInApi,
  ...playerApi,
  ...pagesApi,
  ...storeApi,
  ...lobbyApi,
  ...Object.fromEntries(games.flatMap((game) => Object.entries(game.api ?? {}))),
};
