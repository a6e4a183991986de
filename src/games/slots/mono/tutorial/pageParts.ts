import { Sprite, Text } from 'pixi.js';
import type { Container, Texture } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { MultiStyleText } from '../../../../ui/extensions/MultiStyleText.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { plateMaker } from '../../../../ui/plateMaker.ts';
import { lettering } from '../looks.ts';

export const MARGIN = 100;

const bodyStyle = (fontSize = 24, wordWrapWidth = 820): TextStyleRecord => ({
  ...lettering('fontHelvetins', fontSize),
  align: 'left',
  wordWrap: true,
  wordWrapWidth,
  breakWords: true,
});

export const header = (text: string): Text =>
  new Text({ text, style: toTextStyle({ ...bodyStyle(30), fill: '#ffe27a' }), x: MARGIN, y: 100 });

export const plainText = (text: string, y: number, { x = MARGIN, fontSize = 24, width = 820 } = {}): Text =>
  new Text({ text, style: toTextStyle(bodyStyle(fontSize, width)), x, y });

/** A text whose spans in <a></a> and <b></b> stand out at `fontSize`. */
export function taggedText(text: string, y: number, fontSize = 28): Text {
  const styles = { default: bodyStyle(), a: { fontSize, fill: '#ffde00' }, b: { fontSize, fill: '#8bff02' } };
  const tagged = new MultiStyleText(text, styles);
  tagged.position.set(MARGIN, y);
  return tagged;
}

const makePlate = plateMaker({ fill: '#0000004d', radius: 16, line: 0 });
export const plate = (x: number, y: number, width: number, height: number): Container =>
  Object.assign(makePlate(width, height), { x, y });

export const picture = (frame: Texture, x: number, y: number, scale = 1): Sprite =>
  new Sprite({ texture: frame, x, y, scale });

export const firstFrame = (atlasName: string, list: string): Texture => textures(atlasName, list)[0]!;

/** The y that lies `gap` under a node. */
export const below = (node: Container, gap = 20): number => node.y + node.height + gap;
