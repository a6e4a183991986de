import '../extensions/display.ts';
import { Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';
import { toTextStyle } from '../extensions/text.ts';
import type { TextStyleRecord } from '../extensions/text.ts';
import { PressState, watchPress } from '../press/PressState.ts';

const ATLAS = 'AtlasButtonFunny';
const BRIGHT: TextStyleRecord = { fontFamily: 'Arial', fontSize: '14pt', fill: '#ffff92' };

/** Pictures and label styles of a `TextButton`. */
export class TextButtonOption {
  textStyleUp: TextStyleRecord = { ...BRIGHT, fill: '#ffffff' };
  textStyleOver: TextStyleRecord = { ...BRIGHT };
  textStyleDown: TextStyleRecord = { ...BRIGHT };
  textureButtonUp: Texture = texture(ATLAS, 'BTN_DefaultGreenUp');
  textureButtonOver: Texture = texture(ATLAS, 'BTN_DefaultGreenOver');
  textureButtonDown: Texture = texture(ATLAS, 'BTN_DefaultGreenDown');

  setButtonTexture(up?: Texture, over: Texture | undefined = up, down: Texture | undefined = up): void {
    if (!up) return;
    this.textureButtonUp = up;
    this.textureButtonOver = over ?? up;
    this.textureButtonDown = down ?? up;
  }
}

/** A picture and a label that both change under the pointer and when pressed. */
export class TextButton extends Sprite {
  private readonly _caption: Text;
  private readonly _press = new PressState();

  constructor(readonly option = new TextButtonOption()) {
    super(option.textureButtonUp);
    this._caption = this.addChild(new Text({ style: toTextStyle(option.textStyleUp) }));
    this.interactive = true;
    watchPress(this, (event) => {
      const look = this._press.next(event);
      // A pressed button keeps its look while the pointer strays.
      this._show(this._press.pressed ? 'down' : look);
    });
  }

  get text(): string {
    return this._caption.text;
  }
  set text(text: string) {
    this._caption.text = text;
    this._placeCaption(0);
  }

  /** Sets the label and leaves it where it stands. */
  setText(text: string): void {
    this._caption.text = text;
  }

  dispose(): void {
    this.destroy({ children: true });
  }

  private _show(look: string): void {
    const { option } = this;
    const [face, style] = {
      down: [option.textureButtonDown, option.textStyleDown] as const,
      hover: [option.textureButtonOver, option.textStyleOver] as const,
    }[look] ?? [option.textureButtonUp, option.textStyleUp];
    this.texture = face;
    this._caption.style = toTextStyle(style);
    this._placeCaption(look === 'down' ? 1 : 0);
  }

  private _placeCaption(shift: number): void {
    const { width, height } = this.option.textureButtonUp;
    this._caption.position.set((width - this._caption.width) / 2, (height - this._caption.height) / 3 + shift);
  }
}
