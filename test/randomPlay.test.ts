import { test } from 'vitest';
import { Random } from '../sandbox/Random.ts';
import { conditionsOf } from './conditions.ts';
import { LobbyBench } from './lobbyBench.ts';
import { playedGames } from './playedGames.ts';
import { RandomPlayer } from './randomPlayer.ts';
import { seedsOf } from './seeds.ts';

const STEPS = 30;
/** How many of them a failure names. */
const LAST = 40;

// `npm run play` names them. A machine that tests everything has time for one seed.
const { GAMES, SEEDS = '1' } = process.env;
const seeds = seedsOf(SEEDS);
const names = GAMES ? GAMES.split(',') : Object.keys(playedGames);

test.each(names.flatMap((name) => seeds.map((seed) => ({ name, seed }))))(
  '$name can be played at random (seed $seed)',
  async ({ name, seed }) => {
    // With one seed, each game still has conditions of its own.
    const conditions = conditionsOf(new Random(1000 * seed + Object.keys(playedGames).indexOf(name)));
    const bench = await LobbyBench.start({ MoneyRate: conditions.MoneyRate });
    bench.network.delays.set('master', conditions.masterDelay);
    await bench.signIn();
    const player = new RandomPlayer(bench, await playedGames[name]!(), seed, conditions);
    await player.play(STEPS).catch((fault: Error) => {
      const again = `npm run play -- ${name} ${seeds[0]}-${seed}`;
      fault.message += `\n${JSON.stringify(conditions)}\nTo play it again: ${again}\nThe last steps:\n${player.trail.slice(-LAST).join('\n')}`;
      throw fault;
    });
  },
);
