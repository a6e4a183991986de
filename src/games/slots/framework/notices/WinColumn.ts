import { gsap } from 'gsap';
import { Container, Texture } from 'pixi.js';
import type { Text } from 'pixi.js';
import { LayoutGroup } from '../../../../ui/themed/LayoutGroup.ts';
import { ScrollArea } from '../../../../ui/themed/ScrollArea.ts';
import { ScrollBar } from '../../../../ui/themed/ScrollBar.ts';

const slideSeconds = 0.5;

/** Wins under each other in a window that follows the newest. The oldest make room. */
export class WinColumn extends Container {
  private readonly _lines = new LayoutGroup('vertical', 2);
  private readonly _bar: ScrollBar;

  constructor(
    width: number,
    private readonly _view: number,
    thumb: Texture,
  ) {
    super();
    const area = this.addChild(new ScrollArea(this._lines, { scrollX: false }));
    area.width = width;
    area.height = _view;
    this._bar = this.addChild(ScrollBar.FromTexture(area, [Texture.EMPTY, thumb])!);
    this._bar.x = width - 5;
    this._bar.visible = false;
  }

  /** A list never reaches the number `below`. */
  addLine(line: Text, below: number): void {
    this._lines.addChild(line);
    while (this._lines.children.length > 1 && this._lines.children.length >= below) this.dropOldest();
    const hidden = this._lines.height - this._view;
    this._bar.visible = hidden > 0;
    if (hidden <= 0) return;
    gsap.to(this._lines, {
      y: -hidden,
      duration: slideSeconds,
      overwrite: true,
      onUpdate: () => this._bar.followContent(),
    });
  }

  /** The others stay where they are until the list moves on. */
  private dropOldest(): void {
    const before = this._lines.height;
    this._lines.removeChildAt(0).destroy();
    this._lines.y = Math.min(0, this._lines.y + before - this._lines.height);
  }
}
