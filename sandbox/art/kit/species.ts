import type { Draw } from '../frames.ts';
import { clear } from './color.ts';
import { layers, silhouette, turned } from './combine.ts';
import type { FishLook } from './fish.ts';
import { paintFish } from './fish.ts';
import { crab, jelly, octopus, puffer, ray, seahorse, starfish, turtle } from './seaLife.ts';
import { dolphin, whale } from './whales.ts';

interface Species {
  /** Size of a frame. */
  w: number;
  h: number;
  swim: (phase: number) => Draw;
}

const kind = (w: number, h: number, swim: Species['swim']): Species => ({ w, h, swim });
const scaly = (w: number, h: number, look: FishLook): Species => kind(w, h, (phase) => paintFish(look, phase));
const hunter = (w: number, h: number, look: FishLook): Species =>
  scaly(w, h, { tail: 'moon', dorsal: 'shark', sleek: true, eye: 0.62, ...look });

/** From the smallest to the largest catch. */
export const SPECIES = {
  minnow: scaly(64, 34, { tall: 0.36, color: '#2fa8f0', line: '#ffe14a', fins: '#7fd0ff' }),
  neon: scaly(66, 34, { tall: 0.36, color: '#18c2a8', line: '#ff3d5a', fins: '#a0fff0' }),
  goldfish: scaly(84, 62, { tall: 0.56, color: '#ff8a1f', fins: '#ffc04a', tail: 'veil', dorsal: 'long' }),
  clown: scaly(88, 56, {
    tall: 0.54,
    color: '#ff7a1a',
    bands: ['#ffffff', 3, 0.09],
    tail: 'round',
    dorsal: 'long',
    fins: '#ff9a3a',
  }),
  tang: scaly(96, 64, {
    tall: 0.58,
    color: '#1f5fe8',
    belly: '#3a8bff',
    fins: '#ffd21f',
    spots: ['#0b1f66', 9],
    tail: 'fan',
    dorsal: 'long',
  }),
  butterfly: scaly(96, 82, {
    tall: 0.8,
    color: '#ffd52e',
    bands: ['#2b2140', 3, 0.06],
    tail: 'fan',
    dorsal: 'long',
    peak: 0.5,
    blunt: 0.12,
  }),
  discus: scaly(104, 96, {
    tall: 0.9,
    color: '#f0553a',
    bands: ['#2fd0e0', 6, 0.03],
    tail: 'fan',
    dorsal: 'long',
    peak: 0.46,
  }),
  angel: scaly(104, 124, {
    tall: 0.72,
    color: '#e8e4ff',
    bands: ['#4a2a8a', 3, 0.06],
    fins: '#c9a8ff',
    dorsal: 'sail',
    tail: 'fan',
    peak: 0.45,
  }),
  parrot: scaly(116, 78, {
    tall: 0.54,
    color: '#1fb88a',
    mask: '#ff6fae',
    spots: ['#ffe14a', 14],
    fins: '#ff6fae',
    tail: 'fan',
    dorsal: 'long',
    extras: ['lips'],
  }),
  puffer: kind(100, 92, puffer('#f0c23a')),
  seahorse: kind(72, 100, seahorse('#ff9a3a')),
  jelly: kind(104, 104, jelly('#e05ae8')),
  jellyBlue: kind(112, 112, jelly('#3a8bff')),
  starfish: kind(96, 96, starfish('#ff7a4a')),
  lion: scaly(134, 112, {
    tall: 0.46,
    color: '#c8322a',
    bands: ['#ffe9d0', 7, 0.03],
    fins: '#f0805a',
    dorsal: 'sail',
    tail: 'fan',
  }),
  piranha: scaly(122, 90, {
    tall: 0.6,
    color: '#3d5a8a',
    belly: '#e8402a',
    fins: '#e8402a',
    blunt: 0.4,
    extras: ['teeth'],
  }),
  koi: scaly(150, 84, {
    tall: 0.38,
    color: '#fff4ea',
    belly: '#ffffff',
    spots: ['#f0442a', 20],
    fins: '#ffd9c8',
    tail: 'veil',
    dorsal: 'long',
    extras: ['whiskers'],
  }),
  crab: kind(130, 104, crab('#f0452f')),
  octopus: kind(140, 132, octopus('#c04ae0')),
  turtle: kind(150, 130, turtle('#6fc04a', '#b5762f')),
  lantern: scaly(150, 124, {
    tall: 0.6,
    color: '#4a3a6e',
    belly: '#6e5a9a',
    fins: '#8a6ac0',
    blunt: 0.55,
    peak: 0.3,
    tail: 'round',
    eye: 1.1,
    extras: ['lantern', 'teeth'],
  }),
  eel: scaly(190, 66, {
    tall: 0.17,
    color: '#8ac02a',
    spots: ['#2f5a10', 26],
    dorsal: 'long',
    tail: 'round',
    bend: 0.085,
    blunt: 0.5,
  }),
  ray: kind(170, 146, ray('#4a6ec0', '#bfe0ff')),
  sword: hunter(220, 110, { tall: 0.3, color: '#2a5ac8', belly: '#dfe9ff', eye: 0.9, extras: ['sword'] }),
  sail: hunter(230, 140, {
    tall: 0.28,
    color: '#1f8ad0',
    belly: '#e0f4ff',
    fins: '#3a4ad8',
    dorsal: 'sail',
    eye: 0.9,
    extras: ['sword'],
  }),
  saw: hunter(230, 116, { tall: 0.28, color: '#a08a5a', belly: '#f6ecd0', eye: 0.9, extras: ['saw'] }),
  dolphin: kind(220, 116, dolphin('#4a9ae0')),
  orca: kind(250, 130, dolphin('#2a2f4a', true)),
  shark: hunter(260, 156, { tall: 0.4, color: '#4f7aa8', belly: '#f4f8fc', peak: 0.42, extras: ['teeth'] }),
  goldShark: hunter(270, 164, {
    tall: 0.4,
    color: '#f0a818',
    belly: '#fff2b0',
    peak: 0.42,
    extras: ['teeth', 'crown', 'glow'],
  }),
  whale: kind(300, 184, whale('#2f62b8')),
  king: scaly(280, 184, {
    tall: 0.46,
    color: '#e0302a',
    belly: '#ffd24a',
    fins: '#ffb01f',
    tail: 'veil',
    dorsal: 'spikes',
    spots: ['#ffd24a', 24],
    extras: ['whiskers', 'crown', 'glow'],
  }),
} satisfies Record<string, Species>;

export type SpeciesName = keyof typeof SPECIES;
export const SPECIES_NAMES = Object.keys(SPECIES) as SpeciesName[];

/** A swimming creature that looks to the right; `phase` runs round from 0 to 1. */
export const fish = (name: SpeciesName, phase = 0): Draw => SPECIES[name].swim(phase);

/** A caught fish turns pale and tumbles; `phase` runs from 0 to 1. */
export function dyingFish(name: SpeciesName, phase: number): Draw {
  const body = fish(name, phase * 3);
  const flash = silhouette(clear('#ffffff', 0.55 * (1 - phase)), body);
  return turned(Math.sin(phase * Math.PI * 4) * 0.14, layers(body, flash));
}
