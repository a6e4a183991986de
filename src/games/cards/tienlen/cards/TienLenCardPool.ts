import { Observable } from '../../../../core/Observable.ts';
import type { Observer } from '../../../../core/Observable.ts';
import { CARD_BACK } from '../../../../rules/cards/tienlen/shapes.ts';
import type { Cards } from '../../../../rules/cards/tienlen/shapes.ts';
import { TienLenCardSprite } from './TienLenCardSprite.ts';

/** The scale of other players' cards, and of every card that is shown at the end of a hand. */
export const SMALL_CARD = 0.5;

const OBSERVABLE = { CARD_COMPLETE_DEAL: 1 } as const;
type EventKind = (typeof OBSERVABLE)[keyof typeof OBSERVABLE];

const freeBacks: TienLenCardSprite[] = [];
const faces = new Map<number, TienLenCardSprite>();
const events: Record<EventKind, Observable<TienLenCardSprite>> = { [OBSERVABLE.CARD_COMPLETE_DEAL]: new Observable() };

/** Each face has exactly one sprite, which travels from the hand to the table and the pile. Backs are reused. */
export const TienLenCardPool = {
  OBSERVABLE,

  /** A reset card that is visible at the given scale. Whoever held a face before has lost it. */
  getCard(id: number, scale = 1): TienLenCardSprite {
    const card = (id >= CARD_BACK ? freeBacks.pop() : faces.get(id)) ?? new TienLenCardSprite(Math.min(id, CARD_BACK));
    if (!card.isBack) faces.set(id, card);
    card.removeFromParent();
    card.reset();
    card.scale.set(scale);
    card.visible = true;
    return card;
  },

  getCards(ids: Cards, scale = 1): TienLenCardSprite[] {
    return ids.map((id) => TienLenCardPool.getCard(id, scale));
  },

  /** Returns card backs to the pool; faces are left untouched. */
  addPoolCardUp(cards: TienLenCardSprite | readonly TienLenCardSprite[]): void {
    for (const card of [cards].flat()) {
      if (!card.isBack || freeBacks.includes(card)) continue;
      card.removeFromParent();
      card.reset();
      freeBacks.push(card);
    }
  },

  registerObservable(kind: EventKind, listener: (card: TienLenCardSprite) => void): Observer<TienLenCardSprite> {
    return events[kind].add(listener);
  },

  unregisterObservable(kind: EventKind, handle: Observer<TienLenCardSprite> | undefined): void {
    events[kind].remove(handle);
  },

  raiseObservable(kind: EventKind, card: TienLenCardSprite): void {
    events[kind].notifyObservers(card);
  },

  dispose(): void {
    for (const event of Object.values(events)) event.clear();
    for (const card of [...freeBacks.splice(0), ...faces.values()]) card.dispose();
    faces.clear();
  },
};
