import { Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { ParticleEffect } from '../../../ui/particles/ParticleEffect.ts';
import type { EmitterConfig } from '../../../ui/particles/EmitterConfig.ts';

const ATLAS = 'AtlasEffectReward';

export const sprite = (frame: string, anchor: PointData | number = 0): Sprite =>
  new Sprite({ texture: texture(ATLAS, frame), anchor });

export function particles(frame: string, config: EmitterConfig): ParticleEffect {
  const effect = new ParticleEffect(texture(ATLAS, frame), config);
  effect.init();
  return effect;
}
