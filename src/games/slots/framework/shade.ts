import { Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { keepClear } from '../../../ui/widgets/keepClear.ts';
import { makeShade as makeStageShade } from '../../../ui/widgets/makeShade.ts';

/** How much a popup darkens the game behind it. */
export const SHADE_ALPHA = 0.8;

/**
 * A black sprite as large as the stage that catches all taps. At alpha 0 it catches them unseen. One that can be seen and
 * tapped away belongs to a notice, which the button of the mini games would outshine.
 */
export function makeShade(alpha = SHADE_ALPHA, onTap?: () => void): Sprite {
  const shade = makeStageShade(alpha, 'overlay');
  if (onTap) shade.mouseclick = onTap;
  return onTap && alpha ? keepClear(shade, true) : shade;
}

/**
 * The ground of a bonus game, a panel or a notice: a picture, or a shade of this darkness. It catches all taps, and the
 * mini games' button gives way to it; while a passing one shows, an open mini game stays.
 */
export function makeBackdrop(ground: Texture | number = 0, isPassing = false): Sprite {
  const isShade = typeof ground === 'number';
  return keepClear(isShade ? makeShade(ground) : new Sprite({ texture: ground, eventMode: 'static' }), isPassing);
}
