/*
 * Moves a clip along a track by tweening one number from 0 to 1 and asking the track for the pose
 * at that share. The trail is led along the same pose. The flight ends in destroy, either on
 * arrival or when the owner calls it earlier.
 */
import { gsap } from 'gsap';
import { textures } from '../../../../../net/resources/Atlases.ts';
import type { Track } from '../../../../../rules/fish/paths.ts';
import { MovieClip } from '../../../../../ui/extensions/MovieClip.ts';
import type { CoinParticleConfig } from '../../../../../ui/particles/CoinParticleEffect.ts';
import type { BanCa } from '../../../room/BanCa.ts';
import { Trail } from '../Trail.ts';

/** A scratch pose, shared by all flights. */
const place = { x: 0, y: 0, rotation: 0 };

export interface Herald {
  way: Track;
  seconds: number;
  trail: CoinParticleConfig;
}

/** A light that flies through the room ahead of a boss and scatters its particles. */
export class HeraldLight extends MovieClip {
  /** Of the way. */
  private _share = 0;
  private readonly _trail: Trail;
  private readonly _flight: gsap.core.Tween;

  constructor(
    room: BanCa,
    private readonly _herald: Herald,
  ) {
    super(textures('AtlasEffects', 'RedFishLight0type'), { anchor: 0.5, animationSpeed: 1.5, autoPlay: true });
    room.layerEffect.addChild(this);
    // Needed before _follow, which moves the trail too; _follow in turn sets the position where
    // the trail starts.
    this._trail = new Trail(room, _herald.trail);
    this._follow();
    this._trail.start(this.position.x, this.position.y);
    const flight = { duration: _herald.seconds, ease: 'none', onUpdate: () => this._follow() };
    this._flight = gsap.to(this, { _share: 1, ...flight, onComplete: () => this.destroy() });
  }

  override destroy(): void {
    // Arrival and the owner can both call this, and the second call has to end here.
    if (this.destroyed) return;
    this._flight.kill();
    this._trail.end();
    super.destroy();
  }

  private _follow(): void {
    // The pose goes into the shared place, so it has to be used before another light moves. After
    // 2.5 s of 10 the share is 0.25.
    this._herald.way.at(this._share, place);
    this.position.set(place.x, place.y);
    this.rotation = place.rotation;
    this._trail.follow(place.x, place.y);
  }
}
