import { outline } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';

export const pony = (fontSize: number, strokeThickness = 0): TextStyleRecord => ({
  fontFamily: fontName('fontPony'),
  fontSize,
  fill: '#ffffff',
  ...outline('#000000', strokeThickness),
});

export const cookies = (fontSize: number): TextStyleRecord => ({
  fontFamily: fontName('fontCookies'),
  fontSize,
  lineJoin: 'round',
});

/** By colour; the first is for a colour bomb. */
const coinColors = ['#ffffff', '#feeb00', '#0a6fff', '#ca17ff', '#00b90b', '#ff0101', '#ff870d'];

/** The amount on a popping candy. */
export const coinTextStyle = (color: number): TextStyleRecord => ({
  ...pony(22, 2),
  fill: coinColors[color] ?? coinColors[0],
  stroke: '#ffffff',
  dropShadow: { alpha: 0.8, angle: 1.5, blur: 4, color: '#000000', distance: 2 },
});

export const jackpotCoinStyle = (): TextStyleRecord => ({
  fontFamily: fontName('UTMHELVETINS'),
  fontSize: 36,
  fill: '#fff6a8',
  stroke: '#7a0a0a',
  strokeThickness: 4,
});

/** The lower layer of the popups' two-layered texts. */
export const redOutline = (fontSize: number): TextStyleRecord => ({
  ...cookies(fontSize),
  fontWeight: 'bold',
  fill: '#d90013',
  stroke: '#facae2',
  strokeThickness: 6,
  dropShadow: { alpha: 1, angle: 1.5, blur: 10, color: '#95096e', distance: 2 },
});

/** The upper layer. */
export const yellowFace = (fontSize: number, distance = 5): TextStyleRecord => ({
  ...cookies(fontSize),
  fontWeight: 'bold',
  fill: ['#fff247', '#f5be00'],
  fillGradientStops: [0, 0.8],
  dropShadow: { alpha: 1, angle: 1.4, blur: 0, color: '#9e7500', distance },
});
