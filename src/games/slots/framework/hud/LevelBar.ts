import { Container, Sprite, Text } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';

const fill = { width: 80, height: 29 };

/** The player's level, and how far the next one is. */
export class LevelBar extends Container {
  private readonly _level = new Text({
    text: '0',
    anchor: 0.5,
    style: toTextStyle({ fontFamily: 'Myriad Pro', fontSize: 24, fontWeight: 'bold', fill: 'white' }),
  });
  private readonly _shown = Graphics.Rectangle(0, 0, fill.width, fill.height, 0xffffff);

  constructor(atlas: string) {
    super({ label: 'levelBar' });
    const back = new Sprite(texture(atlas, 'bgProcessLevel'));
    const bar = new Sprite({ texture: texture(atlas, 'processLevel'), x: 3, y: 2 });
    bar.setSize(fill.width, fill.height);
    this._shown.position.copyFrom(bar.position);
    bar.mask = this._shown;
    const star = new Sprite({ texture: texture(atlas, 'startLevel'), anchor: 0.5, y: back.height / 2 });
    this._level.position.set(back.width - 24, back.height / 2);
    this.addChild(back, bar, this._shown, star, this._level);
    this.clear();
  }

  get level(): string {
    return this._level.text;
  }
  set level(level: string | number) {
    this._level.text = String(level);
  }

  /** From 0 to 1. */
  set progress(part: number) {
    this._shown.x = 3 - fill.width + part * fill.width;
  }

  clear(): void {
    this.level = 0;
    this.progress = 0;
  }
}
