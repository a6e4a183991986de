import type { AtlasTable, Draw } from '../../../art/kit.ts';
import { flame, layers, placed, series, turned } from '../../../art/kit.ts';
import { barFrames } from './bar.ts';
import { sceneFrames } from './scene.ts';
import { symbolFrames } from './symbols.ts';

const [width, height] = [204, 486];

/** Flames around a whole reel. */
function fireFrame(phase: number): Draw {
  const fire = (index: number): Draw => flame((phase + index * 0.37) % 1, 'orange');
  const sides = Array.from({ length: 9 }, (_, index) => {
    const y = 6 + index * 50;
    return [
      placed(-14, y, 46, 70, turned(-0.35, fire(index))),
      placed(width - 32, y, 46, 70, turned(0.35, fire(index + 4))),
    ];
  });
  const ends = Array.from({ length: 4 }, (_, index) => {
    const x = 10 + index * 46;
    return [placed(x, -10, 50, 54, fire(index + 2)), placed(x, height - 54, 50, 54, fire(index + 7))];
  });
  return layers(...sides.flat(), ...ends.flat());
}

export const atlases: AtlasTable = {
  AtlasBackGround: sceneFrames,
  AtlasGoldenFangButton: barFrames,
  AtlasItemSpin: symbolFrames,
  AtlasGoldenFangEffect: series('item2Border', 8, width, height, fireFrame),
};
