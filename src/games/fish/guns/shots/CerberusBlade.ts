import { AppInfo } from '../../../../core/AppInfo.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { CoinParticleEffect } from '../../../../ui/particles/CoinParticleEffect.ts';
import { isMet } from '../fishUnder.ts';
import { BossShot } from './BossShot.ts';

/** Pixels a second. */
const SPEED = 700;
const SIZE = 2.25;
/** It may leave the screen on the right only. */
const BEYOND = 100;

const EFFECT_PARTICLE_CERBERUS = {
  alpha: { start: 1, end: 0 },
  scale: { start: 1, end: 0.1 },
  speed: { start: 100, end: 10 },
  maxSpeed: 100,
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: 0, max: 360 },
  lifetime: { min: 2, max: 1.8 },
  blendMode: 'screen',
  frequency: 0.05,
  emitterLifetime: 1,
  maxParticles: 100,
  addAtBack: true,
  spawnType: 'circle',
  spawnCircle: { x: 0, y: 0, r: 150 },
} as const;

/** A burning blade that knocks the fish on its way aside. */
export class CerberusBlade extends BossShot {
  /** They glow on behind it, and end by themselves. */
  private _embers!: CoinParticleEffect;
  private readonly _hit: number[] = [];
  /** Half as wide and high as its picture is shown. */
  private readonly _box = { x: 0, y: 0, width: 0, height: 0 };

  override run(): void {
    const art = [{ framerate: 1, loop: true, textures: [texture('AtlasGun105', 'lightProgress')] }];
    this._embers = this.room.layerEffect.addChild(new CoinParticleEffect({ ...EFFECT_PARTICLE_CERBERUS, art }));
    this._embers.init();
    this._embers.playParticle(this.position.x, this.position.y);
    const blade = this.addChild(new MovieClip(textures('AtlasGun105', 'bullet105fire'), { anchor: 0.5, scale: SIZE }));
    this._box.width = blade.width / 2;
    this._box.height = blade.height / 2;
  }

  override step(elapsed: number): void {
    const distance = (SPEED * elapsed) / 1000;
    const { x, y } = this.position;
    this.position.set(x + Math.sin(this.fireAngle) * distance, y - Math.cos(this.fireAngle) * distance);
    this._embers._emitter?.ownerPos.copyFrom(this.position);
    this._box.x = this.position.x - this._box.width / 2;
    this._box.y = this.position.y - this._box.height / 2;
    if (this._hit.length < this.mostFish) this._knockFish();
    if (this._isGone()) {
      this.sendListFishHit(this._hit);
      this.dispose();
    }
  }

  /** It looks at its limit once a frame, so it may pass it. */
  private _knockFish(): void {
    for (const fish of this.room.gameBoard.listFish) {
      if (!isMet(fish, this._box, this._hit)) continue;
      this._hit.push(fish.id);
      fish.states.effectBounce(this.fireAngle);
      fish.dress.hitBulletCerberus();
    }
  }

  private _isGone(): boolean {
    const { x, y } = this.position;
    return x < 0 || y < 0 || x > AppInfo.appRealWidth + BEYOND || y > AppInfo.appRealHeight;
  }
}
