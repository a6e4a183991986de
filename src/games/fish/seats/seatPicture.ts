import { Sprite } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';

/** A picture of a seat that takes no input. */
export const seatPicture = (frame: string): Sprite =>
  new Sprite({ texture: texture('AtlasBaseStation', frame), eventMode: 'none' });
