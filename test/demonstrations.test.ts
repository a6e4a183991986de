import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { openSlot, slotEntrances } from './everyGame.ts';
import { sights } from './sights.ts';
import type { SlotBench } from './slotBench.ts';

/** Seconds in which each demonstration is shown twice, and ends. */
const TWO_TURNS = 60;
/** Seconds after which one of them is half over. */
const AMID = 4;
const STEP = 0.1;
/** Reels that roll at random. */
const BY_CHANCE = /^\/item\d/;

const demonstrationsIn = (node: Container): Container[] =>
  'play' in node && 'rest' in node ? [node] : node.children.flatMap(demonstrationsIn);

/** Notes what one of them shows, each time anew: the words in their order, and the pictures, a film's as one. */
class Viewer {
  readonly showings: { words: string[]; pictures: Set<string> }[] = [];
  private _seen: string[] = [];

  constructor(private readonly _node: Container) {}

  look(): void {
    const seen = sights(this._node, true).filter((sight) => !BY_CHANCE.test(sight));
    if (this._seen.length === 0 && seen.length > 0) this.showings.push({ words: [], pictures: new Set() });
    const { words, pictures } = this.showings.at(-1) ?? {};
    for (const sight of seen)
      if (sight.endsWith(']')) pictures!.add(sight.replace(/\d+\]$/, ']'));
      else if (!this._seen.includes(sight)) words!.push(sight);
    this._seen = seen;
  }
}

const rooms = ['dedozir', 'luckydragons', 'thantai'] as const;

/** Looks at the open waiting room, and tells the showings of each demonstration. */
function watch(bench: SlotBench, seconds: number): Viewer['showings'][] {
  const room = bench.scene.getChildByLabel('layerWaitingRoom', true)!;
  const viewers = demonstrationsIn(room).map((node) => new Viewer(node));
  for (let time = 0; time < seconds; time += STEP) {
    for (const viewer of viewers) viewer.look();
    bench.pass(STEP);
  }
  return viewers.map(({ showings }) => showings);
}

async function openWaitingRoom(name: string): Promise<SlotBench> {
  const bench = await openSlot(name, undefined, true);
  bench.comeBack();
  return bench;
}

test.each(rooms)(
  '%s: what the waiting room demonstrates looks the second time as it did the first time',
  async (name) => {
    const repeated = watch(await openWaitingRoom(name), TWO_TURNS).filter(({ length }) => length > 1);
    expect(repeated.length).toBeGreaterThan(1);
    for (const [first, second] of repeated) expect(second).toEqual(first);
  },
);

test.each(rooms)(
  '%s: a waiting room that was left amid a demonstration opens again with all of them from their beginning',
  async (name) => {
    const bench = await openWaitingRoom(name);
    const first = watch(bench, TWO_TURNS / 2);
    bench.pass(AMID);
    bench.tap(slotEntrances[name]!);
    bench.pass(2);
    bench.scene.displayController.showWaitingRoom();
    const again = watch(bench, TWO_TURNS / 2);
    expect(again.map(([showing]) => showing)).toEqual(first.map(([showing]) => showing));
  },
);
