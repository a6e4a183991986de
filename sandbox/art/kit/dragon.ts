/*
 * Paints a fire dragon in separate parts, each on a fixed grid that `scaled` stretches to the box,
 * so the numbers below are grid units. Every part is built from back to front: whatever comes
 * later covers the joints of what came before. Solid pieces go through `relief` with the shared
 * `SHINY` settings and a `round` of their own, while flames, teeth and the eye are painted
 * directly.
 */
import type { Ctx, Draw } from '../frames.ts';
import { blaze } from './burst.ts';
import { clear, dark, light } from './color.ts';
import { scaled } from './combine.ts';
import { eye } from './eye.ts';
import { limb } from './limbs.ts';
import type { Joint } from './limbs.ts';
import { clipped, filled, linear, moved, radial } from './paint.ts';
import { relief } from './relief.ts';
import { circle, oval, Path2D, rect } from './shapes.ts';

const SCALES = '#d81a1a';
const BELLY = '#ffd27a';
const GOLD = '#ffb01f';

const SHINY = { round: 20, shine: 0.7, polish: 18, carve: 2, rim: 0.7, rimColor: [1, 0.6, 0.2] } as const;

/** The head of a fire dragon that looks to the right, on a grid of 300 by 240; the neck is at (70, 150). */
export const dragonHead = scaled(300, 240, (ctx) => {
  // A mane of fire behind the head.
  for (const [x, y, turn, size] of [
    [92, 92, -0.75, 150],
    [70, 130, -1.15, 140],
    [74, 168, -1.6, 120],
  ] as const) {
    // The origin moves so that the flame stands on the given point, centred, with 5% of its height
    // below it to hide the root. The size also varies the flame itself: 150 passes 0.675 and 8 to
    // `blaze`, 120 passes 0.6 and 6.
    moved(ctx, [x, y, turn], () => {
      ctx.translate(-size * 0.4, -size * 0.95);
      blaze(0.3 + size / 400, 'fire', Math.round(size / 20))(ctx, size * 0.8, size);
    });
  }
  // Runs one relief pass over the whole head grid, so all pieces share the same coordinates but
  // keep their own roundness.
  const piece = (round: number, paint: (own: Ctx) => void): void => relief({ ...SHINY, round }, paint)(ctx, 300, 240);
  ctx.shadowColor = 'rgba(40,0,0,0.5)';
  ctx.shadowBlur = 5;
  piece(9, (own) => {
    own.fillStyle = '#f8ecc8';
    limb(own, '#f8ecc8', [118, 70, 14], [88, 44, 11], [50, 34, 7], [18, 44, 2]);
    limb(own, '#fff6dc', [140, 62, 13], [118, 28, 10], [82, 10, 6], [50, 8, 2]);
  });
  piece(13, (own) => {
    filled(own, 'M110 168C150 176 200 186 250 200C262 208 250 222 232 220C180 226 120 216 92 188z', dark(SCALES, 0.1));
    filled(own, 'M130 176C170 182 206 190 240 204C200 210 150 204 130 176z', '#e8506a');
  });
  // With no blur and no offset the canvas draws no shadow, so the mouth and the lower teeth stay
  // flat until the blur returns for the skull.
  ctx.shadowBlur = 0;
  filled(ctx, 'M126 150L262 156L240 202L130 180z', '#3a0408');
  ctx.fillStyle = '#ffffff';
  // The feet of the lower teeth rise by 0.2 for each unit to the left, following the jaw: 200 at x
  // = 240, but 186.8 at x = 174.
  for (const [x, tall] of [
    [236, 22],
    [214, 14],
    [194, 14],
    [174, 13],
  ] as const)
    ctx.fill(
      new Path2D(
        `M${x - 9} ${200 - (240 - x) * 0.2}L${x + 1} ${200 - tall - (240 - x) * 0.2}L${x + 8} ${202 - (240 - x) * 0.2}z`,
      ),
    );
  ctx.shadowBlur = 5;
  // The skull comes after the mouth and the lower teeth, so it closes the mouth from above.
  piece(26, (own) => {
    const skull =
      'M48 150C44 96 88 62 136 64C164 64 180 84 204 98C226 96 252 98 276 112C292 122 292 142 276 152C240 166 180 160 138 160C110 186 62 190 48 150z';
    filled(own, skull, linear(own, 0, 60, 0, 180, [light(SCALES, 0.12), SCALES, dark(SCALES, 0.2)]));
    clipped(own, skull, () => {
      own.strokeStyle = dark(SCALES, 0.45);
      own.lineWidth = 2.4;
      // The remainders scatter the scales over x 60 to 189 and y 84 to 167 without a random
      // source, so the pattern is the same in every painting.
      for (let i = 0; i < 34; i++) own.stroke(circle(60 + ((i * 23) % 130), 84 + ((i * 37) % 84), 9));
      filled(own, 'M206 146C230 140 262 146 284 140L276 166H190z', BELLY);
    });
    filled(own, 'M126 72C150 66 172 80 192 98C174 100 146 96 126 72z', GOLD);
  });
  piece(5, (own) => {
    own.fillStyle = GOLD;
    for (const [x, y] of [
      [60, 92],
      [48, 116],
      [44, 142],
    ] as const)
      own.fill(new Path2D(`M${x + 10} ${y - 14}L${x - 34} ${y - 8}L${x + 8} ${y + 12}z`));
    limb(own, '#ffe08a', [262, 120, 5], [292, 92, 4], [282, 56, 3], [296, 30, 1.4]);
    limb(own, '#ffd05a', [246, 116, 5], [262, 82, 4], [244, 52, 3], [256, 22, 1.4]);
  });
  ctx.shadowBlur = 0;
  filled(ctx, oval(268, 120, 8, 5, 0.4), '#2a0406');
  ctx.fillStyle = '#ffffff';
  // The upper teeth must follow the skull, as they hang over its lower edge.
  for (const [x, tall] of [
    [262, 26],
    [240, 16],
    [220, 15],
    [200, 15],
    [180, 14],
  ] as const)
    ctx.fill(new Path2D(`M${x - 8} 156L${x} ${156 + tall}L${x + 8} 155z`));
  eye(ctx, 160, 112, 17, { iris: '#ffc01a', lid: dark(SCALES, 0.2) });
  // From here on colours add up instead of covering, so the glow has to remain the last thing
  // painted.
  ctx.globalCompositeOperation = 'lighter';
  filled(ctx, circle(160, 112, 34), radial(ctx, 160, 112, 0, 34, [clear('#ffb02a', 0.5), clear('#ff5a1a', 0)]));
});

/** A piece of the body with its belly below, on a grid of 200 by 200; neighbours overlap, so its ends are cut off. */
export const dragonBody = (spike: number, legs = false): Draw =>
  scaled(200, 200, (ctx) => {
    // The leg goes first so that the body hides its hip. `dragonLeg` is declared further down,
    // which works because it is read only when the body is painted.
    if (legs) moved(ctx, [52, 96], () => dragonLeg(ctx, 100, 104));
    relief({ ...SHINY, round: 8 }, (own) => {
      own.fillStyle = linear(own, 0, 0, 0, 60, ['#fff0a0', GOLD, '#ff6a1a']);
      // A larger `spike` lifts the tips, which lie at 16 - spike; above 16 they pass the upper
      // edge of the grid.
      for (const x of [76, 128])
        own.fill(
          new Path2D(
            `M${x - 26} 62C${x - 30} 36 ${x - 44} ${24 - spike} ${x - 56} ${16 - spike}C${x - 20} ${12 - spike * 0.6} ${x + 20} 30 ${x + 26} 60z`,
          ),
        );
    })(ctx, 200, 200);
    clipped(ctx, new Path2D('M26 40C8 70 8 130 26 160H174C192 130 192 70 174 40z'), () => {
      // The strip is 400 wide and starts 100 to the left, so the rounding that `relief` gives its
      // ends falls outside the clip. The visible piece keeps straight edges and meets its
      // neighbours without a bevel.
      ctx.translate(-100, 0);
      relief({ ...SHINY, round: 46 }, (own) => {
        own.fillStyle = linear(own, 0, 48, 0, 152, [light(SCALES, 0.1), SCALES, dark(SCALES, 0.15)]);
        own.fillRect(0, 48, 400, 104);
        own.strokeStyle = dark(SCALES, 0.48);
        own.lineWidth = 2.6;
        for (let row = 0; row < 7; row++)
          for (let x = 0; x < 25; x++) {
            own.beginPath();
            // Every second row shifts by half of the 17 between scales, and the arcs show only
            // their lower side. The last row ends at about 125, just above the belly at 130.
            own.arc(x * 17 + (row % 2) * 8.5, 46 + row * 11.5, 9.5, -0.3, Math.PI + 0.3);
            own.stroke();
          }
        filled(own, rect(0, 130, 400, 22), BELLY);
        own.strokeStyle = dark(BELLY, 0.42);
        own.lineWidth = 3;
        for (let x = 6; x < 400; x += 17) own.stroke(new Path2D(`M${x} 130Q${x + 5} 142 ${x} 154`));
      })(ctx, 400, 200);
    });
  });

/** A leg with golden claws, on a grid of 120 by 130; it hangs from (50, 20). */
const dragonLeg = scaled(120, 130, (ctx) => {
  const bones: Joint[] = [
    [50, 22, 24],
    [40, 58, 17],
    [64, 88, 12],
  ];
  relief({ ...SHINY, round: 14 }, (own) => {
    limb(own, SCALES, ...bones);
    filled(own, oval(68, 96, 19, 12), light(SCALES, 0.08));
    own.fillStyle = '#ffe8a0';
    // The outer claws turn away from the middle one, and each starts 4 units inside the foot.
    for (const [x, y, turn] of [
      [54, 102, 0.5],
      [70, 106, 0],
      [84, 100, -0.6],
    ] as const)
      moved(own, [x, y, turn], () => own.fill(new Path2D('M-6 -4H6L1 22z')));
  })(ctx, 120, 130);
});

/** The end of the tail, which burns; it joins the body at the right edge of a grid of 200 by 160. */
export const dragonTail = scaled(200, 160, (ctx) => {
  // A quarter turn to the left makes the flame burn backwards, from x = 114 to x = 4; the tail
  // painted next covers its root.
  moved(ctx, [96, 80, -Math.PI / 2], () => {
    ctx.translate(-52, -92);
    blaze(0.4, 'fire', 7)(ctx, 104, 110);
  });
  relief({ ...SHINY, round: 18 }, (own) => {
    limb(own, SCALES, [192, 80, 34], [140, 80, 24], [96, 80, 13], [64, 80, 4]);
    own.fillStyle = GOLD;
    for (const side of [-1, 1])
      own.fill(new Path2D(`M110 ${80 + side * 10}L52 ${80 + side * 46}L84 ${80 + side * 8}z`));
  })(ctx, 200, 160);
});
