import { Container, Sprite } from 'pixi.js';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { fitFontSize } from '../../../../ui/extensions/text.ts';
import { CREATE_TABLE, POPUP_STYLE } from '../atlases.ts';
import { at, caption, LEFT_MIDDLE, LINE, nineSlice, picture, plain, YELLOW } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { levelIcon } from './TienLenUserBadge.ts';

const TITLE_BOX = [160, 56] as const;
const VALUE_BOX = { x: 150, y: 3, width: 450, height: 50 };
const CENTRE = { x: VALUE_BOX.x + VALUE_BOX.width / 2, y: VALUE_BOX.y + VALUE_BOX.height / 2 };

/** One titled line of a player's information: a text, a level or an amount. */
export class TienLenInfoField extends TienLenCompo {
  private readonly _text = at(CENTRE.x, CENTRE.y, caption('', plain(25)));
  private readonly _level = new Sprite({ ...CENTRE, anchor: 0.5 });
  private readonly _txtLevel = this._level.addChild(caption('', plain(15)));
  private readonly _coins = new Container({ y: CENTRE.y });
  private readonly _txtCoins = this._coins.addChild(caption('', plain(25, YELLOW), LEFT_MIDDLE));

  constructor(title: string) {
    super();
    const { x, y, width, height } = VALUE_BOX;
    const text = at(TITLE_BOX[0] / 2, TITLE_BOX[1] / 2, caption(title, plain(25)));
    fitFontSize(text, TITLE_BOX[0] - 20);
    this._txtCoins.x = this._coins.addChild(picture(CREATE_TABLE, 'Gold', LEFT_MIDDLE)).width + 10;
    this.addChild(Graphics.RoundedRect(x, y, width, height, 5, 0x1d0a45, 1, 1, LINE));
    this.addChild(nineSlice(POPUP_STYLE, 'ct_bg_solo', TITLE_BOX, 55, 30), text, this._text, this._level, this._coins);
    this.resetValue();
  }

  updateTextNormal(text: string): void {
    this._text.text = text;
    this._showOnly(this._text);
  }

  updateTextLevel(level: number): void {
    this._level.texture = levelIcon(level);
    this._txtLevel.text = Math.max(0, level);
    this._showOnly(this._level);
  }

  /** The first amount is centred; later ones keep its left edge. */
  updateTextCoin(text: string): void {
    this._txtCoins.text = text;
    this._showOnly(this._coins);
    this._coins.x ||= CENTRE.x - this._coins.width / 2;
  }

  resetValue(): void {
    this._showOnly(undefined);
  }

  private _showOnly(shown: Container | undefined): void {
    for (const value of [this._text, this._level, this._coins]) value.visible = value === shown;
  }
}
