import { gsap } from 'gsap';
import { Observable } from '../../../../core/Observable.ts';
import { dealOrder } from '../../../../rules/baccarat/hands.ts';
import type { DealtCard } from '../../../../rules/baccarat/hands.ts';
import { Container3D } from '../../../../ui/space/Container3D.ts';
import { game, settings } from '../game.ts';
import { BaccaratCard3D, IN_SHOE } from './BaccaratCard3D.ts';
import type { Scores } from './BaccaratCard3D.ts';

export interface FlipEvent extends Scores {
  card: BaccaratCard3D;
  /** Absent on the last card of the hand. */
  isCardPlayer?: boolean;
}

/** Seconds that the dealer waits after the banker's second card and after each third card. */
const DEALER_PAUSE = 1.5;
/** With `isOpenAll`: seconds from the player's pair to the banker's, and from a third card's landing to its turn. */
const OPEN_ALL = { banker: 1, third: 0.05 };

/** Deals a hand with the dealer, turns its cards and takes them back. */
export class BaccaratCardManager {
  isOpenAll = false;
  /** True while `finishHand` runs: listeners leave out what is only for show. */
  isSkipping = false;
  readonly onFlipCardObservable = new Observable<FlipEvent>();
  readonly onFlipCardCompletedObservable = new Observable<FlipEvent>();

  private readonly _containerCardOnBoard = game().camera.addChild(new Container3D());
  /** The pool. */
  private readonly _listCard: BaccaratCard3D[] = [];
  private readonly _allCards: BaccaratCard3D[] = [];
  /** The present hand, in the order of the deal. */
  private _hand: BaccaratCard3D[] = [];
  private readonly _unturned = new Set<BaccaratCard3D>();
  private _delays: gsap.core.Tween[] = [];

  getContainerCardOnBoard(): Container3D {
    return this._containerCardOnBoard;
  }

  addCardOnBoard(player: number[], banker: number[]): void {
    this.clearCardOnBoard();
    this.isOpenAll = settings().isOpenAll === true;
    this._hand = dealOrder({ player, banker }).map((dealt, i, all) => this._prepare(dealt, i === all.length - 1));
    for (const card of this._hand) this._unturned.add(card);
    this._deal(0);
  }

  /** Shows at once what is left of the hand, with all its notifications. */
  finishHand(): void {
    if (this._unturned.size === 0) return;
    this._cancelDelays();
    game().componentManager.compoDealerCharacter.cancelDeal();
    this.isSkipping = true;
    for (const card of this._unturned) this._containerCardOnBoard.addChild(card).skipToShown();
    this.isSkipping = false;
  }

  clearCardOnBoard(): void {
    this.finishHand();
    this._cancelDelays();
    for (const card of this._hand.splice(0)) card.tweenHideCard();
  }

  /** A face-down card for the shoe. It stays there. */
  getCardFake(): BaccaratCard3D {
    return this._takeCard().setPose(IN_SHOE);
  }

  dispose(): void {
    this._cancelDelays();
    this.onFlipCardObservable.clear();
    this.onFlipCardCompletedObservable.clear();
    for (const card of this._allCards) card.dispose();
    this._containerCardOnBoard.destroy();
  }

  private _takeCard(): BaccaratCard3D {
    const card = this._listCard.pop() ?? this._makeCard();
    card.resetProps();
    card.forceBackFace();
    return card;
  }

  private _makeCard(): BaccaratCard3D {
    const card = new BaccaratCard3D();
    card.onCompleteShowCard.add(() => this._onLanded(card));
    card.onCompleteFlipCard.add(() => this._onTurned(card));
    card.onCompleteHideCard.add(() => this._listCard.push(this._containerCardOnBoard.removeChild(card)));
    this._allCards.push(card);
    return card;
  }

  private _prepare({ id, index, isPlayer, scoresPlayer, scoresBanker }: DealtCard, isLast: boolean): BaccaratCard3D {
    const card = this._takeCard();
    card.id = id;
    card.infoScores = { scoresPlayer, scoresBanker };
    card.isCardEnd = isLast;
    card.setPropsCard(index, isPlayer);
    return card;
  }

  private _deal(position: number): void {
    const card = this._hand[position];
    if (!card) return;
    const dealer = game().componentManager.compoDealerCharacter;
    const onCardOut = (): void => {
      this._containerCardOnBoard.addChild(card).tweenShowCard();
      game().soundManager.playDealCard();
    };
    const onThrowOver = (): void => {
      if (!card.isEndTurn1 && !card.isRotation) return this._deal(position + 1);
      dealer.playIdle();
      this._after(DEALER_PAUSE, () => this._deal(position + 1));
    };
    dealer.playPullOut(card.indexCard, card.isCardPlayer, onCardOut, onThrowOver);
  }

  private _onLanded(card: BaccaratCard3D): void {
    if (!this.isOpenAll) this._turn(card);
    else if (card.isRotation) this._after(OPEN_ALL.third, () => this._turn(card));
    else if (card.isEndTurn1) {
      for (const one of this._hand.filter(({ isRotation }) => !isRotation)) {
        this._after(one.isCardPlayer ? 0 : OPEN_ALL.banker, () => this._turn(one));
      }
    }
  }

  private _turn(card: BaccaratCard3D): void {
    game().soundManager.playFlipCard();
    card.showValueCard(card.isRotation);
  }

  private _onTurned(card: BaccaratCard3D): void {
    this._unturned.delete(card);
    const event: FlipEvent = { ...card.infoScores, card };
    if (card.isCardEnd) this.onFlipCardCompletedObservable.notifyObservers(event);
    else event.isCardPlayer = card.isCardPlayer;
    this.onFlipCardObservable.notifyObservers(event);
  }

  private _after(seconds: number, action: () => void): void {
    this._delays.push(gsap.delayedCall(seconds, action));
  }

  private _cancelDelays(): void {
    for (const delay of this._delays) delay.kill();
    this._delays = [];
  }
}
