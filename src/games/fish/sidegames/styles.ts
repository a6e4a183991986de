import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { Text } from 'pixi.js';

const looks = {
  /** What the player hasn't won. */
  blue: {
    fill: ['#ffffff', '#32fdee', '#0a8eea'],
    fillGradientStops: [0.2, 0.3, 1],
    stroke: '#02255c',
    strokeThickness: 4,
  },
  gold: {
    fill: ['#fefeac', '#ffff00', '#ff6e02'],
    fillGradientStops: [0.1, 0.42, 1],
    stroke: '#5a1c00',
    strokeThickness: 4,
  },
  countdown: { fill: '#fff187', stroke: '#6f1104', strokeThickness: 4 },
  grey: { fill: ['#b8bcc8', '#7a8094'], stroke: '#000000', strokeThickness: 4 },
  white: { fill: '#ffffff', stroke: '#000000', strokeThickness: 4 },
} satisfies Record<string, TextStyleRecord>;

export type Look = keyof typeof looks;

export const styleOf = (look: Look, fontSize: number, more: TextStyleRecord = {}) =>
  toTextStyle({
    fontFamily: fontName('SVNKimberley'),
    fontWeight: 'bold',
    fontSize,
    align: 'center',
    lineJoin: 'round',
    ...looks[look],
    ...more,
  });

/** A line around its middle. */
export function label(look: Look, fontSize: number, text = '', x = 0, y = 0, more?: TextStyleRecord): Text {
  return new Text({ text, anchor: 0.5, position: { x, y }, style: styleOf(look, fontSize, more) });
}
