import { Text } from 'pixi.js';
import { messageText } from '../../../core/texts.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { TextureButton } from '../../../ui/widgets/TextureButton.ts';
import { itemTexture } from '../LuckySpinCompo.ts';

/** One pack of turns with its price. A 0 is not written. */
export class LuckySpinBuyTurnButton extends TextureButton {
  readonly txtCoin = this._addText(74, 5, '#ffe27a');
  readonly txtTurn = this._addText(0, 45, '#ffffff');

  constructor(
    readonly turnID: number,
    readonly coinID: number,
  ) {
    super(itemTexture('BtnBuyTurnNormal'), itemTexture('BtnBuyTurnHover'));
    if (turnID) this.updateBuyTxtTurn(turnID);
    if (coinID) this.txtCoin.text = Coin(coinID);
  }

  updateBuyTxtTurn(turns: number): void {
    this.txtTurn.text = `${turns}${messageText('txtTurnUnit', ' Lượt')}`;
    this.txtTurn.x = (this.width - this.txtTurn.width) / 2;
  }

  private _addText(x: number, y: number, fill: string): Text {
    const style = toTextStyle({
      fontFamily: fontName('fontHelvetins'),
      fontSize: 28,
      fill,
      strokeThickness: 3,
      lineJoin: 'round',
    });
    return this.addChild(new Text({ style, x, y }));
  }
}
