import { frame } from '../../../../art/frames.ts';
import { faded } from '../../../../art/kit/combine.ts';
import { glow, halo, rays, sparkle } from '../../../../art/kit/effects.ts';
import type { Bone, Motion, SkeletonTable } from '../../../../art/skeletons/Skeleton.ts';
import { soundArc } from '../kit/gunShots.ts';

/** Arcs of a song that rise one after another. */
const arcs = Array.from({ length: 8 }, (_, i) => ({ name: `arc${i}`, start: i * 0.02 }));
/** The last arc is gone when the shot strikes, after 0.45 s. */
const RISE = 0.31;

const arcBones: Record<string, Bone> = Object.fromEntries(
  arcs.map(({ name }, i) => [
    name,
    { picture: frame(300, 110, soundArc(i % 2 ? '#ffb0e0' : '#ff5ab8')), additive: true } satisfies Bone,
  ]),
);

const arcMotions: Record<string, Motion> = Object.fromEntries(
  arcs.map(({ name, start }) => [
    name,
    {
      move: { 0: [0, -60], [start]: [0, -60], [start + RISE]: [0, -1250] },
      scale: { 0: [0.3, 0.4], [start]: [0.3, 0.4], [start + RISE]: [1.15, 1.5] },
      fade: { 0: 0, [start]: 0, [start + 0.04]: 1, [start + RISE * 0.8]: 0.9, [start + RISE]: 0 },
    } satisfies Motion,
  ]),
);

/** Lights of the guns and skills. */
export const guns: SkeletonTable = {
  skillEffectBones: {
    bones: {
      shine: { picture: frame(120, 120, rays('yellow', 14, 0.8)), additive: true },
      ring: { picture: frame(108, 108, halo('yellow')), additive: true },
      star: { picture: frame(46, 46, sparkle('white')), x: 24, y: -26, additive: true },
      flash: { picture: frame(260, 260, glow('sky', 0.9)), additive: true },
      burst: { picture: frame(300, 300, faded(0.9, rays('sky', 18, 0.9))), additive: true },
      wave: { picture: frame(260, 260, halo('sky')), additive: true },
    },
    animations: {
      animation: {
        shine: {
          turn: { 0: 0, 1: 90 },
          fade: { 0: 0.2, 0.5: 1, 1: 0.2 },
        },
        ring: {
          scale: { 0: 0.92, 0.5: 1.08, 1: 0.92 },
        },
        star: {
          scale: { 0: 0, 0.4: 1.2, 0.8: 0, 1: 0 },
        },
        ...hidden('flash', 'burst', 'wave'),
      },
      animation2: {
        flash: {
          scale: { 0: 0.2, 0.25: 1.1, 0.8: 0.5 },
          fade: { 0: 1, 0.4: 0.9, 0.8: 0 },
        },
        burst: {
          turn: { 0: 0, 0.8: 70 },
          scale: { 0: 0.2, 0.8: 1.1 },
          fade: { 0: 1, 0.8: 0 },
        },
        wave: {
          scale: { 0: 0.1, 0.8: 1.4 },
          fade: { 0: 1, 0.8: 0 },
        },
        ...hidden('shine', 'ring', 'star'),
      },
    },
  },
  GunEffect104Bones: { bones: arcBones, animations: { animation: arcMotions } },
};

function hidden(...bones: string[]): Record<string, Motion> {
  return Object.fromEntries(bones.map((bone) => [bone, { fade: { 0: 0 } }]));
}
