import { Sprite, Text } from 'pixi.js';
import { messageText } from '../../../core/texts.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { BtnAutoSpin } from '../framework/bar/BtnAutoSpin.ts';
import { BtnGiamTienCuoc, BtnTangTienCuoc } from '../framework/bar/betButtons.ts';
import type { ButtonPictures, SlotButton } from '../framework/bar/SlotButton.ts';
import { SlotControlBarBase } from '../framework/bar/SlotControlBarBase.ts';
import { BtnSpin } from '../framework/bar/BtnSpin.ts';
import { atlas } from './atlases.ts';
import { game } from './game.ts';
import { SymbolBetButton } from './SymbolBetButton.ts';
import { headerStyle, numberStyle } from './textStyles.ts';

const pictures = (name: string): ButtonPictures => ({
  atlas: atlas.button,
  up: `${name}_Up`,
  hover: `${name}_Hover`,
  disable: `${name}_Disable`,
});
const symbolBets = [1, 2, 3, 4, 5];

/** The bets on the left, the balance below, the spins on the right. */
export class GoldenFangBar extends SlotControlBarBase {
  protected override readonly labelStyles = { word: headerStyle(30), number: headerStyle(56) };
  private readonly _symbolBets: SymbolBetButton[] = [];

  protected build(): void {
    for (const count of symbolBets) {
      const button = new SymbolBetButton(count, () => this.chooseSymbols(count));
      this._symbolBets.push(this.addControl(button, 6, 484 - count * 78));
    }
    this._symbolBets[0]!.showChosen(true);

    this.txtBetCoin = this.addBox('bgCuoc', 42, 508, 16);
    this.addControl(new BtnGiamTienCuoc(pictures('BtnCuocLeft'), 'btnBetLeft'), 2, 508);
    this.addControl(new BtnTangTienCuoc(pictures('BtnCuocRight'), 'btnBetRight'), 144, 508);

    this.txtCoin = this.addAmount('balance', 400);
    this.txtCoin.label = 'txtCoin';
    this.txtTotalBetCoin = this.addAmount('stake', 693);
    this.txtCoinWin = this.addAmount('coinWin', 986);

    const caption = { text: messageText('txtAutoSpin'), normal: headerStyle(16), hover: numberStyle(16) };
    const on = { atlas: atlas.button, up: 'BtnAutoScroll_Selected' };
    this.addChild(new BtnAutoSpin(pictures('BtnAutoScroll'), on, 'btnAutoSpin', caption)).position.set(1123, 372);
    this.btnSpin = this.addChild(new BtnSpin(pictures('BtnScroll'), 'btnSpin'));
    this.btnSpin.position.set(1106, 424);
    this.txtBtnQuay = this.addText(1190, 540, this.labelStyles.word);
  }

  private chooseSymbols(count: number): void {
    game().gameBoard.chooseSymbols(count);
    for (const button of this._symbolBets) button.showChosen(button.count === count);
    this.updateTextWhenChangeRowBet(true);
  }

  private addControl<B extends SlotButton>(button: B, x: number, y: number): B {
    button.position.set(x, y);
    this.betControls.push(button);
    return this.addChild(button);
  }

  private addBox(frame: string, x: number, y: number, fontSize: number): Text {
    const box = this.addChild(new Sprite({ texture: texture(atlas.button, frame), x, y }));
    return this.addText(x + box.width / 2, y + box.height / 2, numberStyle(fontSize), '0');
  }

  private addAmount(key: string, x: number): Text {
    this.addText(x + 140, 626, headerStyle(20), messageText(key));
    return this.addBox('bgMyCoin', x, 644, 24);
  }
}
