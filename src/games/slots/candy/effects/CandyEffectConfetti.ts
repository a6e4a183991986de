import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import type { EmitterConfig } from '../../../../ui/particles/EmitterConfig.ts';
import { ParticleEffect } from '../../../../ui/particles/ParticleEffect.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';

const stars = ['confettiStarRed.png', 'confettiStarWhite.png'];
const burstArt = [
  'confettiRibbonRed.png',
  'confettiRibbonYellow.png',
  ...Array.from({ length: 10 }, () => stars).flat(),
];

const configTween: EmitterConfig = {
  alpha: { start: 0.8, end: 0.1 },
  scale: { start: 1, end: 0.3 },
  color: { start: '#e3f9ff', end: '#f8001b' },
  acceleration: { x: 90, y: 270 },
  lifetime: { min: 0.3, max: 0.3 },
  frequency: 0.01,
  spawnType: 'point',
};

/** `from` is the first of the 90 degrees into which it fires. */
const configEffect = (from: number): EmitterConfig => ({
  scale: { start: 0.5, end: 1 },
  speed: { start: 300, end: 700 },
  acceleration: { x: 0, y: 200 },
  startRotation: { min: from, max: from + 90 },
  rotationSpeed: { min: 180, max: 360 },
  lifetime: { min: 1, max: 3 },
  frequency: 0.002,
  maxParticles: 500,
  addAtBack: true,
  spawnType: 'point',
});

/** The number of streams, and the ranges in pixels of how far inwards and upwards each one goes. */
const sizes = {
  big: { streams: 10, near: 350, far: 600, low: 225, high: 300 },
  small: { streams: 4, near: 100, far: 350, low: 150, high: 225 },
};
type Size = typeof sizes.big;

const slideSeconds = 0.5;
const secondsBetweenBursts = 4;
const pixelsPerSecond = 1000;
/** In pixels: how much of a speaker stays off the screen, and where its mouth is. */
const speakerInset = 30;
const mouthOffset = 40;

/** A speaker at an edge of the screen. */
interface Side {
  speaker: Sprite;
  burst: ParticleEffect;
  edge: number;
  /** 1 when it fires to the right, -1 to the left. */
  inwards: number;
}

/** Two party speakers that slide in from the edges and fire confetti. Its owner moves it into the popup that plays it. */
export class CandyEffectConfetti extends SlotCompo {
  /** The right one, then the left one. */
  private _sides: Side[] = [];
  private _listEffectTween: ParticleEffect[] = [];
  private _nextBurst?: Delay;

  protected build(): void {
    this.eventMode = 'none';
    this.visible = false;
    this._sides = [this._addSide(AppInfo.appRealWidth, -1, 180), this._addSide(0, 1, -90)];
    this._listEffectTween = Array.from({ length: sizes.big.streams }, () => this._addEmitter(stars, configTween));
  }

  playEffect(isBig = false): void {
    this._stopParticles();
    this.visible = true;
    for (const { speaker, edge, inwards } of this._sides) {
      const x = edge + inwards * (speaker.texture.width - speakerInset);
      gsap.fromTo(speaker, { x: edge }, { x, duration: slideSeconds, ease: 'back.out(2)', overwrite: true });
    }
    this._nextBurst = this.after(slideSeconds, () => this._tweenParticle(isBig ? sizes.big : sizes.small));
  }

  stopEffect(): void {
    this._stopParticles();
    const onComplete = (): void => void (this.visible = false);
    for (const { speaker, edge } of this._sides) {
      gsap.to(speaker, { x: edge, duration: slideSeconds, ease: 'back.in(2)', overwrite: true, onComplete });
    }
  }

  override destroy(): void {
    if (!this.destroyed) this._stopParticles();
    super.destroy();
  }

  private _addSide(edge: number, inwards: number, firesFrom: number): Side {
    const y = AppInfo.appRealHeight / 2 + 100;
    const speaker = this.addChild(new Sprite({ texture: texture(atlas.effect, 'confettiSpeakers'), x: edge, y }));
    speaker.scale.x = -inwards;
    return { speaker, edge, inwards, burst: this._addEmitter(burstArt, configEffect(firesFrom)) };
  }

  private _addEmitter(art: string[], config: EmitterConfig): ParticleEffect {
    const particles = this.addChild(new ParticleEffect(art, config));
    particles.init();
    return particles;
  }

  private _tweenParticle(size: Size): void {
    this._nextBurst = this.after(secondsBetweenBursts, () => this._tweenParticle(size));
    this._listEffectTween.slice(0, size.streams).forEach((stream, index) => {
      const { speaker, burst, inwards } = this._sides[index % this._sides.length]!;
      const start = { x: speaker.x - inwards * mouthOffset, y: speaker.y + mouthOffset };
      const dx = inwards * NumberUtils.randRange(size.near, size.far);
      const dy = -NumberUtils.randRange(size.low, size.high);
      const seconds = Math.abs(dx) / pixelsPerSecond;
      this._fire(stream, start, { x: start.x + dx / 2, y: start.y + dy / 2 }, seconds);
      // Each side's burst follows the first stream of that side.
      if (index < this._sides.length) this._fire(burst, start, { x: start.x + dx, y: start.y + dy }, seconds);
    });
  }

  private _fire(particles: ParticleEffect, from: PointData, to: PointData, duration: number): void {
    const emitter = particles._emitter;
    if (!emitter) return;
    particles.playParticle(from.x, from.y);
    gsap.to(emitter.ownerPos, { ...to, duration, ease: 'none', onComplete: () => (emitter.emit = false) });
  }

  private _stopParticles(): void {
    this._nextBurst?.kill();
    for (const particles of [...this._listEffectTween, ...this._sides.map(({ burst }) => burst)]) {
      if (particles._emitter) gsap.killTweensOf(particles._emitter.ownerPos);
      particles.stopParticle();
    }
  }
}
