/*
 * Turns a skeleton table into what the Spine runtime loads: pictures to pack, a JSON of bones,
 * slots, skins and animations, and a text atlas. Region names tie the three together. A bone's own
 * picture is named after the bone and a skin's picture `skin/bone`, so `skeletonFrames` and
 * `skeletonJson` must build these names alike, while the atlas repeats those in the packing.
 * Tables measure y downwards, so y and angles change sign on the way out.
 */
import type { Frame, Frames } from '../frames.ts';
import type { Packing } from '../packFrames.ts';
import type { Bone, Motion, Skeleton } from './Skeleton.ts';

type Key = Record<string, unknown>;

/** Soft keys: each stretch starts and ends slowly, unless the motion is even. */
function keys(
  track: Readonly<Record<number, number | readonly number[]>>,
  names: readonly string[],
  signs: readonly number[],
  even = false,
): Key[] {
  // Sorting is needed because objects list whole-number keys first: `{ 0.5: 1, 1: 2 }` would give
  // 1 before 0.5. A single number counts for every name, so a scale of 2 becomes `[time, 2, 2]`.
  const frames = Object.entries(track)
    .map(([time, value]) => [Number(time), ...(typeof value === 'number' ? names.map(() => value) : value)])
    .toSorted(([a], [b]) => a! - b!);
  return frames.map(([time = 0, ...values], i) => {
    const key: Key = { time };
    names.forEach((name, n) => (key[name] = values[n]! * signs[n]!));
    const next = frames[i + 1];
    if (next && !even) {
      // Both handles lie 36% into the stretch, each level with its own end, which makes the change
      // slow there. From 0 at second 0 to 10 at second 1 the curve is 0.36, 0, 0.64, 10. With two
      // names, the four numbers of x come before those of y. The last key has no stretch after it
      // and so no curve.
      const reach = (next[0]! - time) * 0.36;
      key['curve'] = names.flatMap((_, n) => [
        time + reach,
        values[n]! * signs[n]!,
        next[0]! - reach,
        next[n + 1]! * signs[n]!,
      ]);
    }
    return key;
  });
}

function boneTimelines(motion: Motion): Key {
  const timelines: Key = {};
  // The runtime's y axis points up and its angles run the other way round.
  if (motion.turn) timelines['rotate'] = keys(motion.turn, ['value'], [-1], motion.even);
  if (motion.move) timelines['translate'] = keys(motion.move, ['x', 'y'], [1, -1], motion.even);
  if (motion.scale) timelines['scale'] = keys(motion.scale, ['x', 'y'], [1, 1], motion.even);
  return timelines;
}

const region = (path: string, picture: Frame, bone: Bone): Key => ({
  path,
  x: bone.offset?.[0] ?? 0,
  y: -(bone.offset?.[1] ?? 0),
  width: picture.w,
  height: picture.h,
});

/** All pictures of a skeleton by the names that its regions have on the page. */
export function skeletonFrames({ bones, skins = {} }: Skeleton): Frames {
  const frames: Frames = {};
  for (const [name, { picture }] of Object.entries(bones)) if (picture) frames[name] = picture;
  for (const [skin, pictures] of Object.entries(skins)) {
    for (const [name, picture] of Object.entries(pictures)) frames[`${skin}/${name}`] = picture;
  }
  return frames;
}

export function skeletonJson({ bones, animations, skins = {} }: Skeleton): string {
  const shown = Object.entries(bones).filter(([, bone]) => bone.picture);
  const attachments = Object.fromEntries(
    shown.map(([name, bone]) => [name, { [name]: region(name, bone.picture!, bone) }]),
  );
  // Each name in a skin must be that of a bone, because `region` reads the bone's offset. The bone
  // also needs a picture of its own, since only such bones get a slot.
  const others = Object.entries(skins).map(([skin, pictures]) => ({
    name: skin,
    attachments: Object.fromEntries(
      Object.entries(pictures).map(([name, picture]) => [
        name,
        { [name]: region(`${skin}/${name}`, picture, bones[name]!) },
      ]),
    ),
  }));
  // Bones keep the order of the table, and the runtime looks up a parent among the bones already
  // read, so parents must stand before their children. The order of the slots is the order of
  // drawing. A fade is written under the slot, not the bone.
  return JSON.stringify({
    skeleton: { spine: '4.3.0' },
    bones: [
      { name: 'root' },
      ...Object.entries(bones).map(([name, bone]) => ({
        name,
        parent: bone.parent ?? 'root',
        x: bone.x ?? 0,
        y: -(bone.y ?? 0),
        rotation: -(bone.angle ?? 0),
        scaleX: bone.scale ?? 1,
        scaleY: bone.scale ?? 1,
      })),
    ],
    slots: shown.map(([name, bone]) => ({
      name,
      bone: name,
      attachment: name,
      blend: bone.additive ? 'additive' : 'normal',
    })),
    skins: [{ name: 'default', attachments }, ...others],
    animations: Object.fromEntries(
      Object.entries(animations).map(([name, motions]) => [
        name,
        {
          bones: Object.fromEntries(Object.entries(motions).map(([bone, motion]) => [bone, boneTimelines(motion)])),
          slots: Object.fromEntries(
            Object.entries(motions)
              .filter(([, motion]) => motion.fade)
              .map(([bone, motion]) => [bone, { alpha: keys(motion.fade!, ['value'], [1]) }]),
          ),
        },
      ]),
    ),
  });
}

/** The list of regions that the skeleton runtime reads beside the page. */
export function skeletonAtlas(packing: Packing, image: string): string {
  const regions = packing.places.map(({ name, x, y, w, h }) => `${name}\nbounds: ${x}, ${y}, ${w}, ${h}\n`);
  return `${image}\nsize: ${packing.w}, ${packing.h}\nfilter: Linear, Linear\n${regions.join('')}`;
}
