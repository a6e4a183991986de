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
  private readonly caption: Text;
  private readonly press = new PressState();

  constructor(readonly option = new TextButtonOption()) {
    super(option.textureButtonUp);
    this.caption = this.addChild(new Text({ style: toTextStyle(option.textStyleUp) }));
    this.interactive = true;
    watchPress(this, (event) => {
      const look = this.press.next(event);
      // A pressed button keeps its look while the pointer strays.
      this.show(this.press.pressed ? 'down' : look);
    });
  }

  get text(): string {
    return this.caption.text;
  }
  set text(text: string) {
    this.caption.text = text;
    this.placeCaption(0);
  }

  /** Sets the label and leaves it where it stands. */
  setText(text: string): void {
    this.caption.text = text;
  }

  dispose(): void {
    this.destroy({ children: true });
  }

  private show(look: string): void {
    const { option } = this;
    const [face, style] = {
      down: [option.textureButtonDown, option.textStyleDown] as const,
      hover: [option.textureButtonOver, option.textStyleOver] as const,
    }[look] ?? [option.textureButtonUp, option.textStyleUp];
    this.texture = face;
    this.caption.style = toTextStyle(style);
    this.placeCaption(look === 'down' ? 1 : 0);
  }

  private placeCaption(shift: number): void {
    const { width, height } = this.option.textureButtonUp;
    this.caption.position.set((width - this.caption.width) / 2, (height - this.caption.height) / 3 + shift);
  }
}
