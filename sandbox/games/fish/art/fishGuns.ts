import { frame, numbered, pictures } from '../../../art/frames.ts';
import type { AtlasTable, Draw, Frames } from '../../../art/frames.ts';
import { disabled, placed } from '../../../art/kit/combine.ts';
import { glow } from '../../../art/kit/effects.ts';
import { linear } from '../../../art/kit/paint.ts';
import { held } from './bossFrames.ts';
import { BOSS_GUNS } from './kit/bossGunLooks.ts';
import { emblem } from './kit/emblem.ts';
import { ROOM_GUNS } from './kit/gunLooks.ts';
import { gun, GUN_SIZE, shot } from './kit/guns.ts';
import type { GunLook } from './kit/guns.ts';
import { target } from './kit/gunShots.ts';
import { net } from './kit/net.ts';

/**
 * A gun turns around the middle of its picture's lower edge. The boss and skill guns stand deeper behind the plate, so
 * they are painted larger.
 */
function gunSize(id: number): [number, number] {
  const scale = id < 100 || id === 101 ? 1 : id === 102 ? 1.27 : 1.15;
  return [2 * Math.round((GUN_SIZE[0] * scale) / 2), Math.round(GUN_SIZE[1] * scale)];
}

/** Frames of a gun's glow. They run at the pace that the app gives each gun, so slow guns need fewer. */
const idleFrames = (id: number): number => (id < 100 ? 1 : id === 101 ? 4 : 12);

/** The frames share so many strengths of the glow, to save memory. */
const GLOW_STEPS = 4;

/** A gun at rest, with a glow that comes and goes for those that have earned it, and as it fires. */
export function gunFrames(id: number, look: GunLook): Frames {
  const paint = gun(look);
  const [w, h] = gunSize(id);
  const count = idleFrames(id);
  const glows = pictures(GLOW_STEPS + 1, w, h, (_, step) => paint(0, (0.7 * step) / GLOW_STEPS));
  const idle = Array.from(
    { length: count },
    (_, i) => glows[Math.round(GLOW_STEPS * Math.sin((i / count) * Math.PI))]!,
  );
  return {
    ...held(`gun${id}idle`, count, idle),
    ...numbered(`gun${id}fire`, 5, w, h, (phase) => paint(1 - phase)),
  };
}

function roomGun(id: number, look: GunLook): Frames {
  return {
    ...gunFrames(id, look),
    ...numbered(`bullet${id}fire`, 1, 36, 70, shot(look.power)),
    ...numbered(`bulletOther${id}fire`, 1, 36, 70, shot('#9aa6c4')),
  };
}

/** A shadow over the gun's foot, where the older panel writes the price in small white letters. */
const priceShade =
  (id: number): Draw =>
  (ctx) => {
    const y = id < 100 ? 65 : 75;
    ctx.fillStyle = linear(ctx, 0, y - 16, 0, y + 24, ['#06103000', [0.28, '#061030d0'], '#061030e0']);
    ctx.fillRect(0, y - 16, 96, 96);
  };

/** The buttons of the panel that changes the gun. */
function choices(id: number, look: GunLook): Frames {
  const small = placed(16, 6, 64, 92, gun(look)());
  const inner: Draw = (ctx, w) => placed(0, 0, 96, 96, small, priceShade(id))(ctx, w, w);
  const state = (name: string, ...draws: Draw[]): Frames => ({
    [`gun${id}choice${name}0001`]: frame(96, 96, ...draws),
  });
  return {
    ...state('normal', emblem('#2a4a9a', inner)),
    ...state('hover', emblem('#3a7ae0', inner, '#ffd24a', 0.6)),
    ...state('down', placed(3, 3, 90, 90, emblem('#1a2f6a', inner))),
    ...state('active', emblem('#e08a1a', inner, '#fff0a0', 1)),
    ...(id > 100 ? state('disable', disabled(emblem('#4a5068', inner, '#8a94b0'))) : {}),
  };
}

const all: [number, GunLook][] = [
  ...ROOM_GUNS.map((look, id): [number, GunLook] => [id, look]),
  ...Object.entries(BOSS_GUNS).map(([id, look]): [number, GunLook] => [Number(id), look]),
];

/** The guns of the rooms, from the weakest to the strongest, and what all guns share. */
export const fishGuns: AtlasTable = {
  ...Object.fromEntries(ROOM_GUNS.map((look, id) => [`AtlasGun${id}`, roomGun(id, look)])),
  AtlasGun: {
    ...numbered('gunLock', 8, 110, 110, target()),
    LineLock: frame(44, 44, glow('red'), placed(12, 12, 20, 20, glow('white'))),
    ...Object.assign({}, ...all.filter(([id]) => id < 200).map(([id, look]) => choices(id, look))),
  },
  AtlasBulletExplode: numbered('bulletExplode', 10, 150, 150, (phase) => net(phase)),
};
