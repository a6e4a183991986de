import type { Texture } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';
import { GameCompo } from '../shared/GameCompo.ts';
import type { LuckySpinGameMovie } from './LuckySpinGameMovie.ts';

export const ITEMS_ATLAS = 'AtlasLuckySpinItems';

export const itemTexture = (frame: string): Texture => texture(ITEMS_ATLAS, frame);

/** A component of the wheel's scene. It keeps its own scene, so that a late reply never reaches the next visit's. */
export abstract class LuckySpinCompo extends GameCompo {
  constructor(protected readonly scene: LuckySpinGameMovie) {
    super();
  }
}
