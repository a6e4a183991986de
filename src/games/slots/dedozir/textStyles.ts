import { outline } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';

/** Titles, captions and offers. */
export const titleStyle = (fontSize: number): TextStyleRecord => ({
  fontFamily: fontName('fontAzuki'),
  fontSize,
  fill: ['#ffab18', '#ffff01', '#ff8201', '#ff6e02'],
  stroke: '#5a0f06',
  strokeThickness: 4,
  lineJoin: 'bevel',
  dropShadow: true,
  dropShadowAngle: 1.5,
  dropShadowDistance: 2,
});

export const numberStyle = (
  fontSize: number,
  fill: TextStyleRecord['fill'] = 'white',
  strokeThickness = 2,
): TextStyleRecord => ({
  fontFamily: 'Tahoma',
  fontSize,
  fontWeight: 'bold',
  fill,
  strokeThickness,
  lineJoin: 'round',
});

export const footerStyle = (fontSize: number, fill = '#f8e727'): TextStyleRecord => ({
  fontFamily: fontName('DedOzirSlotTextFooter'),
  fontSize,
  fill,
});

/** The headers of the bar's boxes. */
export const headerStyle = (fontSize: number): TextStyleRecord => ({
  ...footerStyle(fontSize),
  fontWeight: 'bold',
  fill: ['#fff3c8', '#ffd060', '#f2a020'],
  ...outline('#1c0e04', 3),
});

/** The headers of the chat and of the list of wins. */
export const panelHeaderStyle = (): TextStyleRecord => ({
  ...footerStyle(18, '#e97f20'),
  fontWeight: 'bold',
  strokeThickness: 4,
  miterLimit: 2,
});
