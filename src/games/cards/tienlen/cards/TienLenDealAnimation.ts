import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import type { TienLenSeatUser } from '../../../../net/protocol/tienlen/messages.ts';
import { CARD_BACK } from '../../../../rules/cards/tienlen/shapes.ts';
import { root } from '../game.ts';
import type { TienLenSeat } from '../seats/TienLenSeat.ts';
import { at, centredRow } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { SMALL_CARD, TienLenCardPool } from './TienLenCardPool.ts';
import type { TienLenCardSprite } from './TienLenCardSprite.ts';

const DECK_CARDS = 4;
const SECONDS_BETWEEN_CARDS = 0.04;
const FLIGHT = { duration: 0.3, ease: 'power3.out' };

/** Deals backs from a small deck to every seat, one card at a time around the table. */
export class TienLenDealAnimation extends TienLenCompo {
  private readonly _deck = this.addChild(at(650, 332, centredRow()));
  private readonly _flying = this.addChild(new Container<TienLenCardSprite>());
  private _timeline?: gsap.core.Timeline;

  dealCards(records: readonly TienLenSeatUser[], seats: readonly TienLenSeat[], onDone: () => void): void {
    this.clear();
    const dealt = seats
      .filter((seat) => records.some(({ userId }) => userId === seat.userId))
      .toSorted((a, b) => a.playerSituation - b.playerSituation);
    const onComplete = (): void => {
      this._end(dealt);
      onDone();
    };
    const timeline = (this._timeline = this.keep(gsap.timeline({ onComplete })));
    const top = this._showDeck();
    dealt.forEach((seat, turn) => {
      seat.compoBoxCard.listCards.forEach((target, round) => {
        timeline.add(this._fly(top, target), SECONDS_BETWEEN_CARDS * (round * records.length + turn));
      });
    });
    root().soundController.playDealCard();
  }

  /** Ends a running deal at once, with all that follows it. */
  complete(): void {
    this._timeline?.progress(1);
  }

  clear(): void {
    this._stop();
    TienLenCardPool.addPoolCardUp(this._flying.children);
  }

  /** Returns the card that all flights start from. */
  private _showDeck(): Container {
    this._deck.widthCustom = 12;
    this._deck.visible = true;
    while (this._deck.children.length < DECK_CARDS) this._deck.addChild(TienLenCardPool.getCard(CARD_BACK, SMALL_CARD));
    return this._deck.getChildAt(DECK_CARDS - 1);
  }

  private _fly(from: Container, target: TienLenCardSprite): gsap.core.Tween {
    const back = this._flying.addChild(TienLenCardPool.getCard(CARD_BACK, SMALL_CARD));
    this._flying.toLocal(from.position, this._deck, back.position);
    back.visible = false;
    back.refId = target.id;
    const { x, y } = this._flying.toLocal(target.getGlobalPosition());
    const { scaleX, scaleY, rotation } = target;
    return gsap.to(back, {
      x,
      y,
      scaleX,
      scaleY,
      rotation,
      ...FLIGHT,
      onStart: () => void (back.visible = true),
      onComplete: () => TienLenCardPool.raiseObservable(TienLenCardPool.OBSERVABLE.CARD_COMPLETE_DEAL, back),
    });
  }

  /** The backs that flew to my own cards are taken back by the hand, which turns them over. */
  private _end(seats: readonly TienLenSeat[]): void {
    this._stop();
    TienLenCardPool.addPoolCardUp(this._flying.children.filter((back) => back.refId >= CARD_BACK));
    for (const seat of seats) seat.showBoxCard();
  }

  private _stop(): void {
    if (this._timeline) root().soundController.stopDealCard();
    this._timeline?.kill();
    this._timeline = undefined;
    this._deck.visible = false;
  }
}
