/*
 * Paints fire as a field of heat and opacity instead of outlines. A function called per pixel
 * fills a two-number buffer, and glowing2d turns that into colours on a surface of its own before
 * drawing it onto the caller's context. The explosion and the standing blaze differ in the
 * function they pass; the explosion then adds flash, streaks and ring as light on top. Phase and
 * seed are fixed when a Draw is built, so an animation needs one Draw per step.
 */
import type { Ctx, Draw } from '../frames.ts';
import { surface } from '../surface.ts';
import { clear, light, parts } from './color.ts';
import { lay } from './combine.ts';
import { chance, clouds } from './noise.ts';
import { linear, radial } from './paint.ts';
import { circle } from './shapes.ts';
import { still } from './still.ts';

/** Colours of a fire from its hottest point to its smoke. */
const HEATS = {
  fire: ['#ffffeb', '#ffe25a', '#ff8c14', '#c8280a', '#461a1e'],
  ice: ['#ffffff', '#c8f6ff', '#5acdff', '#2878f0', '#143282'],
  magic: ['#ffffff', '#ffc8fa', '#f05ae6', '#8228dc', '#32146e'],
  poison: ['#ffffe1', '#e1ff6e', '#78dc28', '#1e8c32', '#0e3c28'],
  thunder: ['#ffffff', '#fffaaa', '#ffcd32', '#5a6eff', '#282882'],
  blood: ['#fff5dc', '#ff9650', '#f0321e', '#8c0a1e', '#32081a'],
};

export type Heat = keyof typeof HEATS;

export const heatColor = (heat: Heat): string => HEATS[heat][2]!;

/** Paints pixel by pixel; `at` gives heat (1 is the hottest) and opacity for a place from -1 to 1. */
export function glowing2d(
  ctx: Ctx,
  w: number,
  h: number,
  heat: Heat,
  at: (x: number, y: number, out: Float32Array) => void,
): void {
  // Large fires are soft: half as many pixels are enough.
  const fine = w * h > 50_000 ? 0.5 : 1;
  const canvas = surface(w * fine, h * fine);
  const own = canvas.getContext('2d');
  const image = own.createImageData(canvas.width, canvas.height);
  const tones = HEATS[heat].map(parts);
  // One buffer serves the whole picture, so `at` must write the opacity on each call or the last
  // pixel's value stays. Heat may be left stale where the opacity is 0, because such pixels are
  // skipped.
  const out = new Float32Array(2);
  for (let y = 0; y < canvas.height; y++) {
    for (let x = 0; x < canvas.width; x++) {
      at(((x + 0.5) / canvas.width) * 2 - 1, ((y + 0.5) / canvas.height) * 2 - 1, out);
      if (out[1]! <= 0.004) continue;
      // Heat 0.6 gives place 1.6: tone 1 with a share of 0.6 of tone 2. The cap of 3.999 keeps
      // `step + 1` inside the five tones.
      const place = Math.max(0, Math.min(3.999, (1 - out[0]!) * 4));
      const step = Math.floor(place);
      const [one, two, share] = [tones[step]!, tones[step + 1]!, place - step];
      const i = (y * canvas.width + x) * 4;
      for (let c = 0; c < 3; c++) image.data[i + c] = one[c]! + (two[c]! - one[c]!) * share;
      image.data[i + 3] = Math.min(1, out[1]!) * 255;
    }
  }
  // putImageData ignores transform, alpha and blending, so the pixels take the detour over their
  // own surface; drawImage then obeys the state of `ctx` and stretches the half-size version.
  own.putImageData(image, 0, 0);
  ctx.drawImage(canvas, 0, 0, w, h);
}

/**
 * Eases from 0 to 1 with flat ends. `from` may be the larger one, which turns the curve round:
 * smooth(1, 0.86, r) is 1 up to r = 0.86, 0.5 at 0.93 and 0 from 1 on. Equal ends would divide by
 * zero.
 */
const smooth = (from: number, to: number, value: number): number => {
  const share = Math.max(0, Math.min(1, (value - from) / (to - from)));
  return share * share * (3 - 2 * share);
};

/** Streaks that fly out from the middle. */
function streaks(ctx: Ctx, w: number, h: number, phase: number, color: string, count: number, seed: number): void {
  const random = chance(seed);
  const r = Math.min(w, h) / 2;
  // Fast at first, then slowing: at phase 0.5 the streaks have covered about 0.81 of their way. A
  // phase above 1 would raise a negative number to a broken power and give NaN.
  const out = 1 - (1 - phase) ** 2.4;
  const left = (1 - phase) ** 0.8;
  ctx.lineCap = 'round';
  for (let i = 0; i < count; i++) {
    const angle = (i / count) * Math.PI * 2 + random() * 0.4;
    const far = r * Math.min(0.97, out * (0.75 + random() * 0.35));
    // The tail starts at 45% of the tip's distance and ends at 90%, so streaks shorten as they
    // fly.
    const near = far * (0.45 + phase * 0.45);
    const [c, s] = [Math.cos(angle), Math.sin(angle)];
    const [x0, y0, x1, y1] = [w / 2 + c * near, h / 2 + s * near, w / 2 + c * far, h / 2 + s * far];
    ctx.strokeStyle = linear(ctx, x0, y0, x1, y1, [clear(color, 0), clear(light(color, 0.6), left)]);
    ctx.lineWidth = Math.max(1, r * (0.018 + random() * 0.022) * (0.4 + left));
    ctx.beginPath();
    ctx.moveTo(x0, y0);
    ctx.lineTo(x1, y1);
    ctx.stroke();
  }
}

/** An explosion of rolling fire with a shock wave and sparks; `phase` runs from 0 to 1. */
export function burst(phase: number, heat: Heat = 'fire', seed = 1): Draw {
  return (ctx, w, h) => {
    const tone = heatColor(heat);
    const front = 0.3 + 0.62 * (1 - (1 - phase) ** 2.6);
    const cooled = phase * 0.95;
    const gone = smooth(0.55, 1, phase);
    const drift = phase * 0.8;
    glowing2d(ctx, w, h, heat, (x, y, out) => {
      const r = Math.hypot(x, y);
      if (r > 1) {
        out[1] = 0;
        return;
      }
      const n = clouds(x * 3 * (1 - phase * 0.35) + seed * 9 + 20, y * 3 * (1 - phase * 0.35) + 30 + drift, 4);
      // Depth behind the fire front, which is 0 at the front where the noise is 0.5; other noise
      // values push the edge in or out and make it ragged.
      const deep = (front - r) * 3 + (n - 0.5) * 2;
      const inner = Math.min(0.95 + (n - 0.5) * 2.4 - r * 0.3, 0.15 + deep * 0.8);
      out[0] = inner - cooled * 0.62;
      // Soft edge, fade towards the unit circle, and late thinning. `gone` eats places with low
      // noise first, so the cloud tears into holes before it fades.
      out[1] = smooth(0, 0.35, deep - gone * 2.4 * (1.1 - n)) * smooth(1, 0.86, r) * (1 - gone * 0.5);
    });
    ctx.globalCompositeOperation = 'lighter';
    // The flash is over at phase 0.3125, well before the ring, which lasts until 0.75.
    const flash = Math.max(0, 1 - phase * 3.2) * 0.85;
    const r = Math.min(w, h) / 2;
    if (flash > 0) {
      ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, r, [
        clear('#ffffff', flash),
        [0.3, clear(light(tone, 0.4), flash * 0.5)],
        clear(tone, 0),
      ]);
      ctx.fill(circle(w / 2, h / 2, r));
    }
    streaks(ctx, w, h, phase, tone, 18, seed);
    const wave = smooth(0, 0.75, phase);
    if (wave < 1) {
      ctx.strokeStyle = clear(light(tone, 0.6), (1 - wave) * 0.9);
      ctx.lineWidth = r * 0.09 * (1 - wave) + 1;
      ctx.stroke(circle(w / 2, h / 2, r * (0.25 + wave * 0.68)));
    }
    ctx.globalCompositeOperation = 'source-over';
  };
}

/** Fire that burns upwards from the lower edge; `phase` runs round from 0 to 1. */
export function blaze(phase: number, heat: Heat = 'fire', seed = 1): Draw {
  return (ctx, w, h) =>
    glowing2d(ctx, w, h, heat, (x, y, out) => {
      const up = (1 - y) / 2;
      // Two layers of noise cross-fade, so that the animation loops.
      const stream = (shift: number): number =>
        clouds(x * 2.4 + seed * 7 + shift * 11, y * 1.8 + 10 + ((phase + shift) % 1) * 3.4, 3);
      // Each layer jumps back when its shifted phase wraps, and its weight is 0 just then:
      // stream(0) at phase 0 and stream(0.5) at phase 0.5.
      const share = Math.abs(phase * 2 - 1);
      const n = stream(0) * (1 - share) + stream(0.5) * share;
      const wide = 0.62 * (1 - up) ** 0.7 * smooth(0, 0.14, up + 0.05);
      // The sideways sway is multiplied by the height, so the flames lick at the top while their
      // foot stays in place.
      const deep = (wide - Math.abs(x + (n - 0.5) * 0.7 * up)) * 2.4 + (n - 0.5) * 1.5 * (0.3 + up);
      out[0] = Math.min(1, deep * 0.62 + 0.3 - up * 0.35 + (n - 0.5) * 0.7);
      out[1] = smooth(0, 0.35, deep) * smooth(1, 0.75, up);
    });
}

const FLAMES = 8;

/** The same fire for figures that burn: painted in a few steps, which all their pictures share. */
export function burning(heat: Heat = 'fire', seed = 1): (phase: number) => Draw {
  const steps = Array.from({ length: FLAMES }, (_, i) => still(blaze(i / FLAMES, heat, seed), 0.5));
  return (phase) => (ctx, w, h) => {
    // Taking off the whole part lets phases run on or go negative: 2.3 gives step 2, and -0.25
    // counts as 0.75 and gives step 6.
    const step = Math.floor((phase - Math.floor(phase)) * FLAMES);
    lay(ctx, steps[step]!(ctx, w, h));
  };
}
