import { Container, Sprite, Text } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { StringUtils } from '../../core/utilities/StringUtils.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../ui/extensions/text.ts';
import { TextInput } from '../../ui/themed/TextInput.ts';
import { Theme } from '../../ui/themed/Theme.ts';

const LONGEST_NAME = 12;

/** Adds a component to its parent and builds it. */
export function addCompo<C extends Container & { init(): void }>(parent: Container, compo: C, at?: PointData): C {
  parent.addChild(compo).init();
  if (at) compo.position.copyFrom(at);
  return compo;
}

export const centredSprite = (texture: Texture, x = 0, y = 0): Sprite => new Sprite({ texture, anchor: 0.5, x, y });

/** A text that takes no taps, with its middle on the point. */
export const centredText = (text: string, style: TextStyleRecord, x = 0, y = 0): Text =>
  new Text({ text, style: toTextStyle(style), anchor: 0.5, x, y, eventMode: 'none' });

/** A player's name in a top list. */
export const cutName = (name: string): string => StringUtils.splitTextLong(name, LONGEST_NAME, LONGEST_NAME + 1);

/** A line without a background whose text can be selected and copied, but not changed: for digests and their keys. */
export function readOnlyField(
  style: TextStyleRecord,
  width: number,
  height: number,
  selectionColor?: number,
): TextInput {
  const noBackground = new Theme().setSkin('text_input', TextInput.BACKGROUND, () => new Container());
  return Object.assign(new TextInput(noBackground, style, selectionColor), { isUpdateText: false, width, height });
}
