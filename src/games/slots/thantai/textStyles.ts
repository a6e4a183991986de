import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';

export const GOLD = ['#ffffff', '#fff0a8', '#ffcf3a'];
export const WHITE_TO_ORANGE = ['#ffffff', '#ffe873', '#ff9d1c'];
export const DARK_RED = '#7a0c0c';

const bold = { fontWeight: '800', lineJoin: 'round' } as const;

/** A bold text in the default font, with an outline. */
export const outlined = (
  fontSize: number,
  fill: string[],
  stroke = DARK_RED,
  strokeThickness = 4,
): TextStyleRecord => ({ ...bold, fontSize, fill, stroke, strokeThickness });

export const captionStyle = (fontSize: number): TextStyleRecord => ({
  ...outlined(fontSize, GOLD, '#3a0808', 2),
  fontFamily: fontName('fontKimberley'),
});

/** Amounts and counts. */
export const numberStyle = (fontSize: number): TextStyleRecord => ({
  ...outlined(fontSize, ['#fff2a0'], '#3a0808', 5),
  fontFamily: fontName('LuckyDragonsNumberLine'),
});

export const jackpotStyle = (fill: string[], stroke: string): TextStyleRecord => ({
  ...outlined(28, fill, stroke),
  fontFamily: fontName('LuckyDragonsNumberJackpot'),
});

/** The header of the chat and of the list of wins. */
export const panelHeaderStyle: TextStyleRecord = {
  fontSize: 12,
  fontWeight: 'bold',
  lineHeight: 24,
  fill: ['#ffffff', '#ffff00'],
};
