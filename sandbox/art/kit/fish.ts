/*
 * Turns a description of a fish into a painter for each phase of its swimming. `bodyOf` supplies
 * the measures that fins, skin, face and patterns all share, so they stay aligned at any size.
 * `standing` paints the fish without its side fin, and `swimming` sets that picture in motion.
 * `paintFish` then lays the side fin on top, since it paddles with a movement of its own.
 */
import type { Ctx, Draw } from '../frames.ts';
import { dark, light } from './color.ts';
import { lay } from './combine.ts';
import { eye } from './eye.ts';
import { bodyOf, scales } from './fishBody.ts';
import type { Body, Build, Pattern } from './fishBody.ts';
import { edgeFin, sideFin, tailFin } from './fishFins.ts';
import type { Edge, FinColors, Tail } from './fishFins.ts';
import { clipped, filled, linear, moved, shadowed } from './paint.ts';
import { relief } from './relief.ts';
import type { Relief } from './relief.ts';
import { Path2D } from './shapes.ts';
import { still } from './still.ts';
import { swimming } from './swim.ts';
import type { Swim } from './swim.ts';

/** A fish that looks to the right. */
export interface FishLook extends Build, Swim {
  skin: readonly [back: string, flank: string, under: string];
  fins: FinColors;
  tail?: Tail;
  /** Half the height of the tail as a share of the length. */
  tailSize?: number;
  edges?: readonly Edge[];
  patterns?: readonly Pattern[];
  /** Size of the scales as a share of the length; 0 for a smooth skin. */
  scales?: number;
  eye?: { size?: number; at?: number; high?: number; iris?: string; angry?: boolean };
  mouth?: 'smile' | 'teeth' | 'lips' | 'none';
  /** Length of the side fin as a share of the length; 0 for none. */
  side?: number;
  light?: Partial<Relief>;
  /** Painted behind the body and lit with the fins: a sword, whiskers. */
  behind?: Pattern;
  /** Painted last, over the lit fish: a crown, a lantern. */
  above?: Pattern;
}

/**
 * Used when a look names no edges of its own; side -1 is the back and 1 the belly. An empty list
 * gives a fish without these fins.
 */
const BACK: Edge = { side: -1, from: 0.2, to: 0.66, tall: 0.12, lean: 0.5 };
const BELLY: Edge = { side: 1, from: 0.46, to: 0.68, tall: 0.09, lean: 0.7 };

function skin(ctx: Ctx, body: Body, look: FishLook): void {
  const { mid, half, shape } = body;
  const [back, flank, under] = look.skin;
  // Pure back colour down to 0.22 and pure under colour from 0.78, with the flank colour at the
  // middle between them.
  const tones = [back, [0.22, back], [0.5, flank], [0.78, under], under] as const;
  filled(ctx, shape, linear(ctx, 0, mid - half, 0, mid + half, tones));
  // Patterns may run over the outline, as `bars` does by 3 at both ends, and the clip trims them.
  // Scales come last so that their lines cross the patterns too.
  clipped(ctx, shape, () => {
    for (const pattern of look.patterns ?? []) pattern(ctx, body);
    // 0 has to be caught here, because `scales` has a smallest step of 3.2 and would still draw.
    // Undefined passes through and takes the default size there.
    if (look.scales !== 0) scales(body, ctx, flank, look.scales);
  });
}

function mouthAndGill(ctx: Ctx, body: Body, look: FishLook): void {
  const { x, top, bottom, length, half } = body;
  const line = Math.max(0.9, length * 0.009);
  // A point at `u` along the body and a share of the height at that place, so gill and mouth
  // follow the build.
  const at = (u: number, share: number): [number, number] => [x(u), top(u) + (bottom(u) - top(u)) * share];
  ctx.lineCap = ctx.lineJoin = 'round';
  ctx.strokeStyle = dark(look.skin[1], 0.6);
  ctx.lineWidth = line;
  const [gx, gy] = at(0.2, 0.5);
  ctx.globalAlpha = 0.55;
  const gill = `M${gx + half * 0.1} ${gy - half * 0.45}Q${gx - half * 0.3} ${gy} ${gx + half * 0.08} ${gy + half * 0.5}`;
  ctx.stroke(new Path2D(gill));
  ctx.globalAlpha = 1;
  const mouth = look.mouth ?? 'smile';
  if (mouth === 'none') return;
  const [mx, my] = at(0.012, 0.6);
  const wide = length * (mouth === 'teeth' ? 0.13 : 0.055);
  if (mouth === 'lips') {
    // The lower lip comes first and the upper overlaps it. `dy` also sets the tilt, 0.26 one way
    // and 0.17 the other, so the lips part towards one end.
    for (const [dy, tone] of [
      [0.022, '#e83a6a'],
      [-0.014, '#ff6a90'],
    ] as const) {
      ctx.fillStyle = tone;
      ctx.beginPath();
      ctx.ellipse(mx + length * 0.002, my + dy * length, length * 0.032, length * 0.02, dy * 12, 0, Math.PI * 2);
      ctx.fill();
    }
    return;
  }
  if (mouth === 'smile') {
    ctx.lineWidth = line * 1.3;
    ctx.stroke(new Path2D(`M${mx} ${my}Q${mx - wide * 0.5} ${my + wide * 0.45} ${mx - wide} ${my + wide * 0.02}`));
    return;
  }
  const jaw = new Path2D(
    `M${mx + wide * 0.06} ${my - wide * 0.1}Q${mx - wide * 0.5} ${my + wide * 0.12} ${mx - wide} ${my - wide * 0.1}Q${mx - wide * 0.6} ${my + wide * 0.62} ${mx - wide * 0.04} ${my + wide * 0.4}z`,
  );
  filled(ctx, jaw, '#4a0714');
  // Throat and teeth are drawn larger than the opening and cut to it, which hides the roots of the
  // teeth.
  clipped(ctx, jaw, () => {
    const throat = `M${mx} ${my + wide * 0.6}Q${mx - wide * 0.5} ${my + wide * 0.1} ${mx - wide} ${my + wide * 0.5}z`;
    filled(ctx, throat, '#d83a50');
    ctx.fillStyle = '#ffffff';
    // Upper teeth are 0.17 of the mouth wide and a sixth of it apart, so they just touch; the
    // lower ones are shifted by 0.08 to stand between them.
    for (let i = 0; i < 6; i++) {
      const tx = mx + wide * 0.06 - (wide * i) / 6;
      const ty = my + wide * 0.02;
      ctx.fill(new Path2D(`M${tx} ${ty - wide * 0.16}h${-wide * 0.17}l${wide * 0.085} ${wide * 0.33}z`));
      ctx.fill(new Path2D(`M${tx - wide * 0.08} ${ty + wide * 0.5}h${-wide * 0.16}l${wide * 0.08} ${-wide * 0.28}z`));
    }
  });
  ctx.lineWidth = line;
  // Stroked after the clip, so the line covers the cut edges at full width.
  ctx.stroke(jaw);
}

function face(ctx: Ctx, body: Body, look: FishLook): void {
  const { size = 1, at = 0.125, high = 0.36, iris, angry } = look.eye ?? {};
  // The smaller of two limits: a slim body is bound by its height, a deep one by its length. A
  // length of 200 and a half height of 30 give 9, not 10.
  const r = size * Math.min(body.half * 0.3, body.length * 0.05);
  const y = body.top(at) + (body.bottom(at) - body.top(at)) * high;
  eye(ctx, body.x(at), y, r, { iris, lid: angry ? dark(look.skin[0], 0.25) : undefined });
}

/** Everything but the side fin, standing still. */
const standing =
  (look: FishLook): Draw =>
  (ctx, w, h) => {
    const body = bodyOf(look, w, h);
    const thin = Math.max(1.2, body.length * 0.016);
    // Fins and whatever lies behind are lit together with a small rounding, apart from the body,
    // whose rounding is nearly its half height. `look.light` is spread last in both, so it
    // overrides these values.
    relief({ round: thin * 1.6, shine: 0.25, carve: thin * 1.2, shade: 0.6, ...look.light }, (own) => {
      tailFin(own, body, look.tail ?? 'fork', look.tailSize ?? 0.17, look.fins);
      for (const edge of look.edges ?? [BACK, BELLY]) edgeFin(own, body, edge, look.fins);
      look.behind?.(own, body);
    })(ctx, w, h);
    const round = { round: body.half * 0.95, carve: thin * 0.8, shine: 0.55, polish: 30, ...look.light };
    // The body comes after the fins to cover their roots, and its shadow falls on them.
    shadowed(ctx, 'rgba(0,10,40,0.55)', thin * 2.5, 0, () => relief(round, (own) => skin(own, body, look))(ctx, w, h));
    // Mouth, eye and the `above` pattern go straight onto the canvas after the relief, so they
    // keep their plain colours.
    mouthAndGill(ctx, body, look);
    face(ctx, body, look);
    look.above?.(ctx, body);
  };

/** The fin at the side, in a box with room for its shadow. */
const fin =
  (look: FishLook): Draw =>
  (ctx, w, h) => {
    // A margin of 0.06 on each side, which leaves the fin 0.88 of the box.
    const [x, y] = [w * 0.06, h * 0.06];
    ctx.shadowColor = 'rgba(0,10,40,0.5)';
    ctx.shadowBlur = x * 2;
    relief({ round: w * 0.06, shine: 0.3, carve: w * 0.045, ...look.light }, (own) => {
      own.translate(x, y);
      sideFin(own, w - 2 * x, h - 2 * y, { root: light(look.fins.root, 0.06), tip: look.fins.tip });
    })(ctx, w, h);
  };

/** A swimming fish that looks to the right; `phase` runs round from 0 to 1. */
export function paintFish(look: FishLook): (phase?: number) => Draw {
  // Both are prepared once per look, outside the function that takes the phase.
  const body = swimming(standing(look), look);
  const side = still(fin(look));
  return (phase = 0) =>
    (ctx, w, h) => {
      body(phase)(ctx, w, h);
      // Only an explicit 0 leaves the fin out; undefined falls back to 0.17 below.
      if (look.side === 0) return;
      const at = bodyOf(look, w, h);
      // 1.12 makes up for the margins in `fin`: 1.12 times 0.88 is about 0.99, so the painted fin
      // has nearly the length asked for.
      const size = (look.side ?? 0.17) * at.length * 1.12;
      const turn = phase * Math.PI * 2;
      // Sine for the swing and cosine for the height are a quarter turn apart, which makes a
      // paddling stroke instead of a plain flap. The height stays between 0.72 and 1, and both
      // return to their start after one cycle.
      const [angle, tall] = [-0.35 + Math.sin(turn) * 0.3, 0.86 + Math.cos(turn) * 0.14];
      // The origin lies on the flank behind the head, and the picture is laid almost wholly to its
      // left, so the fin swings about its front end.
      moved(ctx, [at.x(0.27), at.mid + at.half * 0.28, angle, 1, tall], () =>
        lay(ctx, side(ctx, size, size * 0.72), -size * 0.95, -size * 0.27),
      );
    };
}
