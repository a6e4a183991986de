import { outline } from '../ui/extensions/text.ts';
import type { TextStyleRecord } from '../ui/extensions/text.ts';
import { fontName } from '../ui/widgets/fontName.ts';

/** Amounts and titles: four golds from top to bottom. */
export function goldStyle(fontSize: number, fontFamily = fontName('RobotoSlabBold')): TextStyleRecord {
  return {
    fontFamily,
    fontWeight: 'bold',
    fontSize,
    fill: [0xfffbe0, 0xffe27a, 0xffb52e, 0xffe27a],
    fillGradientStops: [0, 0.4, 0.62, 1],
    ...outline(0x4a1c00, Math.max(2, Math.round(fontSize / 8))),
  };
}

/** Short captions on pictures. */
export function captionStyle(fontSize: number, stroke = 0x1c0746): TextStyleRecord {
  return {
    fontFamily: fontName('MyriadPro'),
    fontWeight: 'bold',
    fontSize,
    fill: 0xffffff,
    ...outline(stroke, 3),
    align: 'center',
  };
}
