import type { Texture } from 'pixi.js';
import { hasTextures, textures } from '../../../net/resources/Atlases.ts';
import { DANCING_BOSS, isBoss, isMiniBoss, MOON_ANGEL, PENNY } from '../../../rules/fish/fishTypes.ts';

const LOOK_ALIKES: Record<number, number> = { [PENNY]: 32, [MOON_ANGEL]: DANCING_BOSS };

/** The type whose pictures a fish shows. */
export const lookOf = (type: number): number => LOOK_ALIKES[type] ?? type;

/** Bosses have an atlas each. */
export const atlasOf = (type: number): string => (isBoss(type) ? `AtlasBoss${lookOf(type)}` : 'AtlasFish');

export const swimFramesOf = (type: number): Texture[] =>
  textures(isMiniBoss(type) ? 'AtlasBossMini' : atlasOf(type), `fish${lookOf(type)}Swim`);

export const dieFramesOf = (type: number): Texture[] | undefined =>
  optionalFrames(atlasOf(type), `fish${lookOf(type)}Die`);

/** For lists that the content may leave out. */
export const optionalFrames = (atlas: string, list: string): Texture[] | undefined =>
  hasTextures(atlas, list) ? textures(atlas, list) : undefined;
