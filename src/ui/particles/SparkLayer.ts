import { multiplyColors } from 'pixi.js';
import type { TextureSource } from 'pixi.js';
import type { EmitterConfig } from './EmitterConfig.ts';
import { pictureAt } from './Frames.ts';
import type { Frames } from './Frames.ts';
import { eased, motionOf } from './motion.ts';
import type { Motion } from './motion.ts';
import { CORNER } from './packQuad.ts';
import { QuadLayer } from './QuadLayer.ts';

/** A particle as it is born. */
export interface Spark {
  x: number;
  y: number;
  /** Where it flies and how it lies, in radians, and how it turns, in radians a second. */
  direction: number;
  rotation: number;
  spin: number;
  /** Its own factors of what the settings say. */
  speed: number;
  scale: number;
  /** Seconds. */
  lifetime: number;
  frames: Frames;
}

/** Where a particle's numbers stand in its row. */
const X = 0;
const Y = 1;
/** A direction of length 1, or the velocity itself under an acceleration. */
const DIRECTION_X = 2;
const DIRECTION_Y = 3;
const ROTATION = 4;
const COS = 5;
const SIN = 6;
const SPIN = 7;
const SPEED = 8;
const SCALE = 9;
const LIFETIME = 10;
const AGE = 11;
/** Pixels flown along a path. */
const TRAVELLED = 12;
const ROW = 13;
const FIRST_ROWS = 50;

/** All bits set. */
const OPAQUE_WHITE = -1;

/**
 * Moves and draws the particles of an emitter. Their state lies in one block of numbers, a row for each, the oldest first:
 * thousands of objects lie scattered in memory, and take twice as long.
 */
export class SparkLayer extends QuadLayer {
  private _numbers = new Float32Array(FIRST_ROWS * ROW);
  private readonly _frames: Frames[] = [];
  private readonly _motion: Motion;
  /** Younger particles lie behind the older ones. */
  private readonly _isReversed: boolean;

  constructor(config: EmitterConfig) {
    super('sparks');
    this.blendMode = config.blendMode ?? 'normal';
    this._motion = motionOf(config);
    this._isReversed = config.addAtBack ?? false;
  }

  get living(): number {
    return this._frames.length;
  }

  /** `age` is how long it has lived already. */
  add({ x, y, direction, rotation, spin, speed, scale, lifetime, frames }: Spark, age: number): void {
    const at = this.living * ROW;
    if (at === this._numbers.length) {
      const longer = new Float32Array(2 * at);
      longer.set(this._numbers);
      this._numbers = longer;
    }
    const { _numbers: numbers } = this;
    const { acceleration, firstSpeed } = this._motion;
    const length = acceleration ? firstSpeed * speed : 1;
    this._frames.push(frames);
    numbers[at + X] = x;
    numbers[at + Y] = y;
    numbers[at + DIRECTION_X] = Math.cos(direction) * length;
    numbers[at + DIRECTION_Y] = Math.sin(direction) * length;
    numbers[at + ROTATION] = rotation;
    numbers[at + COS] = Math.cos(rotation);
    numbers[at + SIN] = Math.sin(rotation);
    numbers[at + SPIN] = spin;
    numbers[at + SPEED] = speed;
    numbers[at + SCALE] = scale;
    numbers[at + LIFETIME] = lifetime;
    numbers[at + AGE] = Math.min(age, lifetime);
    numbers[at + TRAVELLED] = 0;
    this._fly(at, at + ROW, age);
  }

  /** Those whose life is over go. */
  move(step: number): void {
    const { _numbers: numbers, _frames: frames, living } = this;
    let kept = 0;
    for (let i = 0; i < living; i++) {
      const from = i * ROW;
      numbers[from + AGE]! += step;
      if (numbers[from + AGE]! >= numbers[from + LIFETIME]!) continue;
      if (kept < i) {
        const to = kept * ROW;
        // For so few numbers `copyWithin` takes longer.
        for (let k = 0; k < ROW; k++) numbers[to + k] = numbers[from + k]!;
        frames[kept] = frames[i]!;
      }
      kept++;
    }
    frames.length = kept;
    this._fly(0, kept * ROW, step);
  }

  clear(): void {
    this._frames.length = 0;
  }

  /** Writes the vertices itself: with a call of `draw` for each, thousands of particles take half as long again. */
  protected override fill(): void {
    const { _numbers: numbers, _frames: frames, living, where, groupColorAlpha } = this;
    const { scale, ease, colors } = this._motion;
    const { a, b, c, d, tx, ty } = this.relativeGroupTransform;
    const vertices = this.claim(living);
    let to = vertices?.start ?? 0;
    let source: TextureSource | undefined;
    let textureId = 0;
    for (let i = 0; i < living; i++) {
      const index = this._isReversed ? living - 1 - i : i;
      const at = index * ROW;
      const age = numbers[at + AGE]!;
      const part = eased(age / numbers[at + LIFETIME]!, ease);
      const size = scale.at(part) * numbers[at + SCALE]!;
      const cos = numbers[at + COS]! * size;
      const sin = numbers[at + SIN]! * size;
      const x = numbers[at + X]!;
      const y = numbers[at + Y]!;
      // Its own axes and its middle on the screen.
      const ownA = cos * a + sin * c;
      const ownB = cos * b + sin * d;
      const ownC = cos * c - sin * a;
      const ownD = cos * d - sin * b;
      const middleX = x * a + y * c + tx;
      const middleY = x * b + y * d + ty;
      const picture = pictureAt(frames[index]!, age);
      const { texture } = picture;
      const plain = colors.at(part);
      const color = groupColorAlpha === OPAQUE_WHITE ? plain : dyed(plain, groupColorAlpha);
      if (!vertices) {
        this.draw(texture, picture.bounds, where.set(ownA, ownB, ownC, ownD, middleX, middleY), color);
        continue;
      }
      if (texture.source !== source) {
        source = texture.source;
        const id = vertices.textureIds[source.uid];
        if (typeof id !== 'number') {
          this.isStale = true;
          return;
        }
        textureId = id << 16;
      }
      const { floats, words } = vertices;
      const own = picture.numbers;
      const left = own[0]!;
      const top = own[1]!;
      const right = own[2]!;
      const bottom = own[3]!;
      floats[to] = ownA * left + ownC * top + middleX;
      floats[to + 1] = ownB * left + ownD * top + middleY;
      floats[to + 6] = ownA * right + ownC * top + middleX;
      floats[to + 7] = ownB * right + ownD * top + middleY;
      floats[to + 12] = ownA * right + ownC * bottom + middleX;
      floats[to + 13] = ownB * right + ownD * bottom + middleY;
      floats[to + 18] = ownA * left + ownC * bottom + middleX;
      floats[to + 19] = ownB * left + ownD * bottom + middleY;
      for (let corner = 0; corner < 4; corner++, to += CORNER) {
        floats[to + 2] = own[4 + 2 * corner]!;
        floats[to + 3] = own[5 + 2 * corner]!;
        words[to + 4] = color;
        words[to + 5] = textureId;
      }
    }
  }

  /** Those whose rows lie between two places. */
  private _fly(from: number, until: number, step: number): void {
    const { _numbers: numbers } = this;
    const { speed, acceleration, maxSpeed, ease, path } = this._motion;
    for (let at = from; at < until; at += ROW) {
      if (acceleration) {
        const directionX = numbers[at + DIRECTION_X]! + acceleration.x * step;
        const directionY = numbers[at + DIRECTION_Y]! + acceleration.y * step;
        numbers[at + X]! += ((numbers[at + DIRECTION_X]! + directionX) / 2) * step;
        numbers[at + Y]! += ((numbers[at + DIRECTION_Y]! + directionY) / 2) * step;
        // `Math.hypot` takes many times as long.
        const squared = directionX * directionX + directionY * directionY;
        const factor = squared > maxSpeed * maxSpeed ? maxSpeed / Math.sqrt(squared) : 1;
        numbers[at + DIRECTION_X] = directionX * factor;
        numbers[at + DIRECTION_Y] = directionY * factor;
      } else if (speed) {
        const way = speed.at(eased(numbers[at + AGE]! / numbers[at + LIFETIME]!, ease)) * numbers[at + SPEED]! * step;
        numbers[at + X]! += numbers[at + DIRECTION_X]! * way;
        numbers[at + Y]! += numbers[at + DIRECTION_Y]! * way;
        if (path) this._followPath(at, way, path);
      }
      if (numbers[at + SPIN]) {
        numbers[at + ROTATION]! += numbers[at + SPIN]! * step;
        numbers[at + COS] = Math.cos(numbers[at + ROTATION]!);
        numbers[at + SIN] = Math.sin(numbers[at + ROTATION]!);
      }
    }
  }

  private _followPath(at: number, way: number, path: (x: number) => number): void {
    const { _numbers: numbers } = this;
    const travelled = numbers[at + TRAVELLED]!;
    const aside = path(travelled + way) - path(travelled);
    numbers[at + TRAVELLED] = travelled + way;
    numbers[at + X]! -= numbers[at + DIRECTION_Y]! * aside;
    numbers[at + Y]! += numbers[at + DIRECTION_X]! * aside;
  }
}

/** In the colour and with the alpha of its surroundings. */
function dyed(color: number, by: number): number {
  const alpha = ((color >>> 24) * (by >>> 24)) / 255;
  return (alpha << 24) | multiplyColors(color & 0xffffff, by & 0xffffff);
}
