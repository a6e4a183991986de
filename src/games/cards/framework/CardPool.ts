import { BACK, CardSprite } from './CardSprite.ts';

/** The pool keeps no more cards than this after a round. */
const MOST_KEPT = 200;

/** The cards made so far, by id. They are used again from round to round. */
const pools = new Map<number, CardSprite[]>();

const poolOf = (id: number): number => Math.min(id, BACK);

export const CardPool = {
  createCardById(id: number): CardSprite {
    const pool = CardPool.getListCardPoolByID(id);
    let card = pool.find((known) => known.isIdle);
    if (!card) pools.set(poolOf(id), [...pool, (card = new CardSprite(poolOf(id)))]);
    card.isIdle = false;
    return card;
  },

  /** An unpooled card, which the caller destroys. */
  getSSCardById: (id: number): CardSprite => new CardSprite(poolOf(id)),

  getListCardPoolByID: (id: number): readonly CardSprite[] => pools.get(poolOf(id)) ?? [],

  allCards: (): CardSprite[] => [...pools.values()].flat(),

  countAllCards: (): number => CardPool.allCards().length,

  resetAllCards(): void {
    for (const card of CardPool.allCards()) card.isIdle = true;
  },

  releaseAllCards(): void {
    CardPool.resetAllCards();
    if (CardPool.countAllCards() > MOST_KEPT) pools.clear();
  },

  destroyAllCards(): void {
    for (const card of CardPool.allCards()) if (!card.destroyed) card.destroy({ children: true });
    pools.clear();
  },
};
