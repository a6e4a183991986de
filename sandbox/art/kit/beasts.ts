/*
 * Models animal heads from the front out of soft solids on a field about 100 wide, with the middle
 * at x = 50. A BeastLook lists colours and features; paintBeast turns it into a list of paint
 * steps from back to front and hands them to modelled, which yields the Draw. Paired features are
 * written once, as distances from the middle, and mirrored. Callers use beast, which looks up a
 * named look and keeps the finished painter for later calls.
 */
import type { Ctx, Draw } from '../frames.ts';
import { clear, dark, light } from './color.ts';
import { chance } from './noise.ts';
import { clipped, filled, linear, lined, moved, radial } from './paint.ts';
import { clay, GLASS, HAIR } from './people/clay.ts';
import type { Matter } from './people/clay.ts';
import { modelled, over } from './people/person.ts';
import { ball, strand, swell } from './people/solids.ts';
import type { Solid } from './people/solids.ts';
import { circle, oval, Path2D, rect } from './shapes.ts';

/**
 * Some features override others in paintBeast. A trunk replaces the whole snout, and bull horns
 * bring a broad muzzle in a fixed colour; in both cases muzzle, nose and the teeth from fangs go
 * unused. Fangs still open the jaw of the skull.
 */
export interface BeastLook {
  fur: string;
  muzzle: string;
  eyes: string;
  ears?: 'round' | 'pointed' | 'side' | 'huge';
  horns?: 'bull' | 'antlers';
  mane?: string;
  stripes?: string;
  patches?: string;
  nose?: string;
  fangs?: boolean;
  whiskers?: boolean;
  trunk?: boolean;
  /** Round friendly eyes instead of narrow fierce ones. */
  gentle?: boolean;
}

type Paint = (ctx: Ctx) => void;

const FUR: Matter = { shade: [0.46, 0.38, 0.4], wrap: 0.35, shine: 0.14, polish: 8, rim: 0.4 };
const IVORY: Matter = { shade: [0.66, 0.5, 0.4], wrap: 0.3, shine: 0.4, polish: 16, rim: 0.3 };

/** Strands on both sides of the middle, which is at 50. */
const both = (curve: string, flat = 1, melt = 2): Solid[] =>
  [1, -1].map((side) =>
    strand(
      curve.split(',').map((knot) => {
        // A knot reads as x, y, z and radius, with x counted outwards from the middle. The knot 18
        // 24 0 6.5 becomes x = 68 on one side and x = 32 on the other.
        const [x, y, z, r] = knot.trim().split(' ').map(Number) as [number, number, number, number];
        return [50 + side * x, y, z, r];
      }),
      { flat, melt },
    ),
  );

/** Two rings of pointed locks around the head. */
function mane(color: string): Paint {
  // The random offsets are used up while the mane is built, not while it is painted, so the locks
  // stay in place from one paint to the next.
  const random = chance(5);
  const ring = (count: number, reach: number, tone: string): Paint =>
    clay(
      HAIR,
      Array.from({ length: count }, (_, i) => {
        // The offset is scaled to 0.4 of a step, so with random values up to 1 neighbouring locks
        // cannot swap places. With 16 locks a step is 22.5 degrees and the offset at most 9.
        const angle = ((i + random() * 0.4) / count) * Math.PI * 2;
        const at = (r: number, turn: number, z: number, thick: number) =>
          [50 + Math.cos(angle + turn) * r, 52 + Math.sin(angle + turn) * r, z, thick] as const;
        // Each lock tapers from a thickness of 8 near the head to 0.8 at its reach, and the
        // growing turn bends its tip sideways.
        return strand([at(24, 0, 10, 8), at(reach * 0.78, 0.05, 6, 6.5), at(reach, 0.2, 0, 0.8)], {
          flat: 0.6,
          melt: 1,
        });
      }),
      tone,
    );
  // The darker, longer ring is painted first and shows between the shorter locks. The counts 19
  // and 16 share no divisor, so the rings do not line up in a repeating pattern.
  const [outer, inner] = [ring(19, 49, dark(color, 0.25)), ring(16, 42, color)];
  return (ctx) => {
    outer(ctx);
    over(ctx, inner, 1.5);
  };
}

/**
 * Built once when the module loads and shared by the looks that name them. The antler branches
 * start on or close to the strand before them: the second begins at 20 14 2, a knot of the main
 * beam, so moving one means moving the other.
 */
const HORNS = {
  bull: clay(IVORY, both('18 24 0 6.5, 34 28 4 6, 42 18 4 4.5, 40 4 0 0.8'), '#f0dfb8'),
  antlers: clay(
    IVORY,
    [
      ...both('10 24 0 3, 20 14 2 3, 26 2 0 1.4'),
      ...both('20 14 2 2.6, 34 14 2 2.4, 44 3 0 1.2'),
      ...both('31 15 2 2.2, 32 3 0 1.1'),
    ],
    '#a8703a',
  ),
};

/**
 * The inner ear is a smaller, flatter shape that lies further forward in z than the outer one and
 * is painted after it.
 */
const EARS = {
  round: { outer: both('30 26 -4 11, 32 24 -4 11', 0.6), inner: both('31 26 0 6, 32 25 0 6', 0.3) },
  pointed: {
    outer: both('25 34 -4 13, 31 18 -2 8, 35 4 0 1', 0.5),
    inner: both('28 30 0 7, 31 18 0 4, 34 8 0 0.6', 0.3),
  },
  side: {
    outer: both('28 36 -4 6, 38 34 -2 8, 48 37 0 2', 0.5),
    inner: both('32 37 0 3, 39 36 0 4.4, 45 38 0 1', 0.3),
  },
  huge: { outer: both('24 34 -6 14, 36 36 -6 17, 34 56 -6 13', 0.3, 8), inner: both('32 38 0 10, 33 54 0 7', 0.2, 6) },
};

/**
 * The jaw ends at 68 + 18 = 86 when closed and at 72 + 21 = 93 when open. The throat painted by
 * snout also runs down to 93, so the two belong together.
 */
const skull = (isOpen: boolean): Solid[] => [
  ball([50, 44, 0], [35, 29, 26]),
  ...[32, 68].flatMap((x) => [ball([x, 62, 0], [19, 18, 20], 8), swell(x, 47, 14, 11, -4), swell(x, 36, 17, 7, 3)]),
  // With an open mouth the jaw reaches further down.
  isOpen ? ball([50, 72, 2], [21, 21, 20], 8) : ball([50, 68, 2], [21, 18, 20], 8),
  strand('50 42 8 6, 50 54 20 9, 50 62 20 10', { melt: 10 }),
];

/** What lies in the fur itself. */
function coat(ctx: Ctx, { fur, stripes, patches }: BeastLook): void {
  // The base colour floods the whole field; the outline comes from the skull solids, for which
  // clay takes this function as its colouring.
  ctx.fillStyle = linear(ctx, 0, 14, 0, 96, [light(fur, 0.1), fur, dark(fur, 0.12)]);
  ctx.fillRect(0, 0, 100, 110);
  const mirrored = (path: Path2D): void => {
    // Moving the origin to x = 50 and scaling x by 1 or -1 lets one path serve both halves, so the
    // markings are drawn with x as the distance from the middle.
    for (const side of [1, -1]) moved(ctx, [50, 0, 0, side, 1], () => ctx.fill(path));
  };
  if (stripes) {
    ctx.fillStyle = stripes;
    mirrored(new Path2D('M0 14H3L1 32H0zM6 14L16 17Q10 24 8 33zM22 17L31 26Q20 28 16 34z'));
    mirrored(new Path2D('M40 43Q28 44 23 50Q30 51 40 54zM40 60Q28 58 21 63Q30 65 36 72z'));
  }
  if (patches) {
    ctx.fillStyle = patches;
    mirrored(oval(16, 48, 13, 12, 0.5));
  }
}

function eyes(ctx: Ctx, { eyes: iris, gentle }: BeastLook): void {
  const pupil = gentle ? circle(0, 0, 3.8) : oval(1, 0, 3, 3.4);
  for (const side of [1, -1]) {
    moved(ctx, [50 + side * 17, 47, 0, side, 1], () => {
      const shape = gentle
        ? new Path2D('M-8 1C-7 -8 6 -9 8 -1C7 8 -5 9 -8 1z')
        : new Path2D('M-10 5Q-2 -6 12 -7Q10 5 0 7Q-7 8 -10 5z');
      // The outline goes under the fill, which hides its inner half: of the 3 units about 1.5
      // remain as a dark lid line.
      lined(ctx, shape, '#1c0c10', 3);
      filled(ctx, shape, gentle ? '#f6efe8' : radial(ctx, 1, 0, 1, 11, [light(iris, 0.65), iris, dark(iris, 0.45)]));
      clipped(ctx, shape, () => {
        if (gentle)
          filled(ctx, circle(0, 0, 6.6), radial(ctx, 0, 0, 1, 6.6, [light(iris, 0.25), iris, dark(iris, 0.6)], 0, 3));
        filled(ctx, pupil, '#0c0508');
        // A shade that fades out at the middle of the eye, painted over iris and pupil as if cast
        // by the upper lid. The clip keeps it within the eye.
        filled(ctx, rect(-12, -10, 26, 10), linear(ctx, 0, -9, 0, 0, ['rgba(15,0,8,0.7)', 'rgba(15,0,8,0)']));
      });
      // The factor side partly undoes the mirroring, so both highlights sit left of their eye's
      // centre, at -1 on one side and -2.2 on the other. A fixed x would put them on opposite
      // sides.
      filled(ctx, circle(-1.6 * side + 0.6, -2.4, gentle ? 1.9 : 1.3), '#ffffff');
    });
  }
}

/**
 * Three pairs: long upper teeth that taper downwards from 72 to 87, lower ones that taper upwards
 * from 94 to 83, and short front teeth.
 */
const TEETH = clay(
  IVORY,
  [
    ...both('11 72 0 3.4, 11.5 80 2 2.6, 11 87 0 0.5'),
    ...both('8 94 0 2.4, 8.5 88 1 1.8, 8 83 0 0.4'),
    ...both('3.5 76 0 1.8, 3.5 79 0 1'),
  ],
  '#fffaf0',
);

const MUZZLE: readonly Solid[] = [
  ball([41, 69, 4], [12, 9.5, 11]),
  ball([59, 69, 4], [12, 9.5, 11], 3),
  ball([50, 64, 6], [9, 7, 10], 4),
];

const BROAD_MUZZLE = clay(
  FUR,
  [ball([50, 73, 4], [22, 15, 16]), ball([38, 70, 8], [9, 8, 10], 6), ball([62, 70, 8], [9, 8, 10], 6)],
  '#dcae8c',
);

/** Of cattle. */
function nostrils(ctx: Ctx): void {
  ctx.fillStyle = '#3a1614';
  for (const side of [-1, 1]) ctx.fill(oval(50 + side * 11.5, 70, 4.4, 3, side * 0.5));
  lined(ctx, 'M38 81Q50 86 62 81', '#7a4434', 1.6);
}

/** From the nose down. */
function snout({ muzzle, nose = '#2a1418', fangs }: BeastLook): Paint[] {
  const tip = clay(GLASS, [ball([50, 61, 0], [8.5, 5.6, 6]), ball([50, 64, 0], [4, 4.5, 5], 3)], light(nose, 0.12));
  const lips = clay(FUR, MUZZLE, muzzle);
  // The jaw follows the mouth: with fangs it drops from 80 to 91 and widens, which leaves the
  // throat in view above it.
  const jaw = clay(FUR, [ball([50, fangs ? 91 : 80, 0], [fangs ? 14 : 10, fangs ? 6.5 : 6, 8])], muzzle);
  const throat: Paint = (ctx) => {
    filled(ctx, 'M33 72Q50 66 67 72Q67 92 50 93Q33 92 33 72z', linear(ctx, 0, 70, 0, 94, ['#2a040c', '#7a1424']));
    filled(ctx, oval(50, 87, 8.5, 5), linear(ctx, 0, 80, 0, 92, ['#f0707f', '#b83a4c']));
  };
  // The lips come after the teeth and cover their roots, and the nose tip lies on top. Without
  // fangs there is no throat or teeth to paint.
  return [...(fangs ? [throat, jaw, TEETH] : [jaw]), lips, tip];
}

const TRUNK: readonly Solid[] = [strand('50 50 10 13, 50 68 16 10, 51 84 16 8, 60 94 12 7, 70 90 8 6')];
const TUSKS = clay(IVORY, both('13 72 0 4.5, 18 82 4 3.6, 27 84 4 0.8'), '#fff6e2');

function whiskers(ctx: Ctx): void {
  lined(ctx, 'M64 68Q80 64 94 66M64 71Q80 72 92 77M36 68Q20 64 6 66M36 71Q20 72 8 77', 'rgba(255,255,255,0.8)', 0.8);
}

/** The head of an animal from the front, as an emblem or a slot symbol. */
function paintBeast(look: BeastLook): Draw {
  const { fur, ears, horns } = look;
  // The order of pushes is the order of depth. Mane, ears and horns come before the skull, which
  // covers their roots; eyes, mouth parts and whiskers come after it.
  const parts: Paint[] = [];
  if (look.mane) parts.push(mane(look.mane));
  if (ears) {
    parts.push(clay(FUR, EARS[ears].outer, fur));
    parts.push(clay(FUR, EARS[ears].inner, ears === 'huge' ? light(fur, 0.25) : '#e09a94'));
  }
  if (horns) parts.push(HORNS[horns]);
  parts.push(clay(FUR, skull(look.fangs === true), (ctx) => coat(ctx, look)));
  parts.push((ctx) => eyes(ctx, look));
  // The trunk is tested before the horns, so it wins if a look has both. The tusks go in first and
  // the trunk overlaps them.
  if (look.trunk) {
    parts.push(TUSKS);
    parts.push(
      clay(FUR, TRUNK, (ctx) => {
        filled(ctx, rect(30, 30, 60, 80), light(fur, 0.1));
        ctx.strokeStyle = clear(dark(fur, 0.5), 0.5);
        ctx.lineWidth = 1.2;
        // Shallow arcs at y = 60, 65 and so on to 85 make the wrinkles. They belong to the
        // colouring of the trunk, not to its shape.
        for (let y = 60; y < 90; y += 5) ctx.stroke(new Path2D(`M38 ${y}Q50 ${y + 4} 62 ${y}`));
      }),
    );
  } else if (horns === 'bull') parts.push(BROAD_MUZZLE, nostrils);
  else parts.push(...snout(look));
  if (look.whiskers) parts.push(whiskers);
  return modelled(108, parts, 1.6, 4, 2);
}

/**
 * Using satisfies checks each entry against BeastLook yet keeps the literal keys, from which
 * BeastName is derived.
 */
const BEASTS = {
  tiger: {
    fur: '#ff8f1f',
    muzzle: '#fff4e2',
    eyes: '#ffe14a',
    ears: 'round',
    stripes: '#2a1410',
    fangs: true,
    whiskers: true,
    nose: '#c84a5a',
  },
  whiteTiger: {
    fur: '#e8eef8',
    muzzle: '#ffffff',
    eyes: '#3ac8ff',
    ears: 'round',
    stripes: '#2a3048',
    fangs: true,
    whiskers: true,
    nose: '#c86a7a',
  },
  lion: {
    fur: '#f0b04a',
    muzzle: '#fff0cf',
    eyes: '#ffd21f',
    ears: 'round',
    mane: '#b5541a',
    fangs: true,
    nose: '#5a2418',
  },
  wolf: { fur: '#7a8499', muzzle: '#e4e9f2', eyes: '#5ad0ff', ears: 'pointed', fangs: true },
  fox: { fur: '#f0702a', muzzle: '#fff6ea', eyes: '#8a5a1f', ears: 'pointed', gentle: true },
  bull: { fur: '#8a4a2a', muzzle: '#e0b08a', eyes: '#ff5a2a', ears: 'side', horns: 'bull' },
  deer: { fur: '#c98a4a', muzzle: '#fff0dc', eyes: '#5a3214', ears: 'side', horns: 'antlers', gentle: true },
  elephant: { fur: '#8fa3bf', muzzle: '#c4d0e2', eyes: '#4a3214', ears: 'huge', trunk: true, gentle: true },
  panda: { fur: '#f8f8fc', muzzle: '#ffffff', eyes: '#1a1020', ears: 'round', patches: '#2a2838', gentle: true },
  monkey: { fur: '#9a5a2a', muzzle: '#ffd9b0', eyes: '#2a1408', ears: 'side', patches: '#ffd9b0', gentle: true },
} satisfies Record<string, BeastLook>;

export type BeastName = keyof typeof BEASTS;

/**
 * One painter per name. The solids of a beast are put together on the first request and reused
 * afterwards, so a look must not be changed at run time.
 */
const beasts = new Map<BeastName, Draw>();

export function beast(name: BeastName): Draw {
  const known = beasts.get(name) ?? paintBeast(BEASTS[name]);
  beasts.set(name, known);
  return known;
}
