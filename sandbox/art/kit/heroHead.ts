import type { Ctx } from '../frames.ts';
import { clear, dark, light, mix } from './color.ts';
import { circle, clipped, linear, oval, Path2D, radial } from './paint.ts';
import type { Relief } from './relief.ts';
import type { Part } from './seaParts.ts';
import { part } from './seaParts.ts';

export type Mood = 'smile' | 'calm' | 'angry' | 'shout' | 'sleep';

export interface HeadLook {
  skin: string;
  hair: string;
  iris: string;
  /** Hair that falls behind the face, and the fringe before it; both on the grid of the head. */
  behind?: (ctx: Ctx, hair: string) => void;
  fringe?: (ctx: Ctx, hair: string) => void;
  beard?: (ctx: Ctx, hair: string) => void;
  hat?: (ctx: Ctx) => void;
  /** What the hat is made of; cloth unless it says metal. */
  hatLight?: Relief;
  lips?: string;
  /** Eyes that burn. */
  glow?: string;
  /** Thick brows of a man. */
  brows?: number;
  ears?: 'round' | 'pointed' | 'none';
}

/** Heads live on a grid of 240 by 260; the chin rests at (120, 208) and the neck turns at (120, 196). */
const HEAD = [240, 260] as const;
export const NECK = [120, 196] as const;

const SKIN: Relief = { round: 34, shine: 0.22, polish: 12, shade: 0.6, rim: 0.3, rimColor: [1, 0.75, 0.7] };
const HAIR: Relief = { round: 12, shine: 0.5, polish: 14, carve: 4 };

const FACE = 'M120 62C164 62 182 92 181 130C181 164 158 204 120 208C82 204 59 164 59 130C58 92 76 62 120 62z';

function eyeOf(ctx: Ctx, x: number, side: 1 | -1, { iris, glow, lips }: HeadLook, mood: Mood): void {
  const y = 136;
  ctx.save();
  ctx.translate(x, y);
  ctx.scale(side, 1);
  if (mood === 'sleep') {
    ctx.strokeStyle = '#2a1420';
    ctx.lineWidth = 4;
    ctx.lineCap = 'round';
    ctx.stroke(new Path2D('M-15 2Q0 13 15 0'));
    ctx.restore();
    return;
  }
  const angry = mood === 'angry' || mood === 'shout';
  const open = new Path2D(
    angry
      ? 'M-17 5Q4 -4 17 -8Q20 8 8 17Q-10 20 -17 5z'
      : 'M-17 2C-14 -17 12 -18 17 -2C17 14 9 19 0 19C-10 19 -17 13 -17 2z',
  );
  if (glow) {
    ctx.shadowColor = glow;
    ctx.shadowBlur = 16;
  }
  ctx.fillStyle = linear(ctx, 0, -14, 0, 18, ['#d8e0f0', '#ffffff']);
  ctx.fill(open);
  ctx.shadowBlur = 0;
  clipped(ctx, open, () => {
    ctx.fillStyle = radial(ctx, 1, 3, 2, 14, [light(iris, 0.5), iris, dark(iris, 0.55)], 1, 9);
    ctx.fill(oval(1, 2, 11.5, 14));
    ctx.fillStyle = glow ? light(glow, 0.7) : '#0c0614';
    ctx.fill(oval(1, 2, glow ? 3 : 6, glow ? 11 : 8.5));
  });
  ctx.fillStyle = '#ffffff';
  ctx.fill(circle(-3 * side, -4, 4));
  ctx.fill(circle(5 * side, 8, 2));
  ctx.strokeStyle = '#2a1018';
  ctx.lineCap = 'round';
  ctx.lineWidth = lips ? 4.6 : 3.4;
  ctx.stroke(new Path2D(angry ? 'M-19 6Q2 -5 19 -9' : 'M-18 1C-14 -18 12 -19 18 -3'));
  if (lips) {
    ctx.lineWidth = 2.6;
    ctx.stroke(new Path2D(angry ? 'M17 -8L25 -13M13 -7L19 -15' : 'M16 -6L24 -12M11 -12L16 -19'));
  }
  ctx.restore();
}

function brow(ctx: Ctx, x: number, side: 1 | -1, { hair, brows = 5 }: HeadLook, mood: Mood): void {
  ctx.save();
  ctx.translate(x, mood === 'angry' || mood === 'shout' ? 121 : 110);
  ctx.scale(side, 1);
  ctx.rotate(mood === 'angry' || mood === 'shout' ? -0.34 : -0.06);
  ctx.strokeStyle = dark(hair, 0.35);
  ctx.lineCap = 'round';
  ctx.lineWidth = brows;
  ctx.stroke(new Path2D('M-17 3Q0 -7 18 2'));
  ctx.restore();
}

function mouthOf(ctx: Ctx, { lips, skin }: HeadLook, mood: Mood): void {
  const tone = lips ?? mix(skin, '#8a2a2a', 0.55);
  ctx.lineCap = ctx.lineJoin = 'round';
  if (mood === 'shout' || mood === 'smile') {
    const mouth = new Path2D(
      mood === 'shout'
        ? 'M101 175Q120 168 139 175Q140 200 120 200Q100 200 101 175z'
        : 'M103 176Q120 184 137 176Q132 194 120 194Q108 194 103 176z',
    );
    ctx.fillStyle = '#5a0a18';
    ctx.fill(mouth);
    clipped(ctx, mouth, () => {
      ctx.fillStyle = '#ffffff';
      ctx.fill(new Path2D('M100 166H140V181Q120 186 100 181z'));
      ctx.fillStyle = '#f0607a';
      ctx.fill(oval(120, 199, 13, 8));
    });
    ctx.strokeStyle = tone;
    ctx.lineWidth = lips ? 4 : 2.4;
    ctx.stroke(mouth);
    return;
  }
  if (lips) {
    ctx.fillStyle = tone;
    ctx.fill(new Path2D('M105 181Q113 174 120 178Q127 174 135 181Q127 192 120 192Q112 192 105 181z'));
    ctx.strokeStyle = dark(tone, 0.5);
    ctx.lineWidth = 1.8;
    ctx.stroke(new Path2D('M106 181Q120 186 134 181'));
    ctx.fillStyle = clear('#ffffff', 0.5);
    ctx.fill(oval(121, 187, 5, 1.8));
    return;
  }
  ctx.strokeStyle = tone;
  ctx.lineWidth = 4;
  ctx.stroke(new Path2D(mood === 'angry' ? 'M106 186Q120 177 134 186' : 'M106 181Q120 190 134 181'));
}

/** A large friendly or fearsome head, painted once for each mood. Its pivot is the neck. */
export function heroHead(look: HeadLook): (mood?: Mood) => Part {
  const { skin, hair } = look;
  const pieces = {
    behind: look.behind && part(HEAD, NECK, HAIR, (ctx) => look.behind!(ctx, hair)),
    face: part(HEAD, NECK, SKIN, (ctx) => {
      ctx.fillStyle = skin;
      if (look.ears !== 'none')
        for (const side of [-1, 1]) {
          ctx.fill(
            look.ears === 'pointed'
              ? new Path2D(
                  `M${120 + side * 56} 122L${120 + side * 92} 104Q${120 + side * 84} 144 ${120 + side * 56} 154z`,
                )
              : oval(120 + side * 61, 140, 11, 17),
          );
        }
      ctx.fill(new Path2D(FACE));
    }),
    fringe: look.fringe && part(HEAD, NECK, HAIR, (ctx) => look.fringe!(ctx, hair)),
    beard: look.beard && part(HEAD, NECK, { ...HAIR, round: 15 }, (ctx) => look.beard!(ctx, hair)),
    hat: look.hat && part(HEAD, NECK, look.hatLight ?? { round: 14, shine: 0.3, polish: 10 }, look.hat),
  };
  const heads = new Map<Mood, Part>();
  return (mood = 'calm') => {
    const known = heads.get(mood);
    if (known) return known;
    const features = part(
      HEAD,
      NECK,
      undefined,
      (ctx) => {
        pieces.behind?.(ctx, ...NECK);
        pieces.face(ctx, ...NECK);
        ctx.fillStyle = clear('#ff5a6a', 0.22);
        for (const x of [80, 160]) ctx.fill(oval(x, 166, 15, 9));
        ctx.fillStyle = clear(dark(skin, 0.5), 0.5);
        ctx.fill(new Path2D('M113 164Q120 170 127 164Q120 174 113 164z'));
        ctx.fillStyle = clear('#ffffff', 0.4);
        ctx.fill(oval(119, 156, 3.4, 6));
        for (const side of [-1, 1] as const) {
          eyeOf(ctx, 120 + side * 29, side, look, mood);
          brow(ctx, 120 + side * 29, side, look, mood);
        }
        pieces.beard?.(ctx, ...NECK);
        mouthOf(ctx, look, mood);
        pieces.fringe?.(ctx, ...NECK);
        pieces.hat?.(ctx, ...NECK);
      },
      0,
    );
    heads.set(mood, features);
    return features;
  };
}
