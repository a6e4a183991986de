import { Container } from 'pixi.js';
import type { DestroyOptions } from 'pixi.js';
import { EnterFrameInfo } from '../../core/frames.ts';
import { BuiltCompo } from '../widgets/BuiltCompo.ts';
import { Emitter } from './Emitter.ts';
import type { EmitterArt, EmitterConfig } from './EmitterConfig.ts';

/** Owns one emitter, moves it while it plays, and knows when the burst is over. */
export abstract class ParticleView extends BuiltCompo {
  /** Null once the view is disposed. */
  _emitter: Emitter | null = null;

  protected life = 0;
  private _lastTick = 0;
  private _runs = false;

  constructor(
    private readonly _art: EmitterArt,
    readonly config: EmitterConfig,
  ) {
    super();
    this.eventMode = 'none';
    this.visible = false;
  }

  protected override build(): void {
    this._emitter = new Emitter(this.addChild(new Container()), this._art, this.config);
  }

  stopParticle(): void {
    if (!this._emitter) return;
    this.visible = false;
    this._emitter.emit = false;
    this.life = 0;
    this.stopLoop();
  }

  /** Goes on after `stopLoop`. */
  startLoop(): void {
    this._lastTick = performance.now();
    if (this._runs) return;
    this._runs = true;
    EnterFrameInfo.addEventEnterFrame(this._onFrame);
  }

  /** Removes all living particles and rests. */
  stopLoop(): void {
    this._emitter?.cleanup();
    this.rest();
  }

  override dispose(): void {
    if (this.destroyed) return;
    super.dispose();
    this.rest();
    this._emitter?.destroy();
    this._emitter = null;
    this.removeFromParent();
  }

  override destroy(options?: DestroyOptions): void {
    this.dispose();
    super.destroy(typeof options === 'object' ? { ...options, children: true } : { children: true });
  }

  protected play(x: number, y: number): void {
    if (!this._emitter) return;
    this.visible = true;
    this._emitter.start(x, y);
    this.startLoop();
  }

  protected rest(): void {
    this._runs = false;
    EnterFrameInfo.removeEventEnterFrame(this._onFrame);
  }

  /** A burst that ends by itself has ended. */
  protected abstract atEnd(): void;

  private readonly _onFrame = (): void => {
    const emitter = this._emitter;
    if (!emitter) return;
    const now = performance.now();
    const step = (now - this._lastTick) / 1000;
    this._lastTick = now;
    this.life += step;
    emitter.update(step);
    const { emitterLifetime = -1, lifetime } = this.config;
    if (emitterLifetime > 0 && lifetime.max < this.life) this.atEnd();
  };
}
