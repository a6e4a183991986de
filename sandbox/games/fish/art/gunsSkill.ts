/*
 * Builds one atlas for each skill gun and a shared one with the buttons that start the skills.
 * Each gun's atlas begins with its idle and fire frames from `gunFrames`, and then adds what the
 * skill needs: the picture for aiming, the shot, the explosion. The buttons paint the same looks
 * from `BOSS_GUNS`, so a changed look shows in both places. Some sizes belong together, such as
 * the aiming ring and the explosion of 203, which both fill 547 by 547.
 */
import { frame, numbered } from '../../../art/frames.ts';
import type { AtlasTable, Frame, Frames } from '../../../art/frames.ts';
import { burst } from '../../../art/kit/burst.ts';
import { dark, light } from '../../../art/kit/color.ts';
import { placed } from '../../../art/kit/combine.ts';
import { glow, sparkle } from '../../../art/kit/effects.ts';
import { linear, lined } from '../../../art/kit/paint.ts';
import { circle } from '../../../art/kit/shapes.ts';
import { gunFrames } from './fishGuns.ts';
import { sparks } from './kit/bolt.ts';
import { BOSS_GUNS } from './kit/bossGunLooks.ts';
import { emblem } from './kit/emblem.ts';
import { gun } from './kit/guns.ts';
import {
  aimArc,
  aimBeam,
  aimCone,
  aimPointer,
  aimRing,
  beam,
  bombShot,
  exhaust,
  soundArc,
  torpedo,
} from './kit/gunShots.ts';

/**
 * The id must have a look in `BOSS_GUNS`; the `!` only quiets the compiler.
 */
const own = (id: number): Frames => gunFrames(id, BOSS_GUNS[id]!);

/**
 * A skill's button shows what its gun shoots with. The app darkens all within 42 pixels of the middle until the skill is
 * full, so a ring in the skill's colour runs outside of that.
 */
const icon = (id: number, color: string, bright: string): Frame =>
  frame(100, 100, placed(8, 8, 84, 84, emblem(color, placed(-3, 4, 90, 129, gun(BOSS_GUNS[id]!)()))), (ctx, w, h) => {
    // The shades run from the top of the frame to its bottom, not along the ring, so both rings
    // seem lit from above.
    const ring = (radius: number, width: number, ...shades: string[]): void =>
      lined(ctx, circle(w / 2, h / 2, radius), linear(ctx, 0, 0, 0, h, shades), width);
    // The order matters: the pale ring is wider and has to lie beneath the coloured one. Around a
    // radius of 45.5 it covers 41.5 to 49.5, just inside the frame's edge at 50, while the
    // coloured one covers 43 to 48 and leaves a pale rim of 1.5 on both sides.
    ring(45.5, 8, '#ffffff', '#d8e6ff', '#6a86c8');
    ring(45.5, 5, light(bright, 0.35), bright, dark(bright, 0.25));
  });

/** The guns of the skills and what they shoot. */
export const gunsSkill: AtlasTable = {
  AtlasGun201: {
    ...own(201),
    bullet201Area: frame(60, 750, aimBeam('#ff4a5a')),
    ...numbered('bullet201fire', 6, 208, 600, (phase) => beam(phase)),
  },
  AtlasGun202: {
    ...own(202),
    bullet202Area: frame(300, 600, aimCone('#5ad8ff')),
    ...numbered('bullet202fire', 1, 420, 150, () => soundArc('#3ac8ff')),
  },
  AtlasGun203: {
    ...own(203),
    bullet203Area: frame(547, 547, aimRing('#ff9a2a')),
    ...numbered('bullet203fire', 4, 60, 60, bombShot()),
    ...numbered('bullet203explode', 8, 547, 547, (phase) => burst(phase, 'fire', 6)),
  },
  AtlasGun204: {
    ...own(204),
    bullet204Area: frame(130, 130, aimArc('#ff8a3a')),
    ...numbered('bullet204fire', 4, 90, 140, torpedo()),
    ...numbered('bullet204explode', 4, 90, 140, torpedo()),
    effectHitFish: frame(120, 120, burst(0.22, 'fire', 3)),
    ...numbered('effectBoom', 8, 64, 64, (phase) => burst(phase, 'fire', 8)),
    ...numbered('effectLight', 3, 70, 300, (_, index) => exhaust(1 - index / 4)),
  },
  AtlasGun205: {
    ...own(205),
    bullet205Area: frame(56, 56, aimPointer('#5ad8ff')),
    ...numbered('bullet205explode', 8, 120, 120, (phase) => sparks(phase, '#5ac8ff')),
  },
  AtlasGun206: own(206),
  AtlasGun208: { ...own(208), bullet208Area: frame(130, 130, aimArc('#b84aff')) },
  AtlasGun209: { ...own(209), bullet209Area: frame(130, 130, aimArc('#7ae04a')) },
  AtlasGunSkills: {
    laze: icon(201, '#8a1a2a', '#ff4a5a'),
    sonic: icon(202, '#12508a', '#3ac8ff'),
    bom: icon(203, '#a8481a', '#ff9a2a'),
    medusa: icon(206, '#2a6a2a', '#6ae04a'),
    lighting: icon(205, '#2a2a9a', '#6a7aff'),
    hades: icon(208, '#3a1a6a', '#c06aff'),
    ChuCuoi: icon(209, '#1a3a6a', '#ffd84a'),
    torpedo: icon(204, '#1a6a4a', '#3ae0a0'),
    glow: frame(84, 84, glow('sky'), sparkle()),
  },
};
