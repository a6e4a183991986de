import { Container, Sprite, Text } from 'pixi.js';
import { Coin } from '../../core/utilities/coins.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { fitFontSize, toTextStyle } from '../../ui/extensions/text.ts';
import { goldStyle } from '../textStyles.ts';

const ATLAS = 'AtlasLobby';
const FONT_SIZE = 25;
const TEXT_WIDTH = 110;

/** The balance. */
export class CoinBox extends Container {
  private readonly amountText: Text;
  private readonly icon: Sprite;

  constructor() {
    super({ label: 'containerCoin' });
    const anchor = { x: 0, y: 0.5 };
    const plate = new Sprite({ texture: texture(ATLAS, 'HDBgCoin'), anchor });
    this.icon = new Sprite({ texture: texture(ATLAS, 'HDIconCoin'), anchor: 0.5 });
    this.icon.x = this.icon.width / 2;
    this.amountText = new Text({ style: toTextStyle(goldStyle(FONT_SIZE)), anchor, x: this.icon.width + 10, y: -2 });
    this.addChild(plate, this.icon, this.amountText);
    this.updateCoin(0);
  }

  updateCoin(amount: number): void {
    this.amountText.style.fontSize = FONT_SIZE;
    this.amountText.text = Coin(amount);
    fitFontSize(this.amountText, TEXT_WIDTH, 5);
  }
}
