import type { Draw, Frames } from '../frames.ts';
import { tile } from '../frames.ts';
import { roundButton } from './buttons.ts';
import { coin } from './coins.ts';
import type { Color } from './color.ts';
import { lifted, placed, reused, within } from './combine.ts';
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
