import { texture } from '../../net/resources/Atlases.ts';
import { UIButtonContains } from '../../ui/kit/UIButtonContains.ts';
import { UIButtonSingleSprite } from '../../ui/kit/UIButtonSingleSprite.ts';
import { Button } from '../../ui/themed/Button.ts';
import { LabelButton } from '../../ui/widgets/LabelButton.ts';
import { SpriteButton } from '../../ui/widgets/SpriteButton.ts';
import { TextButton, TextButtonOption } from '../../ui/widgets/TextButton.ts';
import { TextSpriteButton } from '../../ui/widgets/TextSpriteButton.ts';
import { TextureButton } from '../../ui/widgets/TextureButton.ts';
import type { Entries } from '../Entries.ts';
import { face, log, note } from '../pieces.ts';

const green = () => face(180, 60, 0x2f9e44);
const blue = () => face(180, 60, 0x1c7ed6);
const red = () => face(180, 60, 0xc92a2a);

export const buttons: Entries = {
  TextureButton(place) {
    const tell = log(place, 500, 0);
    const button = place.addChild(new TextureButton(green(), blue(), red(), 'btnTexture'));
    button.mouseclick = () => tell('click');
    const disabled = place.addChild(new TextureButton(green(), blue(), red(), 'btnDisabled'));
    disabled.y = 90;
    disabled.enabled = false;
    const wide = place.addChild(new TextureButton(green(), blue(), red(), 'btnWide'));
    wide.y = 180;
    wide.createLabel('Wide', { fontSize: 26 });
    wide.width = 300;
    note(place, 'green, blue under the pointer, red when pressed', 0, 260);
  },

  SpriteButton(place) {
    const tell = log(place, 500, 0);
    const button = place.addChild(new SpriteButton(green(), 'btnSprite'));
    button.createLabel('Play', { fill: 0xffffff, fontSize: 26, fontWeight: 'bold' });
    button.mouseclick = () => tell('click');
    const small = place.addChild(new SpriteButton(blue(), 'btnSmall'));
    small.scale.set(0.6);
    small.y = 100;
    const disabled = place.addChild(new SpriteButton(red(), 'btnDisabled'));
    disabled.y = 160;
    disabled.enabled = false;
  },

  TextSpriteButton(place) {
    const tell = log(place, 500, 0);
    ['Play', 'A label that must shrink to fit', 'ទទួលរង្វាន់'].forEach((text, index) => {
      const button = place.addChild(new TextSpriteButton([green, blue, red][index]!(), text));
      button.position.set(100, 40 + index * 80);
      button.mouseclick = () => tell(text);
    });
    const disabled = place.addChild(new TextSpriteButton(green(), 'Off'));
    disabled.position.set(320, 40);
    disabled.enabled = false;
  },

  TextButton(place) {
    const option = new TextButtonOption();
    option.setButtonTexture(green(), blue(), red());
    place.addChild(new TextButton(option)).text = 'Label';
  },

  LabelButton(place) {
    const tell = log(place, 500, 0);
    const style = {
      fill: ['#fff7c2', '#ffc516'],
      fontSize: 28,
      fontWeight: 'bold',
      stroke: 0x5a2a00,
      strokeThickness: 4,
    } as const;
    const button = place.addChild(new LabelButton(green(), 'ចូលលេង', { ...style, fill: [...style.fill] }));
    button.position.set(90, 30);
    button.pointerTap(() => tell('tap'));
    const long = place.addChild(
      new LabelButton(texture('AtlasPopupStyleOmbrel', 'btnGreenRadius'), 'A caption that is too long', {
        ...style,
        fill: [...style.fill],
      }),
    );
    long.position.set(110, 130);
    if (long.checkTextOutSize()) long.resizeTextName(180);
  },

  Button(place) {
    const tell = log(place, 500, 0);
    const button = place.addChild(new Button());
    button.name = 'btnThemed';
    button.caption = 'Themed';
    button.mouseclick = () => tell('click');
    const picture = place.addChild(Button.FromTexture(green(), blue(), red()));
    picture.y = 70;
    picture.caption = 'From pictures';
  },

  UIButtonSingleSprite(place) {
    const options = { textureUp: green(), text: 'A long label that shrinks', paddingText: 20 };
    const button = place.addChild(new UIButtonSingleSprite(options));
    button.position.set(100, 40);
    const disabled = place.addChild(new UIButtonSingleSprite({ textureUp: blue(), text: 'Off' }));
    disabled.position.set(100, 130);
    disabled.enabled = false;
  },

  UIButtonContains(place) {
    const looks = { textureUp: green(), textureHover: blue(), textureDisable: red() };
    const button = place.addChild(new UIButtonContains(looks));
    button.position.set(100, 40);
    const disabled = place.addChild(new UIButtonContains(looks));
    disabled.position.set(100, 130);
    disabled.enabled = false;
  },
};
