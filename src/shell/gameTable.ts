import { loadCode } from '../core/utilities/loadCode.ts';
import { gamePackages } from '../net/launcher/gamePackages.ts';
import type { GamePackage } from '../net/launcher/gamePackages.ts';
import { GameId } from '../net/protocol/gameIds.ts';
import { gameOf } from '../net/protocol/games.ts';
import { loadTableList } from './screens/screens.ts';

/** The module of each game, fetched when somebody opens it. The mini games are a bundle of their own. */
const modules: Partial<Record<keyof typeof GameId, () => Promise<GamePackage>>> = {
  LUCKY_DRAGONS: () => import('../games/slots/luckydragons/index.ts'),
  GOLDEN_FANG: () => import('../games/slots/goldenfang/index.ts'),
  THAN_TAI: () => import('../games/slots/thantai/index.ts'),
  INDIAN: () => import('../games/slots/indian/index.ts'),
  DED_OZIR: () => import('../games/slots/dedozir/index.ts'),
  SUPER_777: () => import('../games/slots/super777/index.ts'),
  DIAMOND: () => import('../games/slots/diamond/index.ts'),
  CANDY: () => import('../games/slots/candy/index.ts'),
  MONO: () => import('../games/slots/mono/index.ts'),
  V88: () => import('../games/slots/v88/index.ts'),
  BACCARAT: () => import('../games/cards/baccarat/index.ts'),
  TIEN_LEN_KHMER_NODE: () => import('../games/cards/tienlen/index.ts'),
  TAI_XIU: () => import('../games/betting/taixiu/index.ts'),
  XOC_DIA: () => import('../games/betting/xocdia/index.ts'),
  DOAN_SO: () => import('../games/betting/doanso/index.ts'),
  BAU_CUA: () => import('../games/betting/baucua/index.ts'),
  FISH: () => import('../games/fish/index.ts'),
  JACKPOT: () => import('../games/jackpot/index.ts'),
  LUCKY_SPIN: () => import('../games/luckyspin/index.ts'),
};

export function registerGames(games = modules): void {
  for (const [name, load] of Object.entries(games)) {
    const id = GameId[name as keyof typeof GameId];
    gamePackages.set(id, async () => {
      const [game] = await Promise.all([loadCode(load), needsTableList(id) && loadTableList()]);
      return game;
    });
  }
}

function needsTableList(id: number): boolean {
  const game = gameOf(id);
  return game?.hasTableList === true && !game.bringsTableList;
}
