import '../extensions/display.ts';
import { Sprite, Text } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { toTextStyle } from '../extensions/text.ts';
import type { TextStyleRecord } from '../extensions/text.ts';
import { PressEffect } from '../press/PressEffect.ts';
import { PressState, watchPress } from '../press/PressState.ts';

/** Room that a caption leaves free on both sides together. */
const MARGIN = 20;

/** A picture with a caption in its middle, where its origin is too. */
export class LabelButton extends Sprite {
  readonly captionText: Text;

  private readonly _press = new PressState();
  private readonly _effect = new PressEffect(this, () => ({ x: 0, y: 0 }));

  constructor(texture: Texture, text: string, textStyle: TextStyleRecord = {}) {
    super({ texture, anchor: 0.5 });
    this.captionText = this.addChild(new Text({ text, style: toTextStyle(textStyle), anchor: 0.5 }));
    this.interactButtonMode = true;
    watchPress(this, (event) => {
      if (this._press.next(event) === 'down') this._effect.play(0.94, 0.08);
      else this._effect.reset(0.08);
    });
  }

  /** Moves the caption's middle away from the button's. */
  updatePosText(offset: PointData): void {
    this.captionText.position.copyFrom(offset);
  }

  checkTextOutSize(maxWidth = this.texture.width - MARGIN): boolean {
    return this.captionText.width > maxWidth;
  }

  /** Shrinks the caption, in its proportions, to at most this width. */
  resizeTextName(width: number): void {
    const text = this.captionText;
    if (text.width > width) text.scale.set((text.scale.x * width) / text.width);
  }

  dispose(): void {
    this.destroy({ children: true });
  }
}
