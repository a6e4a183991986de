import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { tweenCoin } from '../../../../core/utilities/textEffects.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { BarCoins } from '../../framework/bar/BarCoins.ts';
import { SizedText, writeSized } from '../../framework/fontSizeByLength.ts';
import type { SizesByLength } from '../../framework/fontSizeByLength.ts';
import { ActionButton } from '../../framework/hud/ActionButton.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { VALUE_STYLE } from '../textStyles.ts';

const BOX = { x: 55, scale: 0.9, gap: 8, arrowY: 27 };
const BALANCE_SIZES: SizesByLength = { 0: 26, 10: 20 };
/** On both sides of a plate's value, since the value is centred. */
const COIN_ICON_ROOM = 80;
const BET_SIZES: SizesByLength = { 0: 22, 7: 20, 8: 18, 9: 16 };
const WIN_SIZES: SizesByLength = { 0: 26, 9: 20 };
/** From so many characters on, a win stands further to the right. */
const LONG_WIN = 9;

class WinText extends SizedText {
  private readonly _firstX?: number = this.x;

  override get text(): string {
    return super.text;
  }
  override set text(text: string | number) {
    super.text = text;
    if (this._firstX !== undefined) this.x = this._firstX + (this.text.length < LONG_WIN ? 10 : 20);
  }
}

/** The bottom bar: the box and arrows of the base bet, and the plates of balance, stake and win. */
export class V88BetCoinBar extends SlotCompo {
  txtMyBet!: Text;
  coins!: BarCoins;

  private _bgBoxBet!: Container;
  private _txtBet!: Text;
  private _btnLeftBet!: ActionButton;
  private _btnRightBet!: ActionButton;
  private _isEnabled = true;

  protected build(): void {
    const balance = this._addPlate('txtCoin', 210, 10, BALANCE_SIZES);
    this.txtMyBet = this._addPlate('txtMyBet', 515, 15);
    this.coins = new BarCoins([balance], this._addPlate('txtCoinWin', 820, 10, WIN_SIZES, WinText), { balance: 0.5 });
    this._addBox();
    const { x, width } = this._bgBoxBet;
    this._btnLeftBet = this._addArrow('Left', 'btnLefttBet', () => this.onClickBtnLeftBet());
    this._btnLeftBet.x = x - this._btnLeftBet.upSprite.width * BOX.scale - BOX.gap;
    this._btnRightBet = this._addArrow('Right', 'btnRightBet', () => this.onClickBtnRightBet());
    this._btnRightBet.x = x + width + BOX.gap;
  }

  /** Returns the plate's text, which stands `dx` to the right of its centre. */
  private _addPlate(label: string, x: number, dx: number, sizes?: SizesByLength, Value = SizedText): Text {
    const { width, height } = this.addChild(new Sprite({ texture: texture(atlas.background, 'BackgroundCoin'), x }));
    const place = { x: x + width / 2 + dx, y: height / 2, anchor: 0.5 };
    const value = new Value({ label, text: '0', style: toTextStyle(VALUE_STYLE), ...place }, sizes);
    value.widthLimit = width - COIN_ICON_ROOM;
    return this.addChild(value);
  }

  private _addBox(): void {
    const box = this.addChild(new Container({ label: 'bgBoxBet', scale: BOX.scale }));
    box.addChild(new Sprite(texture(atlas.button, 'Vovarodu88BtnCuoc')));
    box.position.set(BOX.x, -box.height / 2 - 8);
    box.mouseclick = () => this.onMouseClickBoxBet();
    const style = { fontFamily: fontName('fontHanzel'), fontSize: 22, fill: 'white' };
    this._txtBet = box.addChild(centredText('', style, box.width / 2 + 5, box.height - 15));
    this._txtBet.label = 'txtBet';
    this._bgBoxBet = box;
  }

  private _addArrow(side: string, label: string, action: () => void): ActionButton {
    const name = `Vovarodu88BtnCuoc${side}`;
    const pictures = { atlas: atlas.button, up: `${name}Up`, hover: `${name}Hover`, disable: `${name}Disable` };
    const arrow = this.addChild(new ActionButton(pictures, label, action));
    arrow.scale.set(BOX.scale);
    arrow.y = this._bgBoxBet.y + BOX.arrowY;
    return arrow;
  }

  // The base bet

  /** A step down is never refused. */
  onClickBtnLeftBet(): void {
    this.setTXTBet(Math.max(0, game().gameBoard.currentIndexMoneyBet - 1));
  }

  onClickBtnRightBet(): void {
    const { gameBoard, popupController } = game();
    const next = gameBoard.betList[gameBoard.currentIndexMoneyBet + 1];
    if (next === undefined) return;
    if (gameBoard.canAfford(next)) this.setTXTBet(gameBoard.currentIndexMoneyBet + 1);
    else popupController.showTooFewCoins();
  }

  /** Steps up, and from the last bet to the first. */
  onMouseClickBoxBet(): void {
    game().soundController.cue('playBet');
    if (this._isAtLastBet) this.setTXTBet(0);
    else this.onClickBtnRightBet();
  }

  setTXTBet(index: number): void {
    game().componentController.compoButton.chooseBet(index);
  }

  set enabled(isEnabled: boolean) {
    this._isEnabled = isEnabled;
    this._updateButtons();
  }

  private get _isAtLastBet(): boolean {
    const { currentIndexMoneyBet, betList } = game().gameBoard;
    return currentIndexMoneyBet === betList.length - 1;
  }

  private _updateButtons(): void {
    this._bgBoxBet.interactButtonMode = this._isEnabled;
    this._btnLeftBet.enabled = this._isEnabled && game().gameBoard.currentIndexMoneyBet > 0;
    this._btnRightBet.enabled = this._isEnabled && !this._isAtLastBet;
  }

  // Amounts

  /** Shows the board's base bet and stake. */
  updateMyBetCoin(): void {
    const { gameBoard } = game();
    writeSized(this._txtBet, `X ${Coin(gameBoard.setBetRate(gameBoard.betCoin))}`, BET_SIZES);
    tweenCoin(this.txtMyBet, gameBoard.setBetRate(gameBoard.betMoney));
    this._updateButtons();
  }

  /** Ends the count of the stake, which a spin takes now. */
  finishMyBet(): void {
    for (const count of gsap.getTweensOf(this.txtMyBet)) count.progress(1);
  }
}
