import { Graphics } from 'pixi.js';
import type { RoadColour } from '../../../../rules/baccarat/roads.ts';
import { disc, INK, ring, slash } from './marks.ts';
import type { DrawMark } from './marks.ts';

export const ICON_SIZE = 14;

/** One mark of a derived road, beside an ask. Its left edge is at its origin. */
abstract class RoadIcon extends Graphics {
  protected abstract readonly _drawMark: DrawMark;

  /** Without a colour the icon shows nothing. */
  updateTexture(colour?: RoadColour): void {
    this.clear();
    if (colour) this._drawMark(this, { x: ICON_SIZE / 2, y: 0, radius: ICON_SIZE / 2 }, INK[colour]);
  }
}

export class BigEyeRoadIcon extends RoadIcon {
  protected readonly _drawMark = ring;
}

export class SmallRoadIcon extends RoadIcon {
  protected readonly _drawMark = disc;
}

export class CockroachRoadIcon extends RoadIcon {
  protected readonly _drawMark = slash;
}
