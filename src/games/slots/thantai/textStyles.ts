import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';

const bold = { fontWeight: '800', lineJoin: 'round' } as const;

export const captionStyle = (fontSize: number): TextStyleRecord => ({
  ...bold,
  fontFamily: fontName('fontKimberley'),
  fontSize,
  fill: ['#ffffff', '#fff0a8', '#ffcf3a'],
});

export const captionHoverStyle = (fontSize: number): TextStyleRecord => ({
  ...captionStyle(fontSize),
  fill: 'white',
  stroke: '#0a7a4a',
  strokeThickness: 2,
});

/** Amounts and counts. */
export const numberStyle = (fontSize: number): TextStyleRecord => ({
  ...bold,
  fontFamily: fontName('LuckyDragonsNumberLine'),
  fontSize,
  fill: '#fff2a0',
  stroke: '#06382a',
  strokeThickness: 5,
});
