/*
 * Draws a single coin at some point of its spin, a heap of them, and a stack seen from the side.
 * The spin is faked in the plane: the face is squeezed sideways and its thickness appears as a row
 * of ovals behind it. The heap repeats one unturned coin with seeded scatter, from the top row to
 * the front one. The stack uses simpler ovals and walls of its own and takes no look.
 */
import type { Draw } from '../frames.ts';
import { clear, dark, light } from './color.ts';
import { reused } from './combine.ts';
import { glyphShape } from './glyphs.ts';
import type { GlyphName } from './glyphs.ts';
import { chance } from './noise.ts';
import { clipped, filled, gleam, GOLD, linear, lined, moved, radial, SILVER } from './paint.ts';
import type { Stops } from './paint.ts';
import { circle, oval } from './shapes.ts';

export interface CoinLook {
  metal?: Stops;
  /** Colours of the field inside the rim: light, body, shade. */
  face?: readonly [string, string, string];
  /** The stamp in the middle. */
  stamp?: GlyphName;
}

export const SILVER_COIN: CoinLook = { metal: SILVER, face: ['#f4f7ff', '#b9c3dc', '#7b86a6'] };

/** A struck coin; `turn` runs from 0 to 1 for one whole spin around its upright axis. */
export function coin(turn = 0, look: CoinLook = {}): Draw {
  return (ctx, w, h) => {
    const metal = look.metal ?? GOLD;
    const [pale, body, shade] = look.face ?? ['#ffe896', '#f7b62c', '#c77708'];
    const r = Math.min(w, h) / 2 - Math.max(1, Math.min(w, h) * 0.03);
    const angle = turn * Math.PI * 2;
    const narrow = Math.cos(angle);
    // Edge-on, the width would fall to 0 and the coin vanish, so a sliver of 0.04 stays. The
    // absolute value keeps the stamp from appearing mirrored on the back.
    const scale = Math.max(0.04, Math.abs(narrow));
    // Sideways offset of the thickness: about 0.11 of the radius at turn 0.125 and the same to the
    // other side at 0.375. `narrow || 1` keeps a cosine of exactly 0 from wiping it out.
    const edge = Math.sin(angle) * r * 0.16 * Math.sign(narrow || 1);
    ctx.save();
    ctx.translate(w / 2, h / 2);
    // The milled edge shows on the side that turns away.
    ctx.fillStyle = linear(ctx, 0, -r, 0, r, [dark(shade, 0.3), body, dark(shade, 0.4), shade, dark(shade, 0.45)]);
    // Five ovals step from `edge` over 0 to `-edge`, where the face is put next, so that rim and
    // face join without a gap.
    for (let i = 0; i <= 4; i++) ctx.fill(oval(edge * (1 - i / 2), 0, r * scale, r));
    ctx.translate(-edge, 0);
    ctx.scale(scale, 1);
    filled(ctx, circle(0, 0, r), linear(ctx, -r * 0.6, -r, r * 0.6, r, metal));
    filled(ctx, circle(0, 0, r * 0.8), radial(ctx, 0, 0, 0, r * 0.82, [pale, [0.6, body], shade], -r * 0.25, -r * 0.3));
    lined(ctx, circle(0, 0, r * 0.8), 'rgba(120,60,0,0.75)', r * 0.05);
    lined(ctx, circle(0, r * 0.02, r * 0.755), 'rgba(255,250,210,0.8)', r * 0.035);
    const size = r * 1.02;
    // Stamped twice, dark and then bright a little lower; the dark strip left above reads as a
    // shadow and makes the stamp look sunk in.
    moved(ctx, [-size / 2, -size / 2], () => {
      glyphShape(look.stamp ?? 'crown', [dark(shade, 0.4)])(ctx, size, size);
      ctx.translate(0, size * 0.045);
      glyphShape(look.stamp ?? 'crown', [light(pale, 0.65), light(body, 0.25)])(ctx, size, size);
    });
    gleam(ctx, -r * 0.38, -r * 0.55, r * 0.36, r * 0.13, -0.5, 0.9);
    clipped(ctx, circle(0, 0, r), () => {
      ctx.fillStyle = linear(ctx, -r, -r, r, r, [
        clear('#ffffff', 0),
        [0.42, clear('#ffffff', 0)],
        [0.5, clear('#ffffff', 0.4)],
        [0.58, clear('#ffffff', 0)],
        clear('#ffffff', 0),
      ]);
      ctx.fillRect(-r, -r, r * 2, r * 2);
    });
    ctx.restore();
  };
}

/** A heap of coins, wide at the ground. */
export function coinPile(seed = 1, look: CoinLook = {}): Draw {
  return (ctx, w, h) => {
    const random = chance(seed);
    const one = reused(coin(0, look));
    const size = Math.min(w, h) * 0.34;
    // A square of 100 has coins of 34 and gets 6 rows; very flat areas still get 2.
    const rows = Math.max(2, Math.round(h / (size * 0.42)) - 1);
    for (let row = 0; row < rows; row++) {
      // From the top of the heap down, each row in front of the last.
      const share = (row + 1) / rows;
      // The sine widens the heap quickly at first and slowly near the ground. On that same square
      // the top row holds 2 coins and the lowest 5.
      const width = (w - size) * Math.sin((share * Math.PI) / 2) ** 1.1;
      const count = Math.max(1, Math.round(width / (size * 0.55)) + 1);
      for (let i = 0; i < count; i++) {
        // A row of one coin sits in the middle; the division would otherwise be 0 by 0.
        const across = count === 1 ? 0 : i / (count - 1) - 0.5;
        const x = w / 2 + across * width + (random() - 0.5) * size * 0.2;
        const y = size * 0.5 + share * (h - size) + Math.abs(across) * size * 0.25 + (random() - 0.5) * size * 0.15;
        // The limit keeps the scatter and the drooping ends of the lowest row from sinking below
        // the ground.
        moved(ctx, [x, Math.min(y, h - size * 0.46), (random() - 0.5) * 1.2, 1, 0.55 + random() * 0.4], () => {
          filled(ctx, circle(0, size * 0.06, size * 0.5), 'rgba(50,18,0,0.4)');
          ctx.translate(-size / 2, -size / 2);
          one(ctx, size, size);
        });
      }
    }
  };
}

/** Coins lying on each other, seen from the side. */
export function coinStack(count: number): Draw {
  return (ctx, w, h) => {
    const rx = w * 0.46;
    const ry = rx * 0.3;
    // Few coins keep a thickness of 16% of the height; many share what the two half ovals leave.
    // At 100 by 100, three coins are 16 thick and ten are 7.24.
    const thick = Math.min(h * 0.16, (h - 2 * ry) / count);
    for (let i = 0; i < count; i++) {
      const y = h - ry - 1 - i * thick;
      // The sway depends on the index alone, so a stack looks the same each time. With 0.46 for
      // the radius and at most 0.025 for the sway, coins stay within the width.
      const x = w / 2 + Math.sin(i * 2.3) * w * 0.025;
      ctx.fillStyle = linear(ctx, x - rx, 0, x + rx, 0, ['#8f4d05', '#ffd75e', '#fff3b8', '#e09413', '#7a3d02']);
      ctx.fill(oval(x, y, rx, ry));
      // The rectangle joins the lower oval to the upper one as the coin's wall; the top is painted
      // afterwards to cover its straight upper edge.
      ctx.fillRect(x - rx, y - thick, rx * 2, thick);
      ctx.fillStyle = linear(ctx, x - rx, y - ry, x + rx, y, ['#fff0a8', '#f8bd35', '#d98c12']);
      ctx.fill(oval(x, y - thick, rx, ry));
      lined(ctx, oval(x, y - thick, rx * 0.78, ry * 0.74), 'rgba(120,60,0,0.6)', 1);
    }
  };
}
