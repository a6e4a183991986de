/*
 * Paints a stage curtain in three layers: the drapes, the golden ties, and last the valance, which
 * hides the top of the drapes. The cloth is computed pixel by pixel: `weave` asks a function for
 * the light and the distance inside the edge at each point, and `curtains` supplies one such
 * function for the drapes and one for the valance.
 */
import type { Ctx, Draw } from '../frames.ts';
import { surface } from '../surface.ts';
import { colorOf } from './color.ts';
import type { Color } from './color.ts';
import { GOLD, linear, lined, shadowed } from './paint.ts';
import { Path2D } from './shapes.ts';

/** How much light the cloth has at a point, and how far the point lies inside it, in pixels. */
type Weave = (x: number, y: number) => readonly [light: number, inside: number];

const SWAGS = 7;
/** Where the drapes are tied back, as a share of the height. */
const TIE = 0.62;

/** Velvet is darkest where it faces away, and bright along its folds. */
const velvet = (phase: number): number => 0.16 + 0.84 * (0.5 + 0.5 * Math.cos(phase * 2 * Math.PI)) ** 1.4;

/**
 * Needs a tone written as "#rrggbb", since it cuts out the channels by position. Points with no
 * distance inside stay transparent, and the first pixel inside fades in, which smooths the edge.
 * Light above 0.72 adds the same gloss to all channels, so highlights turn paler: at light 1 a
 * channel of 200 becomes 229.6.
 */
function weave(ctx: Ctx, w: number, h: number, tone: string, cloth: Weave): void {
  const canvas = surface(w, h);
  const own = canvas.getContext('2d');
  const image = own.getImageData(0, 0, canvas.width, canvas.height);
  const { data, width, height } = image;
  const color = [1, 3, 5].map((at) => parseInt(tone.slice(at, at + 2), 16));
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const [light, inside] = cloth(x + 0.5, y + 0.5);
      if (inside <= 0) continue;
      const p = (y * width + x) * 4;
      const gloss = 70 * Math.max(0, light - 0.72);
      for (let c = 0; c < 3; c++) data[p + c] = color[c]! * (0.1 + 0.95 * light) + gloss;
      data[p + 3] = 255 * Math.min(1, inside);
    }
  }
  own.putImageData(image, 0, 0);
  shadowed(ctx, 'rgba(0,0,0,0.6)', h * 0.02, h * 0.006, () => ctx.drawImage(canvas, 0, 0, w, h));
}

/** Heavy drapes on both sides, tied back, under a valance. */
export function curtains(color: Color = 'red', width = 0.13): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const reach = w * width;
    // Both branches give half of `reach` at the tie, so the edge has no jump there. With a reach
    // of 130 the drape is 130 wide at the top, 65 at the tie and 114.4 at the bottom.
    const edgeAt = (y: number): number => {
      const t = y / h;
      return t < TIE ? reach * (1 - 0.5 * (t / TIE) ** 2.4) : reach * (0.5 + 0.38 * ((t - TIE) / (1 - TIE)) ** 0.7);
    };
    weave(ctx, w, h, tone, (x, y) => {
      const out = Math.min(x, w - x);
      const edge = edgeAt(y);
      const t = y / h;
      const gathered = Math.exp(-(((t - TIE) / 0.09) ** 2));
      // As a share of the local width, the folds bunch together where the drape narrows.
      const share = out / edge;
      const fold = velvet(share * 5.5 + 0.3 * Math.sin(share * 9) + 0.14 * Math.sin(t * 7 + share * 4));
      return [fold * (0.82 - 0.35 * gathered) * Math.min(1, 0.35 + t * 2.2), edge - out];
    });
    const tie = edgeAt(TIE * h);
    for (const side of [0, 1]) {
      // Mirrors the band for the right side; negative shares lie outside the box and hide its
      // round outer end.
      const x = (share: number): number => (side ? w - share * tie : share * tie);
      const band = new Path2D(
        `M${x(-0.2)} ${h * (TIE - 0.02)}Q${x(0.5)} ${h * (TIE + 0.025)} ${x(0.98)} ${h * (TIE - 0.004)}`,
      );
      ctx.save();
      ctx.lineCap = 'round';
      ctx.lineWidth = h * 0.03;
      ctx.strokeStyle = linear(ctx, 0, h * (TIE - 0.025), 0, h * (TIE + 0.025), GOLD);
      shadowed(ctx, 'rgba(0,0,0,0.7)', h * 0.012, h * 0.006, () => ctx.stroke(band));
      ctx.restore();
    }
    const pitch = w / SWAGS;
    // The hem hangs from 0.035 h between swags to 0.097 h in their middle, which must stay below
    // the 0.11 h given to `weave`.
    const hem = (x: number): number => h * (0.035 + 0.062 * Math.sin(((x % pitch) / pitch) * Math.PI) ** 0.8);
    weave(ctx, w, h * 0.11, tone, (x, y) => {
      const share = (x % pitch) / pitch;
      const depth = y / hem(x);
      const crease = 1 - 0.55 * Math.exp(-((Math.min(share, 1 - share) / 0.05) ** 2));
      return [velvet(depth * 2.6 - 0.35) * crease * (0.62 + 0.3 * depth), hem(x) - y];
    });
    const line = new Path2D();
    for (let x = 0; x <= w; x += 2) line.lineTo(x, hem(x));
    lined(ctx, line, linear(ctx, 0, h * 0.03, 0, h * 0.1, GOLD), Math.max(1.5, h * 0.008));
  };
}
