/*
 * Holds the table of sea creatures and turns a name and a phase into a drawing. Each entry pairs a
 * frame size with a `swim` function, made either by `paintFish` from a description or by a
 * creature's own factory. Wrappers such as `aura` and `crowned` take a `swim` and return another,
 * so effects can be nested around any creature. `fish` looks an entry up and runs its `swim`, and
 * `dyingFish` builds on `fish`. Extra patterns such as the sword or the lantern are handed to
 * `paintFish`, which supplies the body's measures.
 */
import type { Ctx, Draw } from '../frames.ts';
import { clear, light } from './color.ts';
import { layers, silhouette, turned } from './combine.ts';
import type { FishLook } from './fish.ts';
import { paintFish } from './fish.ts';
import type { Pattern } from './fishBody.ts';
import { bars, half, patches, spots, stripe } from './fishBody.ts';
import type { Edge } from './fishFins.ts';
import { circle, linear, Path2D, radial } from './paint.ts';
import { relief } from './relief.ts';
import { mine, seahorse, starfish, toad } from './seaCharms.ts';
import { jelly, octopus, puffer, ray, turtle } from './seaLife.ts';
import { clam, crab, lobster } from './shellfish.ts';
import { dolphin, narwhal, whale } from './whales.ts';

/**
 * Sizes are those of the finished frame, so anything that reaches beyond the body, such as a crown
 * or a glow, has to fit in them as well.
 */
interface Species {
  /** Size of a frame. */
  w: number;
  h: number;
  /**
   * Takes the phase and returns a drawing for that moment; nothing is painted until the drawing
   * itself is called. The wrappers below rely on this shape to put their own layer before or after
   * the creature's.
   */
  swim: (phase?: number) => Draw;
}

const kind = (w: number, h: number, swim: Species['swim']): Species => ({ w, h, swim });
/**
 * Shorthand for creatures that `paintFish` can describe. Those with an effect around them use
 * `kind` instead, because the wrapper has to go between the fish and the entry.
 */
const scaly = (w: number, h: number, look: FishLook): Species => kind(w, h, paintFish(look));

const fins = (root: string, tip: string): FishLook['fins'] => ({ root, tip });
/**
 * Defaults for a fin on the upper edge. `more` is spread last, so it can replace any of them, even
 * the side; `from` and `to` are shares of the body, not pixels.
 */
const back = (tall: number, more: Partial<Edge> = {}): Edge => ({
  side: -1,
  from: 0.2,
  to: 0.68,
  tall,
  lean: 0.5,
  ...more,
});
/**
 * The counterpart for the lower edge. It starts further back than the upper fin, at 0.44 instead
 * of 0.2, unless `more` says otherwise.
 */
const under = (tall: number, more: Partial<Edge> = {}): Edge => ({
  side: 1,
  from: 0.44,
  to: 0.68,
  tall,
  lean: 0.7,
  ...more,
});
/**
 * The shark and the golden shark use this same array, so a change here alters both.
 */
const SHARK_FINS = [
  back(0.16, { from: 0.28, to: 0.47, lean: 0.7, crest: 0.75 }),
  back(0.05, { from: 0.6, to: 0.68, lean: 0.9, crest: 0.8 }),
  under(0.07, { from: 0.5, to: 0.62, lean: 0.9, crest: 0.7 }),
];

/**
 * `x` counts from the head towards the tail, while adding to its result moves right, past the
 * head. The tip therefore lies 0.3 of the length in front of the fish, and the base at 0.05 and
 * 0.06 starts inside the body so that no gap shows.
 */
const sword: Pattern = (ctx, { x, mid, half: r, length }) => {
  ctx.fillStyle = linear(ctx, x(0.02), 0, x(0.02) + length * 0.3, 0, ['#3a5aa0', '#dfeaff']);
  ctx.fill(
    new Path2D(`M${x(0.06)} ${mid - r * 0.42}L${x(0) + length * 0.3} ${mid - r * 0.02}L${x(0.05)} ${mid + r * 0.26}z`),
  );
};

const whiskers =
  (color: string): Pattern =>
  (ctx, { x, mid, half: r, length }) => {
    ctx.strokeStyle = color;
    ctx.lineCap = 'round';
    ctx.lineWidth = length * 0.012;
    // One curve serves both whiskers; `far` scales where it ends. The short one stops at 0.091 of
    // the length and 0.875 of the half height below the middle, the long one at about 0.15 and
    // 1.44.
    for (const far of [0.7, 1.15])
      ctx.stroke(
        new Path2D(
          `M${x(0.03)} ${mid + r * 0.35}C${x(-0.01)} ${mid + r * 0.9} ${x(0.02)} ${mid + r * 1.2 * far} ${x(0.13 * far)} ${mid + r * 1.25 * far}`,
        ),
      );
  };

const lantern: Pattern = (ctx, { x, top, length, half: r }) => {
  // The larger y wins, which keeps the lamp from rising too high over a tall back. At a length of
  // 100 it can't go above y 6, and with a radius of 5.5 its disc still ends below y 0.
  const [lx, ly, size] = [x(0.015), Math.max(length * 0.06, top(0.1) - r * 0.55), length * 0.055];
  ctx.strokeStyle = '#6a4a9a';
  ctx.lineCap = 'round';
  ctx.lineWidth = length * 0.016;
  ctx.stroke(
    new Path2D(`M${x(0.24)} ${top(0.24) + 3}C${x(0.2)} ${ly - r * 0.3} ${x(0.08)} ${ly - r * 0.25} ${lx} ${ly}`),
  );
  // The halo is three times as wide as the lamp and fades to nothing at its rim. It is painted
  // over the stalk's end, and the bright disc then goes on top of both.
  ctx.fillStyle = radial(ctx, lx, ly, 0, size * 3, [
    clear('#f4ffb0', 0.95),
    [0.3, clear('#b8ff5a', 0.5)],
    clear('#8aff3a', 0),
  ]);
  ctx.fill(circle(lx, ly, size * 3));
  ctx.fillStyle = radial(ctx, lx, ly, 0, size, ['#ffffff', '#eaff9a', '#8ae02a']);
  ctx.fill(circle(lx, ly, size));
};

/**
 * Draws around the origin: the base lies at y 0, the middle point reaches 1.5 times `s` upwards
 * and the side points 1.1 times. Callers move and turn the canvas first, and wrap the call in save
 * and restore because it changes fill, stroke and line width.
 */
function crownShape(ctx: Ctx, s: number): void {
  const shape = new Path2D(
    `M${-s} 0L${-s * 1.2} ${-s * 1.1}L${-s * 0.45} ${-s * 0.6}L0 ${-s * 1.5}L${s * 0.45} ${-s * 0.6}L${s * 1.2} ${-s * 1.1}L${s} 0Q0 ${s * 0.4} ${-s} 0z`,
  );
  // The gradient spans exactly the height from the middle point to the base, so the shading keeps
  // its look at any size.
  ctx.fillStyle = linear(ctx, 0, -s * 1.5, 0, 0, ['#fffbd0', '#ffd23f', '#d07a08']);
  ctx.fill(shape);
  ctx.strokeStyle = '#6b3402';
  ctx.lineWidth = s * 0.08;
  ctx.stroke(shape);
  // Places are multiples of `s`, so the jewels keep their spots as the crown grows.
  for (const [px, py, tone] of [
    [0, -0.45, '#ff2a4a'],
    [-0.62, -0.38, '#2ad0ff'],
    [0.62, -0.38, '#2ad0ff'],
  ] as const) {
    ctx.fillStyle = tone;
    ctx.fill(circle(px * s, py * s, s * 0.19));
  }
}

const crown: Pattern = (ctx, { x, top, length }) => {
  const s = length * 0.075;
  ctx.save();
  // Sinks the crown by a quarter of `s` into the back, so its curved base doesn't float over the
  // outline. At a length of 200, `s` is 15 and it sinks by 3.75.
  ctx.translate(x(0.2), top(0.2) + s * 0.25);
  // A positive angle turns clockwise, which leans the crown forwards on a fish that looks to the
  // right.
  ctx.rotate(0.2);
  crownShape(ctx, s);
  ctx.restore();
};

/** A light around the whole creature. */
const aura =
  (color: string, swim: Species['swim'], strength = 0.7): Species['swim'] =>
  (phase = 0) =>
    layers((ctx, w, h) => {
      // Pulses between 0.7 and 1: phase 0 gives 0.85, a quarter gives 1 and three quarters give
      // 0.7. As it never exceeds 1, `strength` is the highest opacity of the glow.
      const beat = 0.85 + 0.15 * Math.sin(phase * Math.PI * 2);
      ctx.save();
      ctx.translate(w / 2, h / 2);
      // Stretches a circle of half the height into an ellipse that touches all four sides. In a
      // frame of 250 by 112, the radius 56 becomes 125 across. The gradient is stretched with it,
      // so it still reaches zero exactly at the rim.
      ctx.scale(w / h, 1);
      ctx.fillStyle = radial(ctx, 0, 0, 0, h / 2, [
        clear(light(color, 0.3), strength * beat),
        [0.6, clear(color, strength * 0.4 * beat)],
        clear(color, 0),
      ]);
      ctx.fill(circle(0, 0, h / 2));
      // The stretch must be undone here, or the creature painted next would be widened too.
      ctx.restore();
    }, swim(phase));

const sparks =
  (swim: Species['swim']): Species['swim'] =>
  (phase = 0) =>
    layers(swim(phase), (ctx, w, h) => {
      ctx.lineJoin = ctx.lineCap = 'round';
      for (let i = 0; i < 4; i++) {
        // Rounding down makes the bolts jump instead of glide, about five times per round. The
        // offset of 1.7 keeps them from all jumping at once: at phase 0 the steps are 0, 1, 3 and
        // 5, at phase 0.2 they are 1, 2, 4 and 6. No chance is involved, so the same phase gives
        // the same picture.
        const step = Math.floor(phase * 5 + i * 1.7);
        // The remainder keeps the start between 0.14 and 0.86 of the width. Bolt 1 at step 1 gives
        // 0.37 + 0.22 = 0.59 and starts at 0.73. Odd bolts run near the top, even ones near the
        // bottom.
        let [x, y] = [w * (0.14 + ((step * 0.37 + i * 0.22) % 0.72)), h * (i % 2 ? 0.16 : 0.84)];
        const path = new Path2D();
        path.moveTo(x, y);
        for (let k = 0; k < 5; k++) {
          x += w * 0.035;
          // Goes up and down in turn, by 0.05 to 0.138 of the height. The step is part of the sum,
          // so a bolt changes its zigzag whenever it jumps.
          y += (k % 2 ? 1 : -1) * h * (0.05 + ((step * 7 + k * 3) % 5) * 0.022);
          path.lineTo(x, y);
        }
        // The same path is stroked twice: a wide, half-clear blue for the glow, then a thin white
        // core. The other order would tint the core.
        ctx.strokeStyle = clear('#5ad8ff', 0.55);
        ctx.lineWidth = h * 0.05;
        ctx.stroke(path);
        ctx.strokeStyle = '#ffffff';
        ctx.lineWidth = h * 0.016;
        ctx.stroke(path);
      }
    });

/** A crown for those that are not built like fish; places are shares of the frame. */
const crowned =
  (swim: Species['swim'], x: number, y: number, size: number, angle: number): Species['swim'] =>
  (phase = 0) =>
    layers(swim(phase), (ctx, w, h) => {
      ctx.save();
      ctx.translate(x * w, y * h);
      // The given angle is reduced by 0.2 before it is used, so the kraken's 0.35 turns the crown
      // by 0.15 radians.
      ctx.rotate(angle - 0.2);
      // `size` is a share of the width, scaled down because `s` is only the unit of the crown,
      // which is 2.4 units wide. For the kraken, 0.19 of 250 gives an `s` of about 20.
      const s = size * w * 0.42;
      crownShape(ctx, s);
      ctx.restore();
    });

/** Crystals that have grown on a shell. */
const jewelled =
  (swim: Species['swim']): Species['swim'] =>
  (phase = 0) =>
    layers(
      swim(phase),
      relief({ round: 7, shine: 1, polish: 14, rim: 0.9, carve: 3 }, (ctx, w, h) => {
        // Each row holds the place, height, lean and colour of one crystal. All four are painted
        // inside one `relief` call, so they share the same light settings.
        for (const [x, y, tall, lean, tone] of [
          [0.24, 0.24, 0.2, -0.4, '#ff4a8a'],
          [0.34, 0.17, 0.26, -0.16, '#3ad0ff'],
          [0.45, 0.14, 0.3, 0.02, '#b85aff'],
          [0.56, 0.18, 0.24, 0.2, '#5affa0'],
        ] as const) {
          ctx.save();
          // Moves the origin to the foot of the crystal, so that it leans around its foot and
          // grows upwards. The listed y lies 0.16 of the height above that foot.
          ctx.translate(x * w, (y + 0.16) * h);
          ctx.rotate(lean);
          // Thickness follows the width of the frame and length its height: at 250 by 194, the
          // first crystal is 10.5 to each side and 38.8 tall.
          const [r, t] = [w * 0.042, tall * h];
          ctx.fillStyle = tone;
          ctx.fill(new Path2D(`M${-r} 0L${-r * 1.1} ${-t * 0.6}L0 ${-t}L${r * 1.1} ${-t * 0.6}L${r} 0z`));
          // A narrower, lighter face over the first outline, meeting it at the tip, gives the
          // crystal its edges.
          ctx.fillStyle = light(tone, 0.5);
          ctx.fill(
            new Path2D(`M${-r * 0.2} 0L${-r * 0.3} ${-t * 0.55}L0 ${-t}L${r * 0.35} ${-t * 0.55}L${r * 0.3} 0z`),
          );
          ctx.restore();
        }
      }),
    );

/**
 * `as const` keeps `rimColor` a tuple of three numbers; without it, the type would widen to a list
 * of any length.
 */
const GOLDEN = { metal: 0.75, shine: 0.75, rimColor: [1, 0.85, 0.4] } as const;

/** The creatures of the sea, from the smallest to the largest catch, then those with a gift of their own. */
export const SPECIES = {
  minnow: scaly(72, 36, {
    tall: 0.4,
    back: '#0a6ad8',
    flank: '#5ad0ff',
    under: '#f0fdff',
    fins: fins('#3aa8f0', '#d8f6ff'),
    patterns: [stripe('#ffe83a', 0.44, 0.2)],
    scales: 0,
    eye: { size: 1.3 },
    beat: 0.15,
  }),
  neon: scaly(72, 40, {
    tall: 0.46,
    back: '#ffb400',
    flank: '#ffdc1a',
    under: '#fff59a',
    fins: fins('#ffb81a', '#fff6a0'),
    patterns: [half('#ff7a1a', 0.6, 'rear', 0.1)],
    scales: 0,
    eye: { size: 1.3, iris: '#2a60d0' },
    beat: 0.15,
  }),
  clown: scaly(76, 48, {
    tall: 0.6,
    back: '#f85a08',
    flank: '#ff7a1a',
    under: '#ffa244',
    fins: fins('#ff7414', '#3a1420'),
    tail: 'round',
    patterns: [bars('#ffffff', [0.21, 0.43, 0.68], 0.09, '#2a1020')],
    edges: [back(0.13, { crest: 0.7 }), under(0.1)],
    scales: 0,
    eye: { size: 1.2, iris: '#ff8a1a' },
    beat: 0.14,
  }),
  tang: scaly(80, 52, {
    tall: 0.66,
    back: '#1040d8',
    flank: '#2468ff',
    under: '#4a94ff',
    fins: fins('#1a50e8', '#ffe02a'),
    tail: 'fan',
    patterns: [stripe('#0a1450', 0.34, 0.3, 0.18)],
    scales: 0,
    eye: { size: 1.1, iris: '#ffd21f' },
    beat: 0.13,
  }),
  gramma: scaly(86, 50, {
    tall: 0.52,
    back: '#ffb61a',
    flank: '#ffd83a',
    under: '#fff08a',
    fins: fins('#c03ae8', '#ffd0ff'),
    tail: 'lyre',
    patterns: [half('#a01ae0', 0.4, 'head', 0.09)],
    edges: [back(0.13, { crest: 0.5 }), under(0.11)],
    scales: 0,
    eye: { size: 1.15, iris: '#ffd23a' },
    beat: 0.14,
  }),
  butterfly: scaly(100, 86, {
    tall: 1,
    peak: 0.52,
    blunt: 1.5,
    stem: 0.14,
    back: '#ffc800',
    flank: '#ffe23a',
    under: '#fff8b0',
    fins: fins('#ffc21a', '#fff6c0'),
    tail: 'fan',
    tailSize: 0.15,
    patterns: [bars('#1c1438', [0.13, 0.34, 0.52], 0.055), half('#ff8a1a', 0.66, 'rear', 0.05)],
    edges: [back(0.12, { from: 0.24, to: 0.72, crest: 0.7 }), under(0.12, { from: 0.36, to: 0.72, crest: 0.65 })],
    eye: { iris: '#2a2a60', at: 0.13, high: 0.42 },
  }),
  angel: scaly(108, 108, {
    tall: 0.88,
    peak: 0.5,
    blunt: 1.5,
    stem: 0.16,
    room: 0.27,
    back: '#2a7af0',
    flank: '#8ae0ff',
    under: '#f4feff',
    fins: fins('#3a8af0', '#ffe46a'),
    tail: 'fan',
    tailSize: 0.15,
    patterns: [bars('#173a9a', [0.16, 0.36, 0.56], 0.06)],
    edges: [
      back(0.36, { from: 0.24, to: 0.68, lean: 0.85, crest: 0.6 }),
      under(0.36, { from: 0.3, to: 0.68, lean: 0.85, crest: 0.6 }),
    ],
    eye: { iris: '#ff9a1a', at: 0.13, high: 0.42 },
  }),
  goldfish: scaly(112, 78, {
    tall: 0.64,
    blunt: 2.4,
    peak: 0.42,
    back: '#e82a10',
    flank: '#ff5a1a',
    under: '#ffc06a',
    fins: fins('#ff4a14', '#fff0d8'),
    tail: 'veil',
    tailSize: 0.27,
    edges: [back(0.2, { crest: 0.35, lean: 0.7 }), under(0.16, { from: 0.36 })],
    eye: { size: 1.25, iris: '#ffb01a' },
    beat: 0.16,
  }),
  lion: scaly(118, 92, {
    tall: 0.5,
    room: 0.26,
    back: '#a81420',
    flank: '#e0402a',
    under: '#ffd8b8',
    fins: fins('#d83020', '#ffe8c8'),
    tail: 'fan',
    patterns: [bars('#fff2e0', [0.1, 0.19, 0.28, 0.37, 0.46, 0.55, 0.64], 0.026)],
    edges: [
      back(0.28, { from: 0.14, to: 0.66, spikes: 9, lean: 0.5 }),
      under(0.24, { from: 0.3, spikes: 6, lean: 0.8 }),
    ],
    side: 0.3,
    scales: 0,
    eye: { size: 1.15, iris: '#ffb01a', angry: true },
    mouth: 'lips',
  }),
  puffer: kind(112, 96, puffer('#f0b82a')),
  parrot: scaly(138, 92, {
    tall: 0.58,
    blunt: 2.3,
    back: '#0aa08a',
    flank: '#2ad8a0',
    under: '#ffe46a',
    fins: fins('#ff4a9a', '#ffe23a'),
    tail: 'lyre',
    tailSize: 0.2,
    patterns: [half('#ff5aa8', 0.18, 'head', 0.05), spots('#ffe83a', 16, 0.02, 4)],
    edges: [back(0.12, { from: 0.18, to: 0.7 }), under(0.11, { from: 0.38, to: 0.7 })],
    mouth: 'lips',
    eye: { iris: '#ff8a1a' },
  }),
  turtle: kind(142, 110, turtle('#4ac04a', '#c0702a')),
  jelly: kind(136, 114, jelly('#e04ae8')),
  octopus: kind(150, 120, octopus('#a834e8')),
  lantern: scaly(180, 136, {
    tall: 0.78,
    blunt: 2.8,
    peak: 0.36,
    front: 0.13,
    room: 0.2,
    back: '#3a1a6a',
    flank: '#6a3ab0',
    under: '#b08ae0',
    fins: fins('#7a3ad0', '#f0a0ff'),
    tail: 'round',
    patterns: [spots('#c8a0ff', 18, 0.014, 7)],
    edges: [back(0.12, { from: 0.34, spikes: 7 }), under(0.1)],
    mouth: 'teeth',
    eye: { size: 1.1, iris: '#ffe02a', angry: true, high: 0.32 },
    above: lantern,
  }),
  ray: kind(190, 154, ray('#2a50d0', '#a8e4ff')),
  sail: scaly(214, 132, {
    tall: 0.34,
    front: 0.22,
    room: 0.24,
    stem: 0.14,
    back: '#0a2a9a',
    flank: '#1a8af0',
    under: '#f0faff',
    fins: fins('#2a3ae0', '#7ae8ff'),
    tail: 'moon',
    tailSize: 0.26,
    patterns: [bars('#7ae0ff', [0.3, 0.4, 0.5, 0.6], 0.014)],
    edges: [back(0.25, { from: 0.16, to: 0.6, lean: 0.25, crest: 0.35 }), under(0.07, { crest: 0.7 })],
    scales: 0,
    eye: { size: 1.1, iris: '#ffd23a' },
    behind: sword,
  }),
  eel: kind(
    250,
    112,
    sparks(
      aura(
        '#3ae0ff',
        paintFish({
          tall: 0.27,
          blunt: 2.6,
          peak: 0.26,
          stem: 0.34,
          room: 0.24,
          back: '#0a3a7a',
          flank: '#1a8ac8',
          under: '#fff04a',
          fins: fins('#1ab8e8', '#fff68a'),
          tail: 'round',
          tailSize: 0.12,
          patterns: [stripe('#fff23a', 0.36, 0.16, 0.2), spots('#7af4ff', 16, 0.012, 3)],
          edges: [back(0.08, { from: 0.2, to: 0.74 }), under(0.08, { from: 0.34, to: 0.74 })],
          scales: 0,
          mouth: 'teeth',
          eye: { size: 1.2, iris: '#fff02a', angry: true },
          beat: 0.12,
          waves: 1.15,
          wag: 0.035,
        }),
        0.5,
      ),
    ),
  ),
  narwhal: kind(250, 124, aura('#8aeaff', narwhal({ back: '#3a8ae0', flank: '#7ac8ff', belly: '#f0fcff' }), 0.5)),
  shark: scaly(310, 172, {
    tall: 0.46,
    blunt: 1.8,
    peak: 0.42,
    room: 0.21,
    back: '#2a4a7a',
    flank: '#5a8ac0',
    under: '#f8fcff',
    fins: fins('#3a6298', '#1f3a64'),
    tail: 'moon',
    tailSize: 0.21,
    edges: SHARK_FINS,
    side: 0.22,
    scales: 0,
    mouth: 'teeth',
    eye: { size: 0.8, iris: '#ffd23a', angry: true },
    beat: 0.1,
  }),
  whale: kind(320, 185, whale({ back: '#1a3f9a', flank: '#2f6ad8', belly: '#e8f4ff' })),
  king: kind(
    330,
    200,
    aura(
      '#ffb01a',
      paintFish({
        tall: 0.42,
        blunt: 2.1,
        room: 0.22,
        back: '#d81a10',
        flank: '#ff7a14',
        under: '#ffe05a',
        fins: fins('#ff3a10', '#ffe84a'),
        tail: 'veil',
        tailSize: 0.24,
        edges: [back(0.19, { from: 0.14, to: 0.72, spikes: 11, lean: 0.7 }), under(0.13, { from: 0.36, spikes: 7 })],
        patterns: [stripe('#ffd83a', 0.3, 0.14, 0.24)],
        scales: 0.05,
        eye: { size: 1.25, iris: '#ffe02a', angry: true },
        behind: whiskers('#ffd23a'),
        above: crown,
        side: 0.2,
        light: { metal: 0.3, shine: 0.8, rimColor: [1, 0.8, 0.3] },
        beat: 0.12,
      }),
      0.75,
    ),
  ),
  crab: kind(172, 128, crab('#f03a22')),
  mine: kind(174, 169, mine()),
  goldTurtle: kind(178, 138, aura('#ffc83a', turtle('#e8a01a', '#ffb81a'), 0.6)),
  toad: kind(186, 140, aura('#ffc83a', toad(), 0.7)),
  lobster: kind(196, 106, lobster('#e82a18')),
  starfish: kind(132, 132, starfish('#ff7a3a')),
  dolphin: kind(196, 98, dolphin({ back: '#1f6ad0', flank: '#4aa8ff', belly: '#f4fbff' })),
  koi: scaly(190, 104, {
    tall: 0.4,
    blunt: 2.1,
    room: 0.2,
    back: '#fff6f0',
    flank: '#ffffff',
    under: '#ffe8dc',
    fins: fins('#ffd8c8', '#ffffff'),
    tail: 'veil',
    tailSize: 0.2,
    patterns: [
      patches('#f0301a', [
        [0.12, 0.15, 0.05],
        [0.32, 0.2, 0.075],
        [0.54, 0.25, 0.06],
        [0.7, 0.3, 0.03],
      ]),
      spots('#20141e', 7, 0.014, 9),
    ],
    behind: whiskers('#ffb0a0'),
    eye: { iris: '#20141e' },
  }),
  clam: kind(170, 170, clam('#ff6aa8')),
  goldShark: kind(
    240,
    132,
    aura(
      '#ffc02a',
      paintFish({
        tall: 0.44,
        blunt: 1.8,
        peak: 0.42,
        room: 0.21,
        back: '#e08a0a',
        flank: '#ffb41a',
        under: '#fff0b0',
        fins: fins('#f09a10', '#fff0a0'),
        tail: 'moon',
        tailSize: 0.21,
        edges: SHARK_FINS,
        side: 0.22,
        scales: 0,
        mouth: 'teeth',
        eye: { size: 0.85, iris: '#e0201a', angry: true },
        above: crown,
        light: GOLDEN,
      }),
      0.7,
    ),
  ),
  kraken: kind(250, 202, aura('#c84aff', crowned(octopus('#d0203a'), 0.72, 0.2, 0.19, 0.35), 0.55)),
  dragonTurtle: kind(250, 194, aura('#2affc0', jewelled(turtle('#12a88a', '#ffb01a')), 0.5)),
  orca: kind(250, 126, dolphin({ back: '#10142e', flank: '#232a50', belly: '#ffffff' }, true)),
  seahorse: kind(74, 104, seahorse('#ff8a2a')),
  discus: scaly(108, 96, {
    tall: 1,
    peak: 0.48,
    blunt: 2,
    stem: 0.16,
    back: '#e82a4a',
    flank: '#ff6a3a',
    under: '#ffc04a',
    fins: fins('#1ac0d8', '#f0ff8a'),
    tail: 'fan',
    tailSize: 0.14,
    patterns: [bars('#2ad8e8', [0.16, 0.26, 0.36, 0.46, 0.56, 0.66], 0.022)],
    edges: [back(0.1, { from: 0.2, to: 0.72 }), under(0.1, { from: 0.3, to: 0.72 })],
    eye: { iris: '#ff2a2a', high: 0.42 },
  }),
  piranha: scaly(126, 88, {
    tall: 0.66,
    blunt: 2.8,
    peak: 0.36,
    back: '#1f3a6a',
    flank: '#4a7ac0',
    under: '#f02a1a',
    fins: fins('#d8281a', '#ff9a5a'),
    tail: 'fork',
    mouth: 'teeth',
    eye: { size: 1.1, iris: '#ff4a1a', angry: true },
  }),
} satisfies Record<string, Species>;

/**
 * The table is checked with `satisfies` and not given a wider type, so its exact keys survive and
 * this becomes a union of them. A new entry joins the type and the list below by itself.
 */
export type SpeciesName = keyof typeof SPECIES;
/**
 * Follows the order in which the table is written, so moving an entry also moves its name here.
 * The cast is needed because `Object.keys` is typed as plain strings.
 */
export const SPECIES_NAMES = Object.keys(SPECIES) as SpeciesName[];

/** A swimming creature that looks to the right; `phase` runs round from 0 to 1. */
export const fish = (name: SpeciesName, phase = 0): Draw => SPECIES[name].swim(phase);

/** A caught fish turns pale and tumbles; `phase` runs from 0 to 1. */
export function dyingFish(name: SpeciesName, phase: number): Draw {
  // The creature swims three rounds while it dies, so `swim` receives phases above 1 here: half
  // way through it gets 1.5. A `swim` must therefore cope with more than one round.
  const body = fish(name, phase * 3);
  // The flash is made from the same drawing, so it matches the pose exactly. Its opacity falls
  // from 0.55 at the start to 0 at the end.
  const flash = silhouette(clear('#ffffff', 0.55 * (1 - phase)), body);
  // Two full swings of at most 0.14 radians, or about 8 degrees. The angle is 0 at both ends, so
  // the tumble begins without a jump from the upright fish. Body and flash are joined before the
  // turn, which keeps them aligned.
  return turned(Math.sin(phase * Math.PI * 4) * 0.14, layers(body, flash));
}
