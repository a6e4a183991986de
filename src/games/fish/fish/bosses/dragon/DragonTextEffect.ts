/*
 * Plays a title as one GSAP timeline over a stream of particles: two words slide in from both
 * sides and meet in the middle, an icon pulses, the words slide out, and the effect disposes of
 * itself. What is added first lies lowest, so the particles are beneath the words and the icon.
 */
import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import { texture } from '../../../../../net/resources/Atlases.ts';
import { CoinParticleEffect } from '../../../../../ui/particles/CoinParticleEffect.ts';
import type { CoinParticleConfig } from '../../../../../ui/particles/CoinParticleEffect.ts';
import { RoomEffect } from '../../../effects/RoomEffect.ts';
import { MIDDLE } from '../../../room/places.ts';

const ATLAS = 'AtlasEffectsInGame';

/**
 * One particle every 0.01 s, alive for 0.81 s, makes about 81 at once, under the cap of 100. At
 * speed 1000 each flies 810 px.
 */
const PARTICLE_EFFECT: CoinParticleConfig = {
  art: [{ framerate: 1, loop: true, textures: ['particleLineBossDragon.png'] }],
  alpha: { start: 1, end: 0 },
  scale: { start: 0.1, end: 3 },
  speed: { start: 1000, end: 1000 },
  startRotation: { min: 65, max: 65 },
  lifetime: { min: 0.81, max: 0.81 },
  frequency: 0.01,
  maxParticles: 100,
  spawnType: 'ring',
  spawnCircle: { x: 0, y: 0, r: 50, minR: 0 },
};

/** Tells that a dragon comes, while it is already on its way. */
export class DragonTextEffect extends RoomEffect {
  protected override build(): void {
    this.name = 'dragonTitle';
    const embers = this.addChild(new CoinParticleEffect(PARTICLE_EFFECT));
    embers.init();
    embers.playParticle(MIDDLE.x, MIDDLE.y);
    const left = this._add('goldenText');
    const right = this._add('dragonText');
    // Two copies of one picture in one place: the first stands still, the second grows to five
    // times its size and fades out.
    const [icon, pulse] = [this._add('dragonIcon'), this._add('dragonIcon')];
    for (const head of [icon, pulse]) {
      head.anchor.set(0.5);
      head.position.set(588, 316);
    }
    left.position.set(-left.width, MIDDLE.y);
    right.position.set(1280, MIDDLE.y);
    const slide = { duration: 1, ease: 'back.out(1)' };
    // Three beats of 1.5 s end at 4.5 s. The slides out are given no start time, so they follow
    // the longest tween, and the title is over at 5.5 s.
    const beat = { duration: 1.5, ease: 'back.out(1)', repeat: 2 };
    this.timeline = gsap
      .timeline({ onComplete: () => this.dispose() })
      .to(left.position, { x: MIDDLE.x - left.width, ...slide })
      .to(right.position, { x: MIDDLE.x, ...slide }, '<')
      .fromTo(pulse.scale, { x: 1, y: 1 }, { x: 5, y: 5, ...beat }, 0)
      .fromTo(pulse, { alpha: 1 }, { alpha: 0, ...beat }, 0)
      .to(left.position, { x: -left.width, duration: 1, ease: 'back.in(1)' })
      .to(right.position, { x: 1280, duration: 1, ease: 'back.in(1)' }, '<');
  }

  private _add(name: string): Sprite {
    return this.addChild(new Sprite(texture(ATLAS, name)));
  }
}
