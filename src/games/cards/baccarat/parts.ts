import '../../../ui/extensions/display.ts';
import { Container, NineSliceSprite, Sprite, Text, Texture } from 'pixi.js';
import type { SpriteOptions, TextOptions } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { Fonts } from '../../../net/resources/FontLoader.ts';
import { Textures } from '../../../net/resources/loadLists.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { TextSpriteButton } from '../../../ui/widgets/TextSpriteButton.ts';

export const TIMES = 'Times New Roman';
export const WHITE = 0xffffff;
export const PALE_GOLD = 0xfffbb8;

export const GOLDEN: TextStyleRecord = {
  fontFamily: TIMES,
  fill: [0xfbe9a1, 0xf9fde7, 0x97642e, 0xd8b55c],
  fillGradientStops: [0.23, 0.5, 0.6, 0.79],
};

/** A visible piece of the table. Its children and tweens go with it. */
export class TablePart extends Container {
  dispose(): void {
    this.destroy({ children: true, context: true });
  }
}

/** The family of one of the game's fonts. */
export const font = (key: string): string => Fonts.get(key) ?? fontName(key);

/** A picture that is loaded on its own, outside the atlases. */
export const picture = (name: string): Texture => Textures.get(name) ?? Texture.EMPTY;

export function makeSprite(atlas: string, frame: string, options: SpriteOptions = {}): Sprite {
  return new Sprite({ texture: texture(atlas, frame), ...options });
}

/** White and centred unless told otherwise. */
export function makeText(text: string, style: TextStyleRecord, options: TextOptions = {}): Text {
  return new Text({ text, style: toTextStyle({ fill: WHITE, ...style }), anchor: 0.5, ...options });
}

/** Borders are left, top, right and bottom; one number stands for all four. */
export function makeNineSlice(atlas: string, frame: string, ...borders: [number, ...number[]]): NineSliceSprite {
  const [leftWidth, topHeight = leftWidth, rightWidth = leftWidth, bottomHeight = topHeight] = borders;
  return new NineSliceSprite({ texture: texture(atlas, frame), leftWidth, topHeight, rightWidth, bottomHeight });
}

export interface ButtonLook {
  name: string;
  face: Texture;
  x?: number;
  y?: number;
  caption?: { text: string; size: number; padding?: number; style?: TextStyleRecord };
}

export function makeButton({ name, face, x = 0, y = 0, caption }: ButtonLook, onTap: () => void): TextSpriteButton {
  const button = new TextSpriteButton(face);
  button.label = name;
  button.position.set(x, y);
  button.pointerTap(onTap);
  if (caption) {
    const dropShadow = { angle: 1, distance: 2, alpha: 0.5 };
    const style = { fontFamily: font('FESTERBOLD'), fontSize: caption.size, dropShadow, ...caption.style };
    button.updateText(caption.text, style, caption.padding ?? 10);
  }
  return button;
}
