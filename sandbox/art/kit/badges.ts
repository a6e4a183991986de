/*
 * Builds painters for award marks and language flags. Each exported function takes its settings,
 * such as a colour, level, place or language code, and returns a Draw that paints only when it is
 * called with a context and a box of w by h. Depth comes from paint order: a shadowed base first,
 * then the face, the outline and the gloss. The VIP emblem reuses the shield and adds parts as the
 * level rises, and it shares one ordered list of metals with the medal.
 */
import type { Draw } from '../frames.ts';
import { clear, colorOf, dark, light } from './color.ts';
import type { Color } from './color.ts';
import { inset, layers, nothing, square, within } from './combine.ts';
import { glyphShape } from './glyphs.ts';
import { BRONZE, clipped, filled, gleam, GOLD, linear, lined, moved, radial, shadowed, SILVER } from './paint.ts';
import type { Stops } from './paint.ts';
import { laurel, wings } from './ribbons.ts';
import { circle, Path2D, polygon, rect, rounded, star } from './shapes.ts';
import { GOLD_TEXT, text } from './text.ts';

/**
 * The order from bronze to gold matters, because vipEmblem and medal compute an index into this
 * list.
 */
const METALS: Stops[] = [BRONZE, SILVER, GOLD];

/** A shield with a metal edge. */
export function shield(color: Color, metal: Stops = GOLD): Draw {
  return (ctx, w, h) => {
    // The outline is a function of its margin m, so one formula gives both the metal plate and the
    // coloured field. In a box 100 wide the margins are 3 and 11, which leaves a metal edge 8 wide
    // at the straight sides.
    const shape = (m: number): Path2D =>
      new Path2D(
        `M${w / 2} ${m}Q${w * 0.72} ${h * 0.12 + m * 0.3} ${w - m} ${h * 0.13 + m * 0.4}L${w - m} ${h * 0.5}Q${w - m} ${h * 0.82} ${w / 2} ${h - m}Q${m} ${h * 0.82} ${m} ${h * 0.5}L${m} ${h * 0.13 + m * 0.4}Q${w * 0.28} ${h * 0.12 + m * 0.3} ${w / 2} ${m}z`,
      );
    const tone = colorOf(color);
    // Only the plate is painted inside the shadow callback; the inner layers follow outside it and
    // lie flat on the metal.
    shadowed(ctx, 'rgba(0,0,0,0.55)', w * 0.06, h * 0.03, () =>
      filled(ctx, shape(w * 0.03), linear(ctx, 0, 0, 0, h, metal)),
    );
    const inner = shape(w * 0.11);
    filled(ctx, inner, linear(ctx, 0, 0, 0, h, [light(tone, 0.35), [0.45, tone], dark(tone, 0.55)]));
    filled(ctx, inner, radial(ctx, w / 2, h * 0.2, 0, w * 0.55, [clear('#ffffff', 0.28), clear('#ffffff', 0)]));
    // The minimum of 0.8 takes over in boxes narrower than about 53, where the line would
    // otherwise fade away.
    lined(ctx, inner, 'rgba(40,10,0,0.65)', Math.max(0.8, w * 0.015));
  };
}

/**
 * Indexed directly by level, from 0 to 10, so inserting a colour shifts the look of the levels
 * after it.
 */
const VIP_COLORS: Color[] = [
  '#7d8aa5',
  '#b06a35',
  '#4f8fd6',
  '#2fa35a',
  '#17a5b8',
  '#3b62e0',
  '#8a3be0',
  '#d63384',
  '#e03131',
  '#f08c00',
  '#2b2140',
];

/** The emblem of a VIP level: richer with every level. */
export function vipEmblem(level: number): Draw {
  // Levels above 10 keep the last colour. Only the upper end is capped, so the level must be a
  // whole number of at least 0 for the lookup to succeed.
  const color = VIP_COLORS[Math.min(level, VIP_COLORS.length - 1)]!;
  // Levels 0 to 2 give bronze, 3 to 5 silver, and 6 and above gold. The laurel at 3 and the wings
  // at 6 below therefore arrive together with a new metal.
  const metal = METALS[Math.min(2, Math.floor(level / 3))]!;
  return square(
    layers(
      level >= 6 ? within(0, 0.1, 1, 0.8, wings(metal)) : nothing,
      level >= 3 ? within(0.02, 0.04, 0.96, 0.96, laurel(metal)) : nothing,
      within(0.2, 0.16, 0.6, 0.72, shield(color, metal)),
      level >= 2 ? within(0.3, 0, 0.4, 0.3, glyphShape('crown', metal)) : nothing,
      within(0.24, 0.32, 0.52, 0.24, text('VIP', { ...GOLD_TEXT, strokeWidth: 0.2 })),
      within(
        0.28,
        0.5,
        0.44,
        0.3,
        text(String(level), { fill: ['#ffffff', '#dfe8ff'], stroke: '#1a0a33', weight: 900, strokeWidth: 0.2 }),
      ),
    ),
  );
}

/** A star with a raised face, the mark of player levels and ratings. */
export function starBadge(color: Color = 'yellow', metal: Stops = GOLD): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const r = Math.min(w, h) / 2 - 1;
    // With one tip pointing up, a five-pointed star reaches a full radius upwards but only about
    // 0.81 of it downwards. Lowering the centre by 5% of r evens that out.
    const [x, y] = [w / 2, h / 2 + r * 0.05];
    // Round joins keep the thick outline from growing long mitred spikes at the tips. The outline
    // then ends at 0.88 r plus half of the 0.16 r line, which is 0.96 r.
    ctx.lineJoin = 'round';
    shadowed(ctx, 'rgba(0,0,0,0.5)', r * 0.12, r * 0.06, () => {
      ctx.fillStyle = ctx.strokeStyle = linear(ctx, 0, y - r, 0, y + r, metal);
      ctx.lineWidth = r * 0.16;
      ctx.stroke(star(x, y, 5, r * 0.88, r * 0.46));
      ctx.fill(star(x, y, 5, r * 0.88, r * 0.46));
    });
    ctx.fillStyle = radial(ctx, x, y, 0, r, [light(tone, 0.6), tone, dark(tone, 0.35)], x, y - r * 0.3);
    ctx.fill(star(x, y, 5, r * 0.78, r * 0.4));
    // Lightens one half of each arm so that the face looks folded. In steps of 36 degrees from the
    // top, even k are tips and odd k are notches: i = 0 joins the centre, the notch at -126
    // degrees and the tip at -90. The radii 0.4 and 0.78 must match the face star filled above.
    for (let i = 0; i < 5; i++) {
      const at = (k: number, far: number): [number, number] => {
        const angle = -Math.PI / 2 + (k * Math.PI) / 5;
        return [x + Math.cos(angle) * far, y + Math.sin(angle) * far];
      };
      filled(ctx, polygon([x, y], at(i * 2 - 1, r * 0.4), at(i * 2, r * 0.78)), clear('#ffffff', 0.25));
    }
    gleam(ctx, x - r * 0.2, y - r * 0.35, r * 0.22, r * 0.1, -0.6);
  };
}

/** A medal on a ribbon for the places 1, 2 and 3, plain for others. */
export function medal(place: number): Draw {
  // Place 1 gives index 2, gold, and place 3 gives index 0, bronze. Larger places are held at 0,
  // while place 0 runs past the end and falls back to bronze.
  const metal = METALS[Math.max(0, 3 - place)] ?? BRONZE;
  // Places outside 1 to 3 find no entry and get the violet band.
  const band = (['#e03131', '#2f6fe0', '#2fa35a'] as const)[place - 1] ?? '#8a3be0';
  return square((ctx, w, h) => {
    ctx.fillStyle = linear(ctx, 0, 0, w, 0, [dark(band, 0.3), band, light(band, 0.3), band, dark(band, 0.3)]);
    // The two strips start apart at the top and end on the same span, 0.4 to 0.6 of the width. In
    // a square box the disc painted later begins at 0.32 of the height and covers those ends at
    // 0.45.
    ctx.fill(polygon([w * 0.2, 0], [w * 0.44, 0], [w * 0.6, h * 0.45], [w * 0.4, h * 0.45]));
    ctx.fill(polygon([w * 0.8, 0], [w * 0.56, 0], [w * 0.4, h * 0.45], [w * 0.6, h * 0.45]));
    const [x, y, r] = [w / 2, h * 0.65, w * 0.33];
    shadowed(ctx, 'rgba(0,0,0,0.5)', w * 0.05, h * 0.03, () =>
      filled(ctx, circle(x, y, r), linear(ctx, 0, y - r, 0, y + r, metal)),
    );
    lined(ctx, circle(x, y, r * 0.78), 'rgba(60,25,0,0.5)', w * 0.02);
    // The text painter gets a box of its own, 1.4 r by 1.2 r, so the origin is first moved up and
    // left by about half of that to centre the digit on the disc.
    moved(ctx, [x - r * 0.7, y - r * 0.62], () =>
      text(String(place), { fill: ['#ffffff', '#fff3c4'], stroke: '#5a2a00', weight: 900, strokeWidth: 0.16 })(
        ctx,
        r * 1.4,
        r * 1.2,
      ),
    );
    gleam(ctx, x - r * 0.45, y - r * 0.6, r * 0.35, r * 0.14, -0.6);
  });
}

/**
 * Keyed by the language code given to flag. These painters fill plain rectangles and leave the
 * rounded corners to the clipping there.
 */
const FLAGS: Record<string, Draw> = {
  km: (ctx, w, h) => {
    filled(ctx, rect(0, 0, w, h), '#032ea1');
    filled(ctx, rect(0, h * 0.25, w, h * 0.5), '#e00025');
    // The temple: three towers on a stepped base.
    ctx.fillStyle = '#ffffff';
    const x = w / 2;
    // The temple is measured in units of half the flag height, so it keeps its proportions on a
    // flag of any width. Its lowest step ends at 0.29 h + 0.86 u = 0.72 h, inside the red band
    // that ends at 0.75 h.
    const u = h * 0.5;
    const top = h * 0.29;
    const block = (dx: number, y: number, bw: number, bh: number): void =>
      ctx.fillRect(x + dx * u - (bw * u) / 2, top + y * u, bw * u, bh * u);
    block(0, 0.76, 1.5, 0.1);
    block(0, 0.66, 1.28, 0.1);
    block(0, 0.56, 1.08, 0.1);
    // The towers stand on 0.57, slightly below the upper edge of the top step at 0.56, so no blue
    // or red seam shows between them. The middle one has dx 0, which is falsy and selects the
    // greater width.
    for (const [dx, tall] of [
      [0, 0.56],
      [-0.4, 0.4],
      [0.4, 0.4],
    ] as const) {
      const wide = dx ? 0.2 : 0.26;
      ctx.beginPath();
      ctx.moveTo(x + (dx - wide / 2) * u, top + 0.57 * u);
      ctx.lineTo(x + (dx - wide / 2) * u, top + (0.57 - tall * 0.5) * u);
      ctx.quadraticCurveTo(
        x + (dx - wide * 0.35) * u,
        top + (0.57 - tall * 0.85) * u,
        x + dx * u,
        top + (0.57 - tall) * u,
      );
      ctx.quadraticCurveTo(
        x + (dx + wide * 0.35) * u,
        top + (0.57 - tall * 0.85) * u,
        x + (dx + wide / 2) * u,
        top + (0.57 - tall * 0.5) * u,
      );
      ctx.lineTo(x + (dx + wide / 2) * u, top + 0.57 * u);
      ctx.fill();
    }
  },
  th: (ctx, w, h) => {
    // The bands are stacked rather than set side by side: each smaller one covers the middle of
    // the one before, leaving visible stripes of 1, 1, 2, 1 and 1 sixths without gaps.
    for (const [y, tall, color] of [
      [0, 1, '#a51931'],
      [1 / 6, 4 / 6, '#f4f5f8'],
      [2 / 6, 2 / 6, '#2d2a4a'],
    ] as const)
      filled(ctx, rect(0, h * y, w, h * tall), color);
  },
  vi: (ctx, w, h) => {
    filled(ctx, rect(0, 0, w, h), '#da251d');
    filled(ctx, star(w / 2, h * 0.52, 5, h * 0.32, h * 0.125), '#ffff00');
  },
  en: (ctx, w, h) => {
    filled(ctx, rect(0, 0, w, h), '#012169');
    const cross = (color: string, width: number, slanted: boolean): void => {
      ctx.strokeStyle = color;
      ctx.lineWidth = h * width;
      ctx.beginPath();
      if (slanted) {
        ctx.moveTo(0, 0);
        ctx.lineTo(w, h);
        ctx.moveTo(w, 0);
        ctx.lineTo(0, h);
      } else {
        ctx.moveTo(w / 2, 0);
        ctx.lineTo(w / 2, h);
        ctx.moveTo(0, h / 2);
        ctx.lineTo(w, h / 2);
      }
      ctx.stroke();
    };
    // Order makes the borders: the upright white of 0.34 h under a red of 0.2 h leaves 0.07 h of
    // white on each side. The upright pair must follow the slanted pair to cover its crossing.
    cross('#ffffff', 0.2, true);
    cross('#c8102e', 0.08, true);
    cross('#ffffff', 0.34, false);
    cross('#c8102e', 0.2, false);
  },
};

/** The flag of a language ("km", "en", "th", "vi") on a small glossy plate. */
export function flag(language: string): Draw {
  return (ctx, w, h) => {
    const shape = rounded(1.5, 1.5, w - 3, h - 3, h * 0.16);
    // This white plate is what remains visible, under the gloss and rim, when the language has no
    // entry in FLAGS.
    shadowed(ctx, 'rgba(0,0,0,0.5)', 3, 1, () => filled(ctx, shape, '#ffffff'));
    clipped(ctx, shape, () => {
      // All stripes end at the rim, so that none is thinner than the others.
      inset(2, FLAGS[language] ?? nothing)(ctx, w, h);
      // The drop between the stops at 0.45 and 0.46 gives the gloss a crisp lower edge instead of
      // a soft fade.
      ctx.fillStyle = linear(ctx, 0, 0, 0, h, [
        clear('#ffffff', 0.4),
        [0.45, clear('#ffffff', 0.08)],
        [0.46, clear('#000000', 0)],
        clear('#000000', 0.2),
      ]);
      ctx.fillRect(0, 0, w, h);
    });
    // Stroked after the clipping ends, because inside it the outer half of the line would be cut
    // off.
    lined(ctx, shape, linear(ctx, 0, 0, 0, h, GOLD), Math.max(1.2, h * 0.05));
  };
}
