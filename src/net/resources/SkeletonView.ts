import type { Spine, TrackEntry } from '@esotericsoftware/spine-pixi-v8';
import { Container, Ticker } from 'pixi.js';
import { Spines, skeletonRuntime } from './skeletons.ts';

export interface SkeletonPlay {
  loop?: boolean;
  /** 1 is the authored speed. */
  speed?: number;
  /** After each round; the view may be destroyed in it. */
  onEnd?: () => void;
}

export function hasSkeleton(name: string): boolean {
  return Spines.has(name);
}

/**
 * A skeleton animation by the name of its resource. One that isn't loaded shows nothing,
 * but still reports its end, so that whoever waits for an effect goes on.
 */
export class SkeletonView extends Container {
  private _fpsInterval = 1000 / 60;
  private readonly _spine?: Spine;
  private readonly _loose = new Map<number | string, Container>();
  private _onEnd?: () => void;
  private _runs = false;
  /** Milliseconds since the last update of the skeleton. */
  private _waited = 0;
  private readonly _advance = ({ deltaMS }: Ticker): void => {
    this._waited += deltaMS;
    // A frame may come a little early.
    if (this._waited < this._fpsInterval - 1) return;
    const seconds = this._waited / 1000;
    this._waited = 0;
    this._spine?.update(seconds);
  };

  constructor(readonly skeleton: string) {
    super();
    const data = Spines.get(skeleton);
    const runtime = skeletonRuntime();
    if (!data || !runtime) return;
    this._spine = new runtime.Spine({ skeletonData: data, autoUpdate: false });
    this._spine.state.addListener({ complete: (entry) => this._complete(entry) });
    this.addChild(this._spine);
    this.paused = false;
  }

  /**
   * The getter returns the milliseconds between updates; the setter takes updates per second. Crowds can use a low
   * rate.
   */
  get fpsInterval(): number {
    return this._fpsInterval;
  }

  set fpsInterval(rate: number) {
    this._fpsInterval = 1000 / rate;
  }

  get exists(): boolean {
    return this._spine !== undefined;
  }

  get animations(): string[] {
    return this._spine?.skeleton.data.animations.map((animation) => animation.name) ?? [];
  }

  /** Starts from the beginning; whatever played before is dropped with its `onEnd`. */
  play(animation: string, { loop = false, speed = 1, onEnd }: SkeletonPlay = {}): void {
    this._onEnd = onEnd;
    if (!this._spine || !this.animations.includes(animation)) {
      if (!loop) this._reportEnd();
      return;
    }
    this.speed = speed;
    this._spine.skeleton.setupPose();
    this._spine.state.setAnimation(0, animation, loop);
    this.paused = false;
  }

  stop(): void {
    this._onEnd = undefined;
    this._spine?.state.clearTracks();
  }

  get paused(): boolean {
    return !this._runs;
  }
  /** Pause a hidden view, or it keeps using CPU time. */
  set paused(paused: boolean) {
    if (!this._spine || paused === this.paused) return;
    this._runs = !paused;
    if (paused) Ticker.shared.remove(this._advance);
    else Ticker.shared.add(this._advance);
  }

  get speed(): number {
    return this._spine?.state.timeScale ?? 1;
  }
  set speed(speed: number) {
    if (this._spine) this._spine.state.timeScale = speed;
  }

  /** Moves a paused view by hand. */
  update(seconds: number): void {
    this._spine?.update(seconds);
  }

  /** False when the skeleton has no such skin; the present one stays then. */
  setSkin(name: string): boolean {
    if (!this._spine?.skeleton.data.findSkin(name)) return false;
    this._spine.skeleton.setSkin(name);
    this._spine.skeleton.setupPoseSlots();
    return true;
  }

  /** A container that follows a slot, given by index or name; for attachments and hit boxes. */
  slot(slot: number | string): Container {
    const bound = this._hasSlot(slot) ? this._spine : undefined;
    const known = bound ? bound.getSlotObject(slot) : this._loose.get(slot);
    if (known) return known;
    const container = new Container();
    if (bound) {
      bound.addSlotObject(slot, container);
    } else {
      this._loose.set(slot, container);
      this.addChild(container);
    }
    return container;
  }

  /** Destroys the skeleton and its attachments, but not the textures, which all its views share. */
  override destroy(): void {
    this._onEnd = undefined;
    this.paused = true;
    super.destroy({ children: true });
  }

  private _hasSlot(slot: number | string): boolean {
    const skeleton = this._spine?.skeleton;
    return typeof slot === 'number' ? skeleton?.slots[slot] !== undefined : !!skeleton?.findSlot(slot);
  }

  private _complete(entry: TrackEntry): void {
    if (entry.trackIndex === 0) this._reportEnd();
  }

  /** Always deferred: the runtime is still updating, and callers expect no callback inside `play`. */
  private _reportEnd(): void {
    const onEnd = this._onEnd;
    if (!onEnd) return;
    queueMicrotask(() => {
      if (!this.destroyed && this._onEnd === onEnd) onEnd();
    });
  }
}
