import { gsap } from 'gsap';
import { Text, TextStyle } from 'pixi.js';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';

const RISE = { height: 100, seconds: 0.4 };
const LOOK: TextStyleRecord = {
  fontSize: 70,
  fontWeight: '900',
  align: 'center',
  lineJoin: 'bevel',
  fill: ['#ff4a3a', '#d80c0c'],
  fillGradientStops: [0.49, 0.51],
  stroke: '#400000',
  strokeThickness: 4,
};

/** One style for all, so that equal numbers share one texture. */
let style: TextStyle | undefined;

/** The damage number that rises from a boss. Pooled. */
export class BossBloodLoseText extends Text {
  idle = true;

  constructor() {
    super({ anchor: 0.5, style: (style ??= new TextStyle(toTextStyle(LOOK))), eventMode: 'none' });
  }

  show(power: number, x: number, y: number): void {
    this.idle = false;
    this.visible = true;
    this.text = `-${power}`;
    this.position.set(x, y);
    gsap.to(this.position, { y: y - RISE.height, duration: RISE.seconds, onComplete: () => this._rest() });
  }

  private _rest(): void {
    this.idle = true;
    this.visible = false;
  }
}
