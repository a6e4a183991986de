import { multiplyColors } from 'pixi.js';
import type { BLEND_MODES, Matrix } from 'pixi.js';
import { QuadLayer } from './QuadLayer.ts';
import type { Spark } from './Spark.ts';

/** All bits set. */
const OPAQUE_WHITE = -1;

/** Draws the particles of an emitter. */
export class SparkLayer extends QuadLayer {
  constructor(
    /** The oldest first. */
    readonly sparks: readonly Spark[],
    private readonly _blendMode: BLEND_MODES = 'normal',
    /** Younger particles lie behind the older ones. */
    private readonly _isReversed = false,
  ) {
    super('sparks');
  }

  protected override fill(): void {
    const { sparks, relativeGroupTransform: place, groupColorAlpha } = this;
    const last = sparks.length - 1;
    for (let i = 0; i <= last; i++) {
      const spark = sparks[this._isReversed ? last - i : i]!;
      const quad = this.next();
      setTransform(quad.transform, spark, place);
      quad.blendMode = this._blendMode;
      quad.texture = spark.texture;
      quad.bounds = spark.bounds;
      quad.color = groupColorAlpha === OPAQUE_WHITE ? spark.color : dyed(spark.color, groupColorAlpha);
      this.draw(quad);
    }
  }
}

function setTransform(transform: Matrix, spark: Spark, { a, b, c, d, tx, ty }: Matrix): void {
  const { size, x, y } = spark;
  const cos = spark.cos * size;
  const sin = spark.sin * size;
  transform.a = cos * a + sin * c;
  transform.b = cos * b + sin * d;
  transform.c = cos * c - sin * a;
  transform.d = cos * d - sin * b;
  transform.tx = x * a + y * c + tx;
  transform.ty = x * b + y * d + ty;
}

/** In the colour and with the alpha of its surroundings. */
function dyed(color: number, by: number): number {
  const alpha = ((color >>> 24) * (by >>> 24)) / 255;
  return (alpha << 24) | multiplyColors(color & 0xffffff, by & 0xffffff);
}
