import { NumberUtils } from '../../../../../core/utilities/NumberUtils.ts';
import type { PathPoint } from '../../../../../rules/fish/paths.ts';

/** Seconds for one round. */
export const SHAKE_SECONDS = 4;
const REACH = 20;

/** A small loop that starts and ends at a place. */
export function randomShake({ x, y }: PathPoint): PathPoint[] {
  const any = (): number => NumberUtils.randRange(-REACH, REACH);
  return [
    { x, y },
    { x: x + any(), y: y + any() },
    { x: x + any(), y: y + any() },
    { x, y: y + any() },
    { x: x - any(), y: y + NumberUtils.randRange(1, REACH - 1) },
    { x, y },
  ];
}
