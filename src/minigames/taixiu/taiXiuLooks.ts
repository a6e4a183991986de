import type { Texture } from 'pixi.js';
import { Door } from '../../net/protocol/miniGames.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { miniText, ownTexture } from '../MiniGameResources.ts';

export const taiXiuTexture = (frame: string): Texture => texture('AtlasTaiXiuMini', frame);

export const doorName = (door: number): string =>
  miniText(door === Door.BIG ? 'big_small_key_big' : 'big_small_key_small');

/** Black for big and white for small, like the door words. */
export const beadTexture = (door: number): Texture => ownTexture(door === Door.BIG ? 'beadBig' : 'beadSmall');
