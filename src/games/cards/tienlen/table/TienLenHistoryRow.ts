import { Container } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import type { TienLenGameResult } from '../../../../net/protocol/tienlen/messages.ts';
import { CARD_BACK } from '../../../../rules/cards/tienlen/shapes.ts';
import type { Cards } from '../../../../rules/cards/tienlen/shapes.ts';
import { TienLenCardSprite } from '../cards/TienLenCardSprite.ts';
import { myUserId } from '../game.ts';
import { shortName } from '../texts.ts';
import { at, bold, caption, LEFT_MIDDLE, plain, WHITE, wrapped, YELLOW } from '../widgets/pieces.ts';
import { Rows } from '../widgets/Pool.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

const [GREEN, RED] = [0x6dff5a, 0xff5a5a];
const CARD = { scale: 0.22, step: 20 };

export type NamedResult = TienLenGameResult & { userName: string };

/** One player's result. Its cards are sprites of its own, because the pool's faces are needed for the next hand. */
export class TienLenHistoryRow extends TienLenCompo {
  private readonly _name = this.addChild(at(20, 0, caption('', wrapped(plain(18), 160), LEFT_MIDDLE)));
  private readonly _cards = new Rows(
    this.addChild(at(180, 0, new Container())),
    () => new TienLenCardSprite(CARD_BACK),
  );
  private readonly _coins = this.addChild(at(450, 0, caption('', bold(18), LEFT_MIDDLE)));

  updateHistoryUser({ userId, userName, trueWinCoin, listCards }: NamedResult, cards: Cards = listCards): void {
    this._name.text = shortName(userName);
    this._name.tint = userId === myUserId() ? YELLOW : WHITE;
    this._coins.text = (trueWinCoin > 0 ? '+' : '') + Coin(trueWinCoin);
    this._coins.tint = trueWinCoin > 0 ? GREEN : RED;
    this._cards.fill(cards, (card, id, i) => {
      card.updateTexture(id);
      card.scale.set(CARD.scale);
      card.x = CARD.step * i;
    });
  }
}
