import type { Texture } from 'pixi.js';
import { messageText } from '../../../core/texts.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { LineBarBase } from '../framework/bar/LineBarBase.ts';
import type { LineBarLook } from '../framework/bar/LineBarBase.ts';
import type { ButtonPictures } from '../framework/bar/SlotButton.ts';
import { WonLineBox } from '../framework/bar/WonLineBox.ts';
import { atlas } from './atlases.ts';
import { captionHoverStyle, captionStyle, numberStyle } from './textStyles.ts';

const pictures = (up: string, others: Omit<ButtonPictures, 'atlas' | 'up'>): ButtonPictures => ({
  atlas: atlas.button,
  up,
  ...others,
});

const step = (name: string, up = 'Up', hover = 'Over'): ButtonPictures =>
  pictures(`${name}${up}`, { hover: `${name}${hover}`, disable: `${name}Disable` });

export class CompoButton extends LineBarBase {
  protected override readonly labelStyles = {
    word: { ...numberStyle(34), stroke: '#c12a85', strokeThickness: 4 },
    number: { ...numberStyle(50), fill: ['#ffffff', '#ffff00'] },
  };
  private _wonLine!: WonLineBox;

  protected get look(): LineBarLook {
    const betAll = pictures('BtnBetAll', { hover: 'BtnBetAllHover', down: 'BtnBetAllDown' });
    return {
      atlas: atlas.button,
      lines: { frame: 'BtnChung', x: 123, y: 617, caption: 'txtLine' },
      linesAlone: { x: 123, y: 645 },
      betCoin: { frame: 'BtnMucCuoc', x: 260, y: 616, caption: 'betCoin' },
      totalBet: { frame: 'BgBet', x: 261, y: 666 },
      coinWin: { frame: 'BgCoinWin', x: 630, y: 616, caption: 'coinWin' },
      balance: { frame: 'BgBalace', x: 630, y: 664, caption: 'balance' },

      spin: { x: 980, y: 580, pictures: { ...step('BtnSpin', 'Normal', 'Hover'), down: 'BtnSpinDisable' } },
      betAll: { x: 500, y: 618, pictures: { ...betAll, disable: 'BtnBetAllDisable' } },
      autoSpin: {
        x: 500,
        y: 662,
        pictures: betAll,
        on: pictures('BtnAutoSpinOn', { hover: 'BtnAutoSpinOnOver', down: 'BtnAutoSpinOnDown' }),
      },
      betUp: { x: 428, y: 617, pictures: step('BtnPlus') },
      betDown: { x: 428, y: 663, pictures: step('BtnMinus') },
      linesDown: { x: 123, y: 668, pictures: step('BtnGiamDongCuoc', 'Normal', 'Hover') },
      linesUp: { x: 189, y: 668, pictures: step('BtnTangDongCuoc', 'Normal', 'Hover') },

      number: numberStyle(20),
      caption: captionStyle(16),
      captionHover: captionHoverStyle(16),
    };
  }

  protected override build(): void {
    super.build();
    const picture = (symbol: number): Texture => texture(atlas.item, `itemWin${symbol}`);
    this._wonLine = this.addChild(new WonLineBox(texture(atlas.button, 'BgKetQua'), numberStyle(20), picture));
    this._wonLine.position.set(805, 615);
    this.addText(889, 696, captionStyle(12), messageText('txtResult'));
  }

  override showItemsWinAndCoinWinForLine(amount: number, symbol: number, count: number): void {
    this._wonLine.show(amount, symbol, count);
  }
  override clearListItemsResult(): void {
    this._wonLine.clear();
  }
}
