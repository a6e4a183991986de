import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';

const bold = { fontWeight: '800', lineJoin: 'round' } as const;

/** The titles of the chat and of the list of wins. */
export const panelTitleStyle: TextStyleRecord = {
  fontFamily: 'Arial',
  fontWeight: 'bold',
  fontSize: 12,
  fill: ['#ffffff', '#ffe14a'],
};

/** Captions on boxes and buttons. */
export const captionStyle = (fontSize: number): TextStyleRecord => ({
  ...bold,
  fontFamily: fontName('fontKimberley'),
  fontSize,
  fill: ['#ffffff', '#fce856', '#f4fb00'],
});

export const captionHoverStyle = (fontSize: number): TextStyleRecord => ({
  ...captionStyle(fontSize),
  fill: 'white',
  stroke: '#df00ce',
  strokeThickness: 2,
  dropShadow: true,
  dropShadowBlur: 8,
  dropShadowColor: '#e966ec',
  dropShadowDistance: 0,
});

/** Amounts and counts. */
export const numberStyle = (fontSize: number): TextStyleRecord => ({
  ...bold,
  fontFamily: fontName('LuckyDragonsNumberLine'),
  fontSize,
  fill: '#e8e053',
  stroke: '#7f0000',
  strokeThickness: 5,
});

export const plainJackpotStyle = (): TextStyleRecord => ({
  ...bold,
  fontFamily: fontName('LuckyDragonsNumberJackpot'),
  fill: '#ffffff',
  stroke: '#000000',
  strokeThickness: 4,
});

export const litJackpotStyle = (): TextStyleRecord => ({
  ...plainJackpotStyle(),
  fill: ['#feffa9', '#feffa9', '#fdff48', '#feffa9'],
  stroke: '#be2704',
});
