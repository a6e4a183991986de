import { Container, NineSliceSprite, Sprite, Text } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { sliceBorders } from '../../../../ui/sliceBorders.ts';

const FILL = { x: 3, y: 2, width: 80, height: 29 };

/** A picture whose borders keep their size when it is stretched. */
export const nineSlice = (picture: Sprite['texture'], border: number, width: number): NineSliceSprite =>
  new NineSliceSprite({
    texture: picture,
    width,
    ...sliceBorders(border),
  });

/** The player's level and the progress towards the next one. */
export class LevelBar extends Container {
  private readonly _level = new Text({
    text: '0',
    anchor: 0.5,
    style: toTextStyle({ fontFamily: 'Myriad Pro', fontSize: 24, fontWeight: 'bold', fill: 'white' }),
  });
  private readonly _window = Graphics.Rectangle(0, 0, FILL.width, FILL.height, 0xffffff);

  constructor(atlas: string) {
    super({ label: 'levelBar', x: 35, y: 15 });
    const back = new Sprite(texture(atlas, 'bgProcessLevel'));
    const bar = nineSlice(texture(atlas, 'processLevel'), 15, FILL.width);
    bar.height = FILL.height;
    bar.position.copyFrom(FILL);
    this._window.y = FILL.y;
    bar.mask = this._window;
    const star = new Sprite({ texture: texture(atlas, 'startLevel'), anchor: 0.5, y: back.height / 2 - 3 });
    star.x = star.width - 5;
    this._level.position.set(back.width - 30, back.height / 2 - 2);
    this.addChild(back, bar, this._window, star, this._level);
    this.clear();
  }

  get level(): string {
    return this._level.text;
  }
  set level(level: string | number) {
    this._level.text = String(level);
  }

  /** From 0 (empty) to 1 (full). */
  set progress(part: number) {
    this._window.x = FILL.x + (Math.min(part, 1) - 1) * FILL.width;
  }

  clear(): void {
    this.level = 0;
    this.progress = 0;
  }
}
