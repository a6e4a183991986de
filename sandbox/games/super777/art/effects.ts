import { frame, large, numbered } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { coinPile } from '../../../art/kit/coins.ts';
import { layers, lifted, mirrored, placed, square, stretched, turned } from '../../../art/kit/combine.ts';
import { flame, glow, rays } from '../../../art/kit/effects.ts';
import { filled } from '../../../art/kit/paint.ts';
import { panel } from '../../../art/kit/panels.ts';
import { ribbon } from '../../../art/kit/ribbons.ts';
import { rect } from '../../../art/kit/shapes.ts';
import { chest } from '../../../art/kit/treasure.ts';
import { cutlass, galleon, skull, woodPanel } from './pirate.ts';

const FLAMES = 14;
const SEA_BLUE = panel({ color: '#123a7a', radius: 18, rimWidth: 3, shadow: 0 });

const fireRing = (phase: number): Draw =>
  layers(
    glow('red', 0.6),
    ...Array.from({ length: FLAMES }, (_, index) =>
      turned(
        (index * 2 * Math.PI) / FLAMES,
        placed(240, 0, 160, 200, flame((phase + index * 0.4) % 1, 'orange', index)),
      ),
    ),
  );

const crossedBlades: Draw = layers(
  placed(0, 0, 170, 170, cutlass),
  placed(110, 0, 170, 170, mirrored(cutlass)),
  placed(70, 0, 140, 140, skull),
);

/** Flames along the sides and the foot of the reels. The picture is shown at twice its width. */
const reelFire = (phase: number): Draw => {
  const at = (x: number, y: number, index: number): Draw =>
    placed(x, y, 44, 64, flame((phase + index * 0.29) % 1, 'orange', index));
  return layers(
    ...Array.from({ length: 6 }, (_, row) => [at(10, 36 + row * 34, row), at(476, 36 + row * 34, row + 7)]).flat(),
    ...Array.from({ length: 20 }, (_, column) => at(10 + column * 24.5, 228, column)),
  );
};

/** The number and its line stand on the plate, from the middle downwards. */
function banner(index: number): Draw {
  const size = Math.min(1, 0.4 + index * 0.2);
  const sign = layers(
    placed(235, 14, 150, 150, galleon),
    placed(160, 152, 300, 92, woodPanel(14, 3)),
    placed(168, 160, 284, 76, SEA_BLUE),
    placed(104, 176, 90, 80, chest()),
    placed(428, 190, 100, 64, coinPile(2)),
  );
  return layers(stretched(1.8, 1, square(rays('yellow', 18, size))), stretched(size, size, sign));
}

const resultBoard: Draw = layers(
  (ctx, w, h) => filled(ctx, rect(0, 0, w, h), 'rgba(4,14,30,0.72)'),
  stretched(1.9, 1.2, rays('yellow', 22, 0.7)),
  placed(190, 140, 900, 430, woodPanel(30, 8)),
  placed(220, 168, 840, 374, SEA_BLUE),
  placed(500, 10, 280, 170, lifted(crossedBlades)),
  placed(60, 440, 240, 220, lifted(chest())),
  placed(980, 490, 250, 160, coinPile(5)),
);

const title = (color: 'blue' | 'red', words: string, figure: Draw): Draw =>
  layers(placed(140, 0, 280, 190, lifted(figure)), placed(0, 140, 560, 130, ribbon(color, words)));

export const winFrames: Frames = {
  bgEffectCoinWin: frame(500, 110, woodPanel(26, 6), placed(16, 14, 468, 82, SEA_BLUE)),
  NormalWin_en: frame(560, 270, title('blue', 'NICE WIN', crossedBlades)),
  BigWin_en: frame(560, 270, title('red', 'BIG WIN', chest())),
};

export const fireRingFrames: Frames = large(0.5, numbered('fireloop', 6, 640, 640, fireRing));

export const freeSpinFrames: Frames = large(0.6, {
  BgEnd: frame(960, 540, (ctx) => {
    ctx.scale(0.75, 0.75);
    resultBoard(ctx, 1280, 720);
  }),
  ...numbered('StartFree', 4, 620, 340, (_, index) => banner(index)),
  ...numbered('FireFree', 6, 550, 300, reelFire),
});
