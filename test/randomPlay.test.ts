import { test } from 'vitest';
import { LobbyBench } from './lobbyBench.ts';
import { playedGames } from './playedGames.ts';
import { RandomPlayer } from './randomPlayer.ts';
import { seeds } from './seeds.ts';

const STEPS = 40;
/** How many of them a failure names. */
const LAST = 40;
const names = process.env['GAMES']?.split(',') ?? Object.keys(playedGames);

test.each(names.flatMap((name) => seeds.map((seed) => ({ name, seed }))))(
  '$name can be played at random (seed $seed)',
  async ({ name, seed }) => {
    const bench = await LobbyBench.inLobby();
    const player = new RandomPlayer(bench, await playedGames[name]!(), seed);
    await player.play(STEPS).catch((fault: Error) => {
      fault.message += `\nThe last steps:\n${player.trail.slice(-LAST).join('\n')}`;
      throw fault;
    });
  },
);
