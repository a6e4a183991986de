import { Sprite } from 'pixi.js';
import type { SpriteOptions } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { outline } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';

export const CENTRE = { x: 640, y: 360 };
export const GOLD = ['#ffffeb', '#ffe24a', '#ff9a1a'];

const font =
  (key: string) =>
  (fontSize: number, more: TextStyleRecord = {}): TextStyleRecord => ({
    fontFamily: fontName(key),
    fontSize,
    fill: '#ffffff',
    ...outline('#2a1204', Math.round(fontSize / 7)),
    ...more,
  });

export const alberta = font('fontAlberta');
export const agency = font('fontAgency');
export const franko = font('fontFranko');

/** A looping animation that stands on its first frame. `speed` is in frames for each tick of the screen. */
export function movie(atlas: string, list: string, speed: number, place: Partial<SpriteOptions> = {}): MovieClip {
  return new MovieClip(textures(atlas, list), { animationSpeed: speed, eventMode: 'none', ...place });
}

/** A picture stretched over the whole stage, anchored at its centre. */
export function fullScreenPicture(atlas: string, frame: string): Sprite {
  const picture = new Sprite({ texture: texture(atlas, frame), anchor: 0.5, ...CENTRE });
  picture.setSize(AppInfo.appRealWidth, AppInfo.appRealHeight);
  return picture;
}
