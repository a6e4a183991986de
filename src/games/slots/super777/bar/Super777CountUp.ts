import { CoinCountUp } from '../../framework/bar/CoinCountUp.ts';
import { game } from '../game.ts';

/** The closing cue plays only when a count is cut short. */
export class Super777CountUp extends CoinCountUp {
  override finish(amount: number): void {
    if (this.isRunning) game().soundController.cue('playSoundBangupEnd');
    super.finish(amount);
  }

  protected override startSounds(): void {
    super.startSounds(false);
  }

  protected override endSounds(): void {
    super.endSounds(false);
  }
}
