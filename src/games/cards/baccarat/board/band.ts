import { Container, Rectangle } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { CurvedStrip } from '../../../../ui/space/CurvedStrip.ts';
import { lastingSnapshot } from '../../../../ui/space/snapshot.ts';
import { TIMES } from '../parts.ts';

export const PRINT_FONT = { fontFamily: TIMES, fontWeight: 'bold', align: 'center' } as const;
/** Printed texts shrink to fit, but not below this size. */
export const SMALLEST_PRINT = 5;

const BAND_WIDTH = 1680;
/** The band's path is the middle part of a half ellipse of this many steps. */
const ARC = { steps: 52, first: 8, last: 44 };

/** Draws flat texts into one texture and lays it on the table along a path. The caller destroys the texture. */
export function printAlong(texts: Container[], frame: Rectangle, path: PointData[], factor: number): CurvedStrip {
  const texture = lastingSnapshot(new Container({ children: texts }), frame);
  return new CurvedStrip(texture, path, { toward: { x: -200, y: 200 }, factor });
}

export interface BandLook {
  /** How far the ends rise, in pixels at twice the ellipse's height. */
  sag: number;
  y: number;
  /** The rows of the flat picture. Its middle row lies on the path. */
  top: number;
  bottom: number;
}

/** The curved band of labels across the table. */
export function makeBand(texts: Container[], { sag, y, top, bottom }: BandLook): CurvedStrip {
  const band = printAlong(texts, new Rectangle(0, top, BAND_WIDTH, bottom - top), bandPath(sag), -0.25);
  band.position.set(-190, y);
  return band;
}

/** The sag grows by 2 from point to point, except at the middle one. */
function bandPath(startingSag: number): PointData[] {
  const path: PointData[] = [];
  let sag = startingSag;
  for (let step = ARC.first; step <= ARC.last; step++) {
    const angle = (Math.PI * step) / ARC.steps;
    if (step !== ARC.steps / 2) sag += 2;
    path.push({ x: (BAND_WIDTH * (1 - Math.cos(angle))) / 2, y: (sag * (Math.sin(angle) - 1)) / 2 });
  }
  return path;
}
