import { GlobalConstants } from '../core/GlobalConstants.ts';
import { gamePackages } from '../net/launcher/gamePackages.ts';
import type { GamePackage } from '../net/launcher/gamePackages.ts';

/** One line for each game: its id, and the module that is fetched when somebody opens it. */
const games: [id: number, load: () => Promise<GamePackage>][] = [
  [GlobalConstants.LuckyDragonsGameId, () => import('../games/slots/luckydragons/index.ts')],
  [GlobalConstants.GoldenFangGameId, () => import('../games/slots/goldenfang/index.ts')],
  [GlobalConstants.ThanTaiSlotGameId, () => import('../games/slots/thantai/index.ts')],
  [GlobalConstants.IndianSlotGameId, () => import('../games/slots/indian/index.ts')],
  [GlobalConstants.DedOzirSlotGameId, () => import('../games/slots/dedozir/index.ts')],
  [GlobalConstants.Super777SlotGameId, () => import('../games/slots/super777/index.ts')],
  [GlobalConstants.DiamondSlotGameId, () => import('../games/slots/diamond/index.ts')],
  [GlobalConstants.CandySlotGameId, () => import('../games/slots/candy/index.ts')],
  [GlobalConstants.RozivovoSlotGameId, () => import('../games/slots/mono/index.ts')],
  [GlobalConstants.Vovarodu88GameId, () => import('../games/slots/v88/index.ts')],
  [GlobalConstants.BaccaratGameId, () => import('../games/cards/baccarat/index.ts')],
  [GlobalConstants.TLKMNode, () => import('../games/cards/tienlen/index.ts')],
  [GlobalConstants.TaiXiuGameId, () => import('../games/betting/taixiu/index.ts')],
  [GlobalConstants.XocDiaGameId, () => import('../games/betting/xocdia/index.ts')],
  [GlobalConstants.DoanSoGameId, () => import('../games/betting/doanso/index.ts')],
  [GlobalConstants.BauCuaGameId, () => import('../games/betting/baucua/index.ts')],
  [GlobalConstants.BanCaGameID, () => import('../games/fish/index.ts')],
  [GlobalConstants.JackpotWsGameId, () => import('../games/jackpot/index.ts')],
  [GlobalConstants.LuckySpinGameId, () => import('../games/luckyspin/index.ts')],
];

export function registerGames(): void {
  for (const [id, load] of games) gamePackages.set(id, load);
}
