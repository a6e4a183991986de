import { inLanguage } from '../../../lang/Texts.ts';
import type { Language } from '../../../lang/Texts.ts';
import type { Player } from '../../../Players.ts';
import { catalogue } from './catalogue.ts';

const NOTE = 'fish items';
const FIRST_STOCK = 5;

/** How many a player has of each item, by its id. Everybody starts with some. */
export function stockOf(player: Pick<Player, 'notes'>): Record<number, number> {
  const first = (): Record<number, number> => Object.fromEntries(Object.keys(catalogue).map((id) => [id, FIRST_STOCK]));
  return (player.notes[NOTE] ??= first()) as Record<number, number>;
}

/** The bag as the portal's service writes it. */
export const bagOf = (player: Player, language: Language) =>
  Object.entries(catalogue).map(([id, { kind, level, name }]) => ({
    ID: Number(id),
    Type: kind,
    Name: inLanguage(name, language),
    Quantity: stockOf(player)[Number(id)] ?? 0,
    Image: `/content/items/${id}.png`,
    ItemLevel: level,
    IsActiveItem: false,
  }));
