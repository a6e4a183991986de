import type { Player } from '../Players.ts';
import type { Portal } from '../Portal.ts';
import { siteOf } from './Site.ts';

/** Prepaid cards, in dollars, and the coins for one. */
export const cardKinds = ['Smart', 'Cellcard', 'Metfone', 'TrueMoney'];
export const cardAmount = 2_000_000;

export interface RefusedCard {
  id: number;
  kind: string;
  serial: string;
  date: Date;
  /** The player has asked the portal to look into it. */
  reported: boolean;
}

/** A player's refused cards, the latest first. */
export const refusedCards = ({ notes }: Player): RefusedCard[] => (notes['refusedCards'] ??= []) as RefusedCard[];

/** Each one also brings a jackpot ticket and a turn on the prize wheel. */
export const paidCards = ({ notes }: Player): number => Number(notes['paidCards'] ?? 0);

/** The portal's page gets it with each card and sends it back with the complaint. */
export const signOf = (player: Player, { id, serial }: RefusedCard): string =>
  Buffer.from(`${player.id}:${id}:${serial}`).toString('base64url');

/** Redeems a card once, for whoever enters it first. */
export function topUp(
  portal: Portal,
  player: Player,
  card: { kind: string | undefined; serial: string; pin: string },
): 'paid' | 'card_wrong' | 'card_spent' {
  const { kind, serial, pin } = card;
  const isValid = kind !== undefined && /^\d{10}$/.test(serial) && /^\d{12}$/.test(pin);
  if (isValid && siteOf(portal).payOnce(player.id, `card:${kind}:${serial}`, cardAmount)) {
    player.notes['paidCards'] = paidCards(player) + 1;
    return 'paid';
  }
  const cards = refusedCards(player);
  cards.unshift({ id: cards.length + 1, kind: kind ?? '?', serial, date: new Date(), reported: false });
  return isValid ? 'card_spent' : 'card_wrong';
}
