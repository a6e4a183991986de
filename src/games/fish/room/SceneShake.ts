import { gsap } from 'gsap';
import type { Container } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';

/** The scene goes from one offset to the other, in pixels to the right and down, and jumps to and fro on its way. */
export interface Shake {
  from: number;
  to: number;
  seconds: number;
  /** How many times it goes that way. */
  times?: number;
  /** How far it jumps to each side, in fifths of the way. */
  strength?: number;
  jumps?: number;
}

export const STRONG: Shake = { from: -3, to: 2, seconds: 1 };
const USUAL = { times: 1, strength: 12, jumps: 50 };
/** Pixels. Farther jumps would tear the seats off the edges and show the closed menu. */
const FARTHEST = 20;

/** Shakes the scene. However many shakes overlap, it ends where it stood. */
export class SceneShake {
  private _tween?: gsap.core.Tween;
  private _reach = 0;

  constructor(
    private readonly _scene: Container,
    private readonly _floor: Container,
  ) {}

  shake(shake: Shake): void {
    const { from, to, seconds, times, strength, jumps } = { ...USUAL, ...shake };
    const swing = Math.min(((to - from) * strength) / 5, FARTHEST);
    const reach = swing + Math.max(-from, to);
    if (this._tween?.isActive() && reach < this._reach) return;
    this.dispose();
    this._reach = reach;
    this._enlargeFloor(reach);
    const scene = this._scene;
    const state = { jump: 0 };
    this._tween = gsap.to(state, {
      jump: jumps,
      duration: seconds,
      repeat: times - 1,
      ease: 'none',
      onUpdate: () => {
        const jump = Math.floor(state.jump);
        const offset = from + ((to - from) * jump) / jumps + (jump % 2 ? swing : -swing);
        scene.position.set(offset, offset);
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

  /** By this many pixels on each side, so that no jump uncovers the edge of the stage. */
  private _enlargeFloor(margin: number): void {
    const { appRealWidth, appRealHeight } = AppInfo;
    this._floor.position.set(-margin);
    this._floor.scale.set(1 + (2 * margin) / appRealWidth, 1 + (2 * margin) / appRealHeight);
  }
}
