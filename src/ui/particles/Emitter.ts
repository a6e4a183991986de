import { Point } from 'pixi.js';
import type { Container } from 'pixi.js';
import { toFrames } from './EmitterConfig.ts';
import type { EmitterArt, EmitterConfig, Frames } from './EmitterConfig.ts';
import { between, spread } from './spawn.ts';
import { ColorRamp, Spark } from './Spark.ts';
import { SparkLayer } from './SparkLayer.ts';

const DEGREE = Math.PI / 180;
/** Caps the time step, so that a page that wakes up doesn't emit minutes of particles at once. */
const LONGEST_STEP = 0.1;

/** A value that changes evenly over a particle's life. */
class Ramp {
  private readonly _start: number;
  private readonly _way: number;

  constructor({ start, end } = { start: 1, end: 1 }) {
    this._start = start;
    this._way = end - start;
  }

  at(part: number): number {
    return this._start + this._way * part;
  }
}

/** The settings that every particle reads on every frame. In one fixed shape they are read much faster. */
function motionOf({ scale, speed, alpha, acceleration, ease, maxSpeed = 0, path }: EmitterConfig) {
  const { x = 0, y = 0 } = acceleration ?? {};
  return {
    scale: new Ramp(scale),
    alpha: new Ramp(alpha),
    speed: speed && new Ramp(speed),
    acceleration: !path && (x || y) ? { x, y } : undefined,
    ease,
    maxSpeed,
    path,
  };
}
type Motion = ReturnType<typeof motionOf>;

/** Spawns and moves particles; its owner calls `update` on every frame. */
export class Emitter {
  /** Whether new particles are spawned. Existing ones go on. */
  emit = true;
  /** Where particles are born; it may be tweened. */
  readonly ownerPos = new Point();
  /** A shift of the place that the settings ask for. */
  readonly spawnPos = new Point();

  private _frames: Frames[];
  private readonly _motion: Motion;
  private readonly _colors: ColorRamp;
  private readonly _maxParticles: number;
  private readonly _living: Spark[] = [];
  private readonly _layer: SparkLayer;
  private readonly _pool: Spark[] = [];
  private readonly _lastPos = new Point();
  private _hasLastPos = false;
  private _untilNextWave = 0;
  /** Seconds since the emission started. */
  private _emitted = 0;

  constructor(
    readonly parent: Container,
    art: EmitterArt,
    readonly config: EmitterConfig,
  ) {
    this._frames = toFrames(art);
    this._motion = motionOf(config);
    this._colors = new ColorRamp(config.color?.start, config.color?.end);
    this._maxParticles = config.maxParticles || 1000;
    if (config.pos) this.spawnPos.copyFrom(config.pos);
    this._layer = parent.addChild(new SparkLayer(this._living, config.blendMode, config.addAtBack));
  }

  get particleCount(): number {
    return this._living.length;
  }

  /** Particles born from now on look like this. */
  setArt(art: EmitterArt): void {
    this._frames = toFrames(art);
  }

  /** Starts a new emission at a point, without a trail from the last one. */
  start(x: number, y: number): void {
    this.ownerPos.set(x, y);
    this._hasLastPos = false;
    this._untilNextWave = 0;
    this._emitted = 0;
    this.emit = true;
  }

  update(seconds: number): void {
    const step = Math.min(seconds, LONGEST_STEP);
    this._moveAll(step);
    if (this.emit) this._giveBirth(step);
    this._lastPos.copyFrom(this.ownerPos);
    this._hasLastPos = true;
  }

  /** Removes all living particles. */
  cleanup(): void {
    this._pool.push(...this._living);
    this._living.length = 0;
  }

  destroy(): void {
    this.cleanup();
    this.emit = false;
    this._layer.destroy();
  }

  private _moveAll(step: number): void {
    let kept = 0;
    for (const spark of this._living) {
      spark.age += step;
      if (spark.age < spark.lifetime) {
        this._move(spark, step);
        this._living[kept++] = spark;
      } else {
        this._pool.push(spark);
      }
    }
    this._living.length = kept;
  }

  private _move(spark: Spark, step: number): void {
    const { scale, speed, alpha, acceleration, ease, maxSpeed, path } = this._motion;
    const part = eased(spark.age / spark.lifetime, ease);
    if (acceleration) {
      spark.x += (spark.directionX + (acceleration.x * step) / 2) * step;
      spark.y += (spark.directionY + (acceleration.y * step) / 2) * step;
      spark.directionX += acceleration.x * step;
      spark.directionY += acceleration.y * step;
      if (maxSpeed) limitSpeed(spark, maxSpeed);
    } else if (speed) {
      const way = speed.at(part) * spark.speedFactor * step;
      spark.x += spark.directionX * way;
      spark.y += spark.directionY * way;
      if (path) followPath(spark, way, path);
    }
    if (spark.spin) spark.turnTo(spark.rotation + spark.spin * step);
    spark.size = scale.at(part) * spark.scaleFactor;
    spark.color = this._colors.at(part, alpha.at(part));
    if (spark.frames.textures.length > 1) spark.show(spark.frame);
  }

  private _giveBirth(step: number): void {
    const { frequency, emitterLifetime = -1, particlesPerWave = 1 } = this.config;
    if (emitterLifetime > 0 && this._emitted >= emitterLifetime) {
      this.emit = false;
      return;
    }
    // A short emission may end within the step.
    const spell = emitterLifetime > 0 ? Math.min(step, emitterLifetime - this._emitted) : step;
    this._emitted += spell;
    const wait = Math.max(frequency, 0.0001);
    this._untilNextWave -= spell;
    while (this._untilNextWave <= 0) {
      const age = Math.min(-this._untilNextWave, step);
      this._untilNextWave += wait;
      if (this._living.length >= this._maxParticles) {
        // No more particles can spawn in this step.
        this._untilNextWave = Math.max(this._untilNextWave, 0.0001);
        return;
      }
      const count = Math.min(particlesPerWave, this._maxParticles - this._living.length);
      for (let i = 0; i < count; i++) this._birth(i, age, step);
    }
  }

  /** `age` is how much of this step the particle has already lived. */
  private _birth(numberInWave: number, age: number, step: number): void {
    const { config, ownerPos, _lastPos: lastPos, spawnPos } = this;
    const spark = this._pool.pop() ?? new Spark();
    // A moving emitter spreads its particles along its path.
    const back = this._hasLastPos && step > 0 ? age / step : 0;
    spark.x = ownerPos.x + (lastPos.x - ownerPos.x) * back + spawnPos.x;
    spark.y = ownerPos.y + (lastPos.y - ownerPos.y) * back + spawnPos.y;

    const { startRotation, rotationSpeed, speed, scale, lifetime } = config;
    const rotation = between(startRotation?.min, startRotation?.max) * DEGREE + spread(spark, config, numberInWave);
    spark.speedFactor = between(speed?.minimumSpeedMultiplier ?? 1, 1);
    spark.scaleFactor = between(scale?.minimumScaleMultiplier ?? 1, 1);
    const length = this._motion.acceleration ? (speed?.start ?? 0) * spark.speedFactor : 1;
    spark.directionX = Math.cos(rotation) * length;
    spark.directionY = Math.sin(rotation) * length;
    spark.turnTo(config.noRotation ? 0 : rotation);
    spark.spin = config.noRotation ? 0 : between(rotationSpeed?.min, rotationSpeed?.max) * DEGREE;

    spark.lifetime = Math.max(between(lifetime.min, lifetime.max), 0.001);
    spark.age = spark.travelled = 0;
    spark.frames = this._frames[Math.floor(Math.random() * this._frames.length)]!;
    spark.show(spark.frames.textures[0]!);
    this._living.push(spark);
    spark.age = Math.min(age, spark.lifetime);
    this._move(spark, age);
  }
}

function followPath(spark: Spark, way: number, path: (x: number) => number): void {
  const aside = path(spark.travelled + way) - path(spark.travelled);
  spark.travelled += way;
  spark.x -= spark.directionY * aside;
  spark.y += spark.directionX * aside;
}

function limitSpeed(spark: Spark, maxSpeed: number): void {
  // `Math.hypot` takes many times as long.
  const squared = spark.directionX ** 2 + spark.directionY ** 2;
  if (squared <= maxSpeed ** 2) return;
  const speed = Math.sqrt(squared);
  spark.directionX *= maxSpeed / speed;
  spark.directionY *= maxSpeed / speed;
}

/** Follows the curves that the settings give, each for an equal part of the life. */
function eased(part: number, curves: EmitterConfig['ease']): number {
  if (!curves?.length) return part;
  const place = Math.min(part, 1) * curves.length;
  const index = Math.min(Math.floor(place), curves.length - 1);
  const { s, cp, e } = curves[index]!;
  const t = place - index;
  return (1 - t) * (1 - t) * s + 2 * (1 - t) * t * cp + t * t * e;
}
