import type { PathPoint } from '../../../../../rules/fish/paths.ts';
import type { EntityFish } from '../../EntityFish.ts';
import type { Boss } from '../Boss.ts';
import { FlyingNote } from './FlyingNote.ts';

/** Where notes come to rest: a melody right across the sea, in steps of a 21st of its width. */
const STEP = 1280 / 21;
const PLACES: readonly PathPoint[] = [
  [1, 360],
  [2, 360],
  [3, 360],
  [4, 360],
  [5, 410],
  [6, 410],
  [7, 430],
  [8, 400],
  [9, 400],
  [9, 310],
  [10, 310],
  [11, 310],
  [12, 280],
  [13, 280],
  [14, 280],
  [15, 280],
  [16, 280],
  [17, 280],
  [18, 260],
  [19, 240],
  [20, 220],
].map(([step, y]) => ({ x: step! * STEP, y: y! }));

/** The fish that came since a mermaid is there. She plays them, one note after another. */
export class Melody {
  readonly fish: EntityFish[] = [];
  private _played = 0;

  constructor(private readonly _boss: Boss) {}

  /** The oldest fish becomes a note, if any can. The first notes stay, the others fly through. */
  pluck(): void {
    this.fish.sort((a, b) => a.id - b.id);
    const index = this.fish.findIndex(canBeNote);
    if (index < 0) return;
    const [fish] = this.fish.splice(index, 1) as [EntityFish];
    const note = new FlyingNote(this._boss, fish);
    const place = PLACES[this._played++];
    if (place) note.flyTo(place);
    else note.flyAlong();
  }

  /** Whoever wasn't played never came. */
  end(): void {
    for (const fish of this.fish.splice(0)) fish.addToPool();
  }
}

/** Only fish that would have come from outside, and that there is a note for. */
function canBeNote({ type, hasItem, path: [from] }: EntityFish): boolean {
  const isOutside = !!from && (from.x < 0 || from.y < 0 || from.x > 1280 || from.y > 720);
  return isOutside && type > 0 && type < 21 && type !== 9 && !hasItem;
}
