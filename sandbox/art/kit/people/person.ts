import type { Ctx, Draw } from '../../frames.ts';
import { clear, dark, light } from '../color.ts';
import { lay, square } from '../combine.ts';
import { filled, linear, radial } from '../paint.ts';
import { circle, oval, rect } from '../shapes.ts';
import { still } from '../still.ts';
import { beard } from './beards.ts';
import type { BeardStyle } from './beards.ts';
import { clay, METAL } from './clay.ts';
import { clothing, neck } from './clothes.ts';
import type { Cut } from './clothes.ts';
import { face } from './face.ts';
import type { FaceLook, Mood } from './face.ts';
import { hairBehind, hairInFront } from './hair.ts';
import type { HairStyle } from './hair.ts';
import { headwear } from './hats.ts';
import type { Hat } from './hats.ts';
import { strand } from './solids.ts';
import type { Knot } from './solids.ts';

export interface Person extends Omit<FaceLook, 'beard'> {
  style: HairStyle;
  clothes: string;
  cut?: Cut;
  beard?: BeardStyle;
  glasses?: 'round' | 'dark';
  hat?: Hat;
  mood?: Mood;
  /** Without one the head stands free, as a symbol. */
  backdrop?: string;
}

const EYES = [91, 149] as const;

function spectacles(kind: 'round' | 'dark'): (ctx: Ctx) => void {
  const isDark = kind === 'dark';
  const [rx, ry] = isDark ? [25, 19] : [22, 22];
  const ring = (x: number): Knot[] =>
    Array.from({ length: 13 }, (_, i) => {
      const angle = (i / 6) * Math.PI;
      return [x + Math.cos(angle) * rx, 139 + Math.sin(angle) * ry, 0, 2.4];
    });
  const frame = clay(
    METAL,
    [...EYES.map((x) => strand(ring(x))), strand('113 137 0 2.2, 120 133 0 2.2, 127 137 0 2.2')],
    isDark ? '#3a3644' : '#e0a030',
  );
  return (ctx) => {
    for (const x of EYES) {
      ctx.fillStyle = isDark ? linear(ctx, 0, 120, 0, 158, ['#12101c', '#3c4058']) : clear('#ffffff', 0.12);
      ctx.fill(isDark ? oval(x, 139, rx, ry) : circle(x, 139, rx));
      filled(ctx, `M${x - 12} 126L${x - 2} 124L${x - 10} 150L${x - 16} 144z`, clear('#ffffff', isDark ? 0.28 : 0.2));
    }
    frame(ctx);
  };
}

/** Paints with a soft shadow, away from the lamp, on what is already there. */
export function over(ctx: Ctx, paint: (ctx: Ctx) => void, reach = 4): void {
  const { a, b } = ctx.getTransform();
  const scale = Math.hypot(a, b);
  ctx.save();
  ctx.globalCompositeOperation = 'source-atop';
  ctx.shadowColor = 'rgba(30,5,10,0.55)';
  ctx.shadowBlur = reach * 1.8 * scale;
  ctx.shadowOffsetX = reach * 0.6 * scale;
  ctx.shadowOffsetY = reach * scale;
  paint(ctx);
  ctx.restore();
  ctx.save();
  paint(ctx);
  ctx.restore();
}

/** Parts one over the other, on a grid of this size whose origin lies at (x, y). They are painted once for each size. */
export function modelled(grid: number, parts: readonly ((ctx: Ctx) => void)[], reach: number, x = 0, y = 0): Draw {
  const picture = still((ctx, size) => {
    ctx.scale(size / grid, size / grid);
    ctx.translate(x, y);
    ctx.lineJoin = ctx.lineCap = 'round';
    for (const paint of parts) over(ctx, paint, reach);
  });
  return square((ctx, size) => lay(ctx, picture(ctx, size, size)));
}

/** A head without its neck, on the grid of a face. */
export function head(ctx: Ctx, person: Person): void {
  const { hair, style, clothes, glasses, hat, mood = 'smile' } = person;
  over(ctx, face({ ...person, beard: person.beard && beard(person.beard, hair) }, mood), 6);
  over(ctx, hairInFront(style, hair));
  if (glasses) spectacles(glasses)(ctx);
  if (hat) over(ctx, headwear(hat, clothes));
}

/** On the grid of a face. What covers the shoulders may be another body than the clothes of a portrait. */
export function headAndShoulders(ctx: Ctx, person: Person, body?: (ctx: Ctx) => void): void {
  const { skin, hair, style, clothes, cut = 'shirt' } = person;
  hairBehind(style, hair)(ctx);
  neck(skin, cut)(ctx);
  over(ctx, body ?? clothing(clothes, cut));
  head(ctx, person);
}

/** The parts of the face's grid that portraits show: with room for a hat, or closer. */
const [WITH_HAT, CLOSE] = [
  { size: 250, left: -5, top: 4 },
  { size: 224, left: 8, top: 28 },
] as const;
const TALL: readonly HairStyle[] = ['bun', 'spiky'];

/** Head and shoulders, for square, round and framed pictures alike. */
export function portrait(person: Person): Draw {
  const { backdrop, hat, style } = person;
  const view = hat || TALL.includes(style) ? WITH_HAT : CLOSE;
  const figure = still((ctx, size) => {
    ctx.scale(size / view.size, size / view.size);
    ctx.translate(-view.left, -view.top);
    headAndShoulders(ctx, person);
    if (backdrop) return;
    // Shoulders that end in the open fade away.
    const end = view.top + view.size;
    ctx.globalCompositeOperation = 'destination-out';
    filled(ctx, rect(-200, end - 26, 640, 60), linear(ctx, 0, end - 26, 0, end, ['rgba(0,0,0,0)', '#000000']));
  });
  return (ctx, w, h) => {
    if (backdrop) {
      const tones = [light(backdrop, 0.5), backdrop, dark(backdrop, 0.5)];
      filled(ctx, rect(0, 0, w, h), radial(ctx, w * 0.5, h * 0.5, 0, w * 0.85, tones, w * 0.3, h * 0.2));
    }
    const size = backdrop ? Math.max(w, h) : Math.min(w, h);
    lay(ctx, figure(ctx, size, size), (w - size) / 2, (h - size) / 2);
  };
}
