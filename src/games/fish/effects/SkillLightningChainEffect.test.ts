import type { Sprite } from 'pixi.js';
import { expect, test } from 'vitest';
import { atlases } from '../../../../sandbox/games/fish/art/index.ts';
import { prepareWidgets, loadBlankArt } from '../../../../test/loadBlankArt.ts';
import { passTweens } from '../../../../test/passTweens.ts';
import type { CoinParticleEffect } from '../../../ui/particles/CoinParticleEffect.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import { SkillLightningChainEffect } from './SkillLightningChainEffect.ts';

test("the blade's sparks fly with it from fish to fish", () => {
  prepareWidgets();
  loadBlankArt(atlases);
  const effect = new SkillLightningChainEffect();
  const [sparks, blade] = effect.children as [CoinParticleEffect, Sprite];
  effect.playEffect([100, 1300].map((stageX) => ({ stageX, stageY: 300, hadDead: true }) as EntityFish));
  passTweens(0.5);
  expect(blade.x).toBeGreaterThan(500);
  expect(sparks._emitter!.ownerPos.x).toBeCloseTo(blade.x);
});
