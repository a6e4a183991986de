import type { Texture } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';

export const pokerTexture = (frame: string): Texture => texture('AtlasMiniPoker', frame);
