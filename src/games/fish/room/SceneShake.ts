import { gsap } from 'gsap';
import type { Container } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';

const JOLTS_PER_SECOND = 50;

/** Shakes the scene. However many shakes overlap, it ends where it stood. */
export class SceneShake {
  private _tween?: gsap.core.Tween;
  private _size = 0;

  constructor(
    private readonly _scene: Container,
    private readonly _floor: Container,
  ) {}

  shake(size: number, seconds: number): void {
    const isStronger = !this._tween?.isActive() || size >= this._size;
    if (!isStronger) return;
    this.dispose();
    this._size = size;
    this._enlargeFloor(size);
    const scene = this._scene;
    let jolt = -1;
    const state = { time: 0 };
    this._tween = gsap.to(state, {
      time: seconds,
      duration: seconds,
      ease: 'none',
      onUpdate: () => {
        const next = Math.floor(state.time * JOLTS_PER_SECOND);
        if (next === jolt) return;
        jolt = next;
        const left = 1 - state.time / seconds;
        const reach = size * (0.4 + 0.6 * left);
        scene.position.set((Math.random() * 2 - 1) * reach, (Math.random() * 2 - 1) * reach);
      },
      onComplete: () => this.dispose(),
    });
  }

  dispose(): void {
    this._tween?.kill();
    this._tween = undefined;
    if (this._scene.destroyed) return;
    this._scene.position.set(0, 0);
    this._enlargeFloor(0);
  }

  /** By this many pixels on each side, so that no jolt uncovers the edge of the stage. */
  private _enlargeFloor(margin: number): void {
    const { appRealWidth, appRealHeight } = AppInfo;
    this._floor.position.set(-margin);
    this._floor.scale.set(1 + (2 * margin) / appRealWidth, 1 + (2 * margin) / appRealHeight);
  }
}
