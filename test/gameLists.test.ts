import { expect, test } from 'vitest';
import { gameIcons } from '../sandbox/art/pictures/gameIcons.ts';
import { mergeConfig } from '../sandbox/config/ConfigPart.ts';
import { preLoaderConfigParts } from '../sandbox/config/index.ts';
import { games as portalGames } from '../sandbox/games/index.ts';
import { paybackCases } from './payback/paybackCases.ts';
import { Portal } from '../sandbox/Portal.ts';
import { PreLoaderConfig } from '../src/core/PreLoaderConfig.ts';
import { defaultGames } from '../src/lobby/center/defaultGames.ts';
import { gamePackages } from '../src/net/launcher/gamePackages.ts';
import { getConfigMiniGame } from '../src/net/launcher/GameLaunchConfig.ts';
import { GameId } from '../src/net/protocol/gameIds.ts';
import { games } from '../src/net/protocol/games.ts';
import { registerGames } from '../src/shell/gameTable.ts';
import { gameBenches } from '../tools/bench/gameTable.ts';
import { playedGames } from './playedGames.ts';
import { slotGuides } from './slotGuides.ts';

registerGames();
Object.assign(PreLoaderConfig, mergeConfig(preLoaderConfigParts, new Portal().addresses));
const icons = defaultGames();
const serverOf = (game: string) => portalGames.find(({ name }) => name === game)?.server;

/** Whether a game of this id is in the list. */
const lists: Record<string, (id: number) => boolean> = {
  'src/shell/gameTable.ts': (id) => gamePackages.has(id),
  'src/lobby/center/defaultGames.ts': (id) => icons.some(({ gameId }) => gameId === id),
  'sandbox/games/index.ts': (id) => id === GameId.FISH || getConfigMiniGame(id) !== undefined,
  'sandbox/art/pictures/gameIcons.ts': (id) =>
    icons.some(({ gameId, texture }) => gameId === id && `style/en/${texture}` in gameIcons),
};

test.each(Object.entries(lists))('%s knows every game', (_file, knows) => {
  // The portal has another card game of that name, which isn't part of this app.
  const ids = [GameId.FISH, ...games.map(({ id }) => id)].filter((id) => id !== GameId.TIEN_LEN_KHMER);
  expect(ids.filter((id) => !knows(id))).toEqual([]);
});

test.each([
  ['tools/bench/games/', [...gameBenches.keys()]],
  ['test/playedGames.ts', Object.keys(playedGames)],
])('%s has every game of the local portal', (_file, known) => {
  const names = portalGames.map(({ name }) => name).filter((name) => name !== 'minigames');
  expect(names.filter((name) => !known.includes(name))).toEqual([]);
});

test.each([
  ['test/payback/paybackCases.ts', (name: string) => paybackCases.some(({ game }) => game === serverOf(name))],
  ['test/slotGuides.ts', (name: string) => name in slotGuides],
])('%s has every slot', (_file, has) => {
  const slots = Object.keys(import.meta.glob('../src/games/slots/*/index.ts')).map((path) => path.split('/').at(-2)!);
  // Candy's guide needs no table.
  expect(slots.filter((name) => name !== 'candy' && !has(name))).toEqual([]);
});
