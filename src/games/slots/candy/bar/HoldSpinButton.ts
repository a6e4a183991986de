import type { Sprite, Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { LongPress } from '../../../../ui/press/LongPress.ts';
import { pulseNote } from '../../parts/plates/pulseNote.ts';
import { plateDisplay } from '../../parts/plates/plateDisplay.ts';
import { PlateSpinButton } from '../../parts/plates/PlateSpinButton.ts';

/** A spin button that starts automatic play when it is held, and ends it with a tap. */
export abstract class HoldSpinButton extends PlateSpinButton {
  protected abstract readonly timeHoldToAutoSpin: number;
  /** The note that explains holding and tapping. The subclass builds it. */
  protected txtNotify!: Text;

  /** For animations: the press has lasted 0.3 s; the press is over; automatic play has been switched. */
  protected onHoldHint(): void {}
  protected onHoldReset(): void {}
  protected onAutoSpinSwitched(_isOn: boolean): void {}

  /** In free spins the button is enabled only after a refused request, which the tap then repeats. */
  override onClick(): void {
    const isRefused = this.enabled && this.board.isInFreeSpins;
    if (this.board.autoSpinSelected && !isRefused) this.autoSpin();
    else super.onClick();
  }

  /** Switches automatic play on or off. */
  autoSpin(): void {
    plateDisplay().toggleAutoSpin();
    const isOn = this.board.autoSpinSelected;
    this.txtNotify.text = messageText(isOn ? 'NoteAutoStopSpin' : 'NoteAutoSpin').toUpperCase();
    this.onAutoSpinSwitched(isOn);
  }

  /** In automatic play the disabled button still takes the tap that ends it. */
  protected override get takesInput(): boolean {
    return super.takesInput || (this.board.autoSpinSelected && !this.board.isFreeSpin);
  }

  protected override listenTo(sprite: Sprite): void {
    new LongPress(sprite, {
      seconds: this.timeHoldToAutoSpin,
      canHold: () => !this.board.autoSpinSelected && !this.board.isInFreeSpins,
      onHint: () => {
        pulseNote(this.txtNotify);
        this.onHoldHint();
      },
      onHold: () => {
        // Without the coins for a spin, the request below only says so.
        if (this.board.canSpin) this.autoSpin();
        this.spin();
      },
      onReset: () => this.onHoldReset(),
      onTap: () => this.onClick(),
    });
  }
}
