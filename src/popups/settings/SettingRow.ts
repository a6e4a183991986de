import { Container, Text } from 'pixi.js';
import { languageText } from '../../core/texts.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { isSettingOn, toggleSetting } from './gameSettings.ts';
import type { SettingEntry } from './gameSettings.ts';
import { SwitchBox } from './SwitchBox.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';

const ATLAS = 'AtlasPopupStyleOmbrel';

const look = (state: 'On' | 'Off') => ({
  track: texture(ATLAS, `bgSwitchBox${state}`),
  knob: texture(ATLAS, `btnSwitchBox${state}`),
});

/** From the row's ends to what stands in it. */
const PADDING = 24;

/** A setting's text with its switch; a tap applies it at once. */
export class SettingRow extends Container {
  private readonly _plate = this.addChild(new Graphics());
  private readonly _txtMain: Text;
  private readonly _switchBox: SwitchBox;

  constructor(
    private readonly _key: string,
    private readonly _entry: SettingEntry,
  ) {
    super({ label: _entry.name });
    // The configuration may give a key of the language's texts.
    const text = languageText(_entry.displayText, _entry.displayText);
    this._txtMain = this.addChild(
      new Text({ text, style: toTextStyle({ fontFamily: 'Arial', fontSize: 26, fill: 0xffffff }) }),
    );
    const texts = _key === 'FPS' ? [_entry.SwitchTextOn, _entry.SwitchTextOff] : [];
    this._switchBox = this.addChild(
      new SwitchBox({ on: look('On'), off: look('Off') }, texts[0], texts[1], _entry.name),
    );
    this._switchBox.obsClickBox.add(() => toggleSetting(this._key, this._entry));
    this._txtMain.x = PADDING;
    this._txtMain.y = (this._switchBox.height - this._txtMain.height) / 2;
    this.refresh();
  }

  getMaxWidthText(): number {
    return this._txtMain.width;
  }

  updatePosSwitchBox(x: number, y: number): void {
    this._switchBox.position.set(x + PADDING, y);
    const { width, height } = this._switchBox;
    const length = x + width + 2 * PADDING;
    this._plate
      .clear()
      .roundRect(0, 0, length, height, height / 2)
      .paint(0x0c0430, 0.5);
  }

  /** Other screens change settings too. */
  refresh(): void {
    this._switchBox.selected = isSettingOn(this._key, this._entry);
  }
}
