import { Text } from 'pixi.js';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';

const STYLE: TextStyleRecord = {
  fontFamily: 'Myriad Pro',
  fontWeight: 'bold',
  fill: [0xbbfff8, 0x00ffea, 0xc0fff8],
  fillGradientStops: [0.2, 0.5, 0.8],
  stroke: 0x020064,
  strokeThickness: 3,
  align: 'center',
};

/** The turquoise lettering of the bag, around its middle. */
export const bagText = (text: string, style: TextStyleRecord): Text =>
  new Text({ text, anchor: 0.5, style: toTextStyle({ ...STYLE, ...style }) });
