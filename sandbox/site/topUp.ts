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

/** Bought coins from which on a player has the VIP levels 1, 2 and so on. */
const vipLevels = [1, 10, 30, 70, 150, 300, 600, 1000].map((millions) => millions * 1_000_000);

interface Payments {
  count: number;
  turns: number;
  coins: number;
}

const paymentsOf = ({ notes }: Player): Payments =>
  (notes['payments'] ??= { count: 0, turns: 0, coins: 0 }) as Payments;

/** Cards and store packages. Each one also brings a jackpot ticket. */
export const countTopUps = (player: Player): number => paymentsOf(player).count;

/** On the prize wheel: one for each card, and a package counts for as many cards as it brings coins. */
export const turnsBought = (player: Player): number => paymentsOf(player).turns;

export function bookTopUp(player: Player, coins: number): void {
  const payments = paymentsOf(player);
  payments.count++;
  payments.turns += Math.max(1, Math.floor(coins / cardAmount));
  payments.coins += coins;
  player.vip = Math.max(player.vip, vipLevels.filter((least) => payments.coins >= least).length);
}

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
  const code = `card:${kind}:${serial}`;
  if (isValid && siteOf(portal).payOnce(player.id, code, cardAmount)) {
    bookTopUp(player, cardAmount);
    player.notes['lastCard'] = code;
  }
  // Whoever lost the answer enters the same card again.
  if (isValid && player.notes['lastCard'] === code) return 'paid';
  const cards = refusedCards(player);
  cards.unshift({ id: cards.length + 1, kind: kind ?? '?', serial, date: new Date(), reported: false });
  return isValid ? 'card_spent' : 'card_wrong';
}
