// What the games of hidden coins share.
import type { Draw, Frames } from '../frames.ts';
import { tile } from '../frames.ts';
import { roundButton } from './buttons.ts';
import { coin } from './coins.ts';
import type { CoinLook } from './coins.ts';
import type { Color } from './color.ts';
import { faded, layers, lifted, placed, reused, within } from './combine.ts';
import { glow, sparkle } from './effects.ts';
import { panel, well } from './panels.ts';

/** Two leaves with golden studs. Each bears half of the emblem, which is whole when they are shut. */
export function templeDoors(lacquer: Color, ball: Color, emblem: Draw): Frames {
  const leaf = (x: number) =>
    tile(
      640,
      720,
      well(lacquer, 1, 0),
      panel({ color: lacquer, radius: 8, rimWidth: 16, lattice: true }),
      ...[70, 550].flatMap((y) => [70, 270, 470].map((left) => placed(left, y, 100, 100, reused(lifted(coin()))))),
      placed(x - 190, 170, 380, 380, roundButton(undefined, ball), within(0.2, 0.18, 0.6, 0.6, emblem)),
    );
  return { DoorLeft: leaf(640), DoorRight: leaf(0) };
}

/** Turns onto its edge, from where its face turns up. */
export const openingCoin =
  (look: CoinLook) =>
  (phase: number): Draw =>
    layers(
      glow('yellow', phase),
      coin(0.85 * phase, look),
      within(0.1 + 0.5 * phase, 0.1, 0.4, 0.4, sparkle('yellow')),
    );

/** Light that trickles down along the edge of the board. */
export const fallingLight = (phase: number): Draw =>
  layers(
    ...[6, 19, 10, 23, 14].map((x, index) => {
      const age = (phase + index) / 5;
      return placed(x, 460 * age, 32, 32, faded(Math.min(1, 6 * age, 6 * (1 - age)), sparkle('yellow')));
    }),
  );
