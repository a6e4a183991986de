import { Sprite, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import { ParticleEffect } from '../../../ui/particles/ParticleEffect.ts';
import type { EmitterConfig } from '../../../ui/particles/EmitterConfig.ts';
import { goldStyle } from '../../textStyles.ts';

const ATLAS = 'AtlasEffectReward';

export const sprite = (frame: string, anchor: PointData | number = 0): Sprite =>
  new Sprite({ texture: texture(ATLAS, frame), anchor });

export function particles(frame: string, config: EmitterConfig): ParticleEffect {
  const effect = new ParticleEffect(texture(ATLAS, frame), config);
  effect.init();
  return effect;
}

/** A light with the banner's words on it, around its middle. */
export function bannerTitle(frame: string, words: string): Sprite {
  const title = sprite(frame, 0.5);
  title.addChild(new Text({ text: words, anchor: 0.5, style: toTextStyle(goldStyle(44)) }));
  return title;
}
