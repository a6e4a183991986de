import { stringText } from '../../../../core/texts.ts';
import type { Delay } from '../../../shared/GameCompo.ts';
import { at, bold, caption, outlined, shadowed } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

/** The seconds until the next hand. It stays at 0 until it is stopped. */
export class TienLenStartCountdown extends TienLenCompo {
  private readonly _number = this.addChild(at(0, 40, caption('', shadowed(outlined(bold(36), 4)))));
  private _timer?: Delay;

  constructor() {
    super();
    this.label = 'startCountdown';
    this.addChild(caption(stringText('txtStartingIn'), shadowed(outlined(bold(30), 4))));
  }

  start(seconds: number): void {
    this._timer?.kill();
    this.visible = true;
    this._number.text = seconds;
    if (seconds > 0) this._timer = this.after(1, () => this.start(seconds - 1));
  }

  stop(): void {
    this._timer?.kill();
    this.visible = false;
  }
}
