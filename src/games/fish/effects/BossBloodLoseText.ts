import { gsap } from 'gsap';
import { BitmapText } from 'pixi.js';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';

const RED = 0xff3a2a;
/** How far aside a number may stand: several players hit at once. */
const SPREAD = { x: 90, y: 45 };

/** What a hit takes from a boss, as a number that rises from it. */
export class BossBloodLoseText extends BitmapText {
  idle = true;

  constructor() {
    super({ text: '', anchor: 0.5, style: { fontFamily: 'CoinWinOther', fontSize: 70, fill: RED } });
    this.eventMode = 'none';
  }

  show(power: number, x: number, y: number): void {
    this.idle = false;
    this.visible = true;
    this.text = `-${power}`;
    const top = y + NumberUtils.randRange(-SPREAD.y, SPREAD.y);
    this.position.set(x + NumberUtils.randRange(-SPREAD.x, SPREAD.x), top);
    gsap.to(this.position, {
      y: top - 100,
      duration: 0.4,
      onComplete: () => {
        this.idle = true;
        this.visible = false;
      },
    });
  }
}
