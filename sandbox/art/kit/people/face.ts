/*
 * Draws a bare head from the front, centred on x = 120. Solids give it its form in clay, and a
 * painter lays skin, flush and eye shadow on them; nostrils, wrinkles, eyes, brows and mouth are
 * then painted flat on top. The look sets shape and colours, while the mood changes just the eyes,
 * brows and mouth, so the solids never depend on it. Paired features are written once for the
 * right of the picture and mirrored by a side of -1.
 */
import type { Ctx } from '../../frames.ts';
import { clear, dark, light, mix } from '../color.ts';
import { clipped, filled, linear, lined, moved, radial } from '../paint.ts';
import { circle, oval, Path2D, rect } from '../shapes.ts';
import { clay, fleshOf, SKIN } from './clay.ts';
import { ball, swell } from './solids.ts';
import type { Solid } from './solids.ts';

export type Mood = 'smile' | 'calm' | 'angry' | 'shout' | 'sleep';

export interface FaceLook {
  skin: string;
  hair: string;
  iris?: string;
  /** Painted lips, with a woman's finer face and long lashes. */
  lips?: string;
  /** From a narrow (0) to a broad (1) jaw. */
  jaw?: number;
  /** Wrinkles, from 0 to 1. */
  age?: number;
  /** A child's round face with large eyes. */
  isChild?: boolean;
  nose?: number;
  /** How thick they are. */
  brows?: number;
  ears?: 'round' | 'pointed' | 'none';
  /** Eyes that burn. */
  glow?: string;
  /** Lies on the face, but not on the mouth. */
  beard?: (ctx: Ctx) => void;
}

/**
 * Factors for the left and the right of the picture: 120 + side * 28 puts the eyes at x = 92 and x
 * = 148.
 */
const SIDES = [-1, 1] as const;
const EYE = { x: 28, y: 137 } as const;
const isFierce = (mood: Mood): boolean => mood === 'angry' || mood === 'shout';

/**
 * Takes no look, so a jaw, nose, age or kind of ears that is set for a child does not change these
 * solids.
 */
const childsSkull = (): Solid[] => [
  ...SIDES.map((side) => ball([120 + side * 62, 146, -14], [9, 15, 12], 4, side * 0.14)),
  ball([120, 121, 0], [61, 64, 60]),
  ball([120, 142, 2], [59, 58, 54], 12, 0, 0.08),
  ...SIDES.flatMap((side) => [
    swell(120 + side * EYE.x, EYE.y, 30, 24, -3),
    swell(120 + side * EYE.x, EYE.y, 24, 22, 4),
    swell(120 + side * 40, 166, 22, 18, 6),
  ]),
  ball([120, 160, 50], [8, 6.5, 13], 9),
  swell(120, 180, 22, 12, 4),
];

/**
 * The defaults of jaw and nose read lips, so lips has to stand before them in the pattern. Painted
 * lips give a jaw of 0.1 and a nose of 0.85, otherwise they are 0.6 and 1; values in the look win.
 * A jaw of 1 widens the lower ball from 54 to 56 on each side.
 */
function skull({ lips, jaw = lips ? 0.1 : 0.6, nose = lips ? 0.85 : 1, age = 0, ears = 'round' }: FaceLook): Solid[] {
  return [
    ...(ears === 'none'
      ? []
      : SIDES.flatMap((side) => [
          ears === 'pointed'
            ? ball([120 + side * 70, 132, -14], [24, 11, 10], 4, -side * 0.55)
            : ball([120 + side * 62, 142, -14], [10, 18, 12], 4, side * 0.14),
          swell(120 + side * 64, 141, 6, 11, -7, side * 0.14),
        ])),
    ball([120, 121, 0], [61, 64, 60], 0),
    ball([120, 138, 2], [54 + 2 * jaw, 70, 54], 12, 0, 0.2 - 0.16 * jaw),
    ...SIDES.flatMap((side) => [
      // The hollow of an eye, the eyeball under its lids, the cheek, and the ridge of the brow.
      swell(120 + side * EYE.x, 134, 30, 22, lips ? -4 : -6, side * 0.12),
      swell(120 + side * EYE.x, EYE.y, 22, 18, lips ? 5 : 6),
      swell(120 + side * 36, 160, 24, 17, 4, side * 0.5),
      swell(120 + side * 25, 114, 27, 9, (lips ? 1.5 : 4) + age, side * 0.1),
      // The fold from the nose to the mouth.
      swell(120 + side * 27, 177, 6, 16, (lips ? 0 : -1) - 2.4 * age, -side * 0.45),
    ]),
    // The nose: bridge, tip and sides.
    swell(120, 142, lips ? 13 : 12, 34, lips ? 5 : 7),
    ball([120, 163, 50], [9.5 * nose, 8.5 * nose, 17], 9),
    ...SIDES.map((side) => ball([120 + side * 9.5 * nose, 165, 46], [6.4 * nose, 5.6, 11], 9)),
    // Lips and chin, with the furrow between them.
    swell(120, 184, 26, 14, 5),
    swell(120, 194, 16, 5, -2),
    swell(120, 203, 15 + 5 * jaw, 9, 3),
  ];
}

/** Colours that lie in the skin itself, before the light falls on it. */
function complexion(ctx: Ctx, { skin, lips, isChild, age = 0 }: FaceLook): void {
  filled(ctx, rect(0, 0, 240, 260), skin);
  // Flesh of another kind than SKIN flushes in a lighter tone of itself instead of red.
  const blood = fleshOf(skin) === SKIN ? '#e8433a' : light(skin, 0.2);
  // Fades to the same colour at zero opacity, so that a patch leaves no rim.
  const flush = (x: number, y: number, r: number, strength: number): void =>
    filled(ctx, circle(x, y, r), radial(ctx, x, y, 0, r, [clear(blood, strength), clear(blood, 0)]));
  for (const side of SIDES) {
    flush(120 + side * 38, 165, 26, lips ? 0.22 : 0.16);
    flush(120 + side * 64, 142, 20, 0.28);
    if (isChild) continue;
    const [x, y] = [120 + side * EYE.x, EYE.y - 5];
    const shadow = lips ? '#8a3a5a' : dark(skin, 0.55);
    filled(ctx, oval(x, y, 24, 17), radial(ctx, x, y, 6, 24, [clear(shadow, lips ? 0.3 : 0.22), clear(shadow, 0)]));
  }
  // The nose reddens with age: 0.22 at age 0, 0.37 at age 1.
  flush(120, 164, 17, 0.22 + 0.15 * age);
}

function lines(ctx: Ctx, { skin, age = 0 }: FaceLook): void {
  if (!age) return;
  ctx.strokeStyle = clear(mix(skin, '#6a1f14', 0.65), 0.5 * age);
  ctx.lineWidth = 1.5;
  for (const side of SIDES) {
    // The path holds distances from the middle of the face, so x = 50 lands at 170, or mirrored at
    // 70.
    moved(ctx, [120, 0, 0, side, 1], () =>
      ctx.stroke(
        new Path2D(
          'M50 135L57 131M51 140L59 140M50 145L57 149M14 152Q26 160 40 153M6 100Q22 94 38 99M8 90Q22 85 34 88',
        ),
      ),
    );
  }
}

function eye(ctx: Ctx, side: 1 | -1, look: FaceLook, mood: Mood): void {
  const { iris = '#5a3418', lips, skin, glow, age = 0, isChild } = look;
  const size = isChild ? 1.45 : 1.13;
  ctx.save();
  ctx.translate(120 + side * EYE.x, EYE.y);
  // From here on positive x points to the outer corner of either eye, which lets both share the
  // same paths.
  ctx.scale(size * side, size);
  const lash = mix(look.skin, '#1c0d10', 0.92);
  const crease = clear(mix(skin, '#5a1a14', 0.6), 0.7);
  // A closed eye is a single curve. This early way out needs its own restore, or the mirrored
  // scale would leak into the brow.
  if (mood === 'sleep') {
    lined(ctx, 'M-16 3Q0 12 16 1', lash, lips ? 3.4 : 2.6);
    ctx.restore();
    return;
  }
  // Squinting a little is what makes a smile friendly.
  const upper = isFierce(mood) ? 'Q-3 -7 17 -6' : lips ? 'C-11 -12 8 -15 17 -3' : 'C-10 -10 8 -12 17 -1';
  const lower = mood === 'smile' ? 'Q4 9 -16 3' : 'C12 10 -8 12 -16 3';
  const open = new Path2D(`M-16 3${upper}${lower}z`);
  if (glow) {
    ctx.shadowColor = glow;
    ctx.shadowBlur = 14;
  }
  filled(ctx, open, linear(ctx, 0, -12, 0, 10, ['#b9a9ae', [0.4, '#f4eeee'], '#ffffff']));
  // The glow belongs to the eyeball's outline; left on, it would surround the iris, lights and
  // lashes too.
  ctx.shadowBlur = 0;
  clipped(ctx, open, () => {
    // Both eyes look the same way, whatever side they are on.
    const x = 0.5;
    ctx.fillStyle = radial(
      ctx,
      x,
      -1,
      1,
      9.6,
      [light(iris, 0.35), [0.55, iris], [0.85, dark(iris, 0.5)], dark(iris, 0.8)],
      x,
      3,
    );
    ctx.fill(circle(x, -1, 9.6));
    filled(ctx, glow ? oval(x, -1, 2.2, 8) : circle(x, -1, 4.4), glow ? light(glow, 0.7) : '#0b0508');
    filled(ctx, rect(-20, -16, 40, 15), linear(ctx, 0, -13, 0, -2, ['rgba(20,5,15,0.7)', 'rgba(20,5,15,0)']));
  });
  // Multiplying by side undoes the mirroring, so this light sits 3 units to the left of the iris's
  // centre in both eyes, as from one lamp.
  filled(ctx, circle(-3 * side + 0.5, -4.4, 2.7), '#ffffff');
  filled(ctx, circle(3.4 * side + 0.5, 2.6, 1.3), clear('#ffffff', 0.5));
  // The lashes get thicker towards the outer corner.
  ctx.fillStyle = lash;
  // How far the lash rises above the lid, and the point it reaches beyond the outer corner. Fierce
  // eyes use just the thickness, as their path has its own corner.
  const [thick, wing] = lips ? [2.8, 'L21 -6.500'] : [2, 'L18.500 -1'];
  ctx.fill(
    new Path2D(
      isFierce(mood)
        ? `M-17.500 4Q-3 -7 17 -6L20 -9Q-3 ${-8 - thick} -17.500 4z`
        : lips
          ? `M-17 4C-11 -12 8 -15 17 -3${wing}C10 ${-16 - thick} -13 ${-12 - thick} -17 4z`
          : `M-17 4C-10 -10 8 -12 17 -1${wing}C9 ${-12 - thick} -12 ${-10 - thick} -17 4z`,
    ),
  );
  ctx.strokeStyle = crease;
  ctx.lineWidth = 1.5;
  if (!isFierce(mood) && !isChild)
    ctx.stroke(new Path2D(lips ? 'M-14 -7C-8 -19 10 -20 18 -10' : 'M-14 -5C-9 -15 9 -17 19 -7'));
  ctx.strokeStyle = clear(mix(skin, '#5a1a14', 0.6), 0.22 + 0.5 * age);
  ctx.lineWidth = 1.1;
  if (!isChild) ctx.stroke(new Path2D('M-13 6C-6 12 10 11 16 1'));
  ctx.restore();
}

function brow(ctx: Ctx, side: 1 | -1, look: FaceLook, mood: Mood): void {
  const { hair, lips, isChild, brows = lips || isChild ? 3.8 : 5.4 } = look;
  moved(ctx, [120 + side * EYE.x, (isFierce(mood) ? 121 : 113) - (isChild ? 7 : 0), 0, side, 1], () => {
    // Turns within the mirrored space, so a fierce brow drops at its inner end on both sides.
    ctx.rotate(isFierce(mood) ? -0.32 : 0.02);
    ctx.fillStyle = dark(hair, 0.25);
    // The inner end is exactly as thick as brows says: 5.4 spans y from 5.16 up to -0.24. The
    // outer end runs to a point.
    const shape = new Path2D(`M-20 ${3 + brows * 0.4}Q-2 -6 24 4Q0 ${-7 - brows} -20 ${3 - brows * 0.6}z`);
    ctx.fill(shape);
    ctx.strokeStyle = clear(light(hair, 0.35), 0.5);
    ctx.lineWidth = 0.9;
    clipped(ctx, shape, () => {
      for (let x = -20; x < 24; x += 3.6) ctx.stroke(new Path2D(`M${x} 5L${x + 7} -9`));
    });
  });
}

function mouth(ctx: Ctx, { lips, skin, isChild }: FaceLook, mood: Mood): void {
  moved(ctx, [120, isChild ? 179 : 184], () => {
    if (lips || isChild) ctx.scale(0.84, 0.9);
    // Moves the origin back, so the paths below can use places on the face's grid while the
    // scaling stays centred on the mouth.
    ctx.translate(-120, -184);
    const tone = lips ?? mix(skin, '#a8322c', 0.42);
    const isOpen = mood === 'shout' || mood === 'smile';
    // Each lower lip starts where its upper lip ends and has no M of its own, because both are
    // joined into one closed shape.
    const [upper, lower] = {
      smile: ['M96 176Q109 178 116 178.500Q120 180 124 178.500Q131 178 144 176', 'Q136 197 120 197Q104 197 96 176z'],
      shout: ['M99 180Q110 172 116 173Q120 175 124 173Q130 172 141 180', 'Q142 204 120 204Q98 204 99 180z'],
      calm: [
        'M100 181Q111 178 116 178.500Q120 180.500 124 178.500Q129 178 140 181',
        'Q131 192 120 192Q109 192 100 181z',
      ],
      angry: ['M102 187Q110 179 116 179Q120 181 124 179Q130 179 138 187', 'Q130 191 120 191Q110 191 102 187z'],
      sleep: ['M104 183Q111 179 116 179Q120 181 124 179Q129 179 136 183', 'Q130 191 120 191Q110 191 104 183z'],
    }[mood];
    const whole = new Path2D(upper + lower);
    filled(ctx, whole, linear(ctx, 108, 175, 128, 198, [dark(tone, 0.18), [0.5, tone], light(tone, 0.12)]));
    if (isOpen) {
      const inner = new Path2D(
        mood === 'smile'
          ? 'M99 178Q120 187 141 178Q133 192.500 120 192.500Q107 192.500 99 178z'
          : 'M103 181Q120 176 137 181Q137 199 120 199Q103 199 103 181z',
      );
      filled(ctx, inner, '#4a0a14');
      // Clipped to the opening, so that tongue and teeth may be drawn larger than it. The teeth
      // come last and cover the tongue where they meet.
      clipped(ctx, inner, () => {
        filled(ctx, oval(120, 199, 13, 7), '#c8485a');
        ctx.fillStyle = linear(ctx, 100, 0, 140, 0, ['#b5a39f', [0.25, '#ffffff'], [0.65, '#ffffff'], '#a8948f']);
        ctx.fill(
          new Path2D(
            mood === 'smile' ? 'M98 176H142Q134 191 120 191Q106 191 98 176z' : 'M100 172H140V184Q120 189 100 184z',
          ),
        );
      });
    } else {
      ctx.strokeStyle = dark(mix(tone, skin, 0.2), 0.6);
      ctx.lineWidth = 1.7;
      ctx.stroke(
        new Path2D(
          mood === 'angry' ? 'M101 188Q120 181 139 188' : 'M98 180Q108 186.500 120 185.500Q132 186.500 142 180',
        ),
      );
    }
    filled(ctx, oval(116, isOpen ? 196 : 188.4, 6, 1.3), clear('#ffffff', lips ? 0.5 : 0.2));
  });
}

/** A bare head on the grid of 240 by 260. */
export function face(look: FaceLook, mood: Mood = 'calm'): (ctx: Ctx) => void {
  // Built once for each call of face; the painter it returns can run repeatedly, as it does when
  // over paints it twice.
  const form = clay(fleshOf(look.skin), look.isChild ? childsSkull() : skull(look), (ctx) => complexion(ctx, look));
  return (ctx) => {
    form(ctx);
    // The caller may have set a shadow, as over does. The head as a whole should cast it, but not
    // each nostril, lid and lip.
    ctx.shadowColor = 'transparent';
    ctx.lineCap = ctx.lineJoin = 'round';
    ctx.fillStyle = clear(dark(mix(look.skin, '#7a1a14', 0.5), 0.5), 0.75);
    const nostrils = look.isChild ? 164 : 169.5;
    for (const side of SIDES) ctx.fill(oval(120 + side * 6, nostrils, 3.4, 1.7, side * 0.35));
    lines(ctx, look);
    for (const side of SIDES) {
      eye(ctx, side, look, mood);
      brow(ctx, side, look, mood);
    }
    // Comes after the eyes and brows and before the mouth, so that the lips stay visible on top of
    // a beard.
    look.beard?.(ctx);
    mouth(ctx, look, mood);
  };
}
