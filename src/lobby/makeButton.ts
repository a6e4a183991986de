import type { Container, PointData } from 'pixi.js';
import { AppInfo } from '../core/AppInfo.ts';
import { PressEffect } from '../ui/press/PressEffect.ts';
import { watchPress } from '../ui/press/PressState.ts';

/** Makes a picture a button: it shrinks while pressed and plays a click. The sizes count from its own. */
export function makeButton(
  node: Container,
  onTap: () => void,
  middle: PointData = { x: 0, y: 0 },
  { pressed = 0.92, hovered = 1 } = {},
): void {
  node.interactButtonMode = true;
  const effect = new PressEffect(node, () => middle);
  watchPress(node, (event) => {
    if (event === 'down') effect.play(pressed, 0.1);
    else if (event !== 'hover') effect.reset(0.1);
    else if (hovered !== 1) effect.play(hovered, 0.1);
  });
  node.pointerTap(() => {
    AppInfo.preLoader.soundController.playButtonClick();
    onTap();
  });
}
