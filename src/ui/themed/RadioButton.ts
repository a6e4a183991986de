import { Point } from 'pixi.js';
import type { DestroyOptions, Texture } from 'pixi.js';
import { pictureTheme } from './Button.ts';
import type { Theme } from './Theme.ts';
import { ToggleButton } from './ToggleButton.ts';

export interface RadioSelection {
  selectedIndex: number;
  selectedValue: unknown;
  selectedRadio?: RadioButton;
}

/** The radios of a group by their index, and the one that is selected. */
class RadioGroup {
  readonly listRadio = new Map<number, RadioButton>();
  selectedRadio?: RadioButton;

  get selection(): RadioSelection {
    const radio = this.selectedRadio;
    return { selectedIndex: radio?.selectIndex ?? -1, selectedValue: radio?.selectValue, selectedRadio: radio };
  }

  /** Gives the radio its own index, or the first free one when another has it. */
  join(radio: RadioButton, index: number): number {
    let free = index;
    if (this.listRadio.has(index)) for (free = 0; this.listRadio.has(free); free++);
    this.listRadio.set(free, radio);
    return free;
  }

  leave(radio: RadioButton): void {
    if (this.selectedRadio === radio) this.selectedRadio = undefined;
    if (this.listRadio.get(radio.selectIndex) === radio) this.listRadio.delete(radio.selectIndex);
  }
}

/** Groups are known by their names in the whole app: a radio of one popup deselects that of another. */
const GroupList = new Map<string, RadioGroup>();

/** One of several choices, with its caption beside it. A tap only ever selects. */
export class RadioButton extends ToggleButton {
  /** A radio of plain pictures, as large as the first. */
  static override FromTexture(
    up: Texture,
    selectedUp: Texture = up,
    hover: Texture = up,
    selectedHover: Texture = selectedUp,
    down: Texture = up,
    selectedDown: Texture = selectedUp,
  ): RadioButton {
    const theme = pictureTheme('radio_button', {
      up,
      hover,
      down,
      selected_up: selectedUp,
      selected_hover: selectedHover,
      selected_down: selectedDown,
    });
    return new RadioButton(theme);
  }

  /** Called when this radio becomes the selection of its group. */
  onSelected?: (selection: RadioSelection) => void;
  /** What the radio stands for. */
  selectValue: unknown;

  private readonly _distance = new Point(5, 0);
  private _index = 0;
  private _group = '';

  constructor(theme?: Theme, skinName = 'radio_button') {
    super(theme, skinName);
    this.createLabel();
  }

  setInfo(index: number, value: unknown, groupID: string): this {
    this.selectIndex = index;
    this.selectValue = value;
    this.groupID = groupID;
    return this;
  }

  get selectIndex(): number {
    return this._index;
  }
  set selectIndex(index: number) {
    const group = GroupList.get(this._group);
    const wasSelected = group?.selectedRadio === this;
    group?.leave(this);
    this._index = group?.join(this, index) ?? index;
    if (group && wasSelected) group.selectedRadio = this;
  }

  get groupID(): string {
    return this._group;
  }
  set groupID(name: string) {
    if (this._group === name) return;
    GroupList.get(this._group)?.leave(this);
    this._group = name;
    if (!name) return;
    const known = GroupList.get(name);
    const group = known ?? new RadioGroup();
    if (!known) GroupList.set(name, group);
    this._index = group.join(this, this._index);
    // Two selected radios would contradict each other: the group's own stays.
    if (!this.selected) return;
    if (group.selectedRadio) this.toggleUI(false);
    else group.selectedRadio = this;
  }

  get selectedIndex(): number {
    return this._groupSelection.selectedIndex;
  }
  get selectedValue(): unknown {
    return this._groupSelection.selectedValue;
  }
  get selectedRadio(): RadioButton | undefined {
    return this._groupSelection.selectedRadio;
  }

  override get selected(): boolean {
    return super.selected;
  }
  override set selected(value: boolean) {
    if (!value || this.selected) return;
    const group = GroupList.get(this._group);
    if (group) {
      group.selectedRadio?.toggleUI(false);
      group.selectedRadio = this;
    }
    this.toggleUI(true);
    if (group) this.onSelected?.(group.selection);
  }

  override toggle(): void {
    if (this.selected) return;
    this.selected = true;
    this.change?.(true);
  }

  /** How far the caption stands from the radio. */
  get labelDistance(): Point {
    return this._distance;
  }
  set labelDistance(distance: Point) {
    this._distance.copyFrom(distance);
    this.updateLabelDimensions();
  }
  get labelDistanceX(): number {
    return this._distance.x;
  }
  set labelDistanceX(value: number) {
    this._distance.x = value;
    this.updateLabelDimensions();
  }
  get labelDistanceY(): number {
    return this._distance.y;
  }
  set labelDistanceY(value: number) {
    this._distance.y = value;
    this.updateLabelDimensions();
  }

  /** Puts the caption beside the radio and lets it be tapped too. */
  override updateLabelDimensions(): void {
    const text = this.captionText;
    if (!text?.text || !this._distance) return;
    text.x = Math.trunc(this.layoutWidth + this._distance.x);
    text.y = Math.trunc((this.layoutHeight - text.height) / 2 + this._distance.y);
    this.widenTouchArea(this.layoutWidth + this._distance.x + text.width);
  }

  override destroy(options?: DestroyOptions): void {
    GroupList.get(this._group)?.leave(this);
    super.destroy(options);
  }

  private get _groupSelection(): RadioSelection {
    return GroupList.get(this._group)?.selection ?? { selectedIndex: -1, selectedValue: undefined };
  }
}
