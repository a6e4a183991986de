import { words } from '../../../words.ts';

/** Large, soft frames by their atlas. They lie on a second page at half the resolution, a quarter of the memory. */
export const COARSE_FRAMES: Record<string, RegExp> = {
  AtlasEffectsInGame: /^Wave/,
  AtlasFish: /^fish23Die/,
  AtlasBoss33: /^fish33EffectLight/,
  AtlasBossMini: /^light/,
  AtlasGun102: /^bullet102Boom/,
  AtlasGun201: /^bullet201fire/,
  AtlasGun203: /^bullet203explode/,
};

/** Each text may hold several names. "Pack1" stands for the pages 0 and 1. */
export const atlasFiles = (...names: string[]): string[] =>
  names.flatMap(words).map((name) => (name in COARSE_FRAMES ? `${name}Pack1.json` : `${name}.json`));

/** Pictures that every fish room loads. */
export const atlases = (...names: string[]) => ({
  ResourceGeneralExternal: { ResourceInfo: { Atlas: atlasFiles(...names) } },
});

export const sounds = (...names: string[]) => ({
  ResourceGameApp: { Sounds: names.flatMap(words).map((name) => `${name}.mp3`) },
});
