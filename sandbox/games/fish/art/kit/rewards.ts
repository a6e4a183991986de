/*
 * Paints the prize pictures as Draw functions, which fill a box of a given width and height, and
 * pairs them with fixed sizes in one exported table. The medals are composed: the shield is drawn
 * first, then its emblem gets a smaller box, and a gun used as emblem gets a narrower box again
 * inside that one. The two-line medal lays a plate over the lower part of the shield with plain
 * pixel numbers that fit a width of 360. A relief is itself a Draw, so it paints nothing until it
 * is called with ctx, w and h.
 */
import { frame } from '../../../../art/frames.ts';
import type { Draw, Frames } from '../../../../art/frames.ts';
import { coinPile } from '../../../../art/kit/coins.ts';
import { dark, light } from '../../../../art/kit/color.ts';
import { layers, placed } from '../../../../art/kit/combine.ts';
import { confetti, glow, halo, rays, sparkle } from '../../../../art/kit/effects.ts';
import { gem } from '../../../../art/kit/gems.ts';
import { clipped, filled, innerShadow, linear, radial } from '../../../../art/kit/paint.ts';
import { relief } from '../../../../art/kit/relief.ts';
import { circle, oval, Path2D, rounded } from '../../../../art/kit/shapes.ts';
import { fortuneWheel, slotMachine } from '../../../../art/kit/treasure.ts';
import { slab } from './bonusItems.ts';
import { BOSS_GUNS } from './bossGunLooks.ts';
import { ROOM_GUNS } from './gunLooks.ts';
import { gun } from './guns.ts';

const METAL = { round: 12, shine: 0.9, metal: 0.8, carve: 2 } as const;

/** A round shield of gold with a dark window; both the window and the emblem are placed from the picture's middle. */
const medal =
  (color: string, emblem: Draw, windowY = 15, emblemY = -105): Draw =>
  (ctx, w, h) => {
    // At 360 by 360 with the default offset the window's centre is y = 180 + 15 = 195 and r is
    // 129.6. At 360 by 400 with windowY -50 it is y = 150, which leaves room below the shield.
    const [x, y, r] = [w / 2, h / 2 + windowY, w * 0.36];
    relief(METAL, (own) => {
      own.fillStyle = color;
      // One outline serves both ribbon tails by flipping the sign of its x offsets. They are
      // filled before the disc, which hides their inner ends.
      for (const side of [-1, 1])
        own.fill(
          new Path2D(
            `M${x + side * r * 0.7} ${y + r * 0.1}L${x + side * w * 0.48} ${y + r * 0.3}L${x + side * w * 0.42} ${y + r * 0.62}L${x + side * w * 0.47} ${y + r * 1.02}L${x + side * r * 0.5} ${y + r * 0.8}z`,
          ),
        );
      own.fillStyle = '#ffb81f';
      // The bead centres are about 0.267r apart and a bead is 0.26r across, so the beads nearly
      // touch. The disc filled after them covers their inner halves and leaves a scalloped rim.
      for (let i = 0; i < 24; i++) {
        const a = (i / 24) * Math.PI * 2;
        own.fill(circle(x + Math.cos(a) * r * 1.02, y + Math.sin(a) * r * 1.02, r * 0.13));
      }
      own.fill(circle(x, y, r * 1.02));
    })(ctx, w, h);
    const window = circle(x, y, r * 0.82);
    filled(ctx, window, radial(ctx, x, y, 0, r, [light(color, 0.1), dark(color, 0.45), dark(color, 0.75)]));
    innerShadow(ctx, window, 'rgba(0,0,0,0.8)', 16, 4);
    clipped(ctx, window, () => {
      ctx.fillStyle = linear(ctx, 0, y - r, 0, y, ['rgba(255,255,255,0.35)', 'rgba(255,255,255,0)']);
      ctx.fill(oval(x, y - r * 0.6, r * 0.66, r * 0.3));
    });
    // Half of the emblem's side, 0.21w, is taken off so that emblemY moves its centre and not its
    // top. At 360 by 360 with -105 the centre is y = 75 and the box starts at -0.6.
    placed(w * 0.29, h / 2 + emblemY - w * 0.21, w * 0.42, w * 0.42, emblem)(ctx, w, h);
  };

const gunEmblem =
  (look: Parameters<typeof gun>[0]): Draw =>
  (ctx, w, h) =>
    placed(w * 0.16, 0, w * 0.68, h, gun(look)())(ctx, w, h);

/** The value runs across its whole width, a little below the middle. */
const card: Draw = (ctx, w, h) => {
  const face = rounded(12, 12, w - 24, h - 24, 22);
  relief(METAL, (own) => filled(own, rounded(0, 0, w, h, 32), '#ffb81f'))(ctx, w, h);
  filled(ctx, face, linear(ctx, 0, 0, w, h, ['#2ad0e8', '#2a6af0', '#1a2a9a']));
  clipped(ctx, face, () => filled(ctx, oval(w * 0.3, 0, w * 0.62, h * 0.42), 'rgba(255,255,255,0.14)'));
  innerShadow(ctx, face, 'rgba(0,0,0,0.6)', 12, 3);
  placed(w - 190, 30, 150, 78, coinPile(5))(ctx, w, h);
  relief({ ...METAL, round: 4 }, (own) => {
    filled(own, rounded(44, 44, 78, 58, 10), '#ffd84a');
    own.fillStyle = '#dff4ff';
    // The four bars share the width left after the margins: at w = 560 the step is 123 and a bar
    // is 103 wide, so the last one ends at 516, which is 44 from the right edge.
    for (let i = 0; i < 4; i++) own.fill(rounded(44 + i * (w - 68) * 0.25, h - 62, (w - 68) * 0.25 - 20, 16, 6));
  })(ctx, w, h);
};

/** Two lines of text stand on a plate below the shield. */
const doubleMedal = (color: string, emblem: Draw): Draw =>
  layers(medal(color, emblem, -60, -66), placed(40, 262, 280, 144, slab(dark(color, 0.5))));

const bolts = (count: number): Draw =>
  relief({ round: 6, shine: 0.9 }, (ctx, w, h) => {
    ctx.fillStyle = linear(ctx, 0, 0, 0, h, ['#fff27a', '#ff9a1a']);
    for (let i = 0; i < count; i++) {
      // The bolts spread evenly around the middle, 0.3w apart: two stand at 0.35w and 0.65w, a
      // single one at 0.5w.
      const x = w * (0.5 + (i - (count - 1) / 2) * 0.3);
      const bolt = `M${x + w * 0.08} ${h * 0.04}L${x - w * 0.14} ${h * 0.54}H${x - w * 0.01}L${x - w * 0.08} ${h * 0.96}L${x + w * 0.16} ${h * 0.4}H${x + w * 0.02}z`;
      ctx.fill(new Path2D(bolt));
    }
  });

const wheel = fortuneWheel(0.1, 8);
const machine = slotMachine([gem('red'), gem('blue'), gem('green')]);

/** What is shown when a present holds more than coins. */
export const rewards: Frames = {
  rewardCard0001: frame(560, 300, card),
  rewardFreeGun: frame(360, 360, medal('#e02a3a', gunEmblem(ROOM_GUNS[4]!))),
  rewardFastBullet: frame(360, 360, medal('#f07a14', bolts(2))),
  rewardBullet2x: frame(360, 440, doubleMedal('#8a2af0', gunEmblem(ROOM_GUNS[2]!))),
  rewardJackpot: frame(360, 400, medal('#1a6ae0', machine, -50, 90)),
  rewardLuckySpin: frame(360, 400, medal('#1a9a5a', wheel, -50, 90)),
  rewardFreeGunNoText: frame(100, 100, gunEmblem(BOSS_GUNS[107]!)),
  lightSpin: frame(600, 600, rays('yellow', 22, 0.9)),
  lightZoom: frame(600, 600, halo('yellow', 0.08)),
  lightBig: frame(600, 600, glow('orange', 0.9)),
  confeti: frame(24, 24, confetti('yellow')),
  star: frame(24, 24, sparkle('yellow', 5)),
  ribbon: frame(24, 24, confetti('red', 0.2)),
};
