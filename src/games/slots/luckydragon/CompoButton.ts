import { Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../core/texts.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { TextureButton } from '../../../ui/widgets/TextureButton.ts';
import {
  BetAllButton,
  BetDownButton,
  BetUpButton,
  LinesDownButton,
  LinesUpButton,
} from '../framework/bar/betButtons.ts';
import type { SlotButton } from '../framework/bar/SlotButton.ts';
import { SlotControlBarBase } from '../framework/bar/SlotControlBarBase.ts';
import { SlotSpinButtonBase } from '../framework/bar/SlotSpinButtonBase.ts';
import { WonLineBox } from '../framework/bar/WonLineBox.ts';
import { atlas } from './atlases.ts';
import { BtnAutoSpin, buttonCaption, buttonPictures } from './buttons.ts';
import { captionStyle, numberStyle } from './textStyles.ts';

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

export class CompoButton extends SlotControlBarBase {
  protected readonly labelStyles = {
    word: { ...numberStyle(34), stroke: '#c12a85', strokeThickness: 4 },
    number: { ...numberStyle(50), fill: ['#ffffff', '#ffff00'] },
  };

  private _wonLine!: WonLineBox;

  override showItemsWinAndCoinWinForLine(amount: number, symbol: number, count: number): void {
    this._wonLine.show(amount, symbol, count);
  }
  override clearListItemsResult(): void {
    this._wonLine.clear();
  }

  protected build(): void {
    const { isShow: hasLines } = PreLoaderConfig.CompoListNumRowBet;
    this.buildLines(hasLines);
    this.buildStake();
    this.buildAmounts();

    this.addControl(new BetAllButton(buttonPictures.betAll, 'btnBetAll', buttonCaption('txtBetAll')), 500, 618);
    const auto = this.addChild(new BtnAutoSpin(buttonPictures.betAll, 'btnAutoSpin', buttonCaption('txtAutoSpin')));
    auto.position.set(500, 662);

    this.btnSpin = this.addChild(new SlotSpinButtonBase(buttonPictures.spin, 'btnSpin'));
    this.btnSpin.position.set(980, 720 - this.btnSpin.upSprite.height + 10);
    const { x, y } = this.btnSpin;
    const { width, height } = this.btnSpin.upSprite;
    this.txtBtnQuay = this.addText(x + width / 2, y + height / 2 + 28, this.labelStyles.word);
  }

  private buildLines(hasLines: boolean): void {
    const box = this.addBox(
      'BtnChung',
      123,
      hasLines ? 617 : 645,
      hasLines ? () => this.display.openTableLine() : null,
    );
    this.txtNumRow = this.addText(middleOf(box), box.y + 20, { ...numberStyle(20), strokeThickness: 0 });
    if (!hasLines) return;
    this.addCaption(box, 'txtLine');
    const down = this.addControl(new LinesDownButton(buttonPictures.linesDown, 'btnGiamDongCuoc'), 123, 668);
    this.addControl(new LinesUpButton(buttonPictures.linesUp, 'btnTangDongCuoc'), 123 + down.upSprite.width, 668);
  }

  private buildStake(): void {
    const openList = PreLoaderConfig.IsShowListBetCoin ? () => this.display.openTableBetCoin() : null;
    const box = this.addBox('BtnMucCuoc', 260, 616, openList);
    this.addCaption(box, 'betCoin');
    this.txtBetCoin = this.addText(middleOf(box), box.y + 20, numberStyle(20));
    const total = this.addBox('BgBet', 261, box.y + box.height);
    this.txtTotalBetCoin = this.addText(middleOf(total), total.y + total.height / 2, numberStyle(20), '0');
    const up = this.addControl(new BetUpButton(buttonPictures.betUp, 'btnTangTienCuoc'), 428, 617);
    this.addControl(new BetDownButton(buttonPictures.betDown, 'btnGiamTienCuoc'), 428, 617 + up.upSprite.height);
  }

  private buildAmounts(): void {
    const win = this.addBox('BgCoinWin', 630, 616);
    this.addCaption(win, 'coinWin');
    this.txtCoinWin = this.addText(middleOf(win), win.y + 20, numberStyle(20), '0');
    const balance = this.addBox('BgBalace', 630, win.y + win.height);
    this.addCaption(balance, 'balance');
    this.txtCoin = this.addText(middleOf(balance), balance.y + 20, numberStyle(20), '0');
    this.txtCoin.label = 'txtCoin';

    const picture = (symbol: number): Texture => texture(atlas.item, `itemWin${symbol}`);
    this._wonLine = this.addChild(new WonLineBox(texture(atlas.button, 'BgKetQua'), numberStyle(20), picture));
    this._wonLine.position.set(805, 615);
    this.addCaption(this._wonLine, 'txtResult');
  }

  /** A box for a value; with an action it is a button. */
  private addBox(frame: string, x: number, y: number, action: (() => void) | null = null): Sprite | TextureButton {
    const picture = texture(atlas.button, frame);
    const box = action
      ? new TextureButton(picture, picture, picture, frame)
      : new Sprite({ texture: picture, label: frame });
    box.position.set(x, y);
    if (box instanceof TextureButton && action) {
      box.mouseclick = action;
      this.betControls.push(box);
    }
    return this.addChild(box);
  }

  private addControl<B extends SlotButton>(button: B, x: number, y: number): B {
    button.position.set(x, y);
    this.betControls.push(button);
    return this.addChild(button);
  }

  private addCaption(box: Box, key: string): void {
    this.addText(middleOf(box), box.y + box.height - 12, captionStyle(12), messageText(key));
  }
}

const middleOf = ({ x, width }: Box): number => x + width / 2;
