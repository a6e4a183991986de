/*
 * Turns a number into a portrait of an invented person, and the same number gives the same person
 * again.
 */
import type { Draw } from '../../frames.ts';
import { chance } from '../noise.ts';
import { portrait } from './person.ts';
import type { Person } from './person.ts';

const SKINS = ['#f6cdae', '#eebb92', '#d99c69', '#b47645', '#8a5433'];
const HAIRS = ['#241712', '#4a2a18', '#1d1a24', '#7a4420', '#b8842e', '#5a2026'];
const CLOTHES = ['#d8263f', '#2f6fe0', '#2fa35a', '#8a3be0', '#f08c00', '#14a0a8', '#e0409a'];
const BACKDROPS = ['#f0913c', '#4b8bf5', '#9a5ce0', '#2fb080', '#e8587f', '#e8b63c'];
const LIPS = ['#c2334a', '#b8405a', '#a83240'];

/** Someone different for every number. */
function anyone(seed: number): Person {
  // Every feature draws from this one sequence, so an added, removed or reordered draw changes all
  // that follow, and with them existing faces.
  const random = chance(seed * 7 + 3);
  const pick = <T>(list: readonly T[]): T => list[Math.floor(random() * list.length)]!;
  // Expects whole numbers from 0 up: a negative seed would miss the list of backdrops. Seed 7 is a
  // woman before backdrop 7 % 6 = 1.
  const isWoman = seed % 2 === 1;
  // A value listed twice is twice as likely, so half of the men get short hair.
  const person: Person = {
    skin: pick(SKINS),
    hair: pick(HAIRS),
    style: isWoman
      ? pick(['long', 'bob', 'bun', 'curls'] as const)
      : pick(['short', 'spiky', 'short', 'bald'] as const),
    clothes: pick(CLOTHES),
    cut: isWoman ? pick(['shirt', 'dress'] as const) : pick(['shirt', 'shirt', 'suit'] as const),
    backdrop: BACKDROPS[seed % BACKDROPS.length]!,
  };
  if (random() > 0.62 && person.style !== 'spiky')
    person.hat = pick(['crown', 'cap', 'cowboy', 'conical', 'topHat'] as const);
  if (random() > 0.76) person.glasses = pick(['round', 'dark'] as const);
  // Women leave here, so beard, jaw and nose are drawn for men only.
  if (isWoman) return { ...person, lips: pick(LIPS) };
  if (random() > 0.6) person.beard = pick(['full', 'moustache'] as const);
  person.jaw = 0.4 + random() * 0.6;
  person.nose = 0.9 + random() * 0.25;
  return person;
}

export const avatar = (seed: number): Draw => portrait(anyone(seed));
