import { Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';

/** The point of a text that stands at its x and y. */
export const Anchor = {
  TOP_LEFT: { x: 0, y: 0 },
  TOP: { x: 0.5, y: 0 },
  TOP_RIGHT: { x: 1, y: 0 },
  LEFT: { x: 0, y: 0.5 },
  CENTRE: { x: 0.5, y: 0.5 },
  BOTTOM: { x: 0.5, y: 1 },
} as const;

/** A plain text that takes no touches; white unless the style has a fill. */
export function makeText(
  text: string,
  style: TextStyleRecord,
  x = 0,
  y = 0,
  anchor: PointData = Anchor.TOP_LEFT,
): Text {
  return new Text({ text, style: toTextStyle({ fill: 0xffffff, ...style }), x, y, anchor, eventMode: 'none' });
}
