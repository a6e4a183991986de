import { gsap } from 'gsap';
import { textures } from '../../../net/resources/Atlases.ts';
import type { EmitterConfig } from '../../../ui/particles/EmitterConfig.ts';
import { ParticleEffect } from '../../../ui/particles/ParticleEffect.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import type { BanCa } from '../room/BanCa.ts';
import { NO_SEAT_TARGET } from '../room/places.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import { RoomEffect } from './RoomEffect.ts';
import { ThunderBeam } from './ThunderBeam.ts';

export interface StruckFish {
  fish: EntityFish;
  /** The coins that it pays. */
  score: number;
}

const ATLAS = 'AtlasEffectsInGame';
const SPEED = 2700;

const fadeOut: EmitterConfig = {
  alpha: { start: 0.85, end: 0.18 },
  scale: { start: 0.1, end: 0.5 },
  color: { start: '#ffff42', end: '#ff8c8c' },
  speed: { start: 300, end: 200 },
  startRotation: { min: 0, max: 360 },
  lifetime: { min: 0.3, max: 1 },
  frequency: 0.001,
  emitterLifetime: 0.35,
  maxParticles: 200,
  spawnType: 'circle',
};
const star: EmitterConfig = {
  alpha: { start: 1, end: 0.44 },
  scale: { start: 0.1, end: 0.5 },
  color: { start: '#ffffff', end: '#f7e70d' },
  speed: { start: 100, end: 50, minimumSpeedMultiplier: 3 },
  startRotation: { min: 0, max: 360 },
  lifetime: { min: 0.2, max: 1.5 },
  frequency: 0.05,
  emitterLifetime: 1,
  maxParticles: 16,
  spawnType: 'point',
};

/** A caught red fish strikes others with thunder, and all of them fly home to the winner. */
export class RedFishThunderEffect extends RoomEffect {
  private readonly _beams: ThunderBeam[] = [];

  constructor(
    room: BanCa,
    private readonly _red: EntityFish,
    private readonly _struck: readonly StruckFish[],
    private readonly _seat?: CompoBaseStation,
  ) {
    super(room);
    this.name = 'redFishThunder';
  }

  protected override build(): void {
    const { _red: red, room } = this;
    for (const { fish } of this._struck) this._take(fish);
    this._take(red);
    red.scale.set(1);
    red.dress.struggle(1.2, 22);
    room.shake({ from: -1, to: 1, seconds: 0.7 });
    room.soundController.playCaDoChet();
    this._burst('RedFishParticle', fadeOut, 0);
    this._burst('Star', star, this.children.length, () => this._strike());
  }

  override dispose(): void {
    if (this.destroyed) return;
    for (const fish of this._all) fish.dispose();
    super.dispose();
  }

  /** In the order of their flight: the red fish takes the place of the first one that it struck. */
  private get _all(): EntityFish[] {
    const struck = this._struck.map(({ fish }) => fish);
    return [this._red, ...struck.slice(1), ...struck.slice(0, 1)].filter((fish) => !fish.destroyed);
  }

  private _take(fish: EntityFish): void {
    fish.hold();
    this.addChild(fish);
  }

  private _burst(frames: string, config: EmitterConfig, at: number, onEnd?: () => void): void {
    const burst = this.addChildAt(new ParticleEffect(textures(ATLAS, frames), config), at);
    burst.init();
    burst.playParticle(this._red.position.x, this._red.position.y, onEnd);
  }

  /** A bolt for each of them, all at once. */
  private _strike(): void {
    if (this.destroyed) return;
    if (this._red.destroyed) return this._flyHome();
    let longest = 0;
    for (const one of this._struck.filter(({ fish }) => !fish.destroyed)) {
      const beam = new ThunderBeam(textures(ATLAS, 'RedFishThunder'), this._red.position, one.fish.position);
      this._beams.push(this.addChildAt(beam, 0));
      const duration = beam.length / SPEED;
      longest = Math.max(longest, duration);
      gsap.to(beam, { share: 1, duration, ease: 'none', onComplete: () => this._hit(one) });
    }
    if (this._beams.length) this.room.soundController.playSet();
    this.room.after(longest, () => this._flyHome(), this);
  }

  private _hit({ fish, score }: StruckFish): void {
    if (fish.destroyed) return;
    const { displayController } = this.room;
    fish.dress.powerfulThunder();
    fish.dress.struggle(1.1, 32);
    this.room.shake({ from: -3, to: 2, seconds: 0.5 });
    if (this._seat) {
      const { x, y } = fish.position;
      displayController.wins.effectWinCoinCatchFish(fish.type, { x, y }, score, this._seat.basePosition);
    }
  }

  private _flyHome(): void {
    const target = this._seat && !this._seat.destroyed ? this._seat.coinPlace : NO_SEAT_TARGET;
    const fish = this._all;
    const way = (this.timeline = gsap.timeline({ delay: 2, onComplete: () => this.dispose() }));
    way.call(() => this._beams.forEach((beam) => (beam.visible = false)));
    fish.forEach((one, i) => {
      const flight = { duration: 0.5, ease: 'circ.out' };
      const size = { x: Math.sign(one.scale.x) / 5, y: Math.sign(one.scale.y) / 5 };
      way
        .to(one.position, { x: target.x + 5, y: target.y + 5, ...flight }, i * 0.25)
        .to(one.scale, { ...size, ...flight, overwrite: 'auto' }, '<')
        .call(() => one.setEnabled(false));
    });
  }
}
