import { gsap } from 'gsap';
import { Container, Text, Texture } from 'pixi.js';
import { LayoutGroup } from '../../../../ui/themed/LayoutGroup.ts';
import { ScrollArea } from '../../../../ui/themed/ScrollArea.ts';
import { ScrollBar } from '../../../../ui/themed/ScrollBar.ts';

const SLIDE_SECONDS = 0.5;
const THUMB = { width: 5, height: 20 };

export interface WinColumnPlace {
  x: number;
  y: number;
  width: number;
  height: number;
  /** The thumb's x, from the column's left edge; 5 px inside the right edge by default. */
  thumbX?: number;
}

/** A scrolling list of wins that keeps the newest in view and drops the oldest. It rests with a whole line at the top. */
export class WinColumn extends Container {
  private readonly _lines = new LayoutGroup('vertical');
  private readonly _bar?: ScrollBar | undefined;
  private readonly _viewHeight: number;

  /** Without a thumb there is no scroll bar. */
  constructor({ x, y, width, height, thumbX = width - 5 }: WinColumnPlace, thumb?: Texture) {
    super({ x, y });
    this._viewHeight = height;
    const area = this.addChild(new ScrollArea(this._lines, { scrollX: false }));
    area.width = width;
    area.height = height;
    area.onScrollStop = (_x, y) => this._slideTo(-y);
    this._bar = thumb && ScrollBar.FromTexture(area, [Texture.EMPTY, thumb]);
    if (!this._bar) return;
    this.addChild(this._bar).x = thumbX;
    Object.assign(this._bar.thumb, THUMB);
    this._bar.visible = false;
  }

  has(text: string): boolean {
    return this._lines.children.some((line) => line instanceof Text && line.text === text);
  }

  /** Afterwards the list has fewer than `limit` lines. */
  addLine(line: Container, limit: number): void {
    this._lines.addChild(line);
    while (this._lines.children.length > 0 && this._lines.children.length >= limit) this._dropOldest();
    const hidden = this._lines.height - this._viewHeight;
    if (this._bar) this._bar.visible = hidden > 0;
    if (hidden > 0) this._slideTo(hidden);
  }

  /** Hides at least so many pixels of the list, and no part of a line that is seen. */
  private _slideTo(hidden: number): void {
    const top = this._lines.children.find(({ y }) => y >= hidden) ?? this._lines.children.at(-1);
    const onUpdate = (): void => this._bar?.followContent();
    gsap.to(this._lines, { y: -(top?.y ?? 0), duration: SLIDE_SECONDS, overwrite: true, onUpdate });
  }

  /** The remaining lines keep their place on the screen. */
  private _dropOldest(): void {
    const before = this._lines.height;
    this._lines.removeChildAt(0).destroy();
    this._lines.y = Math.min(0, this._lines.y + before - this._lines.height);
  }
}
