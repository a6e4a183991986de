import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { isEven } from '../../../../rules/betting/xocdia.ts';
import { drawnDisc } from '../../../../ui/drawnTexture.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { tablePicture } from '../game.ts';

const GRID = { x: 55, columns: 5, cellWidth: 29.75, cellHeight: 42.75 };
const disc = drawnDisc(32, { fill: '#ffff00', line: 0 });

/** The number of red beads, on a white point when it is even and on a red one when it is odd. */
export class XocDiaResultMarker extends Container {
  constructor(readonly result: number) {
    super({ label: 'marker' });
    const { width, height } = this.addChild(new Sprite(tablePicture(isEven(result) ? 'WhitePoint' : 'RedPoint')));
    const style = { fontSize: 18, fill: isEven(result) ? 0 : 0xffffff };
    this.addChild(makeText(String(result), style, width / 2, height / 2 - 5, Anchor.CENTRE));
  }
}

interface ResultCounters {
  drawResult(result: number): void;
  resetTxtChanLe(): void;
}

/** The results of the current page, oldest first, in rows of five. A full page is cleared by the next result. */
export class XocDiaResultStrip extends GameCompo {
  static readonly TOTAL_ITEM = 30;

  private readonly _markers: XocDiaResultMarker[] = [];
  /** Behind the newest marker. */
  private readonly _disc = new Sprite(disc());

  constructor(private readonly _counters: ResultCounters) {
    super();
  }

  get results(): number[] {
    return this._markers.map(({ result }) => result);
  }

  protected build(): void {
    this.addChild(this._disc).visible = false;
  }

  /** Of a list of past results, oldest first, only the last page is drawn. */
  drawListResult(results: readonly number[]): void {
    const page = XocDiaResultStrip.TOTAL_ITEM;
    for (const result of results.slice((Math.ceil(results.length / page) - 1) * page)) this._append(result);
  }

  addResult(result: number): void {
    if (this._markers.length >= XocDiaResultStrip.TOTAL_ITEM) this.clear();
    gsap.to(this._append(result), { alpha: 0, duration: 0.5, repeat: 5, yoyo: true, ease: 'none' });
  }

  clear(): void {
    for (const marker of this._markers.splice(0)) marker.destroy({ children: true });
    this._disc.visible = false;
    this._counters.resetTxtChanLe();
  }

  private _append(result: number): XocDiaResultMarker {
    const [column, row] = [this._markers.length % GRID.columns, Math.floor(this._markers.length / GRID.columns)];
    const marker = this.addChild(new XocDiaResultMarker(result));
    marker.position.set(GRID.x + (column + 0.5) * GRID.cellWidth, (row + 0.5) * GRID.cellHeight);
    Object.assign(this._disc, { x: marker.x, y: marker.y - 2, visible: true });
    this._markers.push(marker);
    this._counters.drawResult(result);
    return marker;
  }
}
