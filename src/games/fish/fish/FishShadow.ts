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

/** The dark twin of a fish on the ground: it always shows the picture that the fish shows. */
export class FishShadow extends Sprite {
  constructor() {
    super({ anchor: 0.5, tint: 0, alpha: ALPHA, eventMode: 'none' });
  }

  follow(fish: EntityFish): void {
    this.visible = fish.visible && shadowsOn() && fish.room.displayController.quality.showsExtras;
    if (!this.visible) return;
    const { movie } = fish;
    const offset = PreLoaderConfig.ConfigPointFishShadow;
    this.texture = movie.texture;
    this.anchor.copyFrom(movie.anchor);
    this.alpha = ALPHA * fish.alpha;
    this.rotation = fish.rotation + movie.rotation;
    this.scale.set(fish.scale.x * movie.scale.x, fish.scale.y * movie.scale.y);
    this.position.set(fish.stageX + (offset?.x ?? 0), fish.stageY + (offset?.y ?? 0));
  }
}
