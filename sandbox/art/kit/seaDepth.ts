import type { Draw } from '../frames.ts';
import { surface } from '../surface.ts';
import { clouds } from './noise.ts';

type Rgb = readonly [number, number, number];

export interface DepthLook {
  /** Water where the sun comes in, in the middle and far below. */
  sun: string;
  water: string;
  deep: string;
  rock: string;
  sand: string;
  seed: number;
  /** Where the sun stands, from the left (0) to the right (1). */
  sunAt?: number;
  /** Fire that glows in the cracks of the ground. */
  lava?: string;
}

const rgb = (color: string): Rgb => [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16)) as unknown as Rgb;
const clamp = (value: number): number => Math.max(0, Math.min(1, value));
const blend = (a: Rgb, b: Rgb, share: number): [number, number, number] => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
  a[2] + (b[2] - a[2]) * share,
];

/** Ridges from far to near: height of the foot, how high the sides rise, how rough, how much water lies before them. */
const RIDGES = [
  { foot: 0.7, rise: 0.42, rough: 2.2, fog: 0.8 },
  { foot: 0.78, rise: 0.4, rough: 3.4, fog: 0.58 },
  { foot: 0.86, rise: 0.36, rough: 5, fog: 0.32 },
] as const;

/** The open sea with light from above, rocks that get lost in the blue, and a sandy ground. */
export function seaDepth(look: DepthLook): Draw {
  return (ctx, w, h) => {
    // What is far away is soft: half as many pixels are enough.
    const [cw, ch] = [Math.ceil(w / 2), Math.ceil(h / 2)];
    const canvas = surface(cw, ch);
    const own = canvas.getContext('2d');
    const image = own.createImageData(cw, ch);
    const [sun, water, deep, rock, sand] = [look.sun, look.water, look.deep, look.rock, look.sand].map(rgb) as [
      Rgb,
      Rgb,
      Rgb,
      Rgb,
      Rgb,
    ];
    const lava = look.lava ? rgb(look.lava) : undefined;
    const aspect = w / h;
    const sunX = (look.sunAt ?? 0.5) * aspect;
    const s = look.seed * 7.3;
    const tops = RIDGES.map(({ foot, rise, rough }, i) =>
      Float32Array.from({ length: cw }, (_, px) => {
        const side = Math.abs(px / cw - 0.5) * 2;
        const n = clouds((px / cw) * rough * 2 + s + i * 13, i * 5 + s, 4);
        return foot - rise * (side ** 1.7 * 0.75 + (n - 0.42) * 0.6);
      }),
    );
    const ground = Float32Array.from({ length: cw }, (_, px) => 0.865 + (clouds((px / cw) * 3 + s, 3, 2) - 0.5) * 0.07);
    for (let py = 0; py < ch; py++) {
      const y = py / ch;
      for (let px = 0; px < cw; px++) {
        const x = (px / cw) * aspect;
        const away = Math.hypot((x - sunX) * 0.62, y + 0.12);
        let tone = blend(sun, water, clamp(away * 1.9 - 0.12));
        tone = blend(tone, deep, clamp(away * 1.15 - 0.35));
        const angle = (x - sunX) / (y + 0.42);
        const ray =
          clamp((clouds(angle * 5.5 + s, s, 3) - 0.42) * 3.4) * clamp(1.08 - y * 1.1) * clamp(1.5 - Math.abs(angle));
        let bright = 0;
        const layer = tops.findLastIndex((top) => y > top[px]!);
        const floor = y > ground[px]!;
        if (floor) {
          const near = (y - ground[px]!) / (1 - ground[px]!);
          const [u, v] = [((x - aspect / 2) / (0.5 + near)) * 4, 4.4 / (0.5 + near)];
          const ripple = clouds(u * 1.3 + s, v * 3.2 + u * 0.12, 3);
          const glint = clamp(1 - Math.abs(clouds(u * 1.1 + 40, v * 1.7 + 9, 2) - 0.5) * 13);
          tone = blend(sand, deep, 0.14 + 0.34 * Math.abs(px / cw - 0.5) + (ripple - 0.5) * 0.5);
          tone = blend(tone, water, clamp(0.5 - near * 1.6));
          bright = glint * 0.5;
        } else if (layer >= 0) {
          const { fog } = RIDGES[layer]!;
          const scale = 7 + layer * 3;
          const [u, v] = [x * scale + s + layer * 9, y * scale * 1.5];
          // A face that looks up to the sun is light, one that looks down is dark.
          const relief = clouds(u, v + 0.16, 4) - clouds(u + 0.05, v - 0.16, 4);
          const edge = clamp(1 - (y - tops[layer]![px]!) * 26) * 0.3;
          const lit = clamp(0.42 - relief * 2.6 + edge);
          tone = blend(blend(blend(deep, rock, 0.25), rock, lit * 1.4), blend(water, deep, 0.35 + y * 0.4), fog);
          if (lava && layer > 0) {
            const vein = Math.abs(clouds(u * 0.6 + 7, v * 0.6, 4) - 0.5) * clamp(2.4 - y * 1.6);
            const hot = clamp(clouds(u * 0.16, v * 0.16 + 4, 2) * 3.4 - 1.5) * (1.1 - fog);
            tone = blend(tone, lava, clamp(clamp(1 - vein * 34) + clamp(1 - vein * 7) * 0.4) * hot);
            bright = clamp(1 - vein * 70) * hot * 0.6;
          }
        }
        const dim = 1 - 0.34 * Math.hypot(px / cw - 0.5, (y - 0.45) * 0.8) ** 2 * 2.4;
        const light = ray * (floor ? 0.12 : 0.3 - layer * 0.04) + bright;
        const i = (py * cw + px) * 4;
        for (let c = 0; c < 3; c++) image.data[i + c] = (tone[c]! + (255 - tone[c]!) * light) * dim;
        image.data[i + 3] = 255;
      }
    }
    own.putImageData(image, 0, 0);
    ctx.imageSmoothingQuality = 'high';
    ctx.filter = 'blur(0.8px)';
    ctx.drawImage(canvas, -2, -2, w + 4, h + 4);
    ctx.filter = 'none';
  };
}
