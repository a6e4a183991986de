import { gsap } from 'gsap';
import type { PointData } from 'pixi.js';
import { SkeletonView } from '../../../../net/resources/SkeletonView.ts';
import { loadSkeleton } from '../resources.ts';
import { at, bold, caption, shadowed } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

/** Shows my new level on my seat. Its animation is loaded when the first level is reached. */
export class TienLenLevelUpBadge extends TienLenCompo {
  readonly txtLevel = this.addChild(at(0, -10, caption('', shadowed(bold(28)))));
  bgLevelUp?: SkeletonView;

  /** The callbacks that wait for the end of the animation. */
  private readonly _callbacks: ((seatPosition: PointData) => void)[] = [];

  constructor() {
    super({ label: 'levelUpBadge', eventMode: 'none', visible: false });
    void loadSkeleton('SpineLevelUp').then((name) => this.destroyed || this._addAnimation(name));
  }

  override show(level: number, callback: (seatPosition: PointData) => void): void {
    this.txtLevel.text = level;
    this._callbacks.push(callback);
    this._play();
  }

  /** Ends the animation without running the callbacks. */
  clear(): void {
    this._callbacks.length = 0;
    this.visible = false;
    if (this.bgLevelUp) this.bgLevelUp.paused = true;
  }

  private _addAnimation(skeleton: string): void {
    this.bgLevelUp = this.addChild(new SkeletonView(skeleton));
    this.bgLevelUp.addChild(this.txtLevel);
    this.bgLevelUp.paused = true;
    this._play();
  }

  private _play(): void {
    const animation = this.bgLevelUp;
    if (!animation || this._callbacks.length === 0) return;
    this.visible = true;
    gsap.killTweensOf(animation.scale);
    animation.scale.set(1);
    const shrink = { x: 0, y: 0, duration: 0.4, ease: 'back.in(4)', onComplete: () => this._end() };
    animation.play('animation', { onEnd: () => void gsap.to(animation.scale, shrink) });
  }

  private _end(): void {
    const callbacks = this._callbacks.slice();
    this.clear();
    for (const callback of callbacks) callback(this.getGlobalPosition());
  }
}
