import { Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { EntityFish } from './EntityFish.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** How far shadows lie from what throws them. */
    ConfigPointFishShadow?: { x: number; y: number };
  }
}

const ALPHA = 0.45;

/** Whether the player wants shadows; a fish that has none is left as it is. */
export const shadowsOn = (): boolean =>
  PreLoaderConfig.GameSettingConfig?.listSetting['enableFishShadow']?.defaultValue ?? false;

/** The dark twin of a fish on the ground. It is drawn wherever its fish is, and shows the picture that the fish shows. */
export class FishShadow extends Sprite {
  constructor(private readonly _fish: EntityFish) {
    super({ anchor: 0.5, tint: 0, alpha: ALPHA, eventMode: 'none' });
    this.follow(_fish);
  }

  /** After its fish has come into view or left it. */
  follow({ visible, movie }: EntityFish): void {
    this.visible = visible;
    this.anchor.copyFrom(movie.anchor);
  }

  /** The flock asks for it just before it draws. */
  override updateLocalTransform(): void {
    const { _fish: fish, localTransform: place } = this;
    const { movie } = fish;
    if (this.texture !== movie.texture) this.texture = movie.texture;
    this.alpha = ALPHA * fish.alpha;
    fish.updateLocalTransform();
    movie.updateLocalTransform();
    place.appendFrom(movie.localTransform, fish.localTransform);
    const offset = PreLoaderConfig.ConfigPointFishShadow;
    if (!offset) return;
    place.tx += offset.x;
    place.ty += offset.y;
  }
}
