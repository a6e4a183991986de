import '../extensions/display.ts';
import { Container, Text } from 'pixi.js';
import { toTextStyle } from '../extensions/text.ts';
import type { TextStyleRecord } from '../extensions/text.ts';
import { CheckBox } from './ToggleButton.ts';

/** A check box with a title that can be tapped as well. */
export class CheckBoxWithTitle extends Container {
  readonly checkBox = this.addChild(new CheckBox());
  readonly textField: Text;

  constructor(title = '') {
    super();
    const style = toTextStyle({ fontFamily: 'Arial', fontSize: 18, fill: 0x00ffff, align: 'left' });
    this.textField = this.addChild(new Text({ text: title, style, x: 25, y: -3 }));
    this.checkBox.eventMode = 'none';
    this.interactButtonMode = true;
    this.on('pointertap', () => this.checkBox.toggle());
  }

  get selected(): boolean {
    return this.checkBox.selected;
  }
  set selected(value: boolean) {
    this.checkBox.selected = value;
  }

  /** Called with the new state when the player changes it. */
  get change(): ((selected: boolean) => void) | undefined {
    return this.checkBox.change;
  }
  set change(callback: ((selected: boolean) => void) | undefined) {
    this.checkBox.change = callback;
  }

  get enable(): boolean {
    return !!this.interactive;
  }
  set enable(value: boolean) {
    this.interactButtonMode = value;
  }

  set style(style: TextStyleRecord) {
    this.textField.style = toTextStyle(style);
  }

  /** The title. */
  get lable(): string {
    return this.textField.text;
  }
  set lable(title: string) {
    this.textField.text = title;
  }
}
