import { gsap } from 'gsap';
import { stringText } from '../../../../core/texts.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { at, bold, caption, tahoma, WHITE, wrapped } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

const PADDING = 20;

/** Tells the player that they open the hand. */
export class TienLenFirstPlayNotice extends TienLenCompo {
  constructor() {
    super({ label: 'firstPlayNotice' });
    const text = caption(stringText('txtPlayFirst'), { ...wrapped(tahoma(bold(24)), 420), lineHeight: 30 });
    const [width, height] = [text.width + PADDING, text.height + PADDING];
    this.addChild(Graphics.RoundedRect(0, 0, width, height, 2, 0, 0.5, 1, WHITE), at(width / 2, height / 2, text));
  }

  override show(onDone: () => void): void {
    this.keep(gsap.timeline({ onComplete: onDone }))
      .fromTo(this, { alpha: 0 }, { alpha: 1, duration: 0.5 })
      .to(this, { alpha: 0, duration: 0.5 }, '+=3');
  }
}
