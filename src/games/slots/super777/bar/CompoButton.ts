import { Container, Rectangle, Sprite } from 'pixi.js';
import type { PointData, Text, Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { resultIcons, symbolsOnLine } from '../../../../rules/slots/super777.ts';
import { fitFontSize } from '../../../../ui/extensions/text.ts';
import { SpriteButton } from '../../../../ui/widgets/SpriteButton.ts';
import { centredSprite } from '../../../shared/sceneParts.ts';
import { BtnAutoSpin } from '../../framework/bar/BtnAutoSpin.ts';
import { BarCoins } from '../../framework/bar/BarCoins.ts';
import type { SizesByLength } from '../../framework/fontSizeByLength.ts';
import { PlateBarBase } from '../../parts/plates/PlateBarBase.ts';
import { stepPicture } from '../../parts/plates/stepPicture.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { agency, alberta, GOLD } from '../looks.ts';
import { BtnBetAll } from './BtnBetAll.ts';
import { BtnSpin } from './BtnSpin.ts';

const PLACES = {
  bgSoDong: { x: 272, y: 622 },
  bgBetCoin: { x: 397, y: 622 },
  bgTotalBet: { x: 397, y: 670 },
  bgMyCoin: { x: 610, y: 622 },
  bgCoinWin: { x: 610, y: 670 },
  bgResult: { x: 775, y: 622 },
  btnSpin: { x: 1130, y: 632 },
  btnTangTienCuoc: { x: 554, y: 620 },
  btnGiamTienCuoc: { x: 554, y: 668 },
  btnGiamDongCuoc: { x: 278, y: 668 },
  btnTangDongCuoc: { x: 334, y: 668 },
};
/** Inside the result box. */
const ICONS = { x: 102, y: 40, pitch: 40 };
const LINE_TITLE_WIDTH = 75;
const BET_HIT_AREA = [-79, -29, 150, 45] as const;
const BET_BUTTON_SCALE = 0.85;
const BALANCE_SIZES: SizesByLength = { 0: 20, 10: 16 };

const RED = ['#ff9a6a', '#c8281a', '#6e0c08'];
const [plusPicture, minusPicture] = [stepPicture(true, RED), stepPicture(false, RED)];

/** The control bar. It also owns an auto-spin toggle and a bet-all button, which this game never shows. */
export class CompoButton extends PlateBarBase {
  declare btnSpin: BtnSpin;
  btnAutoSpin!: BtnAutoSpin;
  btnBetAll!: BtnBetAll;
  private _txtResultCoin!: Text;
  private readonly _listItemsResult = new Container({ label: 'listItemsResult', x: ICONS.x, y: ICONS.y });

  protected build(): void {
    this._addLinesPanel();
    this.txtBetCoin = this._addValuePanel('txtBetCoin', 'betCoin', PLACES.bgBetCoin);
    this.txtTotalBetCoin = this._addValuePanel('txtTotalBetCoin', 'txtTotalBonus', PLACES.bgTotalBet);
    const balance = this._addValuePanel('txtCoin', 'balance', PLACES.bgMyCoin, BALANCE_SIZES);
    this.coins = new BarCoins([balance], this._addValuePanel('txtCoinWin', 'coinWin', PLACES.bgCoinWin));
    this._addResultBox();
    this._addHiddenButtons();
    this.addSpinButton(new BtnSpin(), PLACES.btnSpin);
    this._addStepButtons();
    // Unlike the buttons, the amount takes taps in every state.
    this.txtBetCoin.hitArea = new Rectangle(...BET_HIT_AREA);
    this.txtBetCoin.interactButtonMode = true;
    this.txtBetCoin.mouseclick = () => this.display.openTableBetCoin();
  }

  /** The icons come from the reels, so a line is named by its number. */
  override showItemsWinAndCoinWinForLine(coins: number, lineId: number): void {
    this.clearListItemsResult();
    this._txtResultCoin.text = Coin(this.board.setBetRate(coins));
    const pictures = textures(atlas.item, 'itemWin');
    this.getListItem(lineId).forEach((symbol, index, { length }) => {
      const x = (index - (length - 1) / 2) * ICONS.pitch;
      this._listItemsResult.addChild(centredSprite(pictures[symbol], x));
    });
  }

  getListItem(lineId: number): readonly number[] {
    const line = PreLoaderConfig.Line[lineId - 1];
    return line ? resultIcons(symbolsOnLine(this.board.listResult, line)) : [];
  }

  override clearListItemsResult(): void {
    for (const icon of this._listItemsResult.removeChildren()) icon.destroy();
    this._txtResultCoin.text = '';
  }

  private _addPanel(frame: string, place: PointData): Container {
    return this.addChild(new Container({ ...place, children: [new Sprite(texture(atlas.button, frame))] }));
  }

  private _addTitle(panel: Container, key: string, size: number, x: number, y: number): Text {
    return this.addValue(
      key,
      { x, y, style: alberta(size, { fill: GOLD, fontWeight: 'bold' }) },
      messageText(key),
      panel,
    );
  }

  private _addValuePanel(name: string, titleKey: string, place: PointData, sizes?: SizesByLength): Text {
    const panel = this._addPanel('BgChung', place);
    const x = panel.width / 2;
    this._addTitle(panel, titleKey, 16, x, 13);
    return this.addValue(name, { x, y: 32, style: alberta(20), sizes }, '0', panel);
  }

  private _addLinesPanel(): void {
    const panel = this._addPanel('BgSoDong', PLACES.bgSoDong);
    const { width, height } = panel;
    fitFontSize(this._addTitle(panel, 'txtLine', 20, 6 + LINE_TITLE_WIDTH / 2, height / 2), LINE_TITLE_WIDTH);
    this.txtNumRow = this.addValue('txtNumRow', { x: width - 22, y: height / 2, style: alberta(30) }, '', panel);
  }

  private _addResultBox(): void {
    const box = this._addPanel('BgResult', PLACES.bgResult);
    this._addTitle(box, 'txtResult', 20, ICONS.x, 6);
    this._txtResultCoin = this.addValue('txtResultCoin', { x: ICONS.x, y: 74, style: alberta(26) }, '', box);
    box.addChild(this._listItemsResult);
  }

  private _addHiddenButtons(): void {
    const off = { atlas: atlas.button, up: 'BtnAutoSpinNormal', hover: 'BtnAutoSpinHover', down: 'BtnAutoSpinDown' };
    const style = agency(24, { fontWeight: 'bold' });
    const caption = { text: messageText('txtAutoSpin'), normal: style, hover: style };
    this.btnAutoSpin = this.addChild(new BtnAutoSpin(off, off, 'btnAutoSpin', caption));
    this.btnBetAll = this.addChild(new BtnBetAll());
    this.btnAutoSpin.visible = this.btnBetAll.visible = false;
  }

  private _addStepButtons(): void {
    const betButtons = [
      this._addStepButton('btnTangTienCuoc', plusPicture(), () => this._stepBet(1)),
      this._addStepButton('btnGiamTienCuoc', minusPicture(), () => this._stepBet(-1)),
    ];
    for (const button of betButtons) button.scale.x = BET_BUTTON_SCALE;
    if (!PreLoaderConfig.CompoListNumRowBet.isShow) return;
    this._addStepButton('btnGiamDongCuoc', minusPicture(), () => this._stepLines(-1));
    this._addStepButton('btnTangDongCuoc', plusPicture(), () => this._stepLines(1));
  }

  private _addStepButton(name: keyof typeof PLACES, picture: Texture, step: () => void): SpriteButton {
    const button = this.addBetControl(new SpriteButton(picture, name), PLACES[name]);
    button.mouseclick = () => {
      game().soundController.cue('playBet');
      step();
    };
    return button;
  }

  private _stepBet(step: 1 | -1): void {
    this.display.updateBetCoin(this.board.currentIndexMoneyBet + step, step < 0);
  }

  private _stepLines(step: 1 | -1): void {
    this.display.updateRowBet(this.board.totalRowBet + step, step < 0);
  }
}
