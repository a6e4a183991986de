import { Container, Graphics, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { isSeason } from '../../../core/skin.ts';
import { BOMB } from '../../../rules/fish/fishTypes.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';

/** What a type pays for each coin of the shot. */
export interface Ratio {
  type: number;
  minRatio: number;
  maxRatio: number;
}

/** The new year has letters of its own. */
export const statisticFont = (): string => fontName(isSeason('LunarYear') ? 'AgudaBlack' : 'TahomaBold');

const GREEN = 0x3dff5a;
/** It lies in the middle of a wide ring, which is left out. */
const BOMB_ZOOM = 2.2;

/** A kind of fish, and a number beside it. */
export class StatisticItem extends Container {
  private readonly _number: Text;

  constructor(
    readonly type: number,
    picture: Texture,
    width: number,
  ) {
    super({ label: `statistic${type}` });
    const icon = this.addChild(new Sprite({ texture: picture, anchor: 0.5 }));
    // Long fish would be thin, and high ones would reach into the next row.
    icon.scale.set(Math.min(width / icon.texture.width, (width * 0.85) / icon.texture.height));
    if (type === BOMB) {
      icon.scale.set(icon.scale.x * BOMB_ZOOM);
      icon.mask = this.addChild(new Graphics().circle(0, 0, width * 0.42).fill(0xffffff));
    }
    const style = toTextStyle({
      fontFamily: statisticFont(),
      fontWeight: 'bold',
      fontSize: width > 100 ? 30 : 25,
      fill: 0xffffff,
      stroke: 0x1a0a30,
      strokeThickness: 4,
    });
    this._number = this.addChild(new Text({ text: '', anchor: { x: 0, y: 0.5 }, style, x: width / 2 + 12 }));
  }

  showCount(count = 0): void {
    this._show(`x ${count}`, count ? GREEN : 0xffffff);
  }

  /** Nothing for a type that isn't in the list. */
  showRatio({ minRatio, maxRatio }: Partial<Ratio> = {}): void {
    const range = minRatio === maxRatio ? `${minRatio ?? ''}` : `${minRatio} - ${maxRatio}`;
    this._show(range && `x ${range}`, 0xffe14a);
  }

  private _show(text: string, color: number): void {
    this._number.text = text;
    this._number.style.fill = color;
  }
}
