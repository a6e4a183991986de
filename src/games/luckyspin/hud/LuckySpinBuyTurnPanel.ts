import { Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../core/texts.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import type { Purchase } from '../../../net/protocol/luckySpin.ts';
import { ScrollList } from '../../shared/ScrollList.ts';
import { itemTexture, LuckySpinCompo } from '../LuckySpinCompo.ts';
import { LuckySpinBuyTurnButton } from './LuckySpinBuyTurnButton.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The packs of turns for the prize wheel; `coin` is the price and `name` the button's. */
    ListButtonBuyTurn?: { turn: number; coin: number; name: string }[];
  }
}

const LIST = { x: 23, y: 80, width: 214, height: 360, gap: 20 };
const PACKS_THAT_FIT = 3;

/** The packs of turns that can be bought. */
export class LuckySpinBuyTurnPanel extends LuckySpinCompo {
  override label = 'compoBuyTurn';

  /** The answer to a lost purchase may come to a later one, with the turns of that time. */
  private _mayAnswerBeOld = false;

  protected build(): void {
    const background = this.addChild(new Sprite(itemTexture('BGBuyTurn')));
    const thumb = { texture: itemTexture('scrollThumb'), x: 3, width: 12, height: 70 };
    const bar = { x: background.width, y: LIST.y, track: itemTexture('scrollBG'), thumb };
    const list = this.addChild(new ScrollList({ ...LIST, bar }));
    const buttons = (PreLoaderConfig.ListButtonBuyTurn ?? []).map(({ turn, coin, name }) => {
      const button = Object.assign(new LuckySpinBuyTurnButton(turn, coin), { name });
      // On the click, not the press: a finger that starts to scroll the list buys nothing.
      button.mouseclick = () => this.onClickButtonBuyTurn(button);
      return button;
    });
    list.setRows(buttons);
    list.updateScrollBar(buttons.length > PACKS_THAT_FIT);
  }

  onClickButtonBuyTurn({ turnID, coinID }: LuckySpinBuyTurnButton): void {
    const question = messageText('MessagesConfig.ConfirmBuyTurn')
      .replace('|turn|', String(turnID))
      .replace('|coin|', Coin(coinID));
    this.scene.popupController.showPopupBuyTurn(question, () => this.onConfirmClick(turnID));
  }

  onConfirmClick(turns: number): void {
    this.scene.service.buySpin(
      turns,
      (reply) => this.callbackAfterBuySpin(reply),
      () => this._onOutcomeUnknown(),
    );
  }

  callbackAfterBuySpin(reply: Purchase | null): void {
    const { scene } = this;
    // Some servers leave out what is false, and a purchase needs no words.
    if (reply?.Message && !reply.Success) scene.popupController.showPopupNotify(reply.Message);
    if (reply?.Success === false) return;
    if (reply?.Coin === undefined || reply.RemainSpinCount === undefined) return this._onOutcomeUnknown();
    scene.remainSpinCount = reply.RemainSpinCount;
    scene.displayController.updateRemainSpinCount();
    scene.userCoin = reply.Coin;
    scene.onBalance();
    if (this._mayAnswerBeOld) this._onOutcomeUnknown();
  }

  /** The turns may have been bought all the same. */
  private _onOutcomeUnknown(): void {
    this._mayAnswerBeOld = true;
    this.scene.componentController.compoVongQuay.refresh();
  }
}
