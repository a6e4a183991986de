import type { Texture } from 'pixi.js';
import { hasTexture, texture } from './Atlases.ts';
import { paths } from './paths.ts';

/** Comes with the app and is loaded at the start, whatever the configuration lists. */
export const OWN_ATLAS = 'AtlasOwn';

/** The folder of the atlases that the app brings itself, for every skin. */
export const ownAtlasFolder = (): string => `${paths.appResources()}own/`;

/** A picture that portals need not have: the portal's when its atlas holds one, else the app's own. */
export function ownTexture(atlas: string, frame: string): Texture {
  return texture(hasTexture(atlas, frame) ? atlas : OWN_ATLAS, frame);
}
