import type { Ctx, Draw } from '../../../art/frames.ts';
import { dark, light } from '../../../art/kit/color.ts';
import { lay, lifted } from '../../../art/kit/combine.ts';
import { filled, linear, moved, radial } from '../../../art/kit/paint.ts';
import { clay, CLOTH, GOLD, METAL, STEEL } from '../../../art/kit/people/clay.ts';
import { grip } from '../../../art/kit/people/hands.ts';
import { headAndShoulders, over, portrait } from '../../../art/kit/people/person.ts';
import type { Person } from '../../../art/kit/people/person.ts';
import { ball, sides, strand, swell } from '../../../art/kit/people/solids.ts';
import { rect } from '../../../art/kit/shapes.ts';
import { still } from '../../../art/kit/still.ts';

interface Hero {
  color: `#${string}`;
  face: Omit<Person, 'clothes'>;
}

/** By symbol: the generals of the blue, the green and the red army. */
export const HEROES: Record<number, Hero> = {
  3: {
    color: '#2f62c8',
    face: {
      skin: '#f4c8a4',
      hair: '#4a2a18',
      style: 'short',
      cut: 'armour',
      hat: 'helmet',
      mood: 'calm',
      jaw: 0.9,
      iris: '#3a6a9a',
    },
  },
  4: {
    color: '#1f9a48',
    face: {
      skin: '#d99c69',
      hair: '#1b1220',
      style: 'long',
      cut: 'armour',
      hat: 'headband',
      mood: 'calm',
      beard: 'full',
    },
  },
  5: {
    color: '#c8162a',
    face: {
      skin: '#f0bf94',
      hair: '#7a4420',
      style: 'short',
      cut: 'armour',
      hat: 'crown',
      mood: 'calm',
      beard: 'full',
      jaw: 1,
    },
  },
};

type Paint = (ctx: Ctx) => void;

const cape = (color: string): Paint =>
  clay(
    CLOTH,
    [
      ball([120, 430, -60], [172, 210, 60]),
      ...[-12, 14, 38, 202, 226, 252].map((x, i) => swell(x, 430, 16, 190, i % 2 ? 9 : -9, (120 - x) / 700)),
    ],
    (ctx) => filled(ctx, rect(-80, 200, 400, 460), linear(ctx, 0, 240, 0, 520, [color, dark(color, 0.45)])),
  );

/** From the shoulders to the ground, with arms that come together before the belt. */
const armour = (color: string): Paint[] => [
  clay(
    CLOTH,
    sides('32 276 0 30, 16 344 12 25, 56 396 30 20').map((arm) => strand(arm)),
    dark(color, 0.25),
  ),
  clay(
    METAL,
    [
      ball([120, 318, 0], [84, 100, 62]),
      // A ridge in the middle and an edge below the chest.
      swell(120, 310, 12, 96, 9),
      swell(120, 346, 78, 12, 5),
    ],
    light(color, 0.2),
  ),
  clay(
    CLOTH,
    [50, 85, 120, 155, 190].map((x) =>
      strand(
        [
          [x, 408, 0, 22],
          [120 + (x - 120) * 1.25, 530, 0, 27],
        ],
        { flat: 0.5 },
      ),
    ),
    dark(color, 0.2),
  ),
  clay(METAL, [strand('44 396 0 11, 120 410 30 12, 196 396 0 11', { flat: 0.5 })], GOLD),
  clay(METAL, [ball([34, 270, 0], [46, 40, 34]), ball([206, 270, 0], [46, 40, 34])], STEEL),
  clay(
    METAL,
    sides('-8 286 0 5, 12 304 12 6, 34 310 16 6, 58 304 12 6, 76 288 4 5').map((rim) => strand(rim, { flat: 0.6 })),
    GOLD,
  ),
  clay(METAL, [ball([120, 232, 0], [50, 20, 24])], STEEL),
];

const FOREARMS = clay(
  METAL,
  sides('14 350 20 26, 38 384 32 23, 86 406 40 15').map((guard) => strand(guard)),
  STEEL,
);

/** Its point is on the ground, and both hands rest on its hilt. */
const SWORD: readonly Paint[] = [
  clay(METAL, [strand('120 440 0 14, 120 560 0 13', { flat: 0.4 })], STEEL),
  clay(CLOTH, [strand('120 350 0 8, 120 436 0 8')], '#5a2a1c'),
  clay(METAL, [ball([120, 346, 4], [13, 13, 12]), strand('70 440 0 6, 120 446 6 9, 170 440 0 6')], GOLD),
];

/** How large the grid of a face is here. */
const SCALE = 0.78;

/** A whole figure in a box of 300 by 400. The face is at the top, where the smallest window shows it. */
export function general(hero: number): Draw {
  const { color, face } = HEROES[hero]!;
  const hand = grip(face.skin);
  const [cloak, parts] = [cape(color), [...armour(color), ...SWORD, FOREARMS]];
  const body: Paint = (ctx) => {
    for (const paint of parts) over(ctx, paint);
    for (const [y, side] of [
      [412, -1],
      [390, 1],
    ] as const)
      moved(ctx, [120, y, 0, side * 1.25, 1.25], () => over(ctx, hand));
  };
  const figure = still(
    lifted((ctx) => {
      ctx.translate(150 - 120 * SCALE, -2);
      ctx.scale(SCALE, SCALE);
      cloak(ctx);
      headAndShoulders(ctx, { ...face, clothes: color }, body);
    }),
  );
  return (ctx) => lay(ctx, figure(ctx, 300, 400));
}

const busts = new Map(
  Object.entries(HEROES).map(([id, { color, face }]) => [
    Number(id),
    lifted(portrait({ ...face, clothes: color }), 5, 2),
  ]),
);

/** Head and shoulders. */
export const bust = (hero: number): Draw => busts.get(hero)!;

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
