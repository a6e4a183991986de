import { Container } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';
import type { TextStyleRecord } from '../extensions/text.ts';
import { Button, pictureTheme } from './Button.ts';
import { CellRenderDropDownSkin, DROP_DOWN_TEXT } from './CellRenderDropDownSkin.ts';
import { ScrollArea } from './ScrollArea.ts';

const ATLAS = 'AtlasButtonFunny';

export interface DropDownItem {
  label: string;
  data?: unknown;
}

/** The art's own drop-down list; it opens under the closed control. */
export class DropDownList<T extends DropDownItem = DropDownItem> extends Button {
  private readonly _cells: CellRenderDropDownSkin[] = [];
  private readonly _items: T[] = [];
  private readonly _dropDown = new Container();
  private readonly _list = new ScrollArea(this._dropDown, { scrollX: false });
  private _index = 0;

  constructor(readonly style?: TextStyleRecord) {
    const pictures = {
      up: texture(ATLAS, 'ComboBox_upSkin'),
      hover: texture(ATLAS, 'ComboBox_overSkin'),
      down: texture(ATLAS, 'ComboBox_downSkin'),
      disable: texture(ATLAS, 'ComboBox_disabledSkin'),
    };
    super(pictureTheme('DropDownList', pictures), 'DropDownList', Object.keys(pictures));
    this.createLabel('', style ?? { ...DROP_DOWN_TEXT, align: 'center' });
    this.addChild(this._list);
    this._list.y = pictures.up.height;
    this._list.visible = false;
    this.on('pointertap', () => this.toggleDropDownMc());
    this.on('pointerupoutside', () => this.hideDropDownMc());
  }

  get length(): number {
    return this._items.length;
  }

  get selectedIndex(): number {
    return this._index;
  }
  set selectedIndex(index: number) {
    const before = this._cells[this._index];
    if (before) before.selected = false;
    this._index = index;
    const cell = this._cells[index];
    if (!cell) return;
    cell.selected = true;
    this.caption = this._items[index]!.label;
    this.hideDropDownMc();
  }

  get selectedItem(): T | undefined {
    return this._items[this._index];
  }

  getItemAt(index: number): T | undefined {
    return this._items[index];
  }

  /** Every addition leaves the first item selected. */
  addItem(item: T): void {
    const cell = new CellRenderDropDownSkin(this.style);
    cell.value = item;
    cell.caption = item.label;
    cell.position.set(50, this._cells.length * cell.height);
    cell.currentIndex = this._cells.length;
    cell.callBackOnClick = (index) => this.onSelectItem(index);
    this._items.push(item);
    this._cells.push(this._dropDown.addChild(cell));
    this.selectedIndex = 0;
  }

  addItems(items: T[]): void {
    for (const item of items) this.addItem(item);
  }

  replaceItems(items: T[]): void {
    this.removeAll();
    this.addItems(items);
  }

  removeAll(): void {
    for (const cell of this._cells) cell.destroy({ children: true });
    this._cells.length = 0;
    this._items.length = 0;
    this._index = 0;
  }

  get disabled(): boolean {
    return !this.enabled;
  }
  set disabled(value: boolean) {
    this.enabled = !value;
    if (value) this.hideDropDownMc();
  }

  onSelectItem(index: number): void {
    this.hideDropDownMc();
    this.selectedIndex = index;
  }

  toggleDropDownMc(): void {
    if (this.enabled) this._open = !this._list.visible;
  }

  hideDropDownMc(): void {
    this._open = false;
  }

  override updateLabelDimensions(): void {
    this.captionText?.position.set(140, 7);
  }

  private set _open(value: boolean) {
    this._list.visible = value;
    if (value) this._list.showOnStage();
    // The items lie outside the closed control and must be tapped there.
    const height = this.layoutHeight + (value ? this._list.height : 0);
    this.customHitArea = { width: this.layoutWidth, height };
  }
}
