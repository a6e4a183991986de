import { Sprite } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { OWN_ATLAS } from '../../../../net/resources/ownPictures.ts';
import { LineBarBase } from '../../framework/bar/LineBarBase.ts';
import type { BarBox, BarButton, LineBarLook } from '../../framework/bar/LineBarBase.ts';
import type { ButtonPictures } from '../../framework/bar/SlotButton.ts';
import { atlas, buttonPictures } from '../atlases.ts';
import { game } from '../game.ts';
import { numberStyle, outlined } from '../textStyles.ts';
import { BtnAutoSpin } from './BtnAutoSpin.ts';
import { BtnBetAll } from './BtnBetAll.ts';
import { BtnSpin } from './BtnSpin.ts';
import { IndianLineResultBox } from './IndianLineResultBox.ts';

const SPIN = { x: 1047, y: 715, labelLift: 20, numberAlpha: 0.8 };
/** The font of a balance of 100.000.000 or more, which then stays. */
const BALANCE_SIZES = { 11: 18 };
/** The app's own step buttons are larger than their places on this bar. */
const STEP_SCALE = 0.85;

const heightOf = (frame: string): number => texture(atlas.button, frame).height;

/** A box whose caption's centre lies `lift` above its bottom. */
const captioned = (frame: string, x: number, y: number, caption: string, lift = 10): BarBox => ({
  frame,
  x,
  y,
  caption,
  captionSize: 16,
  captionY: heightOf(frame) - lift,
  valueY: 13,
});

const stepButton = (up: string, x: number, y: number): BarButton => ({
  x,
  y,
  scale: STEP_SCALE,
  pictures: { atlas: OWN_ATLAS, up },
});

export class CompoButton extends LineBarBase {
  declare btnSpin: BtnSpin;
  itemResult!: IndianLineResultBox;

  protected override readonly labelStyles = { word: numberStyle(40), number: numberStyle(50) };

  protected get look(): LineBarLook {
    const caption = { ...outlined('fontSwiss', 16, '#2a0c02', 2), fill: '#ffd9a0' };
    const styles = { number: numberStyle(20), caption, captionHover: caption };
    const coinsMotion = { balance: 1, resetDelay: 1 };
    return { atlas: atlas.button, keepsLineButtons: true, coinsMotion, ...styles, ...this._boxes, ...this._buttons };
  }

  private get _boxes() {
    const height = heightOf('bgBetCoin');
    return {
      lines: { frame: 'bgBetCoin', x: 73, y: 620, valueStyle: { fontSize: 14 } },
      betCoin: { ...captioned('BtnMucDat', 233, 623, 'betCoin'), hover: 'BtnMucDatHover' },
      betCoinAlone: captioned('BgMucDatCuoc', 233, 623, 'betCoin'),
      totalBet: { frame: 'bgBetCoin', x: 233, y: 673, valueY: height - 22 },
      coinWin: captioned('bgBetCoin', 451, 623, 'coinWin'),
      balance: { ...captioned('bgBetCoin', 451, 673, 'balance'), valueY: height - 30, sizes: BALANCE_SIZES },
    };
  }

  private get _buttons() {
    const linesDown = stepButton('BtnLinesDown', 76, 673);
    return {
      spin: { ...SPIN, pictures: { atlas: atlas.button, up: 'BtnQuayInsite', hover: 'BtnQuayInsiteBring' } },
      autoSpin: { x: 610, y: 673, pictures: buttonPictures('BtnTuQuay'), on: buttonPictures('BtnTuQuayOn') },
      betAll: { x: 610, y: 623, pictures: { ...buttonPictures('BtnBetAll'), disable: 'BtnBetAllDisable' } },
      betUp: stepButton('BtnBetUp', 376, 623),
      betDown: stepButton('BtnBetDown', 376, 672),
      linesDown,
      linesUp: stepButton('BtnLinesUp', linesDown.x + texture(OWN_ATLAS, 'BtnLinesDown').width * STEP_SCALE + 15, 673),
    };
  }

  protected override makeSpinButton(pictures: ButtonPictures): BtnSpin {
    return new BtnSpin(pictures, 'btnSpin');
  }
  protected override makeAutoSpinButton(off: ButtonPictures, on: ButtonPictures): BtnAutoSpin {
    return new BtnAutoSpin(off, on);
  }
  protected override makeBetAllButton(pictures: ButtonPictures): BtnBetAll {
    return new BtnBetAll(pictures);
  }

  protected override build(): void {
    this._buildResultBox();
    super.build();
    this.btnSpin.playEffect();
    this.txtBtnQuay.position.set(SPIN.x, SPIN.y - SPIN.labelLift);
    this.txtBtnQuay.label = 'txtBtnQuay';
  }

  private _buildResultBox(): void {
    const box = captioned('BgKetQua', 768, 623, 'txtResult', 15);
    const { x, y } = box;
    const { width, height } = this.addChild(new Sprite({ texture: texture(atlas.button, box.frame), x, y }));
    const caption = this.addChild(this.makeCaption(box)!);
    caption.position.set(x + caption.x, y + caption.y);
    this.itemResult = this.addChild(new IndianLineResultBox({ x: x + width / 2, y: y + height / 2 }));
  }

  /** Counts the win box up to the board's win. */
  updateCoinWin(): void {
    game().soundController.cue('playCoinWin');
    this.tweenCoinWin(this.board.coinWin);
  }

  override showItemsWinAndCoinWinForLine(amount: number, symbol: number, columns: number): void {
    this.itemResult.showItemWin(columns, symbol, amount);
  }

  override clearListItemsResult(): void {
    this.itemResult.hide();
  }
}
