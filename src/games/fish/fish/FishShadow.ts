import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import type { EntityFish } from './EntityFish.ts';
import type { Shadows } from './Shadows.ts';

/** Whether the player wants shadows; a fish that has none is left as it is. */
export const shadowsOn = (): boolean =>
  PreLoaderConfig.GameSettingConfig?.listSetting['enableFishShadow']?.defaultValue ?? false;

/** The dark twin of a fish on the ground. It is drawn wherever its fish is, and shows the picture that the fish shows. */
export class FishShadow {
  visible = false;

  constructor(
    private readonly _layer: Shadows,
    readonly fish: EntityFish,
  ) {
    this.follow(fish);
  }

  /** After its fish has come into view or left it. */
  follow({ visible }: EntityFish): void {
    this.visible = visible;
  }

  destroy(): void {
    this._layer.remove(this);
  }
}
