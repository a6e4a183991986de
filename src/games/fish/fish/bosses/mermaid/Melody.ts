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

interface HeldFish {
  fish: EntityFish;
  path: readonly PathPoint[];
}

/** The fish that came since a mermaid is there. She plays them, one note after another. */
export class Melody {
  private readonly _held: HeldFish[] = [];
  private _played = 0;

  constructor(private readonly _boss: Boss) {}

  take(fish: EntityFish, path: readonly PathPoint[]): void {
    this._held.push({ fish, path });
  }

  /** The oldest fish becomes a note, if any can. The first notes stay, the others fly through. */
  pluck(): void {
    this._held.sort((a, b) => a.fish.id - b.fish.id);
    const index = this._held.findIndex(canBeNote);
    if (index < 0) return;
    const [{ fish, path }] = this._held.splice(index, 1) as [HeldFish];
    const note = new FlyingNote(this._boss, fish);
    const place = PLACES[this._played++];
    if (place) note.flyTo(place, path);
    else note.flyAlong(path);
  }

  /** Whoever wasn't played never came. */
  end(): void {
    for (const { fish } of this._held.splice(0)) fish.addToPool();
  }
}

/** Only fish that would have come from outside, and that there is a note for. */
function canBeNote({ fish, path: [from] }: HeldFish): boolean {
  const isOutside = !!from && (from.x < 0 || from.y < 0 || from.x > 1280 || from.y > 720);
  return isOutside && fish.type > 0 && fish.type < 21 && fish.type !== 9 && !fish.hasItem;
}
