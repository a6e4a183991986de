import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import type { PopupOwner } from '../../core/ports/popups.ts';
import { messageText } from '../../core/texts.ts';
import { Coin } from '../../core/utilities/coins.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { fontName } from '../../ui/widgets/fontName.ts';
import { GamePopupBase } from '../../ui/widgets/GamePopupBase.ts';
import { SpriteButton } from '../../ui/widgets/SpriteButton.ts';
import { affordableBets } from './PopupBetDialog.ts';

const POPUP = 'AtlasPokerPopup';
const BUTTONS = 'AtlasPokerButton';
const LIST = { x: 221, y: 150 };
/** The closed list waits above its window, by this much for each bet. */
const ROW_HEIGHT = 50;
const OPEN_SECONDS = 0.2;

/** The choice of a new table's bet in the look of a poker table. Its owner reads the choice. */
export class PokerBetDialog extends GamePopupBase {
  /** Nothing while the player can pay none of the bets. */
  BetCoin?: number;
  isShowDropDown = false;
  private readonly _list = new Container({ label: 'bets', x: LIST.x });
  private readonly _txtBet = betText(380, 125);
  private _opening?: gsap.core.Tween;

  /** The bets as "value,label;value,label". */
  constructor(
    private readonly _bets: string,
    owner: PopupOwner,
  ) {
    super(610, 340, messageText('txtHeaderCreateBoard'), undefined, owner);
    this.name = 'pokerBetDialog';
  }

  override initBackGround(): void {
    this.bgPopup = this.addChild(new Sprite({ texture: texture(POPUP, 'bgPopupCreatRoom'), eventMode: 'static' }));
    const close = this.addChild(new SpriteButton(texture(BUTTONS, 'BtnClose'), 'btnClose'));
    close.position.set(this._w - close.width / 2, -close.height / 2);
    close.mouseclick = (event) => this.btnCloseClick(event);
  }

  override initHeader(): void {
    const style = toTextStyle({
      fontFamily: 'Times New Roman',
      fontSize: 30,
      fill: ['#ffffaf', '#fffff7', '#a36e34', '#ffff96'],
    });
    this.txtHeader = this.addChild(new Text({ text: this.headerName ?? '', style, anchor: 0.5, eventMode: 'none' }));
    this.txtHeader.position.set(this.bgPopup!.width / 2, 36);
  }

  override initContent(): void {
    const bets = affordableBets(this._bets).map(([bet]) => bet);
    bets.forEach((bet, index) => this._addItem(bet, index));
    const list = this.addChild(this._list);
    list.mask = this.addChild(Graphics.Rectangle(LIST.x, LIST.y, list.width, list.height, 0xffffff));
    const closed = { y: LIST.y - ROW_HEIGHT * bets.length };
    this._opening = gsap.fromTo(list, closed, { y: LIST.y, duration: OPEN_SECONDS, paused: true });

    const button = new SpriteButton(texture(BUTTONS, 'BtnCheckCoin'), 'btnBets');
    button.useTween = button.useTweenDown = false;
    button.position.set(482, 101);
    button.mouseclick = () => this._showDropDown(!this.isShowDropDown);
    this.addChild(this._txtBet, button);
    if (bets[0] !== undefined) this._choose(bets[0]);
  }

  override hide(): void {
    this._showDropDown(false);
    super.hide();
  }

  private _addItem(bet: number, index: number): void {
    const item = this._list.addChild(new Sprite({ texture: texture(POPUP, 'bgItemDropdown'), label: `bet_${bet}` }));
    item.y = item.height * index;
    item.addChild(betText(item.width / 2, item.height / 2)).text = Coin(bet);
    item.interactButtonMode = true;
    item.mouseclick = () => this._choose(bet);
  }

  private _choose(bet: number): void {
    this.BetCoin = bet;
    this._txtBet.text = Coin(bet);
    this._showDropDown(false);
  }

  private _showDropDown(isOpen: boolean): void {
    this.isShowDropDown = isOpen;
    if (isOpen) this._opening?.restart();
    else this._opening?.reverse();
  }
}

function betText(x: number, y: number): Text {
  const style = toTextStyle({ fontFamily: fontName('fontUTMHelve'), fontSize: 22, fill: '#fffbb8', padding: 10 });
  return new Text({ style, anchor: 0.5, x, y });
}
