import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { plateMaker } from '../../../../ui/plateMaker.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';

export const pageSize = { width: 1127, height: 410 };
/** Pixels kept free along the sides and at the top. */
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

/** A dark plate with a golden edge. It is drawn here because a portal's atlases have no picture for it. */
export const makePlate = plateMaker({ fill: '#2a0620d9', edge: '#f2c14e', radius: 20, line: 3 });
