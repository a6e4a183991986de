import type { Ctx, Draw } from '../frames.ts';
import { clear, dark, light } from './color.ts';
import { chance, circle, linear, oval, Path2D, radial } from './paint.ts';

import type { Hat } from './hats.ts';
import { hatBehind, headwear } from './hats.ts';

export interface Face {
  skin: string;
  hair: string;
  style: 'short' | 'spiky' | 'long' | 'bun' | 'curls' | 'bald' | 'bob';
  clothes: string;
  /** Without one the head stands free, as a symbol. */
  backdrop?: string;
  beard?: boolean | 'long';
  glasses?: 'round' | 'dark';
  hat?: Hat;
  lips?: boolean;
}

const SKINS = ['#ffdcbf', '#f4c196', '#dfa06c', '#b97845', '#8a5330'];
const HAIRS = ['#241712', '#4a2a18', '#1b1b2b', '#8a4a1c', '#c98a2a', '#6b2030'];
const CLOTHES = ['#d8263f', '#2f6fe0', '#2fa35a', '#8a3be0', '#f08c00', '#14a0a8', '#e0409a'];
const BACKDROPS = ['#ff9a3c', '#4b8bf5', '#a45cf0', '#2fc08a', '#f25c8a', '#f5c542'];

function hairBehind(ctx: Ctx, face: Face): void {
  ctx.fillStyle = linear(ctx, 0, 10, 0, 90, [light(face.hair, 0.12), dark(face.hair, 0.35)]);
  if (face.style === 'long')
    ctx.fill(new Path2D('M50 14C76 14 80 38 79 58Q80 78 86 86H14Q20 78 21 58C20 38 24 14 50 14z'));
  if (face.style === 'bob')
    ctx.fill(new Path2D('M50 14C78 14 80 40 78 66Q70 74 64 70H36Q30 74 22 66C20 40 22 14 50 14z'));
  if (face.style === 'bun') ctx.fill(circle(50, 14, 11));
  if (face.style === 'curls')
    for (let i = 0; i < 13; i++)
      ctx.fill(
        circle(
          50 + Math.cos((i / 12) * Math.PI + Math.PI) * 27,
          40 + Math.sin((i / 12) * Math.PI + Math.PI) * 24 + (i % 12 === 0 ? 14 : 0),
          9,
        ),
      );
}

function hairInFront(ctx: Ctx, face: Face): void {
  ctx.fillStyle = linear(ctx, 0, 10, 0, 46, [light(face.hair, 0.3), face.hair]);
  const fringe = {
    short: 'M26 44C20 16 38 12 52 12C74 12 80 26 74 44Q72 32 62 28Q44 34 32 30Q28 36 26 44z',
    spiky:
      'M25 44L20 26L30 27L29 13L41 20L49 7L57 18L69 10L69 24L80 24L74 44Q70 32 60 30L52 34L45 29L36 33Q28 36 25 44z',
    long: 'M26 50C20 18 38 12 50 12C64 12 80 20 74 50Q72 32 54 25Q40 34 31 36Q28 42 26 50z',
    bob: 'M26 46C20 16 36 12 50 12C66 12 80 18 74 46L72 36H28z',
    bun: 'M27 42C24 20 38 16 50 16C62 16 76 20 73 42Q68 28 50 25Q32 28 27 42z',
    curls: 'M27 42C24 18 40 14 50 14C62 14 76 18 73 42Q68 30 58 29Q50 33 44 29Q32 30 27 42z',
    bald: 'M0 0z',
  }[face.style];
  ctx.fill(new Path2D(fringe));
}

function backdrop(ctx: Ctx, color: string): void {
  ctx.fillStyle = radial(ctx, 50, 40, 0, 76, [light(color, 0.55), color, dark(color, 0.45)]);
  ctx.fillRect(0, 0, 100, 100);
  ctx.fillStyle = clear('#ffffff', 0.13);
  for (let i = 0; i < 10; i++) {
    ctx.beginPath();
    ctx.moveTo(50, 45);
    ctx.arc(50, 45, 90, (i / 10) * Math.PI * 2, (i / 10) * Math.PI * 2 + 0.3);
    ctx.fill();
  }
}

/** A player's portrait: head and shoulders on a bright ground, for square, round and framed avatars alike. */
export function portrait(face: Face): Draw {
  return (ctx, w, h) => {
    const size = face.backdrop ? Math.max(w, h) : Math.min(w, h);
    ctx.save();
    ctx.translate((w - size) / 2, (h - size) / 2);
    ctx.scale(size / 100, size / 100);
    if (face.backdrop) backdrop(ctx, face.backdrop);
    // The face a little lower, so that hats fit.
    ctx.translate(0, 6);
    if (face.hat) hatBehind(ctx, face.hat, face.clothes);
    hairBehind(ctx, face);
    ctx.fillStyle = linear(ctx, 0, 68, 0, 100, [light(face.clothes, 0.25), dark(face.clothes, 0.35)]);
    ctx.fill(new Path2D('M6 100Q8 76 34 72H66Q92 76 94 100z'));
    ctx.fillStyle = dark(face.skin, 0.22);
    ctx.fill(new Path2D('M41 62H59V74Q50 82 41 74z'));
    ctx.fillStyle = clear('#ffffff', 0.85);
    ctx.fill(new Path2D('M38 71L50 84L42 90L33 74zM62 71L50 84L58 90L67 74z'));
    ctx.fillStyle = dark(face.skin, 0.1);
    ctx.fill(oval(26, 47, 4.5, 6.5));
    ctx.fill(oval(74, 47, 4.5, 6.5));
    ctx.fillStyle = radial(ctx, 50, 46, 0, 34, [light(face.skin, 0.3), face.skin, dark(face.skin, 0.16)], 44, 36);
    ctx.fill(new Path2D('M27 40C27 20 38 16 50 16C62 16 73 20 73 40C73 58 64 72 50 72C36 72 27 58 27 40z'));
    ctx.fillStyle = clear('#f2556b', 0.28);
    ctx.fill(circle(34, 54, 5));
    ctx.fill(circle(66, 54, 5));
    for (const x of [39.5, 60.5]) {
      ctx.fillStyle = '#ffffff';
      ctx.fill(oval(x, 45.5, 5.2, 5.8));
      ctx.fillStyle = '#2a1a2e';
      ctx.fill(circle(x, 46, 3.5));
      ctx.fillStyle = '#ffffff';
      ctx.fill(circle(x - 1.2, 44.4, 1.3));
      ctx.strokeStyle = dark(face.hair, 0.2);
      ctx.lineWidth = 2.3;
      ctx.lineCap = 'round';
      ctx.beginPath();
      const turn = x < 50 ? 1 : -1;
      ctx.moveTo(x - 5.5, 37.5 + turn * 0.7);
      ctx.quadraticCurveTo(x, 34.4, x + 5.5, 37.5 - turn * 0.7);
      ctx.stroke();
    }
    ctx.strokeStyle = dark(face.skin, 0.35);
    ctx.lineWidth = 1.6;
    ctx.stroke(new Path2D('M48.500 51Q50 54.500 52.500 53'));
    if (face.beard) {
      ctx.fillStyle = linear(ctx, 0, 54, 0, 76, [light(face.hair, 0.1), dark(face.hair, 0.2)]);
      ctx.fill(new Path2D('M28 48Q34 58 42 57Q50 54 58 57Q66 58 72 48C72 66 62 77 50 77C38 77 28 66 28 48z'));
    }
    if (face.beard === 'long') {
      ctx.fillStyle = linear(ctx, 0, 58, 0, 100, [light(face.hair, 0.35), dark(face.hair, 0.25)]);
      ctx.fill(new Path2D('M34 62Q50 70 66 62Q66 84 50 102Q34 84 34 62z'));
    }
    ctx.fillStyle = face.lips ? '#d8263f' : '#a8323f';
    ctx.fill(new Path2D('M41 60Q50 63 59 60Q56 68.500 50 68.500Q44 68.500 41 60z'));
    ctx.fillStyle = '#ffffff';
    ctx.fill(new Path2D('M43 61Q50 63.500 57 61Q55 64.500 50 64.500Q45 64.500 43 61z'));
    hairInFront(ctx, face);
    if (face.glasses) {
      ctx.strokeStyle = face.glasses === 'dark' ? '#0d0b16' : '#c98a1a';
      ctx.lineWidth = 2;
      for (const x of [39, 61]) {
        const lens = face.glasses === 'dark' ? oval(x, 46, 9.5, 7.5) : circle(x, 46, 8.2);
        ctx.fillStyle =
          face.glasses === 'dark' ? linear(ctx, 0, 39, 0, 54, ['#5a5f86', '#12111f']) : clear('#ffffff', 0.16);
        ctx.fill(lens);
        ctx.stroke(lens);
      }
      ctx.stroke(new Path2D('M47 45Q50 43 53 45'));
    }
    if (face.hat) headwear(ctx, face.hat, face.clothes);
    ctx.restore();
  };
}

/** Someone different for every number. */
function anyFace(seed: number): Face {
  const random = chance(seed * 7 + 3);
  const pick = <T>(list: readonly T[]): T => list[Math.floor(random() * list.length)]!;
  const woman = seed % 2 === 1;
  const hat = random() > 0.62 ? pick(['crown', 'cap', 'cowboy', 'conical', 'topHat'] as const) : undefined;
  const glasses = random() > 0.72 ? pick(['round', 'dark'] as const) : undefined;
  return {
    skin: pick(SKINS),
    hair: pick(HAIRS),
    style: woman ? pick(['long', 'bob', 'bun', 'curls'] as const) : pick(['short', 'spiky', 'short', 'bald'] as const),
    clothes: pick(CLOTHES),
    backdrop: BACKDROPS[seed % BACKDROPS.length]!,
    lips: woman,
    beard: !woman && random() > 0.65,
    ...(hat ? { hat } : {}),
    ...(glasses ? { glasses } : {}),
  };
}

export const avatar = (seed: number): Draw => portrait(anyFace(seed));
