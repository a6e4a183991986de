import { playSteps } from './playSteps.ts';
import type { Step } from './playSteps.ts';
import { Recorder } from './Recorder.ts';
import type { Start } from './Recorder.ts';

export const WEALTH = 5_000_000_000;

type Order = { do: string } & Record<string, unknown>;

/** Played at a calm table unless it needs other orders. */
export interface TableVisit {
  game: number;
  before?: Order[];
  steps: Step[];
}

/** Nobody else plays, and betting ends when the test says so. */
export const calm = (game: number): Order[] => ['quiet', 'hold'].map((order) => ({ do: 'betting', game, order }));

export const has = (amount: number): Step => ({ control: { do: 'balance', userId: 1001, amount } });
/** Too little for any bet. */
export const POOR = has(30_000);

/** `prepare` changes the page before the game opens. */
export async function playAtTable(
  { game, before = calm(game), steps }: TableVisit,
  { prepare, ...start }: Start & { prepare?: () => void } = {},
): Promise<Recorder> {
  const visit = await Recorder.inLobby(start);
  prepare?.();
  visit.isExact = true;
  const { bench } = visit;
  bench.control({ do: 'balance', userId: bench.player, amount: WEALTH });
  for (const order of before) bench.control(order);
  // What is loaded for the first time takes longer, and animations begin later.
  await bench.openGame(game);
  bench.screens.showLobbyScreen();
  await visit.waitUntil(25);
  await bench.openGame(game);
  await visit.waitUntil(30);
  bench.network.said.length = 0;
  // It belongs to the shell, and comes and goes with each popup.
  visit.noise = /miniGameMenu|^master/;
  await visit.watch(2);
  await playSteps(visit, game, steps);
  return visit;
}
