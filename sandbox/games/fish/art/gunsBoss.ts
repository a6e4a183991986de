/*
 * Builds an atlas for each of the guns 101 to 107 by joining the gun's own frames with those of
 * its bullet and, where it has one, its burst. The guns 102 and 105 stand apart in the table
 * because they add frames of their own to what `frames` returns.
 */
import { frame, numbered } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frames } from '../../../art/frames.ts';
import { burst } from '../../../art/kit/burst.ts';
import type { Heat } from '../../../art/kit/burst.ts';
import { glow } from '../../../art/kit/effects.ts';
import { gunFrames } from './fishGuns.ts';
import { sparks } from './kit/bolt.ts';
import { BOSS_GUNS } from './kit/bossGunLooks.ts';
import { shot } from './kit/guns.ts';
import { bombShot, sawBlade, spear } from './kit/gunShots.ts';

const SHOTS: Record<number, (phase?: number) => Draw> = {
  101: spear('#7ad83a', 'arrow'),
  102: bombShot('#a8501a'),
  103: spear('#3ac8ff', 'trident'),
  104: spear('#ff6ac0', 'note'),
  105: sawBlade(),
  106: shot('#8ad8ff'),
  107: shot('#ff7a1a'),
};

/**
 * Guns without an entry, 101 and 106, get no explode frames.
 */
const BURSTS: Record<number, Heat> = { 102: 'fire', 103: 'ice', 104: 'magic', 105: 'blood', 107: 'fire' };

function frames(id: number): Frames {
  const heat = BURSTS[id];
  // The blade and the bomb are square; the other shots are tall and narrow.
  const [w, h] = id === 105 ? [80, 80] : id === 102 ? [60, 60] : [40, 76];
  // Each id needs an entry in both `BOSS_GUNS` and `SHOTS`, since the `!` hides a gap from the
  // compiler.
  return {
    ...gunFrames(id, BOSS_GUNS[id]!),
    ...numbered(`bullet${id}fire`, 3, w, h, SHOTS[id]!),
    // A fish that the blade has met shows the first frame only.
    ...(heat ? numbered(`bullet${id}explode`, 9, 160, 160, (phase) => burst(0.2 + 0.8 * phase, heat, id)) : {}),
  };
}

/** The guns that are won from bosses. */
export const gunsBoss: AtlasTable = {
  ...Object.fromEntries([101, 103, 104, 106, 107].map((id) => [`AtlasGun${id}`, frames(id)])),
  AtlasGun102: {
    ...frames(102),
    ...numbered('bullet102fly', 2, 60, 60, bombShot('#a8501a')),
    ...numbered('bullet102Boom', 10, 240, 240, (phase) => burst(phase, 'fire', 4)),
    ...numbered('bullet102Piece', 4, 40, 40, (phase) => sparks(phase * 0.4, '#ff9a2a', 6)),
  },
  AtlasGun105: { ...frames(105), lightProgress: frame(44, 44, glow('orange'), glow('yellow', 0.6)) },
};
