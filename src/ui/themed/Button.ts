import { Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { toTextStyle } from '../extensions/text.ts';
import type { TextStyleRecord } from '../extensions/text.ts';
import { PressState, watchPress } from '../press/PressState.ts';
import type { PressEvent } from '../press/PressState.ts';
import { Control } from './Control.ts';
import { Theme } from './Theme.ts';

/** The classic push button: a skin for each look and an optional caption in its middle. */
export class Button extends Control {
  static readonly UP = 'up';
  static readonly HOVER = 'hover';
  static readonly DOWN = 'down';
  static readonly DISABLE = 'disable';

  /** A button of plain pictures, as large as the first. */
  static FromTexture(up: Texture, hover: Texture = up, down: Texture = up): Button {
    return new Button(pictureTheme('button', { up, hover, down }), 'button');
  }

  captionText?: Text;

  protected readonly press = new PressState();
  private _isEnabled = true;

  constructor(theme?: Theme, skinName = 'button', validStates: readonly string[] = ['up', 'hover', 'down']) {
    super(theme, skinName, validStates);
    this.interactButtonMode = true;
    watchPress(this, (event) => this.handleEvent(event));
  }

  handleEvent(event: PressEvent): void {
    if (this._isEnabled) this.currentState = this.press.next(event);
  }

  get enabled(): boolean {
    return this._isEnabled;
  }
  set enabled(value: boolean) {
    this._isEnabled = value;
    this.interactButtonMode = value;
    this.press.pressed = false;
    this.currentState = value || !this.validStates.includes('disable') ? 'up' : 'disable';
  }

  /** The text on the button; setting it makes the text first when there is none. */
  get caption(): string {
    return this.captionText?.text ?? '';
  }
  set caption(value: string) {
    if (!this.captionText) this.createLabel(value);
    else {
      this.captionText.text = value;
      this.updateLabelDimensions();
    }
  }

  createLabel(text = '', style: TextStyleRecord = this.theme.textStyle): Text {
    this.captionText?.destroy();
    this.captionText = this.addChild(new Text({ text, style: toTextStyle({ ...this.theme.textStyle, ...style }) }));
    this.updateLabelDimensions();
    return this.captionText;
  }

  /** Places the caption; in the middle unless a subclass says otherwise. */
  updateLabelDimensions(): void {
    const text = this.captionText;
    if (!text) return;
    text.x = Math.floor((this.layoutWidth - text.width) / 2);
    text.y = Math.floor((this.layoutHeight - text.height) / 2);
  }

  override updateDimensions(): void {
    super.updateDimensions();
    this.updateLabelDimensions();
  }
}

/** A theme of its own for one control whose states are plain pictures. */
export function pictureTheme(skinName: string, pictures: Record<string, Texture>): Theme {
  const theme = new Theme();
  for (const [state, texture] of Object.entries(pictures)) theme.setSkin(skinName, state, () => new Sprite(texture));
  return theme;
}
