import { gsap } from 'gsap';
import { Container, Graphics, Sprite } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { drawHorizontalLine, drawVerticalLine } from '../../../../ui/separatorLines.ts';
import { LongList } from '../../../../ui/widgets/LongList.ts';
import { makeShade } from '../shade.ts';
import { slot } from '../slot.ts';
import { SlotCompo } from '../SlotCompo.ts';
import { ItemListBetCoin } from './ItemListBetCoin.ts';
import type { ItemListBetCoinLook } from './ItemListBetCoin.ts';

interface Frame {
  atlas: string;
  frame: string;
}

export interface SlideListLook {
  /** Top left corner of the closed list. */
  x: number;
  y: number;
  width: number;
  rowHeight: number;
  text: TextStyleRecord;
  fills?: ItemListBetCoinLook['fills'];
  columns?: number;
  /** Space above the top row and below the bottom row; none by default. */
  padding?: number;
  /** The open list ends this far above `y`; 15 by default. */
  lift?: number;
  /** A fixed top edge of the open list, in place of `lift`. */
  openY?: number;
  /** Stretched to the list's height plus `extraHeight`, unless it `keepsSize`, and to `width` if given. */
  background?: Frame & { extraHeight?: number; keepsSize?: boolean; width?: number };
  /** A picture behind each row. Rows with one have no dividers, unless it `hasDividers`. */
  rowPlate?: Frame & { fits?: boolean; border?: number; hasDividers?: boolean };
  /** The area in which the list is seen: as wide as given, and this much higher than the list. */
  window?: { width: number; extraHeight: number };
  /** Upper and lower colour of the dividers; light greys by default. */
  dividerColors?: readonly [number, number];
  /** Alpha of the shade over the game while the list is open; unseen by default. */
  shade?: number;
  /** Pixels a second. Without it every slide takes 0.2 s. */
  speed?: number;
  ease?: string;
  /** A list that is still opening ignores a close. */
  finishesOpening?: boolean;
  /** Its place among its neighbours, which it leaves for the front while it is open. */
  layer?: number;
}

const SLIDE_SECONDS = 0.2;
const LIFT = 15;
/** Pixels that stay free above an open list. */
const TOP_MARGIN = 10;

/**
 * Choices that slide up out of the bar, the smallest at the bottom. A tap beside the list closes it. One that is longer
 * than its room is dragged.
 */
export abstract class SlideListBase extends SlotCompo {
  private _shade!: Sprite;
  private _list!: Container;
  private _area!: LongList;
  private _rows: ItemListBetCoin[] = [];

  constructor(protected readonly look: SlideListLook) {
    super();
  }

  protected abstract get labels(): string[];

  protected abstract isPayable(index: number): boolean;
  protected abstract choose(index: number): void;
  protected abstract refuse(index: number): void;

  protected get columns(): number {
    return this.look.columns ?? 1;
  }

  get isOpen(): boolean {
    return this._list.visible;
  }

  protected build(): void {
    const { x, y, width, shade = 0, rowPlate, window = { width, extraHeight: 2 } } = this.look;
    this._shade = this.addChild(makeShade(shade, () => this.close()));
    this._shade.position.set(-this.x, -this.y);
    this._shade.visible = false;

    this._list = this.addChild(new Container({ label: 'list', visible: false, x, y }));
    const height = this._addBackground();
    this._area = this._list.addChild(new LongList(new Container(), width, this._listHeight, this._shownHeight));
    if (rowPlate?.hasDividers) this._addDividers();
    this._rows = this.labels.map((label, index) => this._addRow(label, index));
    if (!rowPlate) this._addDividers();
    const mask = new Graphics().rect(x, this._openY, window.width, height + window.extraHeight).fill(0xffffff);
    this._list.mask = this.addChild(mask);
  }

  /** Marks an entry as the chosen one, and brings it into sight. */
  selectItems(chosen: number): void {
    this._rows.forEach((row, index) => row.selectItem(index === chosen));
    this._area.scrollTo(0, this._shownHeight / 2 - (this._rows[chosen]?.y ?? 0));
  }

  protected open(): void {
    if (this._list.visible) return;
    this._list.visible = true;
    this._slide(this._openY, () => {
      this._shade.visible = true;
      this._list.interactiveChildren = true;
      this._comeForward(true);
    });
  }

  /** By default it also stops a list that is still opening, so that none opens over locked controls. */
  protected close(): void {
    this._comeForward(false);
    if (!(this.look.finishesOpening ? this._shade : this._list).visible) return;
    this._shade.visible = false;
    this._slide(this.look.y, () => (this._list.visible = false));
  }

  private _comeForward(isOpen: boolean): void {
    const { layer } = this.look;
    if (layer !== undefined && this.parent)
      this.parent.setChildIndex(this, isOpen ? this.parent.children.length - 1 : layer);
  }

  private _slide(y: number, onComplete: () => void): void {
    const { speed, ease = 'power1.out' } = this.look;
    const duration = speed ? (this.look.y - this._openY) / speed : SLIDE_SECONDS;
    this._list.interactiveChildren = false;
    gsap.to(this._list, { y, duration, ease, overwrite: true, onComplete });
  }

  private get _padding(): number {
    return this.look.padding ?? 0;
  }
  private get _rowCount(): number {
    return Math.ceil(this.labels.length / this.columns);
  }
  private get _listHeight(): number {
    return this._rowCount * this.look.rowHeight + 2 * this._padding;
  }
  private get _shownHeight(): number {
    const { background, y, lift = LIFT } = this.look;
    const room = background?.keepsSize
      ? texture(background.atlas, background.frame).height
      : this.y + y - lift - TOP_MARGIN;
    return Math.min(this._listHeight, room);
  }
  private get _openY(): number {
    const { openY, y, lift = LIFT } = this.look;
    return openY ?? y - this._shownHeight - lift;
  }

  /** Returns the height that the window has to show. */
  private _addBackground(): number {
    const { background } = this.look;
    const height = this._shownHeight;
    if (!background) return height;
    const picture = this._list.addChild(new Sprite(texture(background.atlas, background.frame)));
    if (background.keepsSize) return picture.height;
    picture.width = background.width ?? picture.width;
    picture.height = height + (background.extraHeight ?? 0);
    return height;
  }

  private _addRow(label: string, index: number): ItemListBetCoin {
    const { columns } = this;
    const { rowHeight: height, text, rowPlate } = this.look;
    const width = this.look.width / columns;
    const plate = rowPlate && texture(rowPlate.atlas, rowPlate.frame);
    const look = {
      width,
      height,
      text,
      plate,
      border: rowPlate?.border,
      fitsPlate: rowPlate?.fits,
      fills: this.look.fills,
    };
    const row = this._area.content.addChild(new ItemListBetCoin(label, look, () => this._onTap(index)));
    const fromTop = this._rowCount - 1 - Math.floor(index / columns);
    row.position.set((index % columns) * width, this._padding + fromTop * height);
    return row;
  }

  private _addDividers(): void {
    const { width, rowHeight, dividerColors = [] } = this.look;
    const dividers = this._area.content.addChild(new Container({ eventMode: 'none' }));
    for (let row = 1; row < this._rowCount; row++) {
      const line = dividers.addChild(drawHorizontalLine(width - 4, ...dividerColors));
      line.position.set(2, this._padding + row * rowHeight);
    }
    if (this.columns === 2) dividers.addChild(drawVerticalLine(this._listHeight, ...dividerColors)).x = width / 2;
  }

  private _onTap(index: number): void {
    if (!slot().displayController.canChangeBet) this.close();
    else if (this.isPayable(index)) this.choose(index);
    else this.refuse(index);
  }
}
