import { Sprite, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { ownTexture } from '../../../net/resources/ownPictures.ts';
import { fitWidth, outline, toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { SpriteButton } from '../../../ui/widgets/SpriteButton.ts';

const ATLAS = 'AtlasTournament';

export interface TournamentFigures {
  power: number;
  vipPower: number;
  prize: number;
  vipPrize: number;
  seconds: number;
}

/** Prizes arrive in display units. */
export const prizeText = (prize: number): string => `${Coin(prize)} ${PreLoaderConfig.currency ?? ''}`;

export const picture = (frame: string, x = 0, y = 0): Sprite =>
  new Sprite({ texture: ownTexture(ATLAS, frame), anchor: 0.5, label: frame, x, y });

/** Bold and white, with a dark edge that keeps it readable on fish and swords. */
export const plainStyle = (fontSize: number): TextStyleRecord => ({
  fontFamily: 'Arial',
  fontWeight: 'bold',
  fontSize,
  fill: 0xffffff,
  ...outline(0x12063a, 4),
});

export function label(text: string, style: TextStyleRecord, x = 0, y = 0, anchor: PointData | number = 0.5): Text {
  return new Text({ text, anchor, x, y, style: toTextStyle(style) });
}

/** A button that keeps its size, with a caption that fits into it. */
export function captionButton(atlas: string, frame: string, name: string, caption: string): SpriteButton {
  const button = new SpriteButton(texture(atlas, frame), name);
  button.useTween = button.useTweenDown = false;
  button.anchor.set(0.5);
  const text = button.createLabel(caption.toUpperCase(), { ...plainStyle(14), fontFamily: fontName('UTMColossalis') });
  fitWidth(text, button.texture.width - 20);
  return button;
}
