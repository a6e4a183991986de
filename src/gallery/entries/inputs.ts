import { Graphics } from '../../ui/extensions/Graphics.ts';
import { UICheckBox } from '../../ui/kit/UICheckBox.ts';
import { UITextInput } from '../../ui/kit/UITextInput.ts';
import { UIToggleButton } from '../../ui/kit/UIToggleButton.ts';
import { stage } from '../../ui/stage.ts';
import { TextInput } from '../../ui/themed/TextInput.ts';
import type { Entries } from '../Entries.ts';
import { log, note } from '../pieces.ts';
import { Sprite, Texture } from 'pixi.js';

const style = { fill: 0xffffff, fontSize: 24 };

export const inputs: Entries = {
  TextInput(place) {
    const tell = log(place, 560, 0);
    const fields = {
      free: new TextInput(),
      number: new TextInput(),
      short: new TextInput(),
    };
    fields.number.onlyNumber = true;
    fields.number.formatText = (text) => text.replace(/\B(?=(\d{3})+$)/g, '.');
    fields.number.retrict = /\./;
    fields.short.maxChars = 5;
    fields.short.isToUpperCase = true;
    Object.entries(fields).forEach(([name, field], index) => {
      field.name = name;
      field.y = index * 60;
      field.width = 360;
      field.height = 44;
      field.hint = name;
      field.onChange = (text) => tell(`${name}: ${text}`);
      field.onSubmit = () => tell(`${name} submitted`);
      place.addChild(field);
    });
  },

  UITextInput(place) {
    const tell = log(place, 560, 0);
    const background = () => Graphics.RoundedRect(-6, -4, 412, 40, 8, 0x2b0b42, 1, 2, 0x8a45bd);
    const typed = new UITextInput(
      { width: 400, height: 32, style, background: background(), hintValue: { value: 'Type here' } },
      stage.renderer,
    );
    typed.name = 'typed';
    typed.on('change', () => tell(typed.value));
    const copied = new UITextInput({ width: 400, height: 32, style, value: 'ID: 1234567', onlyCopy: true });
    copied.name = 'copied';
    copied.y = 70;
    copied.on('copy', () => tell('copied'));
    const long = new UITextInput({
      width: 400,
      height: 200,
      style,
      multiLine: true,
      value: 'Several lines that wrap where the field ends.\nAnd another one.',
    });
    long.name = 'long';
    long.y = 140;
    place.addChild(typed, copied, long);
  },

  UICheckBox(place) {
    ['one', 'two', 'three'].forEach((name, index) => {
      const background = Graphics.RoundedRect(0, 0, 36, 36, 18, 0x2b0b42, 1, 2, 0x8a45bd);
      const checkMark = Graphics.Circle(18, 18, 10, 0xffd34d);
      const box = place.addChild(new UICheckBox({ background, checkMark, checkGroup: 'gallery' }));
      box.name = name;
      box.x = index * 60;
    });
  },

  UIToggleButton(place) {
    const background = Graphics.RoundedRect(0, 0, 110, 40, 20, 0x2b0b42, 1, 2, 0x8a45bd);
    const thumb = new Sprite({ texture: Texture.WHITE, width: 30, height: 46, tint: 0xffd34d });
    place.addChild(new UIToggleButton({ background, thumb, valueOn: 'ON', valueOff: 'OFF' })).name = 'toggle';
    note(place, 'flips on the press', 160, 8);
  },
};
