import type { Color, Draw, Frames, Person } from '../../../art/kit.ts';
import {
  dark,
  frame,
  GOLD,
  large,
  layers,
  lifted,
  light,
  linear,
  mirrored,
  numbered,
  Path2D,
  placed,
  portrait,
  radial,
  rays,
  rim,
  shield,
  sword,
  turned,
  within,
} from '../../../art/kit.ts';

interface Hero {
  color: Color & `#${string}`;
  face: Omit<Person, 'clothes'>;
}

/** By symbol: the generals of the blue, the green and the red army. */
export const HEROES: Record<number, Hero> = {
  3: {
    color: '#2f62c8',
    face: { skin: '#f4c8a4', hair: '#4a2a18', style: 'short', cut: 'armour', hat: 'helmet', jaw: 0.9, iris: '#3a6a9a' },
  },
  4: {
    color: '#1f9a48',
    face: { skin: '#d99c69', hair: '#1b1220', style: 'long', cut: 'armour', hat: 'headband', beard: 'full', jaw: 0.8 },
  },
  5: {
    color: '#c8162a',
    face: { skin: '#f0bf94', hair: '#7a4420', style: 'short', cut: 'armour', hat: 'crown', beard: 'full', jaw: 1 },
  },
};

const busts = new Map(
  Object.entries(HEROES).map(([id, { color, face }]) => [
    Number(id),
    lifted(portrait({ ...face, clothes: color }), 5, 2),
  ]),
);

/** Head and shoulders. */
export const bust = (hero: number): Draw => busts.get(hero)!;

/** A cloak with a belt, from the shoulders down, in a box of 300 by 400. */
const cloak =
  (color: string): Draw =>
  (ctx) => {
    const cloth = new Path2D('M76 178Q150 140 224 178L266 400H34Z');
    ctx.fillStyle = linear(ctx, 40, 0, 260, 0, [dark(color, 0.6), color, light(color, 0.15), color, dark(color, 0.6)]);
    ctx.fill(cloth);
    ctx.strokeStyle = ctx.fillStyle = linear(ctx, 0, 150, 0, 400, GOLD);
    ctx.lineWidth = 4;
    ctx.stroke(cloth);
    ctx.fillRect(50, 312, 200, 16);
  };

/** A whole figure with swords and shield in a box of 300 by 400. The face is at the top, where the smallest window shows it. */
export function general(hero: number): Draw {
  const { color } = HEROES[hero]!;
  const blade = placed(-50, 30, 220, 220, turned(-0.25, sword(color)));
  const head = placed(50, 0, 200, 190, bust(hero));
  return layers(blade, mirrored(blade), cloak(color), head, placed(95, 205, 110, 130, shield(color)));
}

export const heroBackdrop =
  (hero: number): Draw =>
  (ctx, w, h) => {
    const { color } = HEROES[hero]!;
    ctx.fillStyle = radial(ctx, w / 2, h * 0.28, 10, Math.max(w, h) * 0.7, [
      '#fff0b0',
      light(color, 0.2),
      dark(color, 0.7),
    ]);
    ctx.fillRect(0, 0, w, h);
  };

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
      layers(
        heroBackdrop(hero),
        placed(-110, -150, 520, 520, turned((phase * 2 * Math.PI) / RAYS, rays('yellow', RAYS, 0.6))),
        within(0, 0.002 * Math.sin(phase * 2 * Math.PI), 1, 1, figure),
      ),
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
