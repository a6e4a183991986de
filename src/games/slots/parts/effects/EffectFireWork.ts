import { gsap } from 'gsap';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import type { EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import { ParticleEffect } from '../../../../ui/particles/ParticleEffect.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';

export const sparks: EmitterConfig = {
  alpha: { start: 0.7, end: 1 },
  scale: { start: 0.5, end: 0.8, minimumScaleMultiplier: 2 },
  speed: { start: 120, end: 30, minimumSpeedMultiplier: 3 },
  acceleration: { x: 0, y: 500 },
  maxSpeed: 1000,
  startRotation: { min: 0, max: 360 },
  lifetime: { min: 0.2, max: 0.8 },
  frequency: 0.001,
  maxParticles: 1500,
  spawnType: 'point',
};

export type Rocket = [art: string[], config: EmitterConfig];

const usualRockets: Rocket[] = [
  [['FWRedLong.png', 'FWShortGreen.png'], { ...sparks, color: { start: '#ffffff', end: '#fafafa' } }],
  [
    ['FWTim.png', 'FWXanh.png'],
    { ...sparks, scale: { start: 0.3, end: 0.5, minimumScaleMultiplier: 2 }, lifetime: { min: 0.1, max: 1 } },
  ],
];

/** Chances at each check that a rocket goes off, and that a burning one ends. */
const chances = { normal: 0.2, big: 0.4, end: 0.7 };

/** Fireworks at random places along the top of the screen. */
export class EffectFireWork extends SlotCompo {
  private _rockets: ParticleEffect[] = [];
  private _next?: Delay;

  /** Without `_firstDelay` (seconds) the first check comes after the same random wait as the others. */
  constructor(
    private readonly _kinds = usualRockets,
    private readonly _firstDelay?: number,
  ) {
    super();
  }

  protected build(): void {
    this.eventMode = 'none';
    this._rockets = this._kinds.map(([art, config]) => this.addChild(new ParticleEffect(art, config)));
    for (const rocket of this._rockets) rocket.init();
  }

  playFireWork(isBig = false): void {
    this.stopFireWorkLoop();
    this.recursiveFireWork(isBig ? chances.big : chances.normal, this._firstDelay);
  }

  stopFireWork(): void {
    this._next?.kill();
    gsap.to(this, { alpha: 0, duration: 0.5, onComplete: () => this.stopFireWorkLoop() });
  }

  /** Ends the show at once, and a running fade, which would otherwise end the next show. */
  stopFireWorkLoop(): void {
    gsap.killTweensOf(this);
    this._next?.kill();
    this.alpha = 1;
    for (const rocket of this._rockets) rocket.stopParticle();
  }

  /** Checks the rockets after a while, again and again. */
  recursiveFireWork(chance = chances.normal, seconds = 0.45 + Math.random()): void {
    this._next = this.after(seconds, () => {
      for (const rocket of this._rockets) this._check(rocket, chance);
      this.recursiveFireWork(chance);
    });
  }

  private _check(rocket: ParticleEffect, chance: number): void {
    const emitter = rocket._emitter;
    if (rocket.visible && emitter?.emit) {
      if (Math.random() < chances.end) emitter.emit = false;
    } else if (Math.random() < chance) {
      rocket.playParticle(NumberUtils.randRange(0, 1280), NumberUtils.randRange(0, 200));
    }
  }
}
