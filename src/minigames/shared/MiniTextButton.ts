import type { Text, Texture } from 'pixi.js';
import { toFontSize } from '../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../ui/extensions/text.ts';
import { label, restyle, setFitted } from './looks.ts';
import { MiniSpriteButton } from './MiniSpriteButton.ts';

/** The room that a label leaves free, unless its owner sets a width. */
const PADDING = 16;

/** A button with a label that shrinks to fit. */
export class MiniTextButton extends MiniSpriteButton {
  private readonly _text: Text;
  private _fontSize = 0;
  private _textWidth: number;

  constructor(texture: Texture, text: string, style: TextStyleRecord, name?: string) {
    super(texture, name);
    this._text = this.addChild(label(text, style));
    this._textWidth = texture.width - PADDING;
    this.updateStyle(style);
  }

  updateText(text: string): void {
    setFitted(this._text, text, this._fontSize, this._textWidth);
  }

  updateStyle(style: TextStyleRecord): void {
    restyle(this._text, style);
    this._fontSize = toFontSize(this._text.style.fontSize);
    this.updateText(this._text.text);
  }

  autoResizeText(width: number): void {
    this._textWidth = width;
    this.updateText(this._text.text);
  }

  positionText(x: number, y: number): void {
    this._text.position.set(x, y);
  }

  /** -1 mirrors the picture, not the label. */
  flipButton(direction: 1 | -1): void {
    this.imgSprite.scale.x = direction;
  }
}
