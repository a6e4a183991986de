import type { Draw } from '../frames.ts';
import { colorOf, dark, light, mix } from './color.ts';
import type { Color } from './color.ts';
import { layers, placed } from './combine.ts';
import { anemone, brainCoral, branchCoral, tubeCoral, weeds } from './corals.ts';
import { chance } from './noise.ts';
import { seaDepth } from './seaDepth.ts';

export interface SeaLook {
  water?: Color;
  coral?: Color;
  seed?: number;
  /** Without the corals, for open water. */
  ground?: boolean;
}

/** Under the sea in any size: light from above, rocks, sand and corals at both sides. */
export function seaFloor(look: SeaLook = {}): Draw {
  const water = colorOf(look.water ?? '#1688dc');
  const coral = colorOf(look.coral ?? '#ff5a7a');
  const seed = look.seed ?? 1;
  const depth = seaDepth({
    sun: light(water, 0.8),
    water: light(water, 0.06),
    deep: dark(water, 0.66),
    rock: mix(water, '#a8b4c8', 0.4),
    sand: mix('#f0dca8', water, 0.12),
    seed,
    sunAt: 0.35 + chance(seed)() * 0.3,
  });
  if (look.ground === false) return depth;
  const other = mix(coral, '#ffb03a', 0.7);
  const stand =
    (x: number, foot: number, wide: number, tall: number, draw: Draw): Draw =>
    (ctx, w, h) =>
      placed(w * x - (h * wide) / 2, h * (foot - tall), h * wide, h * tall, draw)(ctx, w, h);
  return layers(
    depth,
    stand(0.93, 0.97, 0.17, 0.3, weeds('#3ab84a', seed)),
    stand(0.05, 0.96, 0.32, 0.35, branchCoral(coral, seed)),
    stand(0.97, 0.98, 0.32, 0.33, branchCoral(other, seed + 3)),
    stand(0.15, 0.99, 0.18, 0.17, tubeCoral(other, seed)),
    stand(0.02, 1.02, 0.27, 0.15, brainCoral(mix(coral, '#ff8a3a', 0.5), seed)),
    stand(0.84, 1.0, 0.18, 0.12, brainCoral('#3ac0a0', seed + 1)),
    stand(0.24, 1.0, 0.15, 0.1, anemone(coral, '#ffe86a', seed)),
  );
}
