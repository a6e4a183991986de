import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';

const bold = { fontWeight: '800', lineJoin: 'round' } as const;

export const headerStyle = (fontSize: number): TextStyleRecord => ({
  ...bold,
  fontFamily: fontName('fontHanzel'),
  fontSize,
  fill: ['#ffffff', '#ffe27a', '#ffb42a'],
  stroke: '#4a0808',
  strokeThickness: 4,
});

export const numberStyle = (fontSize: number): TextStyleRecord => ({
  ...bold,
  fontFamily: fontName('fontHanzel'),
  fontSize,
  fill: '#ffffff',
  stroke: '#7a0f0f',
  strokeThickness: 4,
});
