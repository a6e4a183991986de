import { Text } from 'pixi.js';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';

/** `font` is a key of the configuration's fonts. */
type LookRecord = TextStyleRecord & { font?: string };

const outline = (stroke: number, strokeThickness = 4) => ({ stroke, strokeThickness });
const shadow = (dropShadowBlur: number, degrees: number, dropShadowDistance: number) => ({
  dropShadow: true,
  dropShadowBlur,
  dropShadowAngle: (degrees * Math.PI) / 180,
  dropShadowDistance,
});

const blue = { fill: [0xffffff, 0x32fdee, 0x0a8eea], fillGradientStops: [0.2, 0.3, 1] };
const gold = { fill: [0xff6e02, 0xffff00, 0xfefeac], fillGradientStops: [0.1, 0.58, 1] };
const numbers = { font: 'SVNKimberley', ...outline(0x02255c) };
const chest = { font: 'UTMAzuki', ...shadow(1, 90, 4) };
const notice = { fontFamily: 'Myriad Pro', ...outline(0x000000) };

const looks = {
  // The games of coins and shells: blue is what the player hasn't won, gold what was won.
  blue: { ...numbers, ...blue },
  gold: { ...numbers, ...gold },
  heading: {
    font: 'SVNKimberley',
    fill: [0xffffff, 0xffff00, 0xff6e02],
    fillGradientStops: [0, 0.3, 0.79],
    ...shadow(2, 120, 3),
  },
  activeFloor: {
    font: 'SVNKimberley',
    fill: [0xffffec, 0xffff01, 0xfcae33, 0xcd3500],
    fillGradientStops: [0, 0.23, 0.72, 0.97],
    ...outline(0x860a18),
  },
  countdown: { font: 'TahomaBold', fill: 0xfff187, ...outline(0x6f1104) },
  banner: { fill: 0xffffff, dropShadow: true, dropShadowBlur: 10, dropShadowAngle: 1 },
  gauge: {
    font: 'UTMColossalis',
    fontWeight: 'normal',
    fill: ['yellow', '#ffb502', 'yellow', 'yellow'],
    fillGradientStops: [0.07, 0.47, 0.86, 1],
    ...outline(0x001e3d, 3),
  },

  chestBlue: { ...chest, ...blue },
  chestGold: { ...chest, ...gold },

  // The lucky box and the match.
  orange: { ...notice, fill: [0xfc7b02, 0xffff00], fillGradientStops: [0.5, 1] },
  yellow: { ...notice, fill: [0xffff00, 0xfc7b02] },
  grey: { ...notice, fill: [0xffffff, 0x9c98a8] },
  white: { ...notice, fill: 0xffffff },
  cyan: { ...notice, ...blue, ...outline(0x02255c, 5), ...shadow(6, 90, 4) },
} satisfies Record<string, LookRecord>;

export type Look = keyof typeof looks;

export function styleOf(look: Look, fontSize: number, more: TextStyleRecord = {}) {
  const { font, ...style }: LookRecord = looks[look];
  const fontFamily = font ? fontName(font) : 'Arial';
  return toTextStyle({
    fontFamily,
    fontWeight: 'bold',
    fontSize,
    align: 'center',
    lineJoin: 'round',
    ...style,
    ...more,
  });
}

/** A line around its middle. It takes no presses, or even an empty one would shield what lies under it. */
export function label(look: Look, fontSize: number, text = '', x = 0, y = 0, more?: TextStyleRecord): Text {
  return new Text({ text, anchor: 0.5, position: { x, y }, eventMode: 'none', style: styleOf(look, fontSize, more) });
}
