/*
 * Paints one still picture for each item in `looks`, whose keys become the file names. Guns,
 * coins, fish and shots come from the same kit as the game's own art, with moving things held at a
 * fixed phase. An id without a look gets no picture, as with 3.
 */
import { frame } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { coin } from '../../../art/kit/coins.ts';
import { layers, placed, square, within } from '../../../art/kit/combine.ts';
import { glow } from '../../../art/kit/effects.ts';
import { fish } from '../../../art/kit/species.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import { brick, tomato } from '../../../art/kit/thrown.ts';
import { sparks } from './kit/bolt.ts';
import { BOSS_GUNS } from './kit/bossGunLooks.ts';
import { ROOM_GUNS } from './kit/gunLooks.ts';
import { gun } from './kit/guns.ts';
import type { GunLook } from './kit/guns.ts';
import { bombShot, torpedo } from './kit/gunShots.ts';
import { iceOrb } from './kit/water.ts';

/**
 * Each look ends up in the 64 by 64 square at (16, 0), which leaves the lowest 32 of the 96 pixels
 * free for the ribbon.
 */
const SIZE = 96;

/**
 * Centred across 96 pixels, as 14 + 68 + 14 = 96, with the top 8 pixels above the edge.
 */
const armed = (look: GunLook): Draw => placed(14, -8, 68, 98, gun(look)());

/** What the items do, by their ids. */
const looks: Record<number, Draw> = {
  1: layers(armed(ROOM_GUNS[4]!), within(0.52, 0.5, 0.46, 0.46, coin())),
  2: layers(within(0.04, 0.02, 0.8, 0.8, coin()), within(0.42, 0.5, 0.56, 0.48, text('x2', GOLD_TEXT))),
  4: iceOrb(0.3),
  5: armed(BOSS_GUNS[201]!),
  6: armed(BOSS_GUNS[202]!),
  7: layers(glow('orange', 0.6), within(0.12, 0.12, 0.76, 0.76, bombShot()(0))),
  8: armed(BOSS_GUNS[101]!),
  9: armed(BOSS_GUNS[102]!),
  10: armed(BOSS_GUNS[103]!),
  11: armed(BOSS_GUNS[104]!),
  12: tomato(0),
  13: brick(0.1),
  14: armed(BOSS_GUNS[105]!),
  15: placed(17, 0, 62, 96, torpedo()(0)),
  16: armed(BOSS_GUNS[106]!),
  17: layers(
    within(0, 0.06, 0.62, 0.42, fish('tang')),
    within(0.4, 0.52, 0.6, 0.4, fish('clown')),
    sparks(0.3, '#3aff8a', 8),
  ),
};

/** The things in the players' bags: "items/1.png" and on. The app lays a ribbon with the name over the lower third. */
export const items: Frames = Object.fromEntries(
  Object.entries(looks).map(([id, look]) => [`items/${id}`, frame(SIZE, SIZE, placed(16, 0, 64, 64, square(look)))]),
);
