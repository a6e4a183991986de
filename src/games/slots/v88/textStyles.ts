import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';

export const CAPTION_GOLD = ['#ffa401', '#fffe00', '#ffa401'];

/** The amounts on the bottom bar. */
export const VALUE_STYLE: TextStyleRecord = {
  fontFamily: 'Tahoma',
  fontSize: 26,
  fontWeight: 'bold',
  fill: 0xf5e266,
  letterSpacing: 2,
};

export const captionStyle = (fontSize: number | string): TextStyleRecord => ({
  fontFamily: fontName('fontHanzel'),
  fontSize,
  fill: CAPTION_GOLD,
  stroke: '#480c10',
  strokeThickness: 4,
});

export const whiteStyle = (fontSize: number, fontWeight: 'bold' | 'normal' = 'bold'): TextStyleRecord => ({
  fontFamily: 'Arial',
  fontSize,
  fontWeight,
  fill: 'white',
});
