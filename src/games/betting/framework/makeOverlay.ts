import type { Sprite } from 'pixi.js';
import { catchSecondTap } from '../../../ui/widgets/catchSecondTap.ts';
import { makeShade } from '../../../ui/widgets/makeShade.ts';

/** While it is visible, it takes the taps beside an open list. It can't be seen. */
export function makeOverlay(label: string, onTap: () => void): Sprite {
  const overlay = makeShade(0, label);
  overlay.visible = false;
  overlay.mouseclick = () => {
    onTap();
    catchSecondTap(overlay);
  };
  return overlay;
}
