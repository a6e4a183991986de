import { DANCING_BOSS, isGreatBoss } from '../../../../src/rules/fish/fishTypes.ts';
import { GreatBoss, greatBossOf } from '../bosses/GreatBoss.ts';
import type { FishTable } from '../FishTable.ts';
import { catchFish } from '../hits.ts';
import { openSea } from './openSea.ts';
import { across } from './paths.ts';
import { every, together, toMe } from './Scene.ts';
import type { Scene } from './Scene.ts';
import { script } from './script.ts';
import type { Cue } from './script.ts';
import { tour } from './tour.ts';

interface Fight {
  /** Seconds from the announcement until the boss is beaten: after its second attack. */
  seconds: number;
  /** Seconds until small fish may come again. */
  rest?: number;
  /** Seconds that the first fish have before the boss is announced. */
  warmUp?: number;
  fish?: number;
}

const fights: Record<number, Fight> = {
  32: { seconds: 9 },
  33: { seconds: 29, warmUp: 1, fish: 36 },
  34: { seconds: 9 },
  35: { seconds: 9 },
  36: { seconds: 9 },
  51: { seconds: 6 },
  52: { seconds: 24 },
  53: { seconds: 18 },
  54: { seconds: 18 },
  57: { seconds: 32 },
  58: { seconds: 28 },
  59: { seconds: 34 },
  101: { seconds: 74, rest: 15 },
  102: { seconds: 70, rest: 12 },
  103: { seconds: 60, rest: 12 },
  104: { seconds: 58, rest: 12 },
  105: { seconds: 53, rest: 12 },
};

const REST = 8;
const CALM = 0.5;
const WARM_UP = 4;
/** These leave the others little to shoot at. */
const LONELY = [DANCING_BOSS, 52, 104];
const SMALL = [0, 1, 2, 3, 4, 5, 6, 7, 8, 10, 12, 14];

const FIRST_FISH = 18;

const sendFish = (table: FishTable, count: number): void => {
  for (let i = 0; i < count; i++) table.addFish(SMALL[i % SMALL.length]!, across(table.random));
};

/** Gives what ends it. */
function sendBoss(table: FishTable, type: number): () => void {
  if (isGreatBoss(type)) {
    const boss = new GreatBoss(table, type, table.random.between(0, 1));
    return () => boss.kill();
  }
  const id = table.addFish(type, across(table.random));
  return toMe(table, (player) => catchFish(table, player, id, table.guns[0]!));
}

/** Some fish, then the boss, its end, and again. */
const fight =
  (type: number, { seconds, rest = REST, warmUp = WARM_UP, fish = FIRST_FISH }: Fight): Scene =>
  (table) => {
    let end: (() => void) | undefined;
    return together(
      script(
        [CALM, () => sendFish(table, fish)],
        [warmUp, () => (end = sendBoss(table, type))],
        [
          seconds,
          () => {
            end?.();
            end = undefined;
          },
        ],
        [rest],
      ),
      every(1500, () => end && table.addFish(table.random.pick(SMALL), across(table.random))),
      every(LONELY.includes(type) ? 1000 : 300, () => table.simulated.forEach((player) => player.play())),
    );
  };

const FIRST_WAIT = 8;
const NEXT_WAIT = 20;

/** The Mermaid has no room of her own. */
const GUESTS: Record<number, number[]> = { 103: [104] };

/** Whoever hit it last has beaten it in the end. */
function visit(table: FishTable, type: number): Cue[] {
  const { seconds, rest = REST } = fights[type]!;
  const end = (): void => {
    const boss = greatBossOf(table);
    if (boss?.wasHit) boss.kill();
  };
  return [[FIRST_WAIT, () => void sendBoss(table, type)], [seconds, end], [rest + NEXT_WAIT]];
}

/** A full sea, where the same boss comes again and again, in turns with its guests. */
const home =
  (type: number): Scene =>
  (table) =>
    together(openSea(table), script(...[type, ...(GUESTS[type] ?? [])].flatMap((boss) => visit(table, boss))));

const courses = Object.entries(fights).map(([type, course]) => ({
  type,
  scene: fight(Number(type), course),
  seconds: CALM + (course.warmUp ?? WARM_UP) + course.seconds + (course.rest ?? REST),
}));

/** Whether a scene shows a boss whose pictures only its own room loads. */
export const hasRoomBoss = (scene: string): boolean => /^(bosses|(boss|home)-10\d)$/.test(scene);

/** "boss-101" and the like, "bosses" for one after the other, and "home-101" where the boss comes again and again. */
export const bossScenes: Record<string, Scene> = {
  ...Object.fromEntries(courses.map(({ type, scene }) => [`boss-${type}`, scene])),
  ...Object.fromEntries(Object.keys(fights).map((type) => [`home-${type}`, home(Number(type))])),
  bosses: tour(...courses.map(({ scene, seconds }) => [scene, seconds] as const)),
};
