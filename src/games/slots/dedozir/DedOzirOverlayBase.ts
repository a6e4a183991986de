import { messageText } from '../../../core/texts.ts';
import { SlotCompo } from '../framework/SlotCompo.ts';
import type { Delay } from '../framework/SlotCompo.ts';

/** A full-screen show that ends by itself. Its count-down stands below the panel's texts. */
export abstract class DedOzirOverlayBase extends SlotCompo {
  protected override readonly countDownDrop = 180;
  protected override readonly waitsForToastFade = false;

  protected countDownTo(textKey: string, seconds: number, onEnd: () => void): Delay {
    return this.countDown(messageText(textKey), seconds, onEnd, messageText('TextSecond'));
  }
}
