/*
 * Lists ready-made persons and turns one, chosen by name, into a picture. None has a backdrop, so
 * portrait leaves the surroundings empty and fades the shoulders out at the bottom; a person
 * without a mood smiles.
 */
import type { Draw } from '../../frames.ts';
import { lifted } from '../combine.ts';
import type { Person } from './person.ts';
import { portrait } from './person.ts';

/** Characters of the games: heads and shoulders that stand free, for symbols, icons and banners. */
export const HEROES = {
  queen: {
    skin: '#f4c8a8',
    hair: '#3d1f12',
    style: 'long',
    clothes: '#8a2bd6',
    cut: 'dress',
    hat: 'tiara',
    lips: '#c2334a',
    iris: '#3a6a9a',
  },
  wealth: {
    skin: '#f0bf94',
    hair: '#1d1a20',
    style: 'bald',
    clothes: '#e0202f',
    cut: 'robe',
    hat: 'official',
    beard: 'thin',
    jaw: 1,
  },
  chief: {
    skin: '#b5703f',
    hair: '#1b1220',
    style: 'long',
    clothes: '#c8641f',
    hat: 'feathers',
    jaw: 0.9,
    age: 0.4,
    nose: 1.15,
    mood: 'calm',
  },
  dealer: {
    skin: '#f4c8a8',
    hair: '#2a1610',
    style: 'bun',
    clothes: '#b01030',
    cut: 'suit',
    lips: '#c2334a',
  },
} satisfies Record<string, Person>;

export type HeroName = keyof typeof HEROES;
/**
 * All four get the wider view in portrait, three for their hats and the dealer for her bun.
 */
export const hero = (name: HeroName): Draw => lifted(portrait(HEROES[name]), 5, 2);
