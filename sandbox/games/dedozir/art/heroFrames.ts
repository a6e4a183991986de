import { frame, large, numbered } from '../../../art/frames.ts';
import type { Frames } from '../../../art/frames.ts';
import { placed, turned, within } from '../../../art/kit/combine.ts';
import { rays } from '../../../art/kit/effects.ts';
import { GOLD } from '../../../art/kit/paint.ts';
import { rim } from '../../../art/kit/panels.ts';
import { general, heroBackdrop } from './heroes.ts';

const RAYS = 24;

/** The rays turn by one step in a round, and the figure breathes. The red hero stands at 0.4 of a wider picture. */
function heroMovie(hero: number): Frames {
  const figure = general(hero);
  const width = hero === 5 ? 375 : 300;
  return numbered(`itemWin${hero}Special`, 4, width, 380, (phase) =>
    placed(
      0,
      0,
      300,
      400,
      heroBackdrop(hero),
      placed(-110, -150, 520, 520, turned((phase * 2 * Math.PI) / RAYS, rays('yellow', RAYS, 0.6))),
      within(0, 0.002 * Math.sin(phase * 2 * Math.PI), 1, 1, figure),
    ),
  );
}

const border = (width: number, height: number) =>
  frame(width, height, (ctx) => rim(ctx, 2, 2, width - 4, height - 4, 14, 10, GOLD));

export const heroFrames: Frames = large(
  0.75,
  {
    ...heroMovie(3),
    ...heroMovie(4),
    ...heroMovie(5),
    Boder2Hero: border(154, 262),
    Boder3Hero: border(154, 394),
    Boder6Hero: border(306, 394),
  },
  false,
);
