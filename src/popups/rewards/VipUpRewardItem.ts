import { Sprite, Text } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { fitFontSize, toTextStyle } from '../../ui/extensions/text.ts';
import { CompoBase } from '../../ui/widgets/CompoBase.ts';
import { GOLD_LETTERS, REWARD_SHADOW } from './RewardPopup.ts';

const WIDTH = 200;
const TEXT_WIDTH = 185;
const TITLE_SIZE = 25;
const VALUE_SIZE = 60;

/** One thing that a VIP level brings, in a column of its own. */
export class VipUpRewardItem extends CompoBase {
  private readonly _text = new Text({ style: toTextStyle({ ...GOLD_LETTERS, fontSize: TITLE_SIZE }) });
  private readonly _value = new Text({
    style: toTextStyle({
      fontFamily: 'Arial',
      fontWeight: 'bold',
      fontSize: VALUE_SIZE,
      fill: 0xffffff,
      align: 'center',
      ...REWARD_SHADOW,
    }),
  });
  private readonly _line = Graphics.Rectangle(WIDTH, 0, 2, 127, 0xffa70e);

  constructor() {
    super();
    const plate = new Sprite({ texture: texture('AtlasPopupBrisa', 'bgItemText'), anchor: { x: 0.5, y: 0 } });
    plate.position.set(WIDTH / 2 - 5, 20);
    this.addChild(plate, this._text, this._value, this._line);
  }

  updateItem({ Title, Value }: { Title: string; Value: string | number }, isLast: boolean): void {
    this._line.visible = !isLast;
    this._showText(this._text, Title, TITLE_SIZE, 10);
    this._showText(this._value, String(Value), VALUE_SIZE, 50);
  }

  /** A text that must shrink stays in the middle of its line. */
  private _showText(text: Text, value: string, size: number, top: number): void {
    text.style.fontSize = size;
    text.text = value;
    const line = text.height;
    fitFontSize(text, TEXT_WIDTH);
    text.position.set((WIDTH - text.width) / 2, top + (line - text.height) / 2);
  }
}
