import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { headingTo } from '../../../rules/fish/flight.ts';
import { CoinParticleEffect } from '../../../ui/particles/CoinParticleEffect.ts';
import type { EntityFish } from '../fish/EntityFish.ts';

const ATLAS = 'AtlasGun105';
/** Pixels a second. */
const SPEED = 1200;
const SIZE = 1.6;

const trail = {
  alpha: { start: 0.97, end: 0 },
  scale: { start: 2.2, end: 0.3, minimumScaleMultiplier: 0.5 },
  speed: { start: 0, end: 0 },
  lifetime: { min: 0.2, max: 0.5 },
  blendMode: 'add',
  frequency: 0.005,
  emitterLifetime: -1,
  maxParticles: 100,
  spawnType: 'point',
} as const;

/** A blade that flies from fish to fish and knocks each one aside as it leaves it. */
export class SkillLightningChainEffect extends Container {
  private readonly _blade: Sprite;
  private readonly _trail: CoinParticleEffect;

  constructor() {
    super({ eventMode: 'none' });
    const art = [{ framerate: 1, loop: true, textures: [texture(ATLAS, 'lightProgress')] }];
    this._trail = this.addChild(new CoinParticleEffect({ ...trail, art }));
    this._trail.init();
    const [blade] = textures(ATLAS, 'bullet105fire');
    this._blade = this.addChild(new Sprite({ texture: blade, anchor: 0.5, scale: SIZE }));
    gsap.to(this._blade, { rotation: 2 * Math.PI, duration: 0.25, ease: 'none', repeat: -1 });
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
    if (!to) {
      this.destroy({ children: true });
      return;
    }
    const { x, y } = this._blade.position;
    const heading = headingTo(x, y, to.stageX, to.stageY);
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
  const { displayController, layerEffect } = fish.room;
  displayController.skills.movies.play(textures(ATLAS, 'bullet105explode'), layerEffect, fish.stageX, fish.stageY);
}
