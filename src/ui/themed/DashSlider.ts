import { Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { Graphics } from '../extensions/Graphics.ts';
import { UISlider } from '../kit/UISlider.ts';
import { Button } from './Button.ts';

const GREY = 0x333333;

/** A horizontal slider on a dashed line. */
export class DashSlider extends UISlider {
  constructor(track?: Texture, thumb?: Texture, thumbDown: Texture | undefined = thumb, thumbHover = thumb) {
    const line = track ? new Sprite(track) : new Graphics().DrawDashedLine(0, 0, 240, 0, GREY, 5, 1, 15);
    const handle = thumb
      ? Button.FromTexture(thumb, thumbHover, thumbDown)
      : Graphics.RoundedRect(0, 0, 6, 25, 3, GREY);
    super({ track: line, handle, vertical: false });
    handle.width = 8;
    handle.height = 25;
    handle.y = -7;
  }
}
