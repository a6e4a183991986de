import type { Color, Draw, Frames, Stops } from '../../../art/kit.ts';
import {
  beast,
  cabinet,
  layers,
  linear,
  mirrored,
  placed,
  reused,
  shelf,
  templeNight,
  tile,
} from '../../../art/kit.ts';

/** The middle and the left stand back behind reels and buttons. */
const shade: Draw = (ctx, w, h) => {
  ctx.fillStyle = linear(ctx, 0, 0, w, 0, ['rgba(10,0,10,0.75)', 'rgba(10,0,10,0.2)', 'rgba(10,0,10,0.55)']);
  ctx.fillRect(0, 0, w, h);
};

const scene = (sky: Stops, glow: Color, lacquer: Color, inside: Color): Draw =>
  layers(
    templeNight({ sky, glow, horizon: 0.85 }),
    shade,
    shelf(lacquer, 612),
    placed(
      182,
      60,
      938,
      542,
      cabinet({ lacquer, inside, borders: [24, 197, 369, 542, 717, 914], top: 37, height: 454 }),
    ),
    placed(188, 24, 88, 88, reused(beast('goldDragon'))),
    placed(1026, 24, 88, 88, mirrored(reused(beast('goldDragon')))),
  );

export const sceneFrames: Frames = {
  GoldenFangBackground: tile(
    1280,
    720,
    scene(['#12021a', '#3a0a2a', '#8a1a24', '#f08a2a', '#3a0a1a'], '#ffb44a', '#9a1420', '#3a0a1e'),
  ),
  GoldenFangBackgroundFreeSpin: tile(
    1280,
    720,
    scene(['#02102a', '#0a3a5a', '#1a8a8a', '#c0f0a0', '#0a2a3a'], '#a0ffd0', '#0c5a6a', '#08303a'),
  ),
};
