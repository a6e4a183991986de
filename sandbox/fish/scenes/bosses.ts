import { GreatBoss, greatBossOf } from '../bosses/GreatBoss.ts';
import { oddsOf } from '../bosses/odds.ts';
import type { FishTable } from '../FishTable.ts';
import { across } from './paths.ts';
import { every, together } from './Scene.ts';
import type { Scene } from './Scene.ts';
import { script } from './script.ts';

interface Fight {
  /** Seconds from the news until the boss is beaten: after its second attack. */
  seconds: number;
  /** Seconds until small fish may come again. */
  rest?: number;
}

const fights: Record<number, Fight> = {
  32: { seconds: 11 },
  33: { seconds: 29 },
  34: { seconds: 11 },
  35: { seconds: 9 },
  36: { seconds: 9 },
  51: { seconds: 8 },
  52: { seconds: 24 },
  101: { seconds: 60, rest: 15 },
  102: { seconds: 70, rest: 12 },
};

const FIRST_GREAT_BOSS = 51;
const DANCERS = [33, 52];
const SMALL = [0, 1, 2, 3, 4, 5, 6, 7, 8, 10, 12, 14];

const sendFish = (table: FishTable): void => {
  for (const type of SMALL) table.addFish(type, across(table.random));
};

/** Gives what ends it. */
function sendBoss(table: FishTable, type: number): () => void {
  if (type >= FIRST_GREAT_BOSS) {
    const boss = new GreatBoss(table, type, table.random.between(0, 1));
    return () => boss.kill();
  }
  const id = table.addFish(type, across(table.random));
  return () => {
    const [winner] = table.players;
    if (!winner || !table.sea.get(id)) return;
    const won = table.guns[0]! * oddsOf(type).multiple;
    table.sea.remove(id);
    winner.pay(won);
    table.showCatch(winner, id, won);
  };
}

/** Some fish, then the boss, its end, and again. */
const fight =
  (type: number, { seconds, rest = 8 }: Fight): Scene =>
  (table) => {
    let end = (): void => undefined;
    let isFull = false;
    return together(
      script(
        [0.5, () => sendFish(table)],
        [4, () => (end = sendBoss(table, type))],
        // Fish that come during the dance would never be seen.
        [1, () => (isFull = !DANCERS.includes(type))],
        [
          seconds - 1,
          () => {
            isFull = false;
            end();
          },
        ],
        [rest, () => table.sea.forgetOld()],
      ),
      every(1500, () => isFull && table.addFish(table.random.pick(SMALL), across(table.random))),
      every(300, () => table.simulated.forEach((player) => player.play())),
      { stop: () => greatBossOf(table)?.leave() },
    );
  };

/** "boss-101" and the like. */
export const bossScenes: Record<string, Scene> = Object.fromEntries(
  Object.entries(fights).map(([type, course]) => [`boss-${type}`, fight(Number(type), course)]),
);
