import type { SlotRules } from '../sandbox/gameServer/slots/SlotRules.ts';
import { bookTopUp } from '../sandbox/site/topUp.ts';
import { AppInfo } from '../src/core/AppInfo.ts';
import { PreLoaderConfig } from '../src/core/PreLoaderConfig.ts';
import type { SlotGameMovieBase } from '../src/games/slots/framework/SlotGameMovieBase.ts';
import type { BanCa } from '../src/games/fish/room/BanCa.ts';
import type { JackpotGameMovie } from '../src/games/jackpot/JackpotGameMovie.ts';
import { FishEntry } from '../src/lobby/fish/FishEntry.ts';
import { GameId } from '../src/net/protocol/gameIds.ts';
import { playedMiniGames } from './playedMiniGames.ts';
import type { PlayedMiniGame } from './playedMiniGames.ts';
import type { PlayedGame } from './randomPlayer.ts';

const slotNames = Object.keys(import.meta.glob('../src/games/slots/*/index.ts')).map((path) => path.split('/').at(-2)!);
const slotRules = import.meta.glob<{ rules: SlotRules }>('../sandbox/games/*/rules.ts');

/** Not another one, which the player may open from the lobby. */
const isLaunched = (id: number): boolean =>
  AppInfo.gameMovie !== undefined && PreLoaderConfig.miniGameConfig?.GameID === id;

/** Any game that the launcher opens. */
const launched = (id: number, more: Partial<PlayedGame> & Pick<PlayedGame, 'main'>): PlayedGame => ({
  server: 'games',
  open: ({ screens }) => screens.lobbyScreen.joinGame(id),
  isOpen: ({ screens }) => isLaunched(id) && !screens.isLoading() && !screens.isLobby(),
  ...more,
});

const slot = async (name: string): Promise<PlayedGame> => {
  const { rules } = await slotRules[`../sandbox/games/${name}/rules.ts`]!();
  const scene = (): SlotGameMovieBase | undefined => AppInfo.gameMovie as SlotGameMovieBase | undefined;
  const board = (): SlotGameMovieBase['gameBoard'] | undefined => scene()?.gameBoard;
  return launched(rules.gameId, {
    main: /^btnSpin$/,
    stake: /\/(txtTotalBetCoin|txtCoinBet|txtMyBet)$/,
    isAutomatic: () => board()?.autoSpinSelected === true,
    stop: /^btn(Auto)?Spin\b/i,
    // A bonus game may wait for picks.
    isAtWork: () => board()?.isInScroll === true && !scene()!.displayController.isInBonusGame,
    // A refused free spin.
    isHalted: () => board()?.isNextSpinFree === true,
    outcomes: { game: String(rules.gameId), names: ['no win', 'refused', ...Object.keys(rules.cases)] },
  });
};

const room = (id: number, main: RegExp): PlayedGame =>
  launched(id, {
    main,
    chips: /^BetCoin\d$/,
    tens: /^(row|column)Button/,
    cancelRound: (bench) => void bench.control({ do: 'betting', game: id, order: 'cancel' }),
  });

/** A mini game, over the lobby. */
const mini = ({ name, icon, main }: PlayedMiniGame): PlayedGame => ({
  server: name,
  parts: /mini/,
  open(bench) {
    // The icons unfold when the button has been tapped.
    const next = [`mini_${icon}`, 'miniGameButton'].find((one) => bench.sees(one));
    if (next) bench.tap(next);
  },
  isOpen: (bench) => bench.sees(name),
  main,
  isAutomatic: (bench) =>
    (bench.find(name) as { componentManager?: { isAutoSpin?: boolean } } | undefined)?.componentManager?.isAutoSpin ===
    true,
  stop: /Auto$/,
});

/** Every game by its folder. */
export const playedGames: Record<string, () => PlayedGame | Promise<PlayedGame>> = {
  ...Object.fromEntries(slotNames.map((name) => [name, () => slot(name)])),
  ...Object.fromEntries(Object.entries(playedMiniGames).map(([folder, game]) => [folder, () => mini(game)])),
  xocdia: () => room(GameId.XOC_DIA, /^boxId\d$/),
  taixiu: () => room(GameId.TAI_XIU, /^cuoc_\d+$/),
  doanso: () => room(GameId.DOAN_SO, /box(More)?Id\d+$/),
  baucua: () => room(GameId.BAU_CUA, /^itemBet\d+$/),
  baccarat: () => launched(GameId.BACCARAT, { main: /^(player|banker|tie|playerPair|bankerPair)$/ }),
  jackpot() {
    const game = launched(GameId.JACKPOT, {
      main: /^coin\d+$/,
      hasStakes: false,
      isPlayed: () => (AppInfo.gameMovie as JackpotGameMovie | undefined)?.gameBoard.isEnded === true,
    });
    return {
      ...game,
      open(bench) {
        // A payment brings the ticket that a visit can use up.
        bookTopUp(bench.portal.players.get(bench.player)!, 0);
        game.open(bench);
      },
    };
  },
  luckyspin: () => launched(GameId.LUCKY_SPIN, { main: /^btnBuy\d+$/ }),
  tienlen: () => ({
    ...launched(GameId.TIEN_LEN_KHMER_NODE, { main: /^(btnPlayNow|btnHint|btnPass|btnPlay)$/ }),
    isOpen: () => AppInfo.tienLenScreen !== undefined,
    server: 'tienlen',
    hasStakes: false,
  }),
  lobby: () => ({
    // From the rooms of a game it leads back to the games.
    ...launched(0, { main: /^(game_|btnBack$)/ }),
    server: 'master',
    open: () => AppInfo.onRequestBackToLobby(),
    isOpen: ({ screens }) => screens.isLobby(),
    hasStakes: false,
  }),
  fish: () => ({
    ...launched(GameId.FISH, { main: /^layerFish$/ }),
    server: 'fish',
    // A shot is paid when it hits.
    way: 60,
    isAutomatic: () => isLaunched(GameId.FISH) && (AppInfo.gameMovie as BanCa).displayController.firing.autoFire.isOn,
    stop: /^btnAutoFire$/,
    open: () => FishEntry.enter('RoomThuong'),
  }),
};
