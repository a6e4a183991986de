import { Container, Sprite, Text } from 'pixi.js';
import { Coin } from '../../core/utilities/coins.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { fitFontSize, toTextStyle } from '../../ui/extensions/text.ts';
import { goldStyle } from '../textStyles.ts';

const ATLAS = 'AtlasLobby';
const FONT_SIZE = 25;
const TEXT_WIDTH = 110;

/** The balance, and nothing until it is known. */
export class CoinBox extends Container {
  private readonly _amountText: Text;
  private readonly _icon: Sprite;

  constructor() {
    super({ label: 'containerCoin' });
    const anchor = { x: 0, y: 0.5 };
    const plate = new Sprite({ texture: texture(ATLAS, 'HDBgCoin'), anchor });
    this._icon = new Sprite({ texture: texture(ATLAS, 'HDIconCoin'), anchor: 0.5 });
    this._icon.x = this._icon.width / 2;
    this._amountText = new Text({ style: toTextStyle(goldStyle(FONT_SIZE)), anchor, x: this._icon.width + 10, y: -2 });
    this.addChild(plate, this._icon, this._amountText);
  }

  updateCoin(amount?: number): void {
    this._amountText.style.fontSize = FONT_SIZE;
    this._amountText.text = amount === undefined ? '' : Coin(amount);
    fitFontSize(this._amountText, TEXT_WIDTH, 5);
  }
}
