import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';

/** Between a fish and what it pays. */
const RISE = 40;
/** How far an amount may move up to make room. */
const CLIMB = 160;

/** An amount that stands in the room, by its middle. */
export interface AmountPlace {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Above the fish and above the others that stand there already, if there is room. `tall` is the height of all lines. */
export function placeAmount(
  fish: PointData,
  width: number,
  height: number,
  tall: number,
  others: readonly AmountPlace[],
): AmountPlace {
  const { x, y } = aboveFish(fish, width, height);
  const isFree = (at: number): boolean =>
    others.every(
      (other) =>
        Math.abs(other.x - x) > (other.width + width) / 2 ||
        (at < other.y ? other.y - at > tall : at - other.y > other.height),
    );
  let free = y;
  while (!isFree(free) && free > y - CLIMB) free -= 10;
  return { x, y: isFree(free) && free >= height ? free : y, width, height: tall };
}

/** Below it where there is no room above, never behind the guns, and never beyond the sides. */
export function aboveFish(fish: PointData, width: number, height: number): PointData {
  const isAtTop = fish.y - RISE - height < 0;
  const wanted = isAtTop ? fish.y + RISE + height : fish.y - RISE - height / 2;
  return {
    x: Math.min(Math.max(fish.x, width / 2), AppInfo.appRealWidth - width / 2),
    y: Math.min(Math.max(wanted, height), AppInfo.appRealHeight - RISE - 2 * height),
  };
}
