import { Sprite } from 'pixi.js';
import type { SpriteOptions, Texture } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { SpriteButton } from '../../../ui/widgets/SpriteButton.ts';
import { room } from '../framework/room.ts';
import { BauCuaConstants } from './BauCuaConstants.ts';
import type { BauCuaGameMovie } from './BauCuaGameMovie.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** What an animal on one, two and three dice pays, and what a pair pays. */
    ListRatioBet?: number[];
  }
}

export const STAGE = { width: 1280, height: 720 };
export const BUTTON_ATLAS = 'AtlasBauCuaButton';
export const BACKGROUND_ATLAS = 'AtlasBauCuaBackground';
export const START_ATLAS = 'AtlasBauCuaStartGame';

/** The open room. */
export const game = (): BauCuaGameMovie => room<BauCuaGameMovie>();

export const picture = (frame: string): Texture => texture(BUTTON_ATLAS, frame);
export const animalPicture = (face: number): Texture => picture(`Item${face}Big`);
export const playClick = (): void => game().soundController.cue(BauCuaConstants.SOUND_BUTTONS);

/** A centred picture that takes no touches. */
export const centred = (image: Texture, options: SpriteOptions = {}): Sprite =>
  new Sprite({ texture: image, anchor: 0.5, eventMode: 'none', ...options });

export function makeButton(image: Texture, name: string, x: number, y: number, onClick?: () => void): SpriteButton {
  const button = Object.assign(new SpriteButton(image, name), { x, y });
  if (onClick) button.mouseclick = onClick;
  else button.eventMode = 'none';
  return button;
}
