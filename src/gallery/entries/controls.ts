import { Container, Sprite } from 'pixi.js';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { UICollapse } from '../../ui/kit/UICollapse.ts';
import { UISlider } from '../../ui/kit/UISlider.ts';
import { CheckBoxWithTitle } from '../../ui/themed/CheckBoxWithTitle.ts';
import { DashSlider } from '../../ui/themed/DashSlider.ts';
import { DropDownList as ThemedDropDownList } from '../../ui/themed/DropDownList.ts';
import { DropDownList } from '../../ui/extensions/DropDownList.ts';
import { RadioButton } from '../../ui/themed/RadioButton.ts';
import { SpriteButton } from '../../ui/widgets/SpriteButton.ts';
import type { Entries } from '../Entries.ts';
import { face, log } from '../pieces.ts';

export const controls: Entries = {
  RadioButton(place) {
    const tell = log(place, 400, 0);
    ['15s', '20s', '30s'].forEach((time, index) => {
      const radio = place.addChild(new RadioButton().setInfo(0, time, 'gallery'));
      radio.caption = time;
      radio.name = time;
      radio.x = index * 110;
      radio.onSelected = ({ selectedValue }) => tell(String(selectedValue));
    });
  },

  CheckBoxWithTitle(place) {
    const tell = log(place, 400, 0);
    ['Solo', 'Four of a kind'].forEach((title, index) => {
      const check = place.addChild(new CheckBoxWithTitle(title));
      check.y = index * 40;
      check.change = (selected) => tell(`${title} ${selected}`);
    });
  },

  UISlider(place) {
    const tell = log(place, 400, 0);
    const slider = new UISlider({
      track: Graphics.RoundedRect(0, 0, 300, 14, 7, 0x2b0b42, 1, 2, 0x8a45bd),
      fill: Graphics.RoundedRect(0, 3, 10, 8, 4, 0xffd34d),
      handle: Graphics.RoundedRect(0, -8, 20, 30, 10, 0xffffff, 1, 2, 0x8a45bd),
      vertical: false,
      value: 30,
      onValueChange: (value) => tell(`change ${value}`),
    });
    slider.handle.name = 'handle';
    place.addChild(slider);
    place.addChild(new DashSlider()).y = 100;
  },

  DropDownList(place) {
    const list = place.addChild(new DropDownList());
    list.addItems(['1K', '2K', '5K', '10K'], 1);
    const themed = place.addChild(new ThemedDropDownList());
    themed.x = 400;
    themed.addItems([{ label: '1.000' }, { label: '2.000' }, { label: '5.000' }]);
  },

  UICollapse(place) {
    const background = new Container();
    background.addChild(new Sprite(face(300, 200, 0x7048e8)));
    const collapse = place.addChild(new UICollapse({ background, radius: 20 }));
    collapse.y = 80;
    const button = place.addChild(new SpriteButton(face(120, 44, 0x2f9e44), 'toggle'));
    button.mouseclick = () => collapse.toggle();
  },
};
