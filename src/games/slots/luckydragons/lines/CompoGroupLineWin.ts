import { Container, Sprite, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { Atlas, texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { courseWith, lineColor, paylineGraphic } from './paylineGraphic.ts';
import type { LineLegend } from '../../framework/parts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

interface Column {
  x: number;
  y: number;
  ids: number[];
  /** For each line, the top of its picture below the top of its number. */
  offsets: number[];
}

/** The lines' numbers, in two columns on each side of the reels. */
const columns: Column[] = [
  {
    x: 205,
    y: 150,
    ids: [5, 1, 9, 8, 3, 11, 12, 4, 7, 10, 2, 6],
    offsets: [0, 0, -32, 0, 0, -136, 0, 0, -242, -72, 0, -242],
  },
  {
    x: 165,
    y: 130,
    ids: [15, 21, 23, 17, 13, 19, 20, 14, 18, 24, 22, 16, 25],
    offsets: [0, 0, -21, -35, 0, -33, -55, -95, -25, -70, -115, -113, -249],
  },
  {
    x: 1060,
    y: 150,
    ids: [27, 31, 37, 35, 30, 34, 38, 29, 33, 36, 32, 28],
    offsets: [0, 0, -16, -52, 0, -20, -60, -207, -230, -167, -200, -238],
  },
  {
    x: 1100,
    y: 130,
    ids: [39, 43, 48, 26, 42, 46, 50, 49, 41, 45, 47, 44, 40],
    offsets: [0, 0, 0, 0, 1, -5, -150, -210, -205, -242, -275, -190, -240],
  },
];
/** The pictures of these lines end at the left of their number, halfway down. */
const shortLines = [43, 49, 50];
const pitch = 35;
const middle = 640;

interface Place {
  id: number;
  button: Container;
  number: Text;
  offset: number;
  line?: Container;
}

/** The numbers of all lines beside the reels. A line shows when it wins, or while the pointer rests on its number. */
export class CompoGroupLineWin extends SlotCompo implements LineLegend {
  private readonly _places = new Map<number, Place>();
  private _lines!: Container;
  /** The pointer rests on a number, so the win steps leave the lines alone. */
  private _isLooking = false;

  protected build(): void {
    this._lines = this.addChild(new Container({ label: 'lines', eventMode: 'none' }));
    for (const { x, y, ids, offsets } of columns) {
      ids.forEach((id, index) => this._places.set(id, this._addPlace(id, x, y + index * pitch, offsets[index]!)));
    }
  }

  private get _styles() {
    const style = { fontFamily: fontName('LuckyDragonsNumberLine'), fontSize: 16, fontWeight: 'bold' } as const;
    return {
      normal: toTextStyle({ ...style, fill: ['#ffffff', '#8dff5a'] }),
      shown: toTextStyle({ ...style, fill: ['#ffffff', '#ff4a3a'] }),
    };
  }

  private _addPlace(id: number, x: number, y: number, offset: number): Place {
    const button = this.addChild(new Container({ label: `line${id}`, x, y }));
    button.interactButtonMode = true;
    button.addChild(new Sprite(texture(atlas.line, 'itemsLineBtn')));
    const number = button.addChild(
      new Text({ text: String(id), style: this._styles.normal, anchor: 0.5, x: 16, y: 15 }),
    );
    button.pointerOver(() => this._look(id));
    button.pointerOut(() => this._lookAway());
    return { id, button, number, offset };
  }

  onShowLineById(id: number, all: boolean): void {
    if (this._isLooking) return;
    this._show(id);
    this._placeLines(all);
  }

  onHideLineById(): void {
    if (this._isLooking) return;
    this._hideAll();
  }

  updateItemClick(enabled: boolean): void {
    for (const { button } of this._places.values()) button.interactButtonMode = enabled;
  }

  reset(): void {
    this._isLooking = false;
    this._hideAll();
    this._placeLines(true);
  }

  private _look(id: number): void {
    this._hideAll();
    this._placeLines(true);
    this._show(id);
    this._isLooking = true;
  }

  private _lookAway(): void {
    this._isLooking = false;
    this._hideAll();
  }

  private _show(id: number): void {
    const place = this._places.get(id);
    const rows = PreLoaderConfig.Line[id - 1];
    if (!place || !rows) return;
    place.line ??= this._lines.addChild(this._makeLine(place, rows));
    place.line.visible = true;
    place.number.style = this._styles.shown;
  }

  /** The atlas's picture of a line. Without such pictures the line is drawn, which saves their texture memory. */
  private _makeLine({ id, button, offset }: Place, rows: readonly number[]): Container {
    const picture = Atlas.get(atlas.line)?.lists.get('itemLine')?.[id - 1];
    if (!picture) return paylineGraphic(this._pathOf(button, rows), lineColor(id));
    const line = new Sprite({ texture: picture, x: button.x, y: button.y + offset });
    if (button.x < middle) return line;
    line.anchor.x = 1;
    line.x += shortLines.includes(id) ? 8 : 32;
    line.y += shortLines.includes(id) ? 17 : 0;
    return line;
  }

  private _hideAll(): void {
    for (const { line, number } of this._places.values()) {
      if (!line?.visible) continue;
      line.visible = false;
      number.style = this._styles.normal;
    }
  }

  /** The points from a line's number through the centres of its cells. */
  private _pathOf(button: Container, rows: readonly number[]): PointData[] {
    const cells = game().componentController.compoGroupScrollLine.courseOf(rows);
    return courseWith({ x: button.x + (button.x < middle ? 30 : 2), y: button.y + 16 }, cells);
  }

  /** Puts the lines above the symbols, or between them and the reels' background. */
  private _placeLines(above: boolean): void {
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
