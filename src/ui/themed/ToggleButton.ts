import { Button } from './Button.ts';
import type { Theme } from './Theme.ts';

const LOOKS = ['up', 'hover', 'down'];
const SELECTED = 'selected_';

/** A button that stays selected until it is pressed again. */
export class ToggleButton extends Button {
  /** Called with the new state when the player changes it. */
  change?: (selected: boolean) => void;

  private _isSelected = false;

  constructor(theme?: Theme, skinName = 'toggle_button', looks = LOOKS) {
    super(theme, skinName, [...looks, ...looks.map((look) => SELECTED + look)]);
    this.on('pointertap', () => {
      if (this.enabled) this.toggle();
    });
  }

  get selected(): boolean {
    return this._isSelected;
  }
  set selected(value: boolean) {
    this.toggleUI(value);
  }

  toggle(): void {
    this.selected = !this.selected;
    this.change?.(this.selected);
  }

  /** Shows the control selected or not, and nothing more. */
  toggleUI(selected: boolean): void {
    if (this._isSelected === selected) return;
    const look = this.currentState.replace(SELECTED, '');
    this._isSelected = selected;
    this.press.pressed = false;
    this.currentState = look;
  }

  override get currentState(): string {
    return super.currentState;
  }
  override set currentState(look: string) {
    super.currentState = this._isSelected ? SELECTED + look : look;
  }
}

export class CheckBox extends ToggleButton {
  constructor(theme?: Theme, skinName = 'check_box') {
    super(theme, skinName);
  }
}
