import { Countdown } from '../../../../core/Countdown.ts';
import { stringText } from '../../../../core/texts.ts';
import { at, bold, caption, outlined, shadowed } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

/** The seconds until the next hand. It stays at 0 until it is stopped. */
export class TienLenStartCountdown extends TienLenCompo {
  private readonly _number = this.addChild(at(0, 40, caption('', shadowed(outlined(bold(36), 4)))));
  private readonly _countdown = new Countdown((left) => (this._number.text = left));

  constructor() {
    super({ label: 'startCountdown' });
    this.addChild(caption(stringText('txtStartingIn'), shadowed(outlined(bold(30), 4))));
  }

  start(seconds: number): void {
    this.stop();
    this.visible = true;
    this._number.text = 0;
    if (seconds > 0) this._countdown.start(seconds);
  }

  stop(): void {
    this._countdown.stop();
    this.visible = false;
  }

  override destroy(): void {
    this._countdown.stop();
    super.destroy();
  }
}
