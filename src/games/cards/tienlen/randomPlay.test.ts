import { afterEach, expect, test } from 'vitest';
import { playerOf, seeds } from '../../../../test/seeds.ts';
import { TienLenBench } from '../../../../test/tienLenBench.ts';
import { AppInfo } from '../../../core/AppInfo.ts';

const STEPS = 200;
const LAGS = [0, 0.1, 0.5, 2];
const MESSAGES = ['invite', 'invite', 'inviteOtherServer', 'kickIdle'];
const TOURNAMENT = { join: 2, round: 10, pause: 5 };
/** Seconds, with players who let their turns run out. */
const LONGEST_TOURNAMENT = 600;
/** Seconds in which every connection has come back and every notice of it has gone. */
const REST = 30;

let bench: TienLenBench;

afterEach(() => expect(bench.end()).toEqual([]));

test.each(seeds)('whatever a bad network does, play goes on and the coins agree (seed %i)', async (seed) => {
  const random = playerOf(seed);
  bench = new TienLenBench(5_000_000);
  /** The player comes back after the game was left or given up. */
  const comeBack = (): void => {
    if (AppInfo.tienLenScreen && !bench.textOf('connectionStatus').includes("can't be reached")) return;
    bench.leave();
    bench.open();
  };
  for (let step = 0; step < STEPS; step++) {
    const roll = random.next();
    comeBack();
    if (roll < 0.02) bench.cut();
    else if (roll < 0.05) bench.lag = random.pick(LAGS);
    else if (roll < 0.06) bench.control('tienLenTour', TOURNAMENT);
    else if (roll < 0.08) bench.control('tienLenPush', { what: random.pick(MESSAGES) });
    else if (roll < 0.5 && bench.isMyTurn && bench.players.compoMyPlay.btnPass.enabled) await bench.takeTurn();
    else bench.tapSomething(random);
    await bench.pass(random.pick([0.05, 0.3, 1, 3]));
  }

  bench.lag = 0;
  await bench.until(() => {
    comeBack();
    return bench.world.tournament?.isOver !== false;
  }, LONGEST_TOURNAMENT);
  await bench.pass(REST);
  comeBack();
  await bench.pass(1);
  const isAtRest = (): boolean => !bench.root.isGame() || !bench.table.gameInfo.isPlaying;
  await bench.playUntil(isAtRest);
  if (bench.root.isGame()) bench.tap('btnBackToLobby');
  await bench.until(() => bench.root.isLobby());
  // An invitation may have led to the other server.
  const server = bench.world.sessions[0]!.server;
  await bench.sitAt([...server.tables.keys()][0]!);
  await bench.until(() => !isAtRest());
  await bench.playUntil(isAtRest);
  await bench.pass(5);
  expect([bench.sees('connectionStatus'), bench.shownCoins]).toEqual([false, bench.wallet]);
});
