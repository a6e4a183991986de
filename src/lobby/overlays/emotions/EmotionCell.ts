import { Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { PressEffect } from '../../../ui/press/PressEffect.ts';
import { watchPress } from '../../../ui/press/PressState.ts';

/** One emotion to choose; its name is its number. */
export class EmotionCell extends Sprite {
  constructor(texture: Texture, number: number, onPick: (cell: EmotionCell) => void) {
    super({ texture, anchor: 0.5, scale: 0.5, label: String(number) });
    this.interactButtonMode = true;
    const effect = new PressEffect(this, () => ({ x: 0, y: 0 }));
    watchPress(this, (event) => {
      if (event === 'down') effect.play(1.3, 0.08);
      else if (event !== 'hover') effect.reset(0.08);
    });
    this.pointerTap(() => onPick(this));
  }
}
