import { outline } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';

/** White text in a font of the configuration, with an outline. */
export const outlined = (font: string, fontSize: number, stroke = '#000000', strokeThickness = 3): TextStyleRecord => ({
  fontFamily: fontName(font),
  fontSize,
  fill: '#ffffff',
  ...outline(stroke, strokeThickness),
  align: 'center',
});

export const bold = (...style: Parameters<typeof outlined>): TextStyleRecord => ({
  ...outlined(...style),
  fontWeight: 'bold',
});

/** Amounts and counts. */
export const numberStyle = (fontSize: number): TextStyleRecord => ({
  ...bold('LuckyDragonsNumberLine', fontSize, '#3a1204', Math.max(3, fontSize / 10)),
  fill: ['#ffffff', '#e8e053'],
});

/** The lines of the popups. */
export const popupStyle = (fontSize: number): TextStyleRecord => ({
  ...bold('fontHelvetins', fontSize, '#4a1404', 5),
  fill: ['#ffffff', '#ffe873', '#ffb02e'],
});

/** The titles of the chat and of the list of wins. */
export const panelTitleStyle = (): TextStyleRecord => bold('fontHanzel', 14, '#000000', 0);
