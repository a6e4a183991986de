import { gsap } from 'gsap';
import { textures } from '../../../../../net/resources/Atlases.ts';
import type { Track } from '../../../../../rules/fish/paths.ts';
import { MovieClip } from '../../../../../ui/extensions/MovieClip.ts';
import type { CoinParticleConfig } from '../../../../../ui/particles/CoinParticleEffect.ts';
import type { EmitterConfig } from '../../../../../ui/particles/EmitterConfig.ts';
import { ParticleEffect } from '../../../../../ui/particles/ParticleEffect.ts';
import type { Boss } from '../Boss.ts';
import { Trail } from '../Trail.ts';

interface Herald {
  way: Track;
  seconds: number;
  trail: CoinParticleConfig;
}

const AFTERGLOW = 2;

const snow: EmitterConfig = {
  alpha: { start: 0.8, end: 0.1 },
  scale: { start: 1, end: 0.3, minimumScaleMultiplier: 1 },
  speed: { start: 200, end: 200, minimumSpeedMultiplier: 1 },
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
  private _light?: MovieClip;
  private _trail?: Trail;
  private _snow?: ParticleEffect;
  private _isSnowing = false;

  constructor(
    private readonly _boss: Boss,
    private readonly _herald: Herald,
  ) {}

  begin(): void {
    const { way, seconds, trail: look } = this._herald;
    const { room } = this._boss;
    const trail = (this._trail = new Trail(room, look));
    const light = (this._light = room.layerEffect.addChild(
      new MovieClip(textures('AtlasEffects', 'RedFishLight0type')),
    ));
    light.anchor.set(0.5);
    light.scale.set(2);
    light.animationSpeed = 0.4;
    light.play();
    const place = { x: 0, y: 0, rotation: 0 };
    const flight = { share: 0 };
    const follow = (): void => {
      way.at(flight.share, place);
      light.position.set(place.x, place.y);
      light.rotation = place.rotation;
      trail.follow(place.x, place.y);
    };
    way.at(0, place);
    trail.start(place.x, place.y);
    follow();
    this._flight = gsap.to(flight, {
      share: 1,
      duration: seconds,
      ease: 'none',
      onUpdate: follow,
      onComplete: () => {
        this._endLight();
        room.after(AFTERGLOW, () => this._endTrail(), this);
      },
    });
  }
  private _flight?: gsap.core.Tween;

  /** One flurry at a time. */
  onHit(): void {
    const flakes = textures('AtlasEffects', 'snowflake');
    if (this._isSnowing || !flakes.length) return;
    if (!this._snow) {
      this._snow = this._boss.room.layerEffect.addChild(new ParticleEffect(flakes, snow));
      this._snow.init();
    }
    this._isSnowing = true;
    this._snow.playParticle(this._boss.stageX, this._boss.stageY, () => (this._isSnowing = false));
  }

  end(): void {
    this._boss.room.stopDelays(this);
    this._flight?.kill();
    this._endLight();
    this._endTrail();
    this._snow?.destroy();
    this._snow = undefined;
  }

  private _endLight(): void {
    this._light?.destroy();
    this._light = undefined;
  }

  private _endTrail(): void {
    this._trail?.end();
    this._trail = undefined;
  }
}
