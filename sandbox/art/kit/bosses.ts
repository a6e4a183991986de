/*
 * Draws animated boss figures on a fixed grid of 300 by 200 that is scaled to fit the given box. A
 * boss is built in three stages: its settings, then a phase, then the Draw itself. Movement comes
 * only from the phase, through sines, so nothing is stored between frames and the same phase gives
 * the same pose. Bodies are chains of overlapping rings from coils, while heads and busts come
 * from other painters and are set in place by put.
 */
import type { Ctx, Draw } from '../frames.ts';
import type { Face } from './avatars.ts';
import { portrait } from './avatars.ts';
import type { BeastName } from './beasts.ts';
import { beast } from './beasts.ts';
import { clear, dark, light } from './color.ts';
import { clipped, circle, gleam, linear, Path2D } from './paint.ts';
import { octopus } from './seaLife.ts';
import { TURN } from './seaParts.ts';
import { sword } from './weapons.ts';

/** The bosses look to the right and live on a grid of 300 by 200; `phase` runs round from 0 to 1. */
const grid =
  (paint: (ctx: Ctx, phase: number) => void) =>
  (phase = 0): Draw =>
  (ctx, w, h) => {
    // The smaller ratio keeps the whole grid visible, and the rest is split evenly. A box of 600
    // by 600 gets scale 2 and a picture 400 high, moved down by 100.
    const scale = Math.min(w / 300, h / 200);
    ctx.save();
    ctx.translate((w - 300 * scale) / 2, (h - 200 * scale) / 2);
    ctx.scale(scale, scale);
    ctx.lineJoin = ctx.lineCap = 'round';
    paint(ctx, phase);
    ctx.restore();
  };

/**
 * Places a square painter by its centre. The shift back by half the size must come after the
 * rotation, otherwise the picture would swing around its corner.
 */
const put = (ctx: Ctx, x: number, y: number, size: number, draw: Draw, angle = 0): void => {
  ctx.save();
  ctx.translate(x, y);
  ctx.rotate(angle);
  ctx.translate(-size / 2, -size / 2);
  draw(ctx, size, size);
  ctx.restore();
};

/** A scaled body that winds from the tail at the left to the neck; every ring overlaps the one behind it. */
function coils(
  ctx: Ctx,
  phase: number,
  color: string,
  belly: string,
  fin: string,
  to: readonly [number, number],
  size: number,
  swing: number,
): void {
  const steps = 46;
  const at = (i: number): [number, number, number] => {
    const p = i / steps;
    const x = 12 + (to[0] - 12) * p;
    // The neck has to stay near the head, so the swing shrinks from its full size at the tail to
    // 28% at p = 1. With a swing of 34 the neck still moves about 9.5 up and down. The last term
    // hangs the tail 14 lower.
    const y = to[1] + Math.sin(phase * TURN + (1 - p) * 7.2) * swing * (1 - p * 0.72) + (1 - p) * 14;
    // Rings grow from 14% of the size at the tail to full size at p = 0.87. The cap at 1 holds
    // them there instead of letting the sine fall again.
    return [x, y, size * (0.14 + 0.86 * Math.sin(Math.min(1, p * 1.15) * (Math.PI / 2)))];
  };
  for (let i = 0; i <= steps; i++) {
    const [x, y, r] = at(i);
    // Every third ring from the fourth on carries a spike, painted before the ring so that its
    // foot disappears behind the body.
    if (i % 3 === 0 && i > 2) {
      ctx.fillStyle = linear(ctx, 0, y - r * 1.9, 0, y, [light(fin, 0.4), fin]);
      ctx.strokeStyle = dark(fin, 0.55);
      ctx.lineWidth = 1.4;
      const spike = new Path2D(
        `M${x - r * 0.6} ${y - r * 0.7}Q${x - r * 0.9} ${y - r * 1.5} ${x - r * 1.15} ${y - r * 1.85}Q${x + r * 0.1} ${y - r * 1.5} ${x + r * 0.6} ${y - r * 0.75}z`,
      );
      ctx.fill(spike);
      ctx.stroke(spike);
    }
    // The close stops at 0.66 and 0.68 draw a sharp border between the back and the belly.
    ctx.fillStyle = linear(ctx, 0, y - r, 0, y + r, [
      light(color, 0.3),
      [0.3, color],
      [0.66, dark(color, 0.22)],
      [0.68, belly],
      dark(belly, 0.25),
    ]);
    ctx.fill(circle(x, y, r));
    ctx.strokeStyle = clear(dark(color, 0.6), 0.55);
    ctx.lineWidth = 1.3;
    ctx.beginPath();
    ctx.arc(x, y, r, -1.9, 1.9);
    ctx.stroke();
  }
}

function claw(ctx: Ctx, x: number, y: number, angle: number, color: string): void {
  ctx.save();
  ctx.translate(x, y);
  ctx.rotate(angle);
  ctx.strokeStyle = dark(color, 0.5);
  // The same path is stroked at 15 and then at 12, which leaves a dark edge 1.5 wide on each side.
  ctx.lineWidth = 15;
  ctx.stroke(new Path2D('M0 0Q14 14 6 30'));
  ctx.strokeStyle = color;
  ctx.lineWidth = 12;
  ctx.stroke(new Path2D('M0 0Q14 14 6 30'));
  ctx.fillStyle = '#fff4d0';
  // The nails fan out because their tips shift by 14 per unit of lean but their roots only by 5.
  for (const lean of [-0.7, 0, 0.7])
    ctx.fill(new Path2D(`M${2 + lean * 5} 32L${6 + lean * 14} 48L${10 + lean * 5} 32z`));
  ctx.restore();
}

/** A long dragon of the sea. */
export const seaDragon = (name: BeastName = 'redDragon', color = '#d8262f', belly = '#ffd27a', fin = '#ffb01f') =>
  grid((ctx, phase) => {
    const beat = Math.sin(phase * TURN);
    // This claw is painted before the body and the other after it, so one lies behind and one in
    // front. Their opposite signs make them paddle in turn.
    claw(ctx, 128, 118 - beat * 6, 0.2 + beat * 0.3, color);
    coils(ctx, phase, color, belly, fin, [214, 96], 27, 34);
    claw(ctx, 196, 116 + beat * 4, -0.1 - beat * 0.3, color);
    put(ctx, 240, 88 + beat * 3, 112, beast(name), beat * 0.05);
  });

/** A swimmer with a fish's tail, such as a mermaid or a king of the sea. */
export const merfolk = (face: Face, tail: string, fin: string, armed = false) =>
  grid((ctx, phase) => {
    const beat = Math.sin(phase * TURN);
    ctx.save();
    // The 7.2 is the offset that coils has at the tail end. Both must change together, or the
    // fluke falls out of step with the tail.
    ctx.translate(20, 128 + Math.sin(phase * TURN + 7.2) * 26);
    ctx.rotate(-beat * 0.35);
    ctx.fillStyle = linear(ctx, 0, -34, 0, 34, [light(fin, 0.5), fin, dark(fin, 0.3)]);
    ctx.strokeStyle = dark(fin, 0.55);
    ctx.lineWidth = 2;
    const fluke = new Path2D('M16 -4Q-14 -14 -18 -40Q18 -34 22 -6Q18 34 -18 40Q-14 14 16 4z');
    ctx.fill(fluke);
    ctx.stroke(fluke);
    ctx.restore();
    // Painted before the body and the bust, so these overlap the sword.
    if (armed) put(ctx, 268, 84, 176, sword('sky'), 0.28 + beat * 0.06);
    coils(ctx, phase, tail, light(tail, 0.55), fin, [206, 150], 25, 22);
    // The chest narrows down to the hips.
    clipped(ctx, new Path2D('M120 0H300V120Q272 128 234 168H188Q160 128 120 120z'), () => {
      // The bust covers 76 on each side of y = 92 and so ends at 168, where the clip ends too.
      // Only the portrait tilts with the beat; the clip stays still.
      put(ctx, 212, 92, 152, portrait(face), beat * 0.02);
    });
  });

/** Three heads on one neck. */
export const threeHeads = (name: BeastName = 'wolf', color = '#5a4a6e') =>
  grid((ctx, phase) => {
    const beat = Math.sin(phase * TURN);
    claw(ctx, 120, 134 - beat * 6, 0.2 + beat * 0.3, color);
    coils(ctx, phase, color, light(color, 0.4), '#ff7a2a', [196, 116], 40, 20);
    claw(ctx, 190, 144 + beat * 4, -0.1 - beat * 0.3, color);
    put(ctx, 148, 74 + beat * 4, 100, beast(name), -0.18);
    put(ctx, 250, 82 - beat * 4, 100, beast(name), 0.18);
    // The middle head is larger and comes last, so it overlaps its neighbours. It moves by the
    // cosine, a quarter turn apart from them, while those two move against each other.
    put(ctx, 200, 106 + Math.cos(phase * TURN) * 3, 124, beast(name));
  });

/** A head whose hair is made of snakes. */
export const snakeHair = (face: Face, color = '#3fae4a') =>
  grid((ctx, phase) => {
    for (let i = 0; i < 15; i++) {
      // The snakes fan out evenly over the top of the head: i = 7 points straight up, and the
      // outer ones at 0 and 14 dip about 22 degrees below the horizontal.
      const angle = -Math.PI * 1.12 + (i / 14) * Math.PI * 1.24;
      const path = new Path2D();
      let [x, y] = [150, 92];
      path.moveTo(x, y);
      for (let k = 1; k <= 10; k++) {
        // The term in k sends a wave along the snake, and i shifts it from one snake to the next
        // so that they do not sway as one.
        const bend = angle + Math.sin(phase * TURN + k * 0.75 + i) * 0.45;
        x += Math.cos(bend) * 9.4;
        y += Math.sin(bend) * 8.2;
        path.lineTo(x, y);
      }
      ctx.strokeStyle = dark(color, 0.6);
      ctx.lineWidth = 12;
      ctx.stroke(path);
      ctx.strokeStyle = i % 2 ? color : light(color, 0.22);
      ctx.lineWidth = 9;
      ctx.stroke(path);
      ctx.fillStyle = i % 2 ? color : light(color, 0.22);
      // After the loop x and y hold the end of the path, which is where the snake's head belongs.
      ctx.fill(circle(x, y, 7.4));
      ctx.fillStyle = '#ffe14a';
      ctx.fill(circle(x + 2, y - 2, 2.6));
      ctx.fillStyle = '#12081c';
      ctx.fill(circle(x + 2.4, y - 2, 1.2));
    }
    // The portrait goes over the common starting point of the snakes and hides it.
    put(ctx, 150, 118, 160, portrait(face));
    gleam(ctx, 128, 66, 14, 5, -0.2, 0.4);
  });

/** A giant octopus. */
export const kraken = (color = '#b0203a') =>
  grid((ctx, phase) => {
    // No save is needed here, since grid restores the context after painting. The shift of 30
    // centres a painting 240 wide on the grid of 300.
    ctx.translate(30, 0);
    octopus(color)(phase)(ctx, 240, 200);
  });

/**
 * Spread first in the faces below, so that later fields win: the medusa replaces the skin but
 * keeps the lips.
 */
const SEA_FACE = { skin: '#ffe0c8', lips: true } as const;

/**
 * The entries are functions waiting for a phase, not finished painters; their colours and faces
 * are fixed when the module loads.
 */
export const BOSSES = {
  dragon: seaDragon(),
  goldDragon: seaDragon('goldDragon', '#f0a818', '#fff2b0', '#e0302a'),
  mermaid: merfolk(
    { ...SEA_FACE, hair: '#c8321f', style: 'long', clothes: '#e0409a', hat: 'tiara' },
    '#12b5a5',
    '#7af0d8',
  ),
  seaKing: merfolk(
    { skin: '#f0c096', hair: '#dfe8f5', style: 'long', clothes: '#1f5fc8', hat: 'crown', beard: 'long' },
    '#2a62c8',
    '#ffc93a',
    true,
  ),
  cerberus: threeHeads(),
  medusa: snakeHair({ ...SEA_FACE, skin: '#c8e0a8', hair: '#2a6b34', style: 'bob', clothes: '#6a2bb0' }),
  kraken: kraken(),
};

export type BossName = keyof typeof BOSSES;
/**
 * Object.keys is typed as plain strings, hence the cast. The names come in the order written
 * above.
 */
export const BOSS_NAMES = Object.keys(BOSSES) as BossName[];
export const boss = (name: BossName, phase = 0): Draw => BOSSES[name](phase);
