import { gsap } from 'gsap';
import { textures } from '../../../../net/resources/Atlases.ts';
import { optionalFrames } from '../fishFrames.ts';
import { STRONG } from '../../room/SceneShake.ts';
import type { Boss } from './Boss.ts';
import type { BossRecord } from './BossRecord.ts';

/** Seconds in which a killed one fades, with death frames and without. */
const FADE = { long: 10, short: 0.5 };

/** What Poseidon, the Mermaid and Cerberus share: their atlases, a room without its music, and their death. */
export function SevenSeaBoss(type: number, own: Omit<BossRecord, 'atlas' | 'isBossMap'>): BossRecord {
  const atlas = `AtlasBossSevenSeaFish${type}`;
  return {
    ...own,
    atlas,
    swimFrames: () => textures(atlas, `fish${type}Swim`),
    holdsPlaylist: true,
    isBossMap: true,
    play: (boss) => ({ ...own.play(boss), die: (gone) => sink(boss, gone) }),
  };
}

export function earthQuake({ room }: Boss): void {
  room.shake({ ...STRONG, times: 4 });
}

function sink(boss: Boss, gone: () => void): void {
  const frames = optionalFrames(boss.record.atlas, `fish${boss.type}Die`);
  if (frames) boss.show(frames, { onEnd: () => undefined });
  gsap.to(boss, { alpha: 0, duration: frames ? FADE.long : FADE.short, onComplete: gone });
}
