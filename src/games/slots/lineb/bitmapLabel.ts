import { BitmapText } from 'pixi.js';

/** A centred text in one of the game's bitmap fonts. It takes no taps. */
export const bitmapLabel = (fontFamily: string, fontSize: number, x = 0, y = 0): BitmapText =>
  new BitmapText({ text: '', style: { fontFamily, fontSize, align: 'center' }, anchor: 0.5, x, y, eventMode: 'none' });
