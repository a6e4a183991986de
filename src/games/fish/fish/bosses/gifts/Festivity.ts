/*
 * Couples two effects to a boss: begin sends out the light, onHit plays snow at the place where he
 * is then, and end destroys what there is of both. The snow effect is made on the first hit that
 * can show it and used again later, guarded by a flag that its own callback clears.
 */
import { hasTextures, textures } from '../../../../../net/resources/Atlases.ts';
import type { EmitterConfig } from '../../../../../ui/particles/EmitterConfig.ts';
import { ParticleEffect } from '../../../../../ui/particles/ParticleEffect.ts';
import type { Boss } from '../Boss.ts';
import { HeraldLight } from './HeraldLight.ts';
import type { Herald } from './HeraldLight.ts';

/**
 * At one flake every 0.004 s the cap of 50 is reached after 0.2 s, before the emitter stops at
 * 0.31 s. Each flake flies 200 * 0.5 = 100 px.
 */
const HitBulletParticleEffect: EmitterConfig = {
  alpha: { start: 0.8, end: 0.1 },
  scale: { start: 1, end: 0.3 },
  speed: { start: 200, end: 200 },
  startRotation: { min: 0, max: 360 },
  lifetime: { min: 0.5, max: 0.5 },
  frequency: 0.004,
  emitterLifetime: 0.31,
  maxParticles: 50,
  spawnType: 'circle',
  spawnCircle: { x: 0, y: 0, r: 10 },
};

/** What comes with every boss that brings presents: a light that flies ahead, and snow whenever he is hit. */
export class Festivity {
  private _light?: HeraldLight;
  private _snow?: ParticleEffect;
  private _isSnowing = false;

  constructor(
    private readonly _boss: Boss,
    private readonly _herald: Herald,
  ) {}

  begin(): void {
    this._light = new HeraldLight(this._boss.room, this._herald);
  }

  /** One flurry at a time. */
  onHit(): void {
    // Without the snowflake textures a hit leaves the flag down, so a later hit can still snow.
    if (this._isSnowing || !hasTextures('AtlasEffects', 'snowflake')) return;
    this._isSnowing = true;
    this._snow ??= this._makeSnow();
    this._snow.playParticle(this._boss.stageX, this._boss.stageY, () => (this._isSnowing = false));
  }

  end(): void {
    // The light may have ended its flight already; its destroy does nothing the second time.
    this._light?.destroy();
    this._snow?.destroy();
    this._snow = undefined;
  }

  private _makeSnow(): ParticleEffect {
    const effect = this._boss.room.layerEffect.addChild(
      new ParticleEffect(textures('AtlasEffects', 'snowflake'), HitBulletParticleEffect),
    );
    effect.init();
    return effect;
  }
}
