import type { Container } from 'pixi.js';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { symbolFrames, symbols } from '../symbols.ts';

/** A bonus symbol that plays once and stays where it lay, while its reel rolls beneath it. */
export class ThanTaiBonusFlash extends MovieClip {
  /** Lays itself over `cell`, at the bottom of `layer`. */
  constructor(cell: Container, layer: Container) {
    const look = { label: 'itemBonus', anchor: 0.5, animationSpeed: 0.45, loop: false, eventMode: 'none' } as const;
    super(symbolFrames(symbols.bonus), { ...look, autoPlay: true });
    layer.addChildAt(this, 0).position.copyFrom(layer.toLocal({ x: 0, y: 0 }, cell));
  }
}
