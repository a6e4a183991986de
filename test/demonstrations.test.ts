import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { openSlot } from './everyGame.ts';
import { sights } from './sights.ts';

/** Seconds in which each demonstration is shown twice, and ends. */
const TWO_TURNS = 60;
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

test.each(['dedozir', 'luckydragons', 'thantai'])(
  '%s: what the waiting room demonstrates looks the second time as it did the first time',
  async (name) => {
    const bench = await openSlot(name, undefined, true);
    bench.comeBack();
    const viewers = demonstrationsIn(bench.scene.getChildByLabel('layerWaitingRoom', true)!).map(
      (node) => new Viewer(node),
    );
    for (let time = 0; time < TWO_TURNS; time += STEP) {
      for (const viewer of viewers) viewer.look();
      bench.pass(STEP);
    }
    const repeated = viewers.map(({ showings }) => showings).filter(({ length }) => length > 1);
    expect(repeated.length).toBeGreaterThan(1);
    for (const [first, second] of repeated) expect(second).toEqual(first);
  },
);
