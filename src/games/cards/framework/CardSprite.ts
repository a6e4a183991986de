import { Sprite } from 'pixi.js';
import { texture, textures } from '../../../net/resources/Atlases.ts';

const ATLAS = 'AtlasTLKMCards';

/** Stands for every card that lies face down. */
export const BACK = 52;

/** A card as it lies on the table: a face, 0 to 51, or the back. */
export class CardSprite extends Sprite {
  /** Available for reuse with the same face. */
  isIdle = false;

  constructor(readonly id: number) {
    super((id < BACK ? textures(ATLAS, 'card')[id] : undefined) ?? texture(ATLAS, 'card_bg'));
  }
}
