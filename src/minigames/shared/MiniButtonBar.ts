import { Container } from 'pixi.js';
import type { MiniGameConfig } from '../gameConfigs.ts';
import { ownTexture } from '../MiniGameResources.ts';
import { MiniSpriteButton } from './MiniSpriteButton.ts';

export interface BarPopups {
  showPopupHistory(): void;
  showPopupRank(): void;
  showPopupHelp(): void;
}

const PITCH = 44;

/** From right to left. */
const BUTTONS = [
  ['btnHelp', 'showPopupHelp'],
  ['btnRank', 'showPopupRank'],
  ['btnHistory', 'showPopupHistory'],
] as const;

/** The buttons that open a spin game's popups, except those that are switched off. The origin is the right edge. */
export class MiniButtonBar extends Container {
  constructor(name: string, { ConfigButton }: MiniGameConfig, popups: BarPopups) {
    super();
    BUTTONS.filter(([key]) => ConfigButton?.[key] ?? true).forEach(([key, open], index) => {
      const button = this.addChild(new MiniSpriteButton(ownTexture(key), `${name}_${key}`));
      button.x = -(index + 0.5) * PITCH;
      button.pointerTap(() => popups[open]());
    });
  }
}
