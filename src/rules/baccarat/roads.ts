import { BaccaratTypes } from './BaccaratTypes.ts';

const { RED, BLUE } = BaccaratTypes.ROAD_TYPE;

export type RoadColour = typeof RED | typeof BLUE;

/** The next mark of each derived road; absent while that road cannot be drawn yet. */
export interface Ask {
  bigEyeRoad?: RoadColour;
  smallRoad?: RoadColour;
  cockroachRoad?: RoadColour;
}

export interface Asks {
  player: Ask;
  banker: Ask;
}

/** A column of a road is the length of its streak; undefined where the road has no such column. */
export type Column = number | undefined;

export interface Cell {
  column: number;
  row: number;
}

export const ROAD_ROWS = 6;

/** On the big road red is a banker win and blue a player win. A tie has no colour. */
export function colourOf(resultIds: readonly number[]): RoadColour | undefined {
  if (resultIds.includes(BaccaratTypes.RESULT.TIE)) return undefined;
  return resultIds.includes(BaccaratTypes.RESULT.PLAYER) ? BLUE : RED;
}

/** The lengths of the runs of equal colours. */
export function columnsOf(marks: readonly RoadColour[]): number[] {
  const columns: number[] = [];
  marks.forEach((colour, i) => columns.push(colour === marks[i - 1] ? columns.pop()! + 1 : 1));
  return columns;
}

/** The mark of a derived road that looks k columns back: `compare` lies k back, `previous` 1 and `older` k + 1. */
export function derivedMark(current: Column, compare: Column, previous: Column, older: Column): RoadColour | undefined {
  if (current === undefined || compare === undefined) return undefined;
  if (current > 1) return compare === current - 1 ? BLUE : RED;
  if (previous === undefined || older === undefined) return undefined;
  return older === previous ? RED : BLUE;
}

/** What the last mark of a big road adds to the derived roads. */
function derivedMarks(marks: readonly RoadColour[]): Ask {
  const back = columnsOf(marks).toReversed();
  const mark = (k: number) => derivedMark(back[0], back[k], back[1], back[k + 1]);
  return { bigEyeRoad: mark(1), smallRoad: mark(2), cockroachRoad: mark(3) };
}

/** What the derived roads would draw if the player, or the banker, won next. */
export function asksOf(marks: readonly RoadColour[]): Asks {
  return { player: derivedMarks([...marks, BLUE]), banker: derivedMarks([...marks, RED]) };
}

/** The cell of each mark. A streak runs down, and turns right for good at the bottom or above another streak's tail. */
export function cellsOf(marks: readonly RoadColour[]): Cell[] {
  const cells: Cell[] = [];
  const taken = new Set<number>();
  const isFree = (column: number, row: number): boolean => row < ROAD_ROWS && !taken.has(column * ROAD_ROWS + row);
  let head = 0;
  for (const length of columnsOf(marks)) {
    while (!isFree(head, 0)) head++;
    let [column, row] = [head, 0];
    for (let i = 0; i < length; i++) {
      cells.push({ column, row });
      taken.add(column * ROAD_ROWS + row);
      if (column === head && isFree(column, row + 1)) row++;
      else column++;
    }
  }
  return cells;
}
