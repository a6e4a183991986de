import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import type { Texture } from 'pixi.js';
import type { TienLenSeatUser } from '../../../../net/protocol/tienlen/messages.ts';
import { Atlas } from '../../../../net/resources/Atlases.ts';
import { CARD_BACK } from '../../../../rules/cards/tienlen/shapes.ts';
import type { Cards } from '../../../../rules/cards/tienlen/shapes.ts';
import { KEY_STACK_DIRECTION } from '../../../../ui/kit/UIStackContainer.ts';
import { BADGES } from '../atlases.ts';
import { TienLenCardBox } from '../cards/TienLenCardBox.ts';
import { SMALL_CARD, TienLenCardPool } from '../cards/TienLenCardPool.ts';
import type { TienLenCardSprite } from '../cards/TienLenCardSprite.ts';
import { TienLenChatBubble } from '../chat/TienLenChatBubble.ts';
import { at, centredRow } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { PLACES } from './places.ts';
import { TienLenBombedBadge } from './TienLenBombedBadge.ts';
import { TienLenCoinBubble } from './TienLenCoinBubble.ts';
import { TienLenPassLabel } from './TienLenPassLabel.ts';
import { TienLenPlayerInfo } from './TienLenPlayerInfo.ts';
import { TienLenRankBadge } from './TienLenRankBadge.ts';
import type { TienLenTurnClock } from './TienLenTurnClock.ts';

/** One player at the table: picture, name and coins, the cards, and the badges of what happens to them. */
export class TienLenSeat extends TienLenCompo {
  userId = -1;
  /** The player's number in the hand, by which turns and plays name them. */
  playerNo = -1;
  /** The server's seat number. */
  playerPosition = -1;
  playerSituation = -1;
  isMe = false;
  isMyTurn = false;
  isEndRound = false;

  private readonly _cardLayer = this.addChild(new Container());
  readonly compoBoxCard = this.createBoxCard();
  readonly compoInfo = this.addChild(new TienLenPlayerInfo());
  /** Played cards start their flight from here. */
  private readonly _launchStack = centredRow();
  /** The cards that are shown face up at the end of a hand. */
  readonly flingCardStack = centredRow(-40);
  private _flingFlight?: gsap.core.Timeline;
  /** The emoticon whose pictures are still loading. */
  private _idEmoticonPlay = -1;

  private _compoPass?: TienLenPassLabel;
  private _bombed?: TienLenBombedBadge;
  private _compoRank?: TienLenRankBadge;
  private _compoCoinWin?: TienLenCoinBubble;
  private _compoChatEmoticon?: TienLenChatBubble;

  constructor() {
    super();
    this._launchStack.eventMode = this.flingCardStack.eventMode = 'none';
    this._cardLayer.addChild(this.compoBoxCard, this._launchStack, this.flingCardStack);
  }

  /** Runs before the fields of a subclass are set. */
  protected createBoxCard(): TienLenCardBox {
    return new TienLenCardBox();
  }

  // The player and the place

  updateInfo(info: TienLenSeatUser): void {
    this.compoInfo.updateInfo(info);
    this.userId = info.userId ?? this.userId;
    this.playerNo = info.playerNo ?? this.playerNo;
    this.playerPosition = info.position ?? this.playerPosition;
  }

  setSituation(situation: number): void {
    this.playerSituation = situation;
    this.label = `seat${situation}`;
    this.compoBoxCard.setSituation(situation);
    this._launchStack.position.copyFrom(this.compoBoxCard);
  }

  setPositionBySituation(): void {
    this.position.copyFrom(PLACES[this.playerSituation] ?? this);
  }

  addClickShowThrown(onClick: (seat: TienLenSeat) => void): void {
    this.compoInfo.mouseclick = () => onClick(this);
    this.unlockClickInfo();
  }

  lockClickInfo(): void {
    this.compoInfo.interactButtonMode = false;
  }

  unlockClickInfo(): void {
    this.compoInfo.interactButtonMode = true;
  }

  // Cards and turns

  showBoxCard(): void {
    this.compoBoxCard.visible = true;
    this.compoBoxCard.setCardsVisible(true);
  }

  attachClock(clock: TienLenTurnClock): void {
    this.compoInfo.attachClock(clock);
    clock.setCompoPlay(this);
  }

  setMyTurn(isMyTurn: boolean, isEndRound: boolean): void {
    this.isMyTurn = this.compoBoxCard.isMyTurn = isMyTurn;
    this.isEndRound = this.compoBoxCard.isEndRound = isEndRound;
  }

  addCardsDown(cards: readonly TienLenCardSprite[]): void {
    const scale = this.compoBoxCard.listCards[0]?.scaleY ?? SMALL_CARD;
    for (const card of cards) {
      card.scale.set(scale);
      this._launchStack.addChild(card);
    }
    this.compoBoxCard.setStatusHasPlayed();
  }

  /** Shows cards face up at the end of a hand. */
  flingCards(ids: Cards): void {
    if (ids.length === 0) return;
    this._prepareFlingStack();
    this.flingCardStack.addChild(...TienLenCardPool.getCards(ids, SMALL_CARD));
  }

  /** The play with which the player went out flies from the table to the seat. */
  moveToFlingCards(cards: readonly TienLenCardSprite[]): void {
    if (cards.length === 0) return;
    this._prepareFlingStack();
    // Stand-ins let the stack work out where the cards will lie.
    const backs = cards.map(() => this.flingCardStack.addChild(TienLenCardPool.getCard(CARD_BACK, SMALL_CARD)));
    const flight = (this._flingFlight = this.keep(gsap.timeline()));
    cards.forEach((card, i) => {
      const { x, y } = (card.parent ?? this).toLocal(backs[i]!.getGlobalPosition());
      flight.to(card, { x, y, scaleX: SMALL_CARD, scaleY: SMALL_CARD, duration: 0.5 }, 0.5);
    });
    flight.call(() => this.flingCardStack.addChild(...cards.map((card) => at(0, 0, card))));
    TienLenCardPool.addPoolCardUp(backs);
  }

  // Badges

  passTurn(): void {
    (this._compoPass ??= this.addChild(at(0, 70, new TienLenPassLabel()))).show();
  }

  hidePass(): void {
    this._compoPass?.hide();
  }

  wasBombed(kind: number, cards: Cards): void {
    if (Atlas.has(BADGES)) (this._bombed ??= this.addChild(at(0, 50, new TienLenBombedBadge()))).show(kind, cards);
  }

  clearWasBombed(): void {
    this._bombed?.clear();
  }

  showRank(winType: number, finishRank?: number): void {
    (this._compoRank ??= this.addChild(new TienLenRankBadge())).show(winType, finishRank);
  }

  showCoinWin(amount: number): void {
    this.addChild((this._compoCoinWin ??= at(0, -20, new TienLenCoinBubble()))).playCoin(amount);
  }

  // Chat

  showChatText(text: string): void {
    this._chatBubble.updatePositionText(this.playerSituation);
    this._chatBubble.showChatText(text);
  }

  showChatEmoticon(id: number, frames: Texture[], speed: number): void {
    this._idEmoticonPlay = -1;
    this._chatBubble.showChatEmoticon(id, frames, speed);
  }

  addIDEmoticon(id: number): void {
    this._idEmoticonPlay = id;
  }

  /** The pictures have arrived; they are shown unless the player has sent another emoticon since. */
  cbLoadEmoticon(id: number, frames: Texture[], speed: number): void {
    if (id === this._idEmoticonPlay) this.showChatEmoticon(id, frames, speed);
  }

  // Between hands

  clear(): void {
    this._emptyFlingStack();
    this.compoBoxCard.clear();
    this.clearWasBombed();
    this.hidePass();
    this._launchStack.removeChildren();
    this._compoRank?.clear();
  }

  /** Nothing of the player who has left may show on the next one. */
  reset(): void {
    this.clear();
    this.compoBoxCard.reset();
    this.compoInfo.clear();
    this._compoChatEmoticon?.clear();
    this._compoCoinWin?.clear();
    this.resetState();
  }

  resetState(): void {
    this.userId = this.playerNo = this.playerPosition = this.playerSituation = this._idEmoticonPlay = -1;
    this.isMyTurn = this.isEndRound = false;
  }

  private get _chatBubble(): TienLenChatBubble {
    return (this._compoChatEmoticon ??= this.addChild(new TienLenChatBubble()));
  }

  private _prepareFlingStack(): void {
    this._emptyFlingStack();
    const shown = PLACES[this.playerSituation]?.shown;
    if (!shown) return;
    this.flingCardStack.position.copyFrom(shown);
    this.flingCardStack.direction = shown.direction;
    this.flingCardStack.reversed = shown.direction === KEY_STACK_DIRECTION.DIRECT_RIGHT_BOTTOM;
  }

  private _emptyFlingStack(): void {
    this._flingFlight?.progress(1).kill();
    this._flingFlight = undefined;
    this.flingCardStack.removeChildren();
  }
}
