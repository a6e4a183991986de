import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { textures } from '../../../net/resources/Atlases.ts';
import { headingTo } from '../../../rules/fish/flight.ts';
import { CoinParticleEffect } from '../../../ui/particles/CoinParticleEffect.ts';
import type { CoinParticleConfig } from '../../../ui/particles/CoinParticleEffect.ts';
import type { EntityFish } from '../fish/EntityFish.ts';

/** Pixels a second. */
const SPEED = 1200;

const EFFECT_PARTICLE: CoinParticleConfig = {
  art: [{ framerate: 1, loop: true, textures: ['lightProgress.png'] }],
  alpha: { start: 0.97, end: 1 },
  scale: { start: 1, end: 0.3, minimumScaleMultiplier: 0 },
  lifetime: { min: 0.2, max: 0.5 },
  frequency: 0.01,
  maxParticles: 100,
  spawnType: 'point',
};

/** A blade that flies from fish to fish and knocks each one aside as it leaves it. */
export class SkillLightningChainEffect extends Container {
  private readonly _blade: Sprite;
  private readonly _trail: CoinParticleEffect;

  constructor() {
    super({ eventMode: 'none' });
    this._trail = this.addChild(new CoinParticleEffect(EFFECT_PARTICLE));
    this._trail.init();
    const [blade] = textures('AtlasGun105', 'bullet105fire');
    this._blade = this.addChild(new Sprite({ texture: blade, anchor: 0.5 }));
  }

  playEffect(fish: readonly EntityFish[]): void {
    const [first, ...others] = fish;
    if (!first) return;
    this._blade.position.set(first.stageX, first.stageY);
    this._trail.playParticle(first.stageX, first.stageY);
    this._fly(first, others);
  }

  /** Some may have been taken out of the sea meanwhile. */
  private _fly(from: EntityFish, others: readonly EntityFish[]): void {
    const [to, ...next] = others.filter(({ destroyed }) => !destroyed);
    if (!to) return this.destroy({ children: true });
    const { x, y } = this._blade.position;
    const heading = headingTo(x, y, to.stageX, to.stageY);
    this._blade.rotation = heading;
    gsap.to(this._blade.position, {
      x: to.stageX,
      y: to.stageY,
      duration: Math.hypot(to.stageX - x, to.stageY - y) / SPEED,
      ease: 'none',
      onUpdate: () => this._trail._emitter?.ownerPos.copyFrom(this._blade.position),
      onComplete: () => {
        if (!from.destroyed && !from.hadDead) knock(from, heading);
        this._fly(to, next);
      },
    });
  }
}

function knock(fish: EntityFish, heading: number): void {
  fish.states.effectBounce(heading);
  fish.onHitBullet(PreLoaderConfig.ListFishIDHitBullet?.[fish.type] ?? PreLoaderConfig.FishHitBulletDefault);
}
