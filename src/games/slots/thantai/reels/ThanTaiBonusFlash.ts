import type { Container } from 'pixi.js';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { symbolFrames, symbols } from '../symbols.ts';

/** A bonus symbol that plays once and stays where it lay, while its reel rolls beneath it. */
export class ThanTaiBonusFlash extends MovieClip {
  /** Lays itself over `cell`, at the bottom of `layer`. */
  constructor(cell: Container, layer: Container) {
    super(symbolFrames(symbols.bonus));
    this.label = 'itemBonus';
    this.anchor.set(0.5);
    this.loop = false;
    this.animationSpeed = 0.45;
    this.eventMode = 'none';
    layer.addChildAt(this, 0).position.copyFrom(layer.toLocal({ x: 0, y: 0 }, cell));
    this.gotoAndPlay(0);
  }
}
