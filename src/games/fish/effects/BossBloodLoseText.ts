import { gsap } from 'gsap';
import { BitmapText } from 'pixi.js';

const RED = 0xff3a2a;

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
    this.position.set(x, y);
    gsap.to(this.position, {
      y: y - 100,
      duration: 0.4,
      onComplete: () => {
        this.idle = true;
        this.visible = false;
      },
    });
  }
}
