import { gsap } from 'gsap';
import { MotionPathPlugin } from 'gsap/MotionPathPlugin';
import type { PointData, Texture } from 'pixi.js';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { slot } from '../../framework/slot.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { EffectItemDoor } from './EffectItemDoor.ts';
import { ParticleAnimationStart, ConfigParticleAnimationCloseDoor, ConfigParticleAnimationStart } from './petals.ts';

gsap.registerPlugin(MotionPathPlugin);

const start = { x: 270, y: 556 };
const archOverReels = [
  { x: 400, y: 180 },
  { x: 876, y: 180 },
  { x: 1030, y: 556 },
];
const centre = { x: 640, y: 360 };
const backToCentre = [{ x: 770, y: 580 }, centre];
const shutFor = 1.5;

/** Petals sweep over the reels, doors fall shut before them, and open again on the announcement of free spins. */
export class EffectStartFreeSpin extends SlotCompo {
  private _stream!: ParticleArtEffect;
  private _burst!: ParticleArtEffect;
  private _doors: EffectItemDoor[] = [];

  constructor(
    private readonly _doorFrames: Texture[],
    private readonly _playCloseSound: () => void,
    private readonly _streamConfig = ConfigParticleAnimationStart,
  ) {
    super();
  }

  protected build(): void {
    this.eventMode = 'none';
    this._stream = this.addChild(new ParticleArtEffect(ParticleAnimationStart, this._streamConfig));
    this._doors = [468, 805].map((x, side) => {
      const door = this.addChild(new EffectItemDoor(this._doorFrames));
      door.position.set(x, 344);
      if (side === 1) door.scale.x = -1;
      return door;
    });
    this._burst = this.addChild(new ParticleArtEffect(ParticleAnimationStart, ConfigParticleAnimationCloseDoor));
    this._stream.init();
    this._burst.init();
  }

  override show(): void {
    const { displayController } = slot();
    gsap.killTweensOf(this._stream);
    this._stream.alpha = 1;
    this._stream.playParticle(start.x, start.y);
    displayController.enableAllButton(false);
    displayController.stopAutoSpin();
    this._lead(archOverReels, 2, () => this._lead(backToCentre, 1, () => this._close()));
  }

  private _lead(path: PointData[], duration: number, onComplete: () => void): void {
    const source = this._stream._emitter!.ownerPos;
    this.keep(gsap.to(source, { motionPath: { path, curviness: 1 }, duration, ease: 'none', onComplete }));
  }

  private _close(): void {
    this._playCloseSound();
    this._burst.playParticle(centre.x, centre.y);
    for (const door of this._doors) door.playClose();
    const onComplete = (): void => this._stream.stopParticle();
    gsap.to(this._stream, { alpha: 0, duration: 0.8, ease: 'none', onComplete });
    this.after(shutFor, () => {
      slot().displayController.showStartFreeSpin();
      for (const door of this._doors) door.playOpen();
    });
  }
}
