import { outline } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';

export const YELLOW = 0xffe400;
export const GOLD_GRADIENT = [0xfff6c4, 0xffd23c, 0xe08a0c];

export const tahomaBold = (fontSize: number, fill: TextStyleRecord['fill'] = 0xffffff): TextStyleRecord => ({
  fontFamily: ['Tahoma', 'Arial'],
  fontWeight: 'bold',
  fontSize,
  fill,
});

/** The invitation to bet and the text of the shake. */
export const ANNOUNCEMENT: TextStyleRecord = {
  ...tahomaBold(40, [0xd98600, 0x6e2c00]),
  ...outline(0xfffbe0, 4),
  dropShadow: { color: YELLOW, alpha: 0.8, blur: 10, distance: 0, angle: 0 },
};
