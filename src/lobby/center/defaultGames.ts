import { getConfigMiniGame } from '../../net/launcher/GameLaunchConfig.ts';
import { GameId } from '../../net/protocol/gameIds.ts';
import type { GameRecord } from './GameIcon.ts';

const game = (texture: string, title: string, gameId: number, marks: Partial<GameRecord> = {}): GameRecord => ({
  gameId,
  texture,
  title,
  size: 0,
  textureStyle: 1,
  isOpenInApp: true,
  ...marks,
});

/** Two games a column. */
const games = [
  game('fish', 'Fish Hunter', GameId.FISH, { name: 'banca', isHotGame: true }),
  game('luckyDragons', 'Radaz Izodaz', GameId.LUCKY_DRAGONS, { isShowJackpot: true }),
  game('taiXiu', 'Tai Xiu', GameId.TAI_XIU),
  game('tienLen', 'Tien Len', GameId.TIEN_LEN_KHMER_NODE),
  game('diamond', 'Diamond', GameId.DIAMOND, { isShowJackpot: true }),
  game('xocDia', 'Xoc Dia', GameId.XOC_DIA),
  game('baccarat', 'Baccarat', GameId.BACCARAT),
  game('thanTai', 'Than Tai', GameId.THAN_TAI, { isShowJackpot: true }),
  game('v88', 'V88', GameId.V88),
  game('bauCua', 'Bau Cua', GameId.BAU_CUA),
  game('candy', 'Candy', GameId.CANDY),
  game('dedOzir', 'Ded Ozir', GameId.DED_OZIR),
  game('super777', 'Vedez 777', GameId.SUPER_777),
  game('doanSo', 'Doan So', GameId.DOAN_SO),
  game('indian', 'Indian', GameId.INDIAN),
  game('mono', 'Mono', GameId.MONO),
  game('goldenFang', 'Zozava Rizo', GameId.GOLDEN_FANG),
  game('jackpot', 'Jackpot', GameId.JACKPOT),
  game('luckySpin', 'Lucky Spin', GameId.LUCKY_SPIN),
];

/** The lobby of a portal without `ListGameLobby`: the fish game, and each game that the configuration has a section for. */
export function defaultGames(): GameRecord[] {
  return games.filter(({ gameId }) => gameId === GameId.FISH || getConfigMiniGame(gameId));
}
