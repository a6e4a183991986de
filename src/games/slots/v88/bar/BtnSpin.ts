import { Sprite, Texture } from 'pixi.js';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { BtnSpin as BtnSpinBase } from '../../framework/bar/BtnSpin.ts';
import { atlas } from '../atlases.ts';

const USUAL = { atlas: atlas.button, up: 'btnQuayEnable', hover: 'btnQuayEnableHover', down: 'btnQuayDisable' };
const FREE = { atlas: atlas.button, up: 'btnFreeEnable' };

/** The spin button. In free spins it shows their count in digit pictures, of which it has room for two. */
export class BtnSpin extends BtnSpinBase {
  /** Undefined outside free spins. */
  number?: number | undefined;

  private readonly _digits = [0, 1].map(() => this.addChild(new Sprite({ anchor: 0.5, eventMode: 'none' })));

  constructor() {
    super(USUAL, 'btnSpin');
  }

  changeNumber(count: number): void {
    this.number = count;
    this.showPictures(FREE);
    this.disableSprite.texture = texture(atlas.button, FREE.up);
    this.updateDigits();
  }

  hindeNumber(): void {
    if (this.number === undefined) return;
    this.number = undefined;
    this.showPictures(USUAL);
    this.disableSprite.texture = texture(atlas.button, USUAL.down);
    this.updateDigits();
  }

  /** Draws the digits in the look that matches `enabled`. */
  updateDigits(): void {
    const text = String(this.number ?? '');
    const { width, height } = this.upSprite;
    this._digits.forEach((digit, index) => {
      digit.visible = index < text.length;
      if (!digit.visible) return;
      digit.texture =
        textures(atlas.number, this.enabled ? 'enable_' : 'disable_')[Number(text[index])] ?? Texture.EMPTY;
      const inPair = index === 0 ? 12 - digit.width / 2 : 2 + digit.width / 2;
      // The button adds its own pictures when its look changes, so the digits go on top again.
      this.addChild(digit).position.set(width / 2 + (text.length > 1 ? inPair : 5), height / 2);
    });
  }
}
