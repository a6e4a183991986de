import { BtnAutoSpin } from '../../framework/bar/BtnAutoSpin.ts';

/** Switching off always works. Switching on needs a stake that the balance covers. */
export class AutoSpinSwitch extends BtnAutoSpin {
  onSwitched?: (isOn: boolean) => void;

  protected override act(): void {
    if (!this.board.autoSpinSelected && !this.board.canSpin) return;
    super.act();
    this.onSwitched?.(this.board.autoSpinSelected);
  }
}
