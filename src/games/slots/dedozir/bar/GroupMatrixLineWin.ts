import { Sprite, Texture } from 'pixi.js';
import type { Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { SymbolRow } from '../../lineb/SymbolRow.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { headerStyle, numberStyle } from '../textStyles.ts';

/** The box with the symbols, the number and the win of the line that is being shown. */
export class GroupMatrixLineWin extends SlotCompo {
  private _containerItem!: SymbolRow;
  private _txtCoinLineWin!: Text;

  protected build(): void {
    this.eventMode = 'none';
    const { width, height } = this.addChild(new Sprite(texture(atlas.background, 'bgResult')));
    this.addChild(centredText(messageText('txtResult'), headerStyle(18), width / 2, 0));
    this._containerItem = this.addChild(new SymbolRow(width / 2, height / 2, 0.5));
    this._txtCoinLineWin = this.addChild(centredText('', numberStyle(18, 'white', 3), width / 2, height));
    this._txtCoinLineWin.label = 'txtCoinLineWin';
  }

  changItemResult(symbol: number, count: number): void {
    this._containerItem.show(textures(atlas.item, 'itemWin')[symbol] ?? Texture.EMPTY, count);
  }

  updateTextLine(line: number, coins: number): void {
    this._txtCoinLineWin.text = `Line ${line}: ${Coin(game().gameBoard.setBetRate(coins))}`;
  }

  resetData(): void {
    this._containerItem.visible = false;
    this._txtCoinLineWin.text = '';
  }
}
