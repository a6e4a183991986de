import type { Sprite } from 'pixi.js';
import { makeShade } from '../../../ui/widgets/makeShade.ts';

/** While it is visible, it takes the taps beside an open list. It can't be seen. */
export function makeOverlay(label: string, onTap: () => void): Sprite {
  return Object.assign(makeShade(0, label), { visible: false, mouseclick: onTap });
}
