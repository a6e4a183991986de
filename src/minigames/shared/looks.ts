import { Container, NineSliceSprite, Sprite, Text } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { fitFontSize, toTextStyle } from '../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../ui/extensions/text.ts';
import { sliceBorders } from '../../ui/sliceBorders.ts';
import { miniFont, ownTexture } from '../MiniGameResources.ts';
import { MiniGameState } from '../MiniGameState.ts';

export const GOLD = [0xfff6b0, 0xffc20f, 0xf7991d];
export const YELLOW = 0xffe14d;
export const OUTLINE = { stroke: 0x1a042d, strokeThickness: 4 } satisfies TextStyleRecord;
export const SHADOW = { dropShadow: true, dropShadowDistance: 2, dropShadowAlpha: 0.6 } satisfies TextStyleRecord;

/** A place as an offset from the centre of the screen, where every panel starts. */
export type Offset = readonly [dx: number, dy: number];

const styleOf = (record: TextStyleRecord) =>
  toTextStyle({ fontFamily: miniFont(), fontWeight: 'bold', fill: 0xffffff, lineJoin: 'round', ...record });

/** A centred text, white and bold unless the style says otherwise. */
export const label = (text: string, style: TextStyleRecord, x = 0, y = 0): Text =>
  new Text({ text, style: styleOf(style), anchor: 0.5, x, y });

export function restyle(text: Text, style: TextStyleRecord): void {
  text.style = styleOf(style);
}

/** Sets the text in the largest font up to `fontSize` at which it fits the width. */
export function setFitted(text: Text, content: string, fontSize: number, width: number): void {
  text.text = content;
  text.style.fontSize = fontSize;
  fitFontSize(text, width, 5);
}

export const centred = (texture: Texture, x = 0, y = 0): Sprite => new Sprite({ texture, anchor: 0.5, x, y });

/** A centred picture made of its left half and that half's mirror image. */
export const mirroredHalves = (half: Texture): Container =>
  new Container({
    children: [1, -1].map((x) => new Sprite({ texture: half, anchor: { x: 1, y: 0.5 }, scale: { x, y: 1 } })),
  });

/** A centred picture made of its top-left quarter, mirrored across both axes. */
export const mirroredQuarters = (quarter: Texture): Container =>
  new Container({
    children: [1, -1].flatMap((x) => [1, -1].map((y) => new Sprite({ texture: quarter, anchor: 1, scale: { x, y } }))),
  });

/** A centred plate of any size from one of the app's own frames, whose corners are a third of its height. */
export function plate(frame: string, width: number, height: number): NineSliceSprite {
  const texture = ownTexture(frame);
  const corner = Math.floor(texture.height / 3);
  return new NineSliceSprite({ texture, ...sliceBorders(corner), width, height, anchor: 0.5 });
}

export const screenCentre = (): PointData => ({ x: MiniGameState.screenWidth / 2, y: MiniGameState.screenHeight / 2 });

export function placeFromCentre(child: Container, dx = 0, dy = 0): void {
  const { x, y } = screenCentre();
  child.position.set(Math.round(x + dx), Math.round(y + dy));
}
