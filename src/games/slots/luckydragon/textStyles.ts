/*
 * Holds the text styles that the parts of this game share. The functions return a new record at
 * each call, so a caller can spread it and replace single fields.
 */
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';

/**
 * The const assertion keeps the literal types, which would otherwise widen to string.
 */
const bold = { fontWeight: '800', lineJoin: 'round' } as const;

/** Heads the panels at the edges of the screen. */
export const panelTitleStyle: TextStyleRecord = {
  fontFamily: 'Arial',
  fontWeight: 'bold',
  fontSize: 15,
  fill: ['#ffffff', '#ffe14a'],
};

/** Captions on boxes and buttons. */
export const captionStyle = (fontSize: number): TextStyleRecord => ({
  ...bold,
  fontFamily: fontName('fontKimberley'),
  fontSize,
  fill: ['#ffffff', '#fce856', '#f4fb00'],
});

/**
 * The spread comes first, so the plain fill here replaces the gradient while font, weight and size
 * stay those of the normal caption.
 */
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
  fill: '#ffe873',
  stroke: '#7f0000',
  strokeThickness: 5,
});
