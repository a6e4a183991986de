import { Configs } from '../../core/Configs.ts';
import { miniText } from '../MiniGameResources.ts';
import { centred, OUTLINE } from '../shared/looks.ts';
import { MiniTextButton } from '../shared/MiniTextButton.ts';
import { SpinControls } from '../shared/SpinControls.ts';
import { pokerTexture } from './pokerTexture.ts';

const GAP = 5;
/** From the auto button's left edge to where its label may begin, right of the tick. */
const TICK_ROOM = 40;

/** The auto switch, the spin button and the count-down to the next automatic spin. */
export class MiniPokerSpinButton extends SpinControls {
  private readonly _auto = new MiniTextButton(
    pokerTexture('btnAutoSpin'),
    miniText('mini_poker_key_autoSpin'),
    { fontSize: 18, ...OUTLINE },
    'miniPokerAuto',
  );
  private readonly _spin = new MiniTextButton(
    pokerTexture('btnSpin'),
    miniText('key_spin'),
    { fontSize: 28, ...OUTLINE },
    'miniPokerSpin',
  );
  private readonly _tick = centred(pokerTexture('iconAuto'), -26, -4);

  /** `showWaiting` sets the panel's waiting line. */
  constructor(private readonly _showWaiting: (text: string) => void) {
    super();
    const { _auto: auto, _spin: spin } = this;
    const { width } = auto.imgSprite;
    this.addChild(auto, spin);
    auto.addChild(this._tick);
    auto.autoResizeText(width - TICK_ROOM - GAP);
    auto.positionText((TICK_ROOM - GAP) / 2, -4);
    auto.pointerTap(() => (this.isAuto = !this.isAuto));
    spin.x = (width + spin.imgSprite.width) / 2 + GAP;
    spin.pointerTap(() => this.raiseSpin());
  }

  get isAuto(): boolean {
    return this._tick.visible;
  }
  set isAuto(isOn: boolean) {
    this._tick.visible = isOn;
    if (!isOn) this.stopCountdownAuto();
  }

  offAutoSpin(): void {
    this.isAuto = false;
  }

  disableSpin(isDisabled: boolean): void {
    this._spin.disable = isDisabled;
  }

  startAutoSpin(coinWin: number): void {
    const { TimeDelayAutoSpinWin, TimeDelayAutoSpinNormal } = Configs.MiniPokerConfig;
    const length = (coinWin > 0 ? TimeDelayAutoSpinWin : TimeDelayAutoSpinNormal) || 0;
    const countDown = this.countDown(length);
    // A count-down of one second or less shows no number.
    for (let left = length > 1 ? Math.ceil(length) : 0; left > 0; left--) {
      const text = miniText('mini_poker_key_auto_spin_after', left);
      countDown.call(() => this._showWaiting(text), [], Math.max(0, length - left));
    }
  }

  override stopCountdownAuto(): void {
    super.stopCountdownAuto();
    this._showWaiting('');
  }

  updateSkinOmbrel(): void {
    this._spin.updateStyle({ fontSize: 35, ...OUTLINE });
    this._spin.positionText(0, -10);
    this._tick.position.set(-21, -3);
  }
}
