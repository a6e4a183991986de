import './display.ts';
import { Container, NineSliceSprite, Rectangle, Sprite, Text } from 'pixi.js';
import { ScrollArea } from '../themed/ScrollArea.ts';
import { Graphics } from './Graphics.ts';
import { toTextStyle } from './text.ts';
import type { TextStyleRecord } from './text.ts';

export interface DropDownOptions {
  width?: number;
  height?: number;
  textStyle?: TextStyleRecord;
  colorBackgroundSelected?: number;
  lineColorBackgroundSelected?: number;
  /** The picture of the closed list, instead of a drawn one. */
  backgroundSelected?: Sprite | NineSliceSprite | Graphics;
}

/** An entry is its own text and value, or a record with one or both of them. */
export type DropDownEntry = string | number | { name?: string; value?: string | number };

const VIOLET = 0x5d2783;
const CYAN = 0x00ffff;

class DropDownItem extends Container {
  readonly txtMain: Text;
  private readonly _overlay: Graphics;

  constructor(
    text: string,
    readonly value: string | number,
    width: number,
    height: number,
    paint: [fill: number, line: number],
    style: TextStyleRecord,
  ) {
    super();
    const box = () => Graphics.Rectangle(0, 0, width, height, paint[0], 1, 1, paint[1]);
    this.addChild(box());
    this._overlay = this.addChild(box());
    this._overlay.blendMode = 'add';
    this._overlay.visible = false;
    this.txtMain = this.addChild(new Text({ text, style: toTextStyle(style), anchor: 0.5 }));
    this.txtMain.position.set(width / 2, height / 2);
    // A margin between the entries, so that a finger doesn't take the wrong one.
    this.hitArea = new Rectangle(0.05 * width, 0.05 * height, 0.9 * width, 0.9 * height);
    this.interactButtonMode = true;
  }

  set lit(value: boolean) {
    this._overlay.visible = value;
  }
}

/** A box that opens a list of entries under itself and shows the chosen one. */
export class DropDownList extends Container {
  readonly itemWidth: number;
  readonly itemHeight: number;

  private readonly _textStyle: TextStyleRecord;
  private readonly _paint: [fill: number, line: number];
  private readonly _txtSelected: Text;
  private readonly _ctnItem = new Container<DropDownItem>();
  private readonly _list = new ScrollArea(this._ctnItem, { scrollX: false });
  private _selected?: string | number;

  constructor(options: DropDownOptions = {}) {
    super();
    const {
      width = 230,
      height = 35,
      colorBackgroundSelected = VIOLET,
      lineColorBackgroundSelected = VIOLET,
    } = options;
    this.itemWidth = width;
    this.itemHeight = height;
    this._paint = [colorBackgroundSelected, lineColorBackgroundSelected];
    this._textStyle = { fontFamily: 'Arial', fontSize: 20, fill: CYAN, align: 'left', ...options.textStyle };

    const box = this.addChild(options.backgroundSelected ?? this._drawBox());
    const light = box.addChild(copyOf(options.backgroundSelected) ?? this._drawBox());
    light.blendMode = 'add';
    light.visible = false;
    box.interactButtonMode = true;
    box.on('pointerover', () => (light.visible = true));
    box.on('pointerout', () => (light.visible = false));
    box.on('pointertap', () => this._toggle());

    this._txtSelected = this.addChild(new Text({ style: toTextStyle(this._textStyle), anchor: 0.5 }));
    this._txtSelected.position.set(width / 2, height / 2);
    // Inside a popup the text would take the taps that are meant for the box under it.
    this._txtSelected.eventMode = 'none';
    this.addChild(this._list);
    this._list.y = box.height;
    this._list.visible = false;
  }

  addItem(text: string, value: string | number): void {
    const item = new DropDownItem(text, value, this.itemWidth, this.itemHeight, this._paint, this._textStyle);
    item.y = this._ctnItem.children.length * this.itemHeight;
    item.on('pointerover', () => this._light(item));
    item.on('pointerout', () => this._light());
    item.on('pointertap', () => {
      this._select(item);
      this._toggle();
    });
    this._ctnItem.addChild(item);
  }

  addItems(entries: DropDownEntry[], selectedIndex = 0): void {
    const first = this._ctnItem.children.length;
    for (const entry of entries) {
      const { name, value } = typeof entry === 'object' ? entry : { name: String(entry), value: entry };
      this.addItem(name ?? String(value ?? ''), value ?? name ?? '');
    }
    const chosen = selectedIndex < 0 || selectedIndex > entries.length ? 0 : selectedIndex;
    const item = this._ctnItem.children[first + chosen];
    if (item) this._select(item);
  }

  /** An index without an entry chooses the first. */
  selectItem(index = 0): void {
    const item = this._ctnItem.children[index] ?? this._ctnItem.children[0];
    if (item) this._select(item);
  }

  /** The selection stays. */
  removeAllItem(): void {
    for (const item of this._ctnItem.removeChildren()) item.destroy({ children: true });
  }

  valueSelected(): string | number | undefined {
    return this._selected;
  }

  updatePositionItemSelected(x: number, y: number): void {
    this._txtSelected.position.set(x, y);
  }

  private _toggle(): void {
    this._list.visible = !this._list.visible;
    this._list.showOnStage();
    this._light();
  }

  private _light(item?: DropDownItem): void {
    for (const other of this._ctnItem.children) other.lit = other === item;
  }

  private _select(item: DropDownItem): void {
    this._txtSelected.text = item.txtMain.text;
    this._selected = item.value;
  }

  private _drawBox(): Graphics {
    const { itemWidth: width, itemHeight: height } = this;
    const size = 0.1 * height;
    const x = 0.95 * width;
    const y = height / 2;
    return Graphics.RoundedRect(0, 0, width, height, 10, 0x3e1454, 1, 1, VIOLET)
      .moveTo(0.9 * width, 0)
      .lineTo(0.9 * width, height)
      .stroke({ width: 1, color: this._paint[1] })
      .poly([x, y + 2 * size, x - 2 * size, y - size, x + 2 * size, y - size])
      .fill({ color: CYAN });
  }
}

function copyOf(box: DropDownOptions['backgroundSelected']): Container | undefined {
  if (box instanceof Graphics) return box.clone();
  if (!(box instanceof NineSliceSprite)) return box && new Sprite({ texture: box.texture, anchor: box.anchor });
  const { texture, leftWidth, topHeight, rightWidth, bottomHeight, width, height } = box;
  return new NineSliceSprite({ texture, leftWidth, topHeight, rightWidth, bottomHeight, width, height });
}
