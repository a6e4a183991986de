import { Container } from 'pixi.js';
import type { Text } from 'pixi.js';
import { ownTexture } from '../MiniGameResources.ts';
import { ownText } from '../ownTexts.ts';
import { label, plate, setFitted, YELLOW } from './looks.ts';
import { MiniSpriteButton } from './MiniSpriteButton.ts';

const WIDTH = 730;
const ROW_HEIGHT = 38;
const FONT_SIZE = 20;

/** Rows of texts under a heading. It turns pages, since a drag on it moves the game. The origin is the top middle. */
export class MiniPagedTable extends Container {
  private readonly _bands: Container[];
  private readonly _cells: Text[][];
  private readonly _pageNumber = label('', { fontSize: FONT_SIZE });
  private readonly _previous = this._addArrow('miniPagePrevious', -1);
  private readonly _next = this._addArrow('miniPageNext', 1);
  private readonly _empty: Text;
  private _rows: readonly string[][] = [];
  private _page = 0;

  constructor(headings: readonly string[], rowsOnPage: number) {
    super();
    const height = (rowsOnPage + 1) * ROW_HEIGHT;
    this.addChild(plate('bgWell', WIDTH, height)).y = height / 2;
    this._bands = Array.from({ length: rowsOnPage }, (_, row) =>
      Object.assign(this.addChild(plate('bgRow', WIDTH - 12, ROW_HEIGHT - 4)), { y: (row + 1.5) * ROW_HEIGHT }),
    );
    const [head = [], ...cells] = Array.from({ length: rowsOnPage + 1 }, (_, row) =>
      this._addRow(row, headings.length),
    );
    this._cells = cells;
    this._fill(head, headings);
    this._empty = this.addChild(label(ownText('empty'), { fontSize: FONT_SIZE }, 0, 1.5 * ROW_HEIGHT));
    for (const part of [this.addChild(this._pageNumber), this._previous, this._next]) part.y = height + 26;
    this.setRows([]);
  }

  setRows(rows: readonly string[][]): void {
    this._rows = rows;
    this._empty.visible = rows.length === 0;
    this._showPage(0);
  }

  private _showPage(page: number): void {
    const size = this._cells.length;
    const pages = Math.max(1, Math.ceil(this._rows.length / size));
    this._page = page;
    this._cells.forEach((cells, row) => {
      const texts = this._rows[page * size + row];
      this._bands[row]!.alpha = texts ? 1 : 0.4;
      this._fill(cells, texts ?? []);
    });
    this._pageNumber.text = `${page + 1} / ${pages}`;
    this._previous.disable = page === 0;
    this._next.disable = page === pages - 1;
    for (const part of [this._pageNumber, this._previous, this._next]) part.visible = pages > 1;
  }

  private _fill(cells: Text[], texts: readonly string[]): void {
    cells.forEach((cell, column) => setFitted(cell, texts[column] ?? '', FONT_SIZE, WIDTH / cells.length - 10));
  }

  private _addRow(row: number, columns: number): Text[] {
    const style = { fontSize: FONT_SIZE, fill: row === 0 ? YELLOW : 0xffffff };
    return Array.from({ length: columns }, (_, column) =>
      this.addChild(label('', style, ((column + 0.5) / columns - 0.5) * WIDTH, (row + 0.5) * ROW_HEIGHT)),
    );
  }

  private _addArrow(name: string, step: 1 | -1): MiniSpriteButton {
    const arrow = this.addChild(new MiniSpriteButton(ownTexture(step > 0 ? 'btnNext' : 'btnPrevious'), name));
    arrow.x = step * 70;
    arrow.pointerTap(() => this._showPage(this._page + step));
    return arrow;
  }
}
