import { hasNote } from '../../../../../rules/fish/fishTypes.ts';
import type { PathPoint } from '../../../../../rules/fish/paths.ts';
import type { EntityFish } from '../../EntityFish.ts';
import { isOnScreen } from '../../isOnScreen.ts';
import type { Boss } from '../Boss.ts';
import { FlyingNote } from './FlyingNote.ts';

/** Where notes come to rest: a melody right across the sea, in steps of a 21st of its width. */
const STEP = 1280 / 21;
const listPosNote: readonly PathPoint[] = [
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

/** The fish that have arrived since the mermaid appeared. She releases them as notes, one by one. */
export class Melody {
  readonly listNoteFish: EntityFish[] = [];
  private _indexNote = 0;

  constructor(private readonly _boss: Boss) {}

  /** The oldest fish becomes a note, if any can. The first notes stay, the others fly through. */
  pluck(): void {
    const fish = this.getFishInList();
    if (!fish) return;
    const note = new FlyingNote(this._boss, fish);
    const place = listPosNote[this._indexNote++];
    if (place) note.addNoteFish(place);
    else note.addNoteFishNoIndex();
  }

  getFishInList(): EntityFish | undefined {
    this.listNoteFish.sort((a, b) => a.id - b.id);
    const index = this.listNoteFish.findIndex(canBeNote);
    return index < 0 ? undefined : this.listNoteFish.splice(index, 1)[0];
  }

  /** Fish that were never released are discarded. */
  end(): void {
    for (const fish of this.listNoteFish.splice(0)) fish.addToPool();
  }
}

/** Only fish that would have come from outside, and that there is a note for. */
function canBeNote({ type, hasItem, pathArray: [from] }: EntityFish): boolean {
  return !!from && !isOnScreen(from) && hasNote(type) && !hasItem;
}
