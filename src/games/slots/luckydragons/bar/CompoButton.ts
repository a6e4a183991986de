import { Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { LineBarBase } from '../../framework/bar/LineBarBase.ts';
import type { BarBox, LineBarLook } from '../../framework/bar/LineBarBase.ts';
import type { ButtonPictures } from '../../framework/bar/SlotButton.ts';
import { WonLineBox } from './WonLineBox.ts';
import { atlas } from '../atlases.ts';
import { captionHoverStyle, captionStyle, numberStyle } from '../textStyles.ts';

const RESULT_BOX: BarBox = { frame: 'BgKetQua', x: 805, y: 615, caption: 'txtResult', captionSize: 14, captionLift: 5 };

const sizeOf = (frame: string): Texture => texture(atlas.button, frame);

const pictures = (up: string, others: Omit<ButtonPictures, 'atlas' | 'up'>): ButtonPictures => ({
  atlas: atlas.button,
  up,
  ...others,
});

const step = (name: string, up = 'Up', hover = 'Over'): ButtonPictures =>
  pictures(`${name}${up}`, { hover: `${name}${hover}`, disable: `${name}Disable` });

/** A box whose value stands `lift` pixels above its centre. */
const box = (frame: string, x: number, y: number, lift: number): BarBox => ({
  frame,
  x,
  y,
  valueY: sizeOf(frame).height / 2 - lift,
});

export class CompoButton extends LineBarBase {
  protected override readonly labelStyles = {
    word: { ...numberStyle(40), stroke: '#c12a85', strokeThickness: 2 },
    number: { ...numberStyle(50), stroke: '#c12a85', strokeThickness: 2, fill: ['#ffffff', '#ffff00'] },
  };
  private _wonLine!: WonLineBox;

  protected get look(): LineBarLook {
    return {
      atlas: atlas.button,
      ...this._boxes,
      ...this._buttons,
      number: numberStyle(20),
      caption: captionStyle(16),
      captionHover: captionHoverStyle(16),
    };
  }

  private get _boxes() {
    const betFrame = PreLoaderConfig.IsShowListBetCoin ? 'BtnMucCuoc' : 'BgMucDatCuoc';
    return {
      lines: {
        ...box('BtnChung', 123, 617, 5),
        caption: 'txtLine',
        captionLift: 5,
        valueStyle: { strokeThickness: 0 },
      },
      linesAlone: { y: 645, caption: undefined },
      betCoin: { frame: betFrame, x: 260, y: 616, valueY: 23, caption: 'betCoin', captionSize: 14, captionLift: 5 },
      betCoinAlone: { caption: undefined },
      totalBet: box('BgBet', 261, 616 + sizeOf(betFrame).height, 0),
      coinWin: { ...box('BgCoinWin', 630, 616, 2), caption: 'coinWin', captionLift: 3 },
      balance: { ...box('BgBalace', 634, 616 + sizeOf('BgCoinWin').height, 7), caption: 'balance' },
    };
  }

  private get _buttons() {
    const betAll = pictures('BtnBetAll', { hover: 'BtnBetAllHover', down: 'BtnBetAllDown' });
    const autoOn = pictures('BtnAutoSpinOn', { hover: 'BtnAutoSpinOnOver', down: 'BtnAutoSpinOnDown' });
    const spin = { ...step('BtnSpin', 'Normal', 'Hover'), down: 'BtnSpinDisable' };
    const linesDown = step('BtnGiamDongCuoc', 'Normal', 'Hover');
    const { height } = sizeOf(spin.up);
    return {
      spin: {
        x: 980,
        y: AppInfo.appRealHeight - height + 10,
        labelY: height / 2 + 50,
        numberAlpha: 0.8,
        pictures: spin,
      },
      betAll: { x: 500, y: 618, pictures: { ...betAll, disable: 'BtnBetAllDisable' } },
      autoSpin: { x: 500, y: 662, pictures: betAll, on: autoOn },
      betUp: { x: 428, y: 617, pictures: step('BtnPlus') },
      betDown: { x: 428, y: 617 + sizeOf('BtnPlusUp').height, pictures: step('BtnMinus') },
      linesDown: { x: 123, y: 664, pictures: linesDown },
      linesUp: { x: 123 + sizeOf(linesDown.up).width, y: 664, pictures: step('BtnTangDongCuoc', 'Normal', 'Hover') },
    };
  }

  protected override build(): void {
    super.build();
    const picture = (symbol: number): Texture => textures(atlas.item, 'itemWin')[symbol] ?? Texture.EMPTY;
    this._wonLine = this.addChild(new WonLineBox(sizeOf(RESULT_BOX.frame), numberStyle(20), picture));
    this._wonLine.position.copyFrom(RESULT_BOX);
    this._wonLine.addChild(this.makeCaption(RESULT_BOX)!);
  }

  override showItemsWinAndCoinWinForLine(amount: number, symbol: number, count: number): void {
    this._wonLine.show(amount, symbol, count);
  }

  override clearListItemsResult(): void {
    this._wonLine.clear();
  }
}
