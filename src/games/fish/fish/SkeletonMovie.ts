import { Rectangle, Texture } from 'pixi.js';
import type { DestroyOptions } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { SkeletonView } from '../../../net/resources/SkeletonView.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Fish types that are skeletons. They have no swim frames. */
    ListFishSpine?: number[];
  }
}

const HIT_SPEED = 2;

export const isSkeletonType = (type: number): boolean => PreLoaderConfig.ListFishSpine?.includes(type) ?? false;

/**
 * A fish's skeleton in the role of its movie. Its one frame is blank and as large as the skeleton, so it is measured,
 * tinted, started and stopped like any other movie. Other frames, such as those of a gift, hide the skeleton.
 */
export class SkeletonMovie extends MovieClip {
  /** Missing while the base is being built. */
  private readonly _skeleton?: SkeletonView;
  private readonly _blank?: Texture;
  private _isHit = false;

  constructor(
    type: number,
    private readonly _swimSpeed = 1,
  ) {
    super();
    const skeleton = (this._skeleton = this.addChild(new SkeletonView(`AtlasFish${type}Bones`)));
    this.playAnimationDefault();
    skeleton.update(0);
    const { x, y, width, height } = skeleton.getLocalBounds();
    skeleton.pivot.set(x + width / 2, y + height / 2);
    this._blank = new Texture({
      source: Texture.EMPTY.source,
      orig: new Rectangle(0, 0, width || 1, height || 1),
      trim: new Rectangle(),
    });
    this.textures = [this._blank];
    this.stop();
  }

  playAnimationDefault(): void {
    this._isHit = false;
    this._skeleton?.play('swim', { loop: true, speed: this._swimSpeed });
    this._syncSkeleton();
  }

  /** Once; then it swims on. */
  flinch(): void {
    if (this._isHit || !this.playing) return;
    this._isHit = true;
    this._skeleton?.play('hit', { speed: HIT_SPEED, onEnd: () => this.playAnimationDefault() });
    this._syncSkeleton();
  }

  /** Until it is stopped. */
  struggle(): void {
    this._isHit = true;
    this._skeleton?.play('hit', { loop: true, speed: HIT_SPEED });
    this.play();
  }

  override play(): void {
    super.play();
    this._syncSkeleton();
  }

  override stop(): void {
    super.stop();
    this._syncSkeleton();
  }

  override destroy(options?: DestroyOptions): void {
    if (this.destroyed) return;
    this.stop();
    this._skeleton?.destroy();
    super.destroy(options);
    this._blank?.destroy();
  }

  private _syncSkeleton(): void {
    const skeleton = this._skeleton;
    if (!skeleton || skeleton.destroyed) return;
    skeleton.visible = !this._blank || this.textures[0] === this._blank;
    skeleton.paused = !this.playing || !skeleton.visible;
  }
}
