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
import { titleStyle } from '../textStyles.ts';

const [REELS, ROWS] = [5, 3];
/** Faint until something is won there. */
const WON = { tint: 0x00ff8a, alpha: 1 };
const NOT_WON = { tint: 0xffffff, alpha: 0.15 };
const VALUE_STYLE = { fontSize: 18, fill: 'white' };

/** The panel beside the reels with the cells, the symbol, the ways and the coins of the win that is being shown. */
export class GroupMatrixLineWin extends SlotCompo {
  private _listItem: Sprite[] = [];
  private _containerItem!: SymbolRow;
  private _txtLineWin!: Text;
  private _txtCoinLineWin!: Text;

  protected build(): void {
    this.eventMode = 'none';
    const { width, height } = this.addChild(new Sprite(texture(atlas.background, 'bgResult')));
    this.addChild(centredText(messageText('txtResult'), titleStyle(20), width / 2, 5)).anchor.y = 0;
    this._listItem = Array.from({ length: REELS * ROWS }, (_, index) => {
      const place = { x: 13 + 25 * Math.floor(index / ROWS), y: 40 + 26 * (index % ROWS) };
      return this.addChild(new Sprite({ texture: Texture.WHITE, ...place, ...NOT_WON, width: 24, height: 25 }));
    });
    this._containerItem = this.addChild(new SymbolRow(width / 2, height / 2 + 25, 0));
    this._txtLineWin = this.addChild(centredText('', VALUE_STYLE, width / 2, height / 2 + 10));
    this._txtCoinLineWin = this.addChild(centredText('', VALUE_STYLE, width / 2));
    this._txtCoinLineWin.y = height - this._txtCoinLineWin.height - 15;
    this._txtLineWin.label = 'txtLineWin';
    this._txtCoinLineWin.label = 'txtCoinLineWin';
  }

  changItemResult(symbol: number, count: number): void {
    this._containerItem.show(textures(atlas.item, 'itemWin')[symbol - 1] ?? Texture.EMPTY, count);
  }

  changLineWinItem(reel: number, row: number): void {
    Object.assign(this._listItem[reel * ROWS + row]!, WON);
  }

  updateTextLine(ways: number, coins: number): void {
    this._txtLineWin.text = `${ways}${messageText('txtLine')}`;
    this._txtCoinLineWin.text = Coin(game().gameBoard.setBetRate(coins));
  }

  resetData(): void {
    for (const cell of this._listItem) Object.assign(cell, NOT_WON);
    this._containerItem.visible = false;
    this._txtLineWin.text = this._txtCoinLineWin.text = '';
  }
}
