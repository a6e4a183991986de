import { Container, Sprite, Text } from 'pixi.js';
import type { Graphics, PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { courseWith, lineColor, paylineGraphic } from '../framework/lines/paylineGraphic.ts';
import type { LineLegend } from '../framework/parts.ts';
import { SlotCompo } from '../framework/SlotCompo.ts';
import { atlas } from './atlases.ts';
import { game } from './game.ts';

interface Column {
  x: number;
  y: number;
  ids: number[];
}

/** Where the lines' numbers stand, beside the row that each line begins with. */
const columns: Column[] = [
  { x: 205, y: 150, ids: [5, 1, 9, 8, 3, 11, 12, 4, 7, 10, 2, 6] },
  { x: 165, y: 130, ids: [15, 21, 23, 17, 13, 19, 20, 14, 18, 24, 22, 16, 25] },
  { x: 1060, y: 150, ids: [27, 31, 37, 35, 30, 34, 38, 29, 33, 36, 32, 28] },
  { x: 1100, y: 130, ids: [39, 43, 48, 26, 42, 46, 50, 49, 41, 45, 47, 44, 40] },
];
const pitch = 35;
const middle = 640;

interface Place {
  id: number;
  button: Container;
  number: Text;
  line?: Graphics;
}

/** The numbers of all lines beside the reels. A line shows when it wins, or while the pointer rests on its number. */
export class CompoGroupLineWin extends SlotCompo implements LineLegend {
  private readonly _places = new Map<number, Place>();
  private _lines!: Container;
  /** The player looks at a line. */
  private _isLooking = false;

  protected build(): void {
    this._lines = this.addChild(new Container({ label: 'lines', eventMode: 'none' }));
    for (const { x, y, ids } of columns) {
      ids.forEach((id, index) => this._places.set(id, this.addPlace(id, x, y + index * pitch)));
    }
  }

  private get styles() {
    const style = { fontFamily: fontName('LuckyDragonsNumberLine'), fontSize: 16, fontWeight: 'bold' } as const;
    return {
      normal: toTextStyle({ ...style, fill: ['#ffffff', '#8dff5a'] }),
      shown: toTextStyle({ ...style, fill: ['#ffffff', '#ff4a3a'] }),
    };
  }

  private addPlace(id: number, x: number, y: number): Place {
    const button = this.addChild(new Container({ label: `line${id}`, x, y }));
    button.interactButtonMode = true;
    button.addChild(new Sprite(texture(atlas.line, 'itemsLineBtn')));
    const number = button.addChild(
      new Text({ text: String(id), style: this.styles.normal, anchor: 0.5, x: 16, y: 16 }),
    );
    button.pointerOver(() => this.look(id));
    button.pointerOut(() => this.lookAway());
    return { id, button, number };
  }

  onShowLineById(id: number, all: boolean): void {
    if (this._isLooking) return;
    this.show(id);
    this.placeLines(all);
  }

  onHideLineById(): void {
    if (this._isLooking) return;
    this.hideAll();
  }

  updateItemClick(enabled: boolean): void {
    for (const { button } of this._places.values()) button.interactButtonMode = enabled;
  }

  reset(): void {
    this._isLooking = false;
    this.hideAll();
    this.placeLines(true);
  }

  private look(id: number): void {
    this.hideAll();
    this.placeLines(true);
    this.show(id);
    this._isLooking = true;
  }

  private lookAway(): void {
    this._isLooking = false;
    this.hideAll();
  }

  private show(id: number): void {
    const place = this._places.get(id);
    const rows = PreLoaderConfig.Line[id - 1];
    if (!place || !rows) return;
    place.line ??= this._lines.addChild(paylineGraphic(this.pathOf(place.button, rows), lineColor(id)));
    place.line.visible = true;
    place.number.style = this.styles.shown;
  }

  private hideAll(): void {
    for (const { line, number } of this._places.values()) {
      if (!line?.visible) continue;
      line.visible = false;
      number.style = this.styles.normal;
    }
  }

  /** From the number over the middle of the line's cells to the other side. */
  private pathOf(button: Container, rows: readonly number[]): PointData[] {
    const cells = game().componentController.compoGroupScrollLine.courseOf(rows);
    return courseWith({ x: button.x + (button.x < middle ? 30 : 2), y: button.y + 16 }, cells);
  }

  /** Over the symbols, or between them and the back of the reels. */
  private placeLines(above: boolean): void {
    const { compoGroupScrollLine: reels } = game().componentController;
    if (above) {
      this.addChildAt(this._lines, 0);
      this._lines.position.set(0, 0);
    } else {
      reels.addChildAt(this._lines, 1);
      this._lines.position.set(-reels.x, -reels.y);
    }
  }
}
