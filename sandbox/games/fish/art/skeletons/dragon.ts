import { dragonBody, dragonHead, dragonTail } from '../../../../art/kit/dragon.ts';
import type { Draw } from '../../../../art/frames.ts';
import { frame } from '../../../../art/frames.ts';
import type { Bone, Motion, SkeletonTable } from '../../../../art/skeletons/Skeleton.ts';

const SECONDS = 5;
const STEP = 0.1;
/** Pixels between two pieces of the body, along its way. */
const GAP = 84;
const SPEED = 580;

/** From the tail to the head, which is painted last; the way is that of the head, each piece follows later. */
const PIECES: readonly { name: string; w: number; h: number; draw: Draw }[] = [
  { name: 'tail', w: 190, h: 152, draw: dragonTail },
  ...[0.62, 0.76, 0.88, 0.96, 1, 1, 1, 0.96, 0.9].map((size, i) => ({
    name: `body${i}`,
    w: 190 * size,
    h: 190 * size,
    draw: dragonBody(14, i === 2 || i === 7),
  })),
  { name: 'head', w: 330, h: 264, draw: dragonHead },
];

/** The way across the stage, whose middle is (0, 0): in from the left, up and down, out at the right. */
function place(way: number): { x: number; y: number } {
  const x = way - 820;
  return { x, y: Math.sin(x / 205) * 130 + Math.sin(x / 90) * 14 };
}

function motion(index: number): Motion {
  const behind = (PIECES.length - 1 - index) * GAP;
  const times = Array.from({ length: SECONDS / STEP + 1 }, (_, i) => Number((i * STEP).toFixed(2)));
  const at = times.map((time) => {
    const way = time * SPEED - behind;
    const [here, next] = [place(way), place(way + 8)];
    return { time, ...here, angle: (Math.atan2(next.y - here.y, next.x - here.x) * 180) / Math.PI };
  });
  return {
    even: true,
    move: Object.fromEntries(at.map(({ time, x, y }) => [time, [x, y]])),
    turn: Object.fromEntries(at.map(({ time, angle }) => [time, angle])),
  };
}

const bones: Record<string, Bone> = Object.fromEntries(
  PIECES.map(({ name, w, h, draw }) => [
    name,
    {
      picture: frame(Math.round(w), Math.round(h), draw),
      // The neck joins the head at its lower left.
      offset: name === 'head' ? [70, -14] : [0, 0],
    } satisfies Bone,
  ]),
);

/** The dragon that flies over the whole stage. */
export const dragon: SkeletonTable = {
  FireDragonBones: {
    bones,
    animations: { SWIM: Object.fromEntries(PIECES.map(({ name }, index) => [name, motion(index)])) },
  },
};
