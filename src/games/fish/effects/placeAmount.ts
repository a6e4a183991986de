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

/** Within the stage. Where there is no room above the fish, it stands so far below it. */
export function aboveFish(fish: PointData, width: number, height: number, below = height): PointData {
  const { appRealWidth, appRealHeight } = AppInfo;
  const isAtLeft = fish.x <= width / 2;
  const x = isAtLeft ? Math.max(fish.x, 0) + width / 2 : Math.min(fish.x, appRealWidth - width / 2);
  const risen = fish.y - RISE - height / 2;
  if (risen < 0) return { x, y: fish.y + below };
  return { x, y: risen > appRealHeight - height ? appRealHeight - RISE - 2 * height : risen };
}
