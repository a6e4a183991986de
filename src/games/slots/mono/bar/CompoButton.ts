import { Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { BarCoins } from '../../framework/bar/BarCoins.ts';
import { PlateBarBase } from '../../parts/plates/PlateBarBase.ts';
import type { BarText } from '../../parts/plates/PlateBarBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { coinText, lettering } from '../looks.ts';
import { BtnSpin } from './BtnSpin.ts';
import { BtnAutoSpin, BtnBetAll } from './glowButtons.ts';
import { MonoLineWinDisplay } from './MonoLineWinDisplay.ts';
import { StepButton } from './StepButton.ts';

const VALUE_WIDTH = 112;

const value = (x: number, y: number, fontSize = 20): BarText => ({
  x,
  y,
  style: lettering('fontHelvetins', fontSize, '#ffe27a'),
  widthLimit: VALUE_WIDTH,
});

export class CompoButton extends PlateBarBase {
  declare btnSpin: BtnSpin;
  itemResult!: MonoLineWinDisplay;
  private _txtWay!: Text;
  private _txtResultCoin!: Text;

  protected build(): void {
    this.addSpinButton(new BtnSpin(), { x: 638, y: 652 });
    this.addChild(new BtnAutoSpin()).position.set(978, 686);
    this.addBetControl(new BtnBetAll(), { x: 921, y: 613 });
    this._addLevelControls();
    this._addRowControls();
    this._addTexts();
    this.itemResult = this.addChild(new MonoLineWinDisplay());
    this.itemResult.position.set(1100, 656);
  }

  /** The result box names a line and its coins; the symbol is not shown. */
  override showItemsWinAndCoinWinForLine(coins: number, _symbol: number, line: number): void {
    this._txtResultCoin.text = coinText(coins);
    this._txtWay.text = `Line ${line}`;
  }

  override clearListItemsResult(): void {
    this._txtResultCoin.text = this._txtWay.text = '';
    this.itemResult.hide();
  }

  private _addLevelControls(): void {
    const up = new StepButton('btnTangTienCuoc', 'level', 1, () => this.stepLevel(1));
    const down = new StepButton('btnGiamTienCuoc', 'level', -1, () => this.stepLevel(-1));
    this.addBetControl(up, { x: 423, y: 614 });
    this.addBetControl(down, { x: 424, y: 665 });
    const opener = this._addOpener('btnListBetCoin', 288);
    if (PreLoaderConfig.IsShowListBetCoin) this._openWith(opener, () => this.display.openTableBetCoin());
    this._addCaption('betCoin', opener.x + opener.width / 2, opener.y + 23, 14).anchor.y = 0;
  }

  private _addRowControls(): void {
    const opener = this._addOpener('btnListBetRow', 152);
    if (!PreLoaderConfig.CompoListBetRow.isShow) return;
    this._openWith(opener, () => this.display.openTableLine());
    const stepRows = (step: number) => () =>
      this.display.updateRowBet(game().gameBoard.currentIndexBetRow + step, true);
    this.addBetControl(new StepButton('btnGiamDongCuoc', 'rows', -1, stepRows(-1)), { x: 152, y: 662 });
    this.addBetControl(new StepButton('btnTangDongCuoc', 'rows', 1, stepRows(1)), { x: 219, y: 662 });
  }

  private _addOpener(label: string, x: number): Sprite {
    return this.addChild(new Sprite({ label, texture: texture(atlas.button, 'bgItemBet'), x, y: 613 }));
  }

  private _openWith(opener: Sprite, open: () => void): void {
    opener.interactButtonMode = true;
    opener.mouseclick = open;
    this.betControls.push({
      set enabled(enabled: boolean) {
        opener.interactButtonMode = enabled;
      },
    });
  }

  private _addTexts(): void {
    this.txtTotalBetCoin = this.addValue('txtTotalBetCoin', value(217, 633, 22));
    this.txtBetCoin = this.addValue('txtBetCoin', value(351, 629, 17));
    const win = this.addValue('txtCoinWin', value(852, 630));
    this.coins = new BarCoins([this.addValue('txtCoin', value(854, 682))], win);
    this._txtWay = this.addValue('txtWay', value(1098, 660, 16), '');
    this._txtResultCoin = this.addValue('txtResultCoin', value(1098, 682, 18), '');
    this._addCaption('coinWin', 852, 650);
    this._addCaption('balance', 854, 700);
    this._addCaption('txtResult', 1100, 634);
  }

  private _addCaption(key: string, x: number, y: number, fontSize = 13): Text {
    return this.addText(x, y, lettering('fontHelvetins', fontSize), messageText(key));
  }
}
