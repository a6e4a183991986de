import { Sprite, Texture } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';

/** How much a popup darkens the game behind it. */
export const SHADE_ALPHA = 0.8;

/** A black sprite as large as the stage that catches all taps. At alpha 0 it catches them unseen. */
export function makeShade(alpha = SHADE_ALPHA, onTap?: () => void): Sprite {
  const shade = new Sprite({ texture: Texture.WHITE, tint: 0, alpha, eventMode: 'static', label: 'overlay' });
  shade.setSize(AppInfo.appRealWidth, AppInfo.appRealHeight);
  if (onTap) shade.mouseclick = onTap;
  return shade;
}
