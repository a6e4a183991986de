/*
 * Holds the measures and the prose style of the tutorial pages. The caller gives the wrapping
 * width, since cells and notes differ in it.
 */
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';

export const pageSize = { width: 1127, height: 410 };
/** Kept free along the sides and at the top. */
export const pageMargin = 14;

export const proseStyle = (fontSize: number, wordWrapWidth: number): TextStyleRecord => ({
  fontFamily: fontName('fontKimberley'),
  fontWeight: '600',
  fontSize,
  fill: '#fff3dc',
  align: 'center',
  wordWrap: true,
  wordWrapWidth,
});
