/*
 * Holds the look of each character as plain data and turns a name into a drawing. The name type
 * and the list of names both derive from the one table, so a new entry is all it takes to add a
 * character. From there hero looks up the entry, has portrait draw it and passes the result
 * through lifted.
 */
import type { Draw } from '../frames.ts';
import type { Face } from './avatars.ts';
import { portrait } from './avatars.ts';
import { lifted } from './combine.ts';

/** Characters of the games: heads and shoulders that stand free, for symbols, icons and banners. */
export const HEROES = {
  king: { skin: '#ffdcbf', hair: '#8a4a1c', style: 'short', clothes: '#c8162a', hat: 'crown', beard: true },
  queen: { skin: '#ffe4cf', hair: '#3d1f12', style: 'long', clothes: '#8a2bd6', hat: 'tiara', lips: true },
  wealth: { skin: '#ffd2ae', hair: '#1b1b2b', style: 'short', clothes: '#e0202f', hat: 'official', beard: 'long' },
  chief: { skin: '#b5703f', hair: '#1b1220', style: 'long', clothes: '#c8641f', hat: 'feathers' },
  knight: { skin: '#ffdcbf', hair: '#4a2a18', style: 'short', clothes: '#2f62c8', hat: 'helmet' },
  pharaoh: { skin: '#c98a52', hair: '#12101f', style: 'bald', clothes: '#e8a51c', hat: 'pharaoh' },
  pirate: { skin: '#f0c096', hair: '#2a1610', style: 'long', clothes: '#8a1538', hat: 'pirate', beard: true },
  sultan: { skin: '#c98a52', hair: '#1b1220', style: 'short', clothes: '#12a594', hat: 'turban', beard: true },
  wizard: { skin: '#ffdcbf', hair: '#e6e9f5', style: 'long', clothes: '#3a4ad8', hat: 'wizard', beard: 'long' },
  fighter: { skin: '#f0c096', hair: '#1b1220', style: 'spiky', clothes: '#f08c00', hat: 'headband' },
  dancer: { skin: '#dfa06c', hair: '#1b1220', style: 'bun', clothes: '#e0409a', hat: 'tiara', lips: true },
  dealer: { skin: '#ffe0c8', hair: '#2a1610', style: 'long', clothes: '#b01030', lips: true },
} satisfies Record<string, Face>;

export type HeroName = keyof typeof HEROES;
/**
 * Object.keys is typed as plain strings, hence the cast; the names come in the order of the table.
 */
export const HERO_NAMES = Object.keys(HEROES) as HeroName[];
/**
 * Builds a new Draw on every call.
 */
export const hero = (name: HeroName): Draw => lifted(portrait(HEROES[name]), 5, 2);
