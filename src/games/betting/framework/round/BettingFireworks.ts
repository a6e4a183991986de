import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { drawnTexture } from '../../../../ui/drawnTexture.ts';
import { between } from '../../../../ui/particles/spawn.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';

const BURSTS = 5;
const BURST_SECONDS = 0.3;
const SPARKS = 20;
const STEPS = 100;
const STEP_SECONDS = 0.03;
/** Pixels a step that a spark's fall gains with each step. */
const GRAVITY = 2;
const FADE = 0.05;
const DOT_RADIUS = 5;

const dot = drawnTexture(2 * DOT_RADIUS, 2 * DOT_RADIUS, (context) => {
  context.fillStyle = '#ffff0b';
  context.arc(DOT_RADIUS, DOT_RADIUS, DOT_RADIUS, 0, 2 * Math.PI);
  context.fill();
});

class Spark extends Sprite {
  /** In pixels a step. */
  readonly speed = { x: between(-10, 10), y: between(-10, -30) };
}

/** Bursts of sparks over the table. */
export class BettingFireworks extends GameCompo {
  private readonly _sparks = new Set<Spark>();
  private _isBursting = false;
  private _motion?: gsap.core.Tween;

  constructor(private readonly _spark: Texture) {
    super();
  }

  protected build(): void {
    this.eventMode = 'none';
  }

  override show(): void {
    if (!this._isBursting) this._burst(BURSTS);
    this._motion?.kill();
    const steps = { due: 0, done: 0 };
    const move = (): void => {
      for (; steps.done < Math.floor(steps.due); steps.done++) this.execute();
    };
    const duration = STEPS * STEP_SECONDS;
    // On a slow phone the last bursts come late, and their sparks would stand still over the next rounds.
    const onComplete = (): void => this._removeSparks();
    this._motion = this.keep(gsap.to(steps, { due: STEPS, duration, ease: 'none', onUpdate: move, onComplete }));
  }

  createFireworks(texture: Texture, { x, y }: PointData = { x: between(100, 900), y: between(200, 500) }): void {
    for (let i = 0; i < SPARKS; i++) {
      const look = { tint: Math.floor(between(0, 0xffffff)), rotation: between(0, 2 * Math.PI) };
      this._sparks.add(this.addChild(new Spark({ texture, x, y, anchor: 0.5, scale: 0.5, ...look })));
    }
  }

  /** Moves every spark by one step. */
  execute(): void {
    for (const spark of this._sparks) {
      spark.speed.y += GRAVITY;
      spark.position.set(spark.x + spark.speed.x, spark.y + spark.speed.y);
      if (spark.speed.y >= 0) spark.alpha -= FADE;
      if (spark.alpha <= 0) this._remove(spark);
    }
  }

  private _removeSparks(): void {
    for (const spark of this._sparks) this._remove(spark);
  }

  private _remove(spark: Spark): void {
    this._sparks.delete(spark);
    spark.destroy();
  }

  private _burst(left: number): void {
    this._isBursting = left > 0;
    if (!this._isBursting) return;
    this.after(BURST_SECONDS, () => {
      // After a long pause of the app the motion may be over before a burst is due.
      if (this._motion?.isActive()) for (const texture of [this._spark, dot()]) this.createFireworks(texture);
      this._burst(left - 1);
    });
  }
}
