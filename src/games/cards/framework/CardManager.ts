import { setNonEvent } from '../../../ui/touch.ts';
import { CardPool } from './CardPool.ts';
import type { CardSprite } from './CardSprite.ts';

/** What a game lays on its cards: its highlight, its cover and the effect of the first card played. */
const ADDITIONS = ['effCardFirstPlay', 'coverSprite', 'cardHover'];

/** Serves cards by the ids of the game on the table. */
export const CardManager = {
  /** From the game's own id of a card to that of its face. A game that counts otherwise sets its rule here. */
  faceOf: (cardId: number): number => cardId,

  getCard: (cardId: number): CardSprite => CardPool.createCardById(CardManager.faceOf(cardId)),

  /** Resets a card and returns it to the pool of its face. */
  releaseCard(card: CardSprite): void {
    for (const name of ADDITIONS) card.getChildByLabel(name)?.destroy({ children: true });
    card.removeChildren();
    for (const event of ['pointerover', 'pointerdown', 'pointerup'] as const) card.off(event);
    setNonEvent(card);
    card.filters = [];
    card.isIdle = true;
  },

  releaseAllCard(): void {
    for (const card of CardPool.allCards()) CardManager.releaseCard(card);
  },

  destroyCards: (): void => CardPool.destroyAllCards(),
};
