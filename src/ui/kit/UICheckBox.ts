import type { Container, DestroyOptions, FederatedPointerEvent } from 'pixi.js';
import { ClickEvent } from './Interaction/ClickEvent.ts';
import { UICheckBoxGroup } from './UICheckBoxGroup.ts';
import { UIInputBase } from './UIInputBase.ts';

export interface CheckBoxOptions {
  background: Container;
  checkMark: Container;
  checked?: boolean;
  /** Boxes of one group are radio buttons. */
  checkGroup?: string;
  tabIndex?: number;
  tabGroup?: string | number;
}

export class UICheckBox extends UIInputBase {
  readonly checkGroup: string | null;
  readonly background: Container;
  readonly checkMark: Container;
  private _checked: boolean;

  constructor(options: CheckBoxOptions) {
    super(options.tabIndex, options.tabGroup || 0);
    this._checked = options.checked ?? false;
    this.checkGroup = options.checkGroup ?? null;
    this.background = this.addChild(options.background);
    this.checkMark = this.addChild(options.checkMark);
    this.buttonMode = true;
    this.change(this._checked);
    UICheckBoxGroup.registerCheckGroup(this);

    const click = new ClickEvent(this);
    click.onHover = (_event, over) => this.emit('hover', over);
    click.onPress = (_event, pressed) => this.emit('press', pressed);
    click.onClick = (event) => this._onClickCheck(event);
  }

  /** Setting it emits no event. */
  get checked(): boolean {
    return this._checked;
  }
  set checked(value: boolean) {
    if (value === this._checked) return;
    if (value && this.checkGroup) UICheckBoxGroup.updateCheckGroupSelected(this);
    this._checked = value;
    this.change(value);
  }

  /** Shows the state. */
  change(checked: boolean): void {
    this.checkMark.visible = checked;
  }

  _onClickCheck(event: FederatedPointerEvent): void {
    // The scene graph itself emits it for the mouse.
    if (event.pointerType !== 'mouse') this.emit('click', event);
    // One box of a group stays checked.
    if (this.checkGroup && this._checked) return;
    this.checked = !this._checked;
    this.emit('change', this._checked);
  }

  override destroy(options?: DestroyOptions): void {
    UICheckBoxGroup.unregister(this);
    super.destroy(options);
  }
}
