import { Text } from 'pixi.js';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';

/** The atlases in which a game keeps the pictures of its bars, and the key of their font. */
export interface HudArt {
  background: string;
  top: string;
  button: string;
  /** "fontAlberta" by default. */
  font?: string;
}

export const hudFont = ({ font = 'fontAlberta' }: Pick<HudArt, 'font'>, fontSize: number): TextStyleRecord => ({
  fontFamily: fontName(font),
  fontSize,
  fill: 'white',
});

/** A centred text on a badge of the footer. `x` is the distance from the badge's middle. */
export interface BadgeText {
  x: number;
  y: number;
  style: TextStyleRecord;
}

export const badgeText = ({ x, y, style }: BadgeText, middle: number, text = ''): Text =>
  new Text({ text, style: toTextStyle(style), anchor: 0.5, x: middle + x, y });
