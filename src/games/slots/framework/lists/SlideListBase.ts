import { gsap } from 'gsap';
import { Container, Graphics, NineSliceSprite, Sprite, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { SlotCompo } from '../SlotCompo.ts';
import { ListRow } from './ListRow.ts';

export interface SlideListLook {
  /** Left edge, and the edge of the bar from behind which the list rises. */
  x: number;
  y: number;
  width: number;
  rowHeight: number;
  columns?: number;
  /** The picture behind the entries; its corners keep their size. */
  background: { atlas: string; frame: string };
  text: TextStyleRecord;
}

const margin = 8;
const slideSeconds = 0.2;

/** Choices that slide up out of the bar, the smallest at the bottom. A tap beside them sends them back. */
export abstract class SlideListBase extends SlotCompo {
  private _overlay!: Sprite;
  private _list!: Container;
  private _rows: ListRow[] = [];

  constructor(protected readonly look: SlideListLook) {
    super();
  }

  /** What the entries say. */
  protected abstract get labels(): string[];

  protected abstract onTap(index: number): void;

  protected build(): void {
    const { look, labels } = this;
    this._overlay = this.addChild(
      new Sprite({ texture: Texture.WHITE, alpha: 0, visible: false, eventMode: 'static' }),
    );
    this._overlay.setSize(AppInfo.appRealWidth, AppInfo.appRealHeight);
    this._overlay.mouseclick = () => this.close();

    this._list = this.addChild(new Container({ label: 'list', visible: false, x: look.x, y: look.y }));
    const [width, height] = [look.width, this.listHeight];
    const picture = texture(look.background.atlas, look.background.frame);
    const sides = { leftWidth: 16, rightWidth: 16, topHeight: 16, bottomHeight: 16 };
    this._list.addChild(new NineSliceSprite({ texture: picture, width, height, ...sides }));
    this._rows = labels.map((label, index) => this.addRow(label, index));
    this.addRules(width, height);
    const window = this.addChild(new Graphics().rect(look.x - 2, this.openY - 4, width + 4, height + 6).fill(0xffffff));
    this._list.mask = window;
  }

  private get rowCount(): number {
    return Math.ceil(this.labels.length / (this.look.columns ?? 1));
  }
  private get listHeight(): number {
    return this.rowCount * this.look.rowHeight + 2 * margin;
  }
  private get openY(): number {
    return this.look.y - this.listHeight - margin;
  }

  private addRow(label: string, index: number): ListRow {
    const { columns = 1, rowHeight, width, text } = this.look;
    const cell = (width - 2 * margin) / columns;
    const row = this._list.addChild(new ListRow(label, cell, rowHeight, text, () => this.onTap(index)));
    const fromBelow = Math.floor(index / columns) + 1;
    row.position.set(margin + (index % columns) * cell, margin + (this.rowCount - fromBelow) * rowHeight);
    return row;
  }

  private addRules(width: number, height: number): void {
    const { rowHeight, columns = 1 } = this.look;
    const rules = this._list.addChild(new Graphics({ eventMode: 'none', alpha: 0.35 }));
    for (let row = 1; row < this.rowCount; row++) {
      const y = margin + row * rowHeight;
      rules.moveTo(margin + 4, y).lineTo(width - margin - 4, y);
    }
    if (columns === 2) rules.moveTo(width / 2, margin + 4).lineTo(width / 2, height - margin - 4);
    rules.stroke({ width: 1.5, color: 0xffe27a });
  }

  protected mark(chosen: number): void {
    this._rows.forEach((row, index) => row.choose(index === chosen));
  }

  protected open(): void {
    if (this._list.visible) return;
    this._list.visible = true;
    this._list.interactiveChildren = false;
    gsap.to(this._list, {
      y: this.openY,
      duration: slideSeconds,
      onComplete: () => {
        this._overlay.visible = true;
        this._list.interactiveChildren = true;
      },
    });
  }

  /** A list that is still on its way up stays. */
  protected close(): void {
    if (!this._overlay.visible) return;
    this._overlay.visible = false;
    this._list.interactiveChildren = false;
    gsap.to(this._list, {
      y: this.look.y,
      duration: slideSeconds,
      onComplete: () => (this._list.visible = false),
    });
  }
}
