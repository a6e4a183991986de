/*
 * Paints the two full backgrounds of the slot, one at sunset and one at night. Both run through
 * the same painters from back to front: land, tent, shelf, reel cabinet and campfire. Only the
 * weather and the two cabinet colours differ, so everything stands at the same place in both
 * pictures. The land, the wood colour and the tassel are also used by other drawings of this game.
 */
import { tile } from '../../../art/frames.ts';
import type { Ctx, Draw, Frames } from '../../../art/frames.ts';
import { clear, dark, light } from '../../../art/kit/color.ts';
import type { Color } from '../../../art/kit/color.ts';
import { layers, lifted, placed, scaled, turned } from '../../../art/kit/combine.ts';
import { glow } from '../../../art/kit/effects.ts';
import { chance } from '../../../art/kit/noise.ts';
import { clipped, filled, linear } from '../../../art/kit/paint.ts';
import { panel, well } from '../../../art/kit/panels.ts';
import { beadBand, feather, inked, tepee } from '../../../art/kit/prairie.ts';
import { cabinet, shelf } from '../../../art/kit/reelCabinet.ts';
import { stars, vignette, wash } from '../../../art/kit/scenery.ts';
import { circle, Path2D, rect, rounded } from '../../../art/kit/shapes.ts';

export const WOOD = '#6e3212';

/**
 * What changes between the times of day. `sky` is a list of colours for one wash, and `stars` is a
 * number of stars.
 */
interface Weather {
  sky: string[];
  sun: `#${string}`;
  rock: string;
  stars: number;
}

export const SUNSET: Weather = {
  sky: ['#2a1250', '#8a2a62', '#f0642a', '#ffc65a', '#ffe9a0'],
  sun: '#fff0b0',
  rock: '#a8432a',
  stars: 20,
};
export const NIGHT: Weather = {
  sky: ['#04062e', '#12246e', '#1f5a9e', '#3aa8b8', '#9af0e0'],
  sun: '#e6f6ff',
  rock: '#2c3f86',
  stars: 140,
};

/** A row of flat-topped rocks that stand on `ground`, in layers of stone and lit from the right. */
function mesas(ctx: Ctx, w: number, ground: number, height: number, color: string, seed: number): void {
  // Both loops below draw from this one sequence, so an added or removed call changes the shapes
  // that come after it.
  const random = chance(seed);
  let path = `M-40 720V${ground}`;
  const litFaces = new Path2D();
  for (let x = -40; x < w; x += 30 + random() * 70) {
    // With a ground of 490 and a height of 150 the top lies between 340 and 422.5. The shoulder,
    // at 445, is therefore lower than any top.
    const [top, width] = [ground - height * (0.45 + random() * 0.55), 40 + random() * 110];
    const shoulder = ground - height * 0.3;
    path += `L${x} ${ground}L${x + 34} ${shoulder}L${x + 42} ${top + 8}L${x + 50} ${top}h${width}l8 14L${x + width + 66} ${shoulder}`;
    // The right end of the flat top. The lit face starts from it, so it has to be worked out
    // before `x` moves on.
    const edge = x + 50 + width;
    litFaces.addPath(
      new Path2D(
        `M${edge - width * 0.3} ${top}H${edge}l8 14L${edge + 16} ${shoulder}L${edge + 60} ${ground}H${edge - width * 0.1}L${edge - width * 0.2} ${shoulder}z`,
      ),
    );
    // Moves to the right foot of this rock, 104 beyond the width of its top. The loop then adds a
    // gap of 30 to 100 before the next one.
    x += width + 104;
    path += `L${x} ${ground}`;
  }
  ctx.fillStyle = linear(ctx, 0, ground - height, 0, ground + 80, [color, dark(color, 0.35)]);
  // Continues past the right edge and closes at 720, so the row is solid down to the bottom of the
  // stage.
  const rocks = new Path2D(`${path}H${w + 300}V720z`);
  ctx.fill(rocks);
  // The lit faces and the layers of stone are painted more widely than the rocks. The clip keeps
  // them off the sky between.
  clipped(ctx, rocks, () => {
    ctx.fillStyle = linear(ctx, 0, ground - height, 0, ground, [
      clear(light(color, 0.55), 0.4),
      clear(light(color, 0.55), 0),
    ]);
    ctx.fill(litFaces);
    // Dark bands 4 to 11 high over the full width, at steps of 14 to 30, faint enough for the
    // rock's colour to show through.
    for (let y = ground - height; y < ground; y += 14 + random() * 16) {
      ctx.fillStyle = clear('#000000', 0.08 + random() * 0.08);
      ctx.fillRect(0, y, w, 4 + random() * 7);
    }
  });
}

/**
 * Drawn in units of 60 by 100 and stretched to the box it is placed in, so the two plants on the
 * land differ in size.
 */
const cactus = scaled(60, 100, (ctx) => {
  Object.assign(ctx, { strokeStyle: '#1d2a16', lineWidth: 12, lineCap: 'round', lineJoin: 'round' });
  ctx.stroke(new Path2D('M30 98V8M30 62H16Q8 62 8 54V32M30 48H44Q52 48 52 40V22'));
});

/** The open land, 1280 by 720. */
export const prairie = ({ sky, sun, rock, stars: starCount }: Weather): Draw =>
  layers(
    (ctx, w, h) => {
      // The sky ends at 540. The rows of rock are solid from their ground line down and hide its
      // lower edge.
      wash(ctx, w, h * 0.75, sky);
      stars(ctx, w, h * 0.4, starCount, 5);
      // The glow's box has its middle at (1130, 380), which is the centre of the sun. Move both
      // together.
      placed(900, 150, 460, 460, glow(sun, 0.8))(ctx, w, h);
      filled(ctx, circle(1130, 380, 62), clear(sun, 0.95));
      mesas(ctx, w, 490, 150, rock, 3);
      // The nearer row: it is lower and darker, and has to come second to cover the foot of the
      // one behind.
      mesas(ctx, w, 545, 110, dark(rock, 0.4), 8);
      vignette(ctx, w, h, 0.35);
    },
    placed(1205, 480, 66, 120, cactus),
    placed(8, 515, 50, 90, cactus),
  );

/** Logs under the flame that the app draws. */
const campfire: Draw = layers(
  placed(1140, 570, 180, 170, glow('orange', 0.8)),
  ...[-0.35, 0.35].map((angle) =>
    placed(
      1180,
      672,
      100,
      20,
      turned(angle, (ctx, w, h) => inked(ctx, rounded(0, 0, w, h, 9), linear(ctx, 0, 0, 0, h, ['#b0642a', '#4a1e08']))),
    ),
  ),
);

/** Three feathers that hang from a corner of the frame. */
export const tassel =
  (x: number, y: number, side: number): Draw =>
  (ctx) => {
    // An angle of Math.PI lets a feather hang straight down. `side` is 1 or -1 and chooses the
    // direction in which the three spread.
    for (const angle of [0.75, 0.42, 0.1])
      feather(ctx, x, y, 84, Math.PI - side * angle, angle === 0.42 ? '#19c2b4' : undefined);
    // Painted last, so that the bead hides the point where the feathers meet.
    inked(ctx, circle(x, y, 11), '#19c2b4', 2);
  };

/** The reels' window is 295 to 1005 wide and 162 to 567 high. */
const machine = (wood: Color, inside: Color): Draw =>
  layers(
    placed(246, 52, 800, 100, panel({ color: wood, radius: 24, rimWidth: 4, shadow: 2 })),
    placed(256, 60, 780, 76, well('black', 0.8, 16)),
    // The game's name stands on a tab that grows out of the jackpots' board. They share their ground, since the name
    // reaches down to the board.
    (ctx, w, h) =>
      clipped(ctx, new Path2D('M500 0H780V56H767V63H513V56H500z'), () => {
        // The panel reaches down to 101, but the clip cuts it off at 56, and at 63 in its middle
        // part. That removes its lower rim and leaves the tab open towards the board.
        placed(505, 11, 270, 90, panel({ color: '#8a1c10', radius: 20, rimWidth: 4, shadow: 2 }))(ctx, w, h);
        // Derived from the cabinet's wood, so the foot of the tab follows the colour of either
        // scene.
        const ground = dark(wood, 0.72);
        filled(ctx, rect(513, 24, 254, 39), linear(ctx, 0, 24, 0, 60, [clear(ground, 0), ground]));
      }),
    placed(
      254,
      134,
      784,
      472,
      cabinet({ lacquer: wood, inside, borders: [31, 173, 319, 464, 608, 753], top: 28, height: 405 }),
    ),
    placed(290, 581, 712, 12, beadBand),
    tassel(1030, 160, 1),
  );

/**
 * The order is that of painting: the cabinet covers part of the land and the shelf, and the fire's
 * glow falls over all of them.
 */
const scene = (weather: Weather, wood: Color, inside: Color): Draw[] => [
  prairie(weather),
  placed(1030, 440, 170, 170, lifted(tepee)),
  shelf(wood, 608),
  machine(wood, inside),
  campfire,
];

export const sceneFrames: Frames = {
  IndianBackground: tile(1280, 720, ...scene(SUNSET, WOOD, '#8a4a22')),
  IndianSlotBackgroundFree: tile(1280, 720, ...scene(NIGHT, '#1c3a6a', '#1c5a7a')),
};
