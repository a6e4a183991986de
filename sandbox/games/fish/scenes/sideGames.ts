/*
 * Shows the bonus games and the use of items over a quiet sea. Each game is a show with a starter
 * and a length, and the same list serves both the scene with all games and the scenes with a
 * single one. A game's starter only sets it going; the script then waits out its length before the
 * next pause.
 */
import { collectBonusOf } from '../bonus/CollectBonus.ts';
import { openLuckyBox } from '../bonus/luckyBox.ts';
import { drawLuckySpin } from '../bonus/luckySpin.ts';
import { Match } from '../bonus/Match.ts';
import type { FishTable } from '../FishTable.ts';
import { chainFish } from '../hits.ts';
import { secondsOf, showUse } from '../items/ItemBelt.ts';
import { catalogue } from '../items/catalogue.ts';
import { quiet } from './quiet.ts';
import { together } from './Scene.ts';
import type { Scene } from './Scene.ts';
import { inTurn, script } from './script.ts';
import type { Show } from './script.ts';

const PRIZE = 20_000;
/** Seconds before each game. */
const PAUSE = 3;
/**
 * Ids in the catalogue, not kinds.
 */
const [FREEZE, TOMATO, BRICK, CHAIN] = [4, 12, 13, 17];

const collect = (kind: number) => (table: FishTable) =>
  table.players.forEach((player) => collectBonusOf(table, player).start(kind));

const match = (table: FishTable): void => {
  // The table holds one match at a time, and stopping the scene reaches only that one, so the old
  // match must be stopped before it is replaced.
  table.match?.stop();
  table.match = new Match(table, { ready: 10, play: 20, shown: 8 });
};

/**
 * The length counts from the start, and the pause follows: the box opens 16 + 3 = 19 seconds after
 * the wheel.
 */
const shows: Record<string, Show<FishTable>> = {
  wheel: { seconds: 16, start: (table) => drawLuckySpin(table, PRIZE) },
  // First the player's own game, then one of another player to watch.
  box: { seconds: 45, start: (table) => openLuckyBox(table, table.players[0]!, PRIZE) },
  'others-box': { seconds: 45, start: (table) => openLuckyBox(table, table.simulated[0]!, PRIZE) },
  coin: { seconds: 60, start: collect(1) },
  shell: { seconds: 90, start: collect(2) },
  chest: { seconds: 60, start: collect(3) },
  match: { seconds: 55, start: match },
};

/** These games, one after the other, and again. */
const play =
  (...list: readonly Show<FishTable>[]): Scene =>
  (table) =>
    together(quiet(table), inTurn(table, PAUSE, list), { stop: () => table.match?.stop() });

/** Another player uses items, and throws some of them at me. */
const items: Scene = (table) => {
  const use = (item: number) => (): void => {
    const [user] = table.simulated;
    // Thrown items carry the id of the first player as their target, the others 0.
    if (user) showUse(table, user, item, 1, item === TOMATO || item === BRICK ? table.players[0]?.id : 0);
  };
  const tie = (): void => {
    const [user] = table.simulated;
    // Picked afresh for each tie; with no fish in view, that tie is skipped.
    const seen = table.sea.pickVisible();
    if (!user || !seen) return;
    chainFish(table, user, seen.fish.id, table.guns[1]!);
  };
  // Keeps the chain's full time free after the last tie, before the round begins again.
  const last = secondsOf(catalogue[CHAIN]!.kind);
  return together(
    quiet(table),
    script(
      [5, use(TOMATO)],
      [10, use(BRICK)],
      [10, use(FREEZE)],
      [10, use(CHAIN)],
      [1, tie],
      [2, tie],
      [2, tie],
      [last],
    ),
  );
};

/** "bonus" has all games, "bonus-wheel" and the like one of them. */
export const sideGameScenes: Record<string, Scene> = {
  items,
  bonus: play(...Object.values(shows)),
  ...Object.fromEntries(Object.entries(shows).map(([name, show]) => [`bonus-${name}`, play(show)])),
};
