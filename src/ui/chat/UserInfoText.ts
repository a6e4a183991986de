import { Container, Rectangle, Text } from 'pixi.js';
import { listText } from '../../core/texts.ts';
import { fitFontSize, toTextStyle } from '../extensions/text.ts';
import { UIStackContainer } from '../kit/UIStackContainer.ts';
import { UITextInput } from '../kit/UITextInput.ts';

const HEIGHT = 30;
const GAP = 20;
/** Of a whole line: a longer name has smaller letters. */
const LINE_WIDTH = 510;
const TITLE = { fill: 0xffffff, fontSize: HEIGHT };
const VALUE = { fill: 0xffec19, fontSize: HEIGHT };

interface Line extends Container {
  value: Text | UITextInput;
}

/** The player's name and id under each other. A tap on the id copies it. */
export class UserInfoText extends UIStackContainer {
  static readonly KEY_DISPLAY_NAME = 'DisplayName';
  static readonly KEY_USER_ID = 'userId';

  private readonly _lines = new Map<string, Line>();

  constructor() {
    super(true);
    this.space = GAP;
    const titles = [listText('DisplayName'), listText('ID')].map(
      (text) => new Text({ text, style: toTextStyle(TITLE) }),
    );
    const x = Math.max(...titles.map((title) => title.width)) + 10;
    const name = new Text({ text: '', style: toTextStyle(VALUE) });
    const id = new UITextInput({ onlyCopy: true, width: 250, height: 40, style: VALUE });
    this._addLine(UserInfoText.KEY_DISPLAY_NAME, titles[0]!, name, x);
    const line = this._addLine(UserInfoText.KEY_USER_ID, titles[1]!, id, x);
    line.interactButtonMode = true;
    line.interactiveChildren = false;
    line.hitArea = new Rectangle(0, -GAP / 2, x, HEIGHT + GAP);
    line.pointerTap(() => id.copy());
  }

  updateText(key: string, value: string | number): void {
    const line = this._lines.get(key);
    if (!line) return;
    line.value.text = String(value);
    if (line.value instanceof Text) {
      line.value.style.fontSize = HEIGHT;
      fitFontSize(line.value, LINE_WIDTH - line.value.x);
    }
    if (line.hitArea instanceof Rectangle) line.hitArea.width = line.width;
  }

  show(): void {
    this.visible = true;
  }
  hide(): void {
    this.visible = false;
  }

  private _addLine(key: string, title: Text, value: Text | UITextInput, x: number): Line {
    const line: Line = Object.assign(new Container({ label: key }), { value });
    line.addChild(title, value);
    value.x = x;
    this._lines.set(key, line);
    return this.addChild(line);
  }
}
