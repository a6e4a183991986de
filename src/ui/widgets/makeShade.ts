import { Sprite, Texture } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';

/** Darkens the whole stage and takes the taps that are meant for what lies beneath. */
export function makeShade(alpha: number, label: string): Sprite {
  const shade = new Sprite({ texture: Texture.WHITE, tint: 0, alpha, label, eventMode: 'static' });
  shade.setSize(AppInfo.appRealWidth, AppInfo.appRealHeight);
  return shade;
}
