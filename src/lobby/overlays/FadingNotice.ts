import { gsap } from 'gsap';
import { CompoBase } from '../../ui/widgets/CompoBase.ts';

/** A row of a list of notices that takes it out and uses it again. */
export class FadingNotice extends CompoBase {
  /** Seconds to fade in or out. */
  static readonly SECONDS = 0.5;

  isShow = false;
  /** Faded out, and free for the next notice. */
  idle = false;

  hideItem(onHidden?: () => void): void {
    this.isShow = false;
    gsap.to(this, {
      alpha: 0,
      duration: FadingNotice.SECONDS,
      overwrite: true,
      onComplete: () => {
        this.rest();
        onHidden?.();
      },
    });
  }

  rest(): void {
    this.isShow = false;
    this.idle = true;
    this.visible = false;
    this.alpha = 1;
  }
}
