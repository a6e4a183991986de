import { Container, Sprite } from 'pixi.js';
import type { PointData, Text, Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { SpriteButton } from '../../../../ui/widgets/SpriteButton.ts';
import { BarCoins } from '../../framework/bar/BarCoins.ts';
import { slot } from '../../framework/slot.ts';
import { PlateBarBase } from './PlateBarBase.ts';
import type { BarText } from './PlateBarBase.ts';
import type { PlateComponentsBase } from './PlateComponentsBase.ts';
import type { PlateSpinButton } from './PlateSpinButton.ts';

/** A text that is centred across its plate; `y` counts from the plate's top. */
export type PlateText = Omit<BarText, 'x'>;

export interface BarPlate extends PointData {
  picture: Texture;
  value: PlateText;
  /** `key` names its text in the messages. */
  caption?: PlateText & { key: string };
}

export interface FourPlateBarLook {
  /** The game's button atlas. */
  atlas: string;
  betCoin: BarPlate;
  totalBet: BarPlate;
  coinWin: BarPlate;
  balance: BarPlate;
  result: BarPlate & { ways: PlateText };
  spin: PointData;
  betUp: PointData & { picture: Texture };
  betDown: PointData & { picture: Texture };
  /** The chat button stands even where the configuration has no chat. */
  keepsChatButton?: boolean;
}

const RESULT_ICON = { y: 30, size: 40 };
const CHAT_BUTTON = { x: 10, y: 535 };
const NOTIFY_BUTTON = { x: 1230, y: 535 };

/** A bar with plates for level, stake, win and balance, a plate for the result, and the buttons of chat and notices. */
export abstract class FourPlateBarBase extends PlateBarBase {
  protected txtResultCoin!: Text;
  private _txtWay!: Text;
  private _resultIcon!: Sprite;

  protected abstract get look(): FourPlateBarLook;

  protected abstract makeSpinButton(): PlateSpinButton;

  /** A symbol's picture for the result plate. */
  protected abstract pictureOf(symbol: number): Texture;

  protected abstract playStepCue(): void;

  protected build(): void {
    const { look } = this;
    this.addSpinButton(this.makeSpinButton(), look.spin);
    this.txtBetCoin = this._addPlate('txtBetCoin', look.betCoin);
    this.txtTotalBetCoin = this._addPlate('txtTotalBetCoin', look.totalBet);
    const win = this._addPlate('txtCoinWin', look.coinWin);
    this.coins = new BarCoins([this._addPlate('txtCoin', look.balance)], win);
    this.openListFrom(this.txtBetCoin);
    this._addResultPlate(look.result);
    this._addStepButton('btnTangTienCuoc', look.betUp, 1);
    this._addStepButton('btnGiamTienCuoc', look.betDown, -1);
    this._addPanelButtons(look);
  }

  override showItemsWinAndCoinWinForLine(amount: number, symbol: number, count: number): void {
    this.txtResultCoin.text = Coin(this.board.setBetRate(amount));
    this._txtWay.text = this.waysText(count);
    this._resultIcon.texture = this.pictureOf(symbol);
    this._resultIcon.setSize(RESULT_ICON.size);
    this._resultIcon.visible = true;
  }

  override clearListItemsResult(): void {
    this.txtResultCoin.text = this._txtWay.text = '';
    this._resultIcon.visible = false;
  }

  protected waysText(count: number): string {
    return `${count} Lines`;
  }

  private _addPlate(name: string, { picture, x, y, value, caption }: BarPlate, text = '0'): Text {
    const plate = this.addChild(new Container({ x, y, children: [new Sprite(picture)] }));
    const middle = picture.width / 2;
    if (caption) this.addValue(caption.key, { ...caption, x: middle }, messageText(caption.key), plate);
    return this.addValue(name, { ...value, x: middle }, text, plate);
  }

  private _addResultPlate(look: FourPlateBarLook['result']): void {
    this.txtResultCoin = this._addPlate('txtResultCoin', look, '');
    const { parent: plate, x } = this.txtResultCoin;
    this._resultIcon = plate!.addChildAt(new Sprite({ anchor: 0.5, x, y: RESULT_ICON.y, visible: false }), 1);
    this._txtWay = this.addValue('txtWay', { ...look.ways, x }, '', plate!);
  }

  private _addStepButton(name: string, look: FourPlateBarLook['betUp'], step: 1 | -1): void {
    this.addBetControl(new SpriteButton(look.picture, name), look).mouseclick = () => {
      this.playStepCue();
      this.stepLevel(step);
    };
  }

  private _addPanelButtons({ atlas, keepsChatButton }: FourPlateBarLook): void {
    const parts = slot().componentController as PlateComponentsBase;
    const add = (frame: string, place: PointData, action: () => void): void => {
      const button = this.addChild(new SpriteButton(texture(atlas, frame), frame));
      button.position.copyFrom(place);
      button.mouseclick = action;
    };
    if (keepsChatButton || PreLoaderConfig.CompoChat?.visible) {
      add('BtnChat', CHAT_BUTTON, () => parts.compoChat?.onClickButtonCompoChat());
    }
    if (PreLoaderConfig.CompoNotify?.visible) add('BtnNotify', NOTIFY_BUTTON, () => parts.compoNotify?.onOverlay());
  }
}
