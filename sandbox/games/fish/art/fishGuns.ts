import type { AtlasTable, Draw, Frames } from '../../../art/kit.ts';
import { disabled, frame, glow, layers, pictures, placed, repeated, series } from '../../../art/kit.ts';
import { BOSS_GUNS } from './kit/bossGunLooks.ts';
import { emblem } from './kit/emblem.ts';
import { ROOM_GUNS } from './kit/gunLooks.ts';
import type { GunLook } from './kit/guns.ts';
import { gun, GUN_SIZE, shot } from './kit/guns.ts';
import { target } from './kit/gunShots.ts';
import { net } from './kit/net.ts';

const [WIDTH, HEIGHT] = GUN_SIZE;

/** A gun at rest, with a glow that comes and goes for those that have earned it, and as it fires. */
export function gunFrames(id: number, look: GunLook): Frames {
  const paint = gun(look);
  const rest =
    id < 100 ? [frame(WIDTH, HEIGHT, paint())] : pictures(4, WIDTH, HEIGHT, (p) => paint(0, Math.sin(p * Math.PI)));
  return {
    ...repeated(`gun${id}idle`, rest.length * (id < 100 ? 2 : 1), rest),
    ...series(`gun${id}fire`, 5, WIDTH, HEIGHT, (phase) => paint(1 - phase)),
  };
}

function roomGun(id: number, look: GunLook): Frames {
  return {
    ...gunFrames(id, look),
    ...series(`bullet${id}fire`, 2, 36, 70, shot(look.power)),
    ...repeated(`bulletOther${id}fire`, 2, [frame(36, 70, shot('#9aa6c4')())]),
  };
}

/** The buttons of the panel that changes the gun. */
function choices(id: number, look: GunLook): Frames {
  const small = placed(16, 6, 64, 92, gun(look)());
  const inner: Draw = (ctx, w) => placed(0, 0, 96, 96, small)(ctx, w, w);
  const state = (name: string, ...draws: Draw[]): Frames => ({ [`gun${id}choice${name}0`]: frame(96, 96, ...draws) });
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
    ...series('gunLock', 8, 110, 110, target()),
    LineLock: frame(22, 22, layers(glow('red'), placed(6, 6, 10, 10, glow('white')))),
    ...Object.assign({}, ...all.filter(([id]) => id < 200).map(([id, look]) => choices(id, look))),
  },
  AtlasBulletExplode: series('bulletExplode', 10, 150, 150, (phase) => net(phase)),
};
