import { NineSliceSprite, Sprite, Text } from 'pixi.js';
import type { Container, PointData } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { outline, toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { KEY_STACK_DIRECTION, UIStackContainer } from '../../../../ui/kit/UIStackContainer.ts';
import { sliceBorders } from '../../../../ui/sliceBorders.ts';
import { SpriteButton } from '../../../../ui/widgets/SpriteButton.ts';
import { TextSpriteButton } from '../../../../ui/widgets/TextSpriteButton.ts';

export const WHITE = 0xffffff;
export const YELLOW = 0xffe23a;
export const GOLD = 0xffc83d;
/** The colour of the rules between rows and columns. */
export const LINE = 0x6a3cb8;
export const LEFT_MIDDLE: PointData = { x: 0, y: 0.5 };
export const TOP_CENTRE: PointData = { x: 0.5, y: 0 };

export const plain = (fontSize: number, fill: TextStyleRecord['fill'] = WHITE): TextStyleRecord => ({ fontSize, fill });
export const bold = (fontSize: number, fill: TextStyleRecord['fill'] = WHITE): TextStyleRecord => ({
  fontSize,
  fill,
  fontWeight: 'bold',
});
export const tahoma = (style: TextStyleRecord): TextStyleRecord => ({ ...style, fontFamily: ['Tahoma', 'Arial'] });
export const outlined = (style: TextStyleRecord, strokeThickness: number, stroke = 0): TextStyleRecord => ({
  ...style,
  ...outline(stroke, strokeThickness),
});
export const shadowed = (style: TextStyleRecord): TextStyleRecord => ({
  ...style,
  dropShadow: true,
  dropShadowDistance: 2,
  dropShadowAlpha: 0.7,
});
export const wrapped = (style: TextStyleRecord, wordWrapWidth: number): TextStyleRecord => ({
  align: 'center',
  ...style,
  wordWrap: true,
  wordWrapWidth,
});

export function at<T extends Container>(x: number, y: number, node: T): T {
  node.position.set(x, y);
  return node;
}

export function named<T extends Container>(name: string, node: T): T {
  node.label = name;
  return node;
}

/** A text that lets taps through; centred unless an anchor is given. */
export const caption = (text: string, style: TextStyleRecord, anchor: PointData | number = 0.5): Text =>
  new Text({ text, style: toTextStyle(style), anchor, eventMode: 'none' });

/** A frame of an atlas; centred unless an anchor is given. */
export const picture = (atlas: string, frame: string, anchor: PointData | number = 0.5): Sprite =>
  new Sprite({ texture: texture(atlas, frame), anchor });

export function nineSlice(
  atlas: string,
  frame: string,
  [width, height]: readonly [number, number],
  sides: number,
  ends = sides,
): NineSliceSprite {
  return new NineSliceSprite({ texture: texture(atlas, frame), ...sliceBorders(sides, ends), width, height });
}

/** A row that lays itself out at once, centred on its origin. */
export function centredRow(space = 0): UIStackContainer {
  const row = new UIStackContainer(false, true);
  row.direction = KEY_STACK_DIRECTION.DIRECT_CENTER;
  row.space = space;
  return row;
}

export interface ButtonLook {
  atlas: string;
  frame: string;
  text?: string;
  style?: TextStyleRecord;
  /** False for a button that doesn't light up under the pointer. */
  lightsUp?: boolean;
}

/** A button without tweens, placed by its top left corner. */
export function spriteButton(name: string, look: ButtonLook, onClick: () => void): SpriteButton {
  const button = new SpriteButton(texture(look.atlas, look.frame), name);
  button.useTween = button.useTweenDown = false;
  if (look.lightsUp === false) button.hoverLayer.renderable = false;
  if (look.text) button.createLabel(look.text, look.style);
  button.mouseclick = onClick;
  return button;
}

/** A button without tweens, placed by its centre. Its label shrinks to fit. */
export function textButton(name: string, look: ButtonLook, onClick: () => void): TextSpriteButton {
  const button = named(name, new TextSpriteButton(texture(look.atlas, look.frame)));
  button.useTweenDown = false;
  if (look.lightsUp === false) button.hoverLayer.renderable = false;
  if (look.text) button.updateText(look.text, look.style, 10);
  button.mouseclick = onClick;
  return button;
}

/** The centres of columns that are given as parts of a width. */
export function columnCentres(parts: readonly number[], width = 1): number[] {
  let left = 0;
  return parts.map((part) => (left += part * width) - (part * width) / 2);
}
