import type { Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { BADGES } from '../atlases.ts';

/** A badge with words on it. There is a Khmer one and an English one. */
export const localPicture = (name: string): Texture => texture(BADGES, `${AppInfo.isLanguageKm ? 'km' : 'en'}_${name}`);
