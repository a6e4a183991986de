import { Container } from 'pixi.js';
import type { Text } from 'pixi.js';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { messageText } from '../../../../core/texts.ts';
import { readResult, statisticsOf } from '../../../../rules/betting/taixiu.ts';
import type { Statistics } from '../../../../rules/betting/taixiu.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { ScrollArea } from '../../../../ui/themed/ScrollArea.ts';
import { ScrollBar } from '../../../../ui/themed/ScrollBar.ts';
import { addCompo } from '../../../shared/sceneParts.ts';
import { makeText } from '../../framework/makeText.ts';
import { popupPicture } from '../game.ts';
import type { TaiXiuResultHistoryEntry } from '../TaiXiuGameBoard.ts';
import { TaiXiuPopup } from './TaiXiuPopup.ts';
import { callText, STATISTICS_STYLE, TaiXiuResultText } from './TaiXiuResultText.ts';

const WIDTH = 970;
const STRIP = { x: 20, y: 70, width: 560, height: 198, gap: 10, columnY: 25 };
/** The strip's window begins this much higher, or it would cut the words above the dice. */
const HEADROOM = 12;
const THUMB = { width: 100, height: 10 };
const CAPTION = { x: 605, y: 264, width: 350 };

/** The dice that the face counts belong to are part of the background. */
const COUNTS: [name: keyof Statistics, x: number, y: number][] = [
  ['chan', 626, 20],
  ['le', 819, 20],
  ['tai', 650, 55],
  ['xiu', 809, 55],
  ['bao', 730, 90],
  ['n1', 654, 140],
  ['n2', 765, 140],
  ['n3', 872, 140],
  ['n4', 654, 201],
  ['n5', 765, 201],
  ['n6', 872, 201],
];

/** The last results as columns, and how often each call and each face came up. */
export class TaiXiuStatisticsPopup extends TaiXiuPopup {
  listItemRight = statisticsOf([]);
  readonly listItemStatistical: TaiXiuResultText[] = [];
  private readonly _columns = new Container({ label: 'columns' });
  private readonly _counts = new Map<keyof Statistics, Text>();
  private _scrollBar!: ScrollBar;

  constructor(owner: PopupOwner) {
    const title = { key: 'STATISTICS', fontSize: 45, dx: -100, y: -5 };
    super({ name: 'popupStatisticalTaiXiu', background: 'bgThongKe', title, closeX: WIDTH - 35 }, owner);
  }

  override initContent(): void {
    const band = Graphics.RoundedRectComplex(0, 0, WIDTH - 1, TaiXiuPopup.TITLE_HEIGHT, 10, 10, 0, 0, 0x170134);
    this.backgroundTitle = this.addChildAt(band, 0);
    this._addStrip();
    for (const [name, x, y] of COUNTS) this._counts.set(name, this.addChild(makeText('', STATISTICS_STYLE, x, y)));
    const caption = makeText(messageText('TextStatistical'), { fontSize: 19, fill: 0xaaaaaa }, CAPTION.x, CAPTION.y);
    fitWidth(this.addChild(caption), CAPTION.width);
  }

  /** Newest first. */
  paserData(results: readonly TaiXiuResultHistoryEntry[]): void {
    for (const column of this.listItemStatistical.splice(0)) column.dispose();
    let left = 0;
    for (const [index, entry] of results.entries()) {
      const column = addCompo(this._columns, new TaiXiuResultText(index, entry));
      column.position.set(left - column.getLocalBounds().minX, HEADROOM + STRIP.columnY);
      left += column.width + STRIP.gap;
      this.listItemStatistical.push(column);
    }
    this._columns.x = 0;
    this._scrollBar.followContent();
    this._scrollBar.visible = this._columns.width > STRIP.width;
    this.listItemRight = statisticsOf(results.map(({ result }) => readResult(result)));
    this.paserDataRight();
  }

  paserDataRight(): void {
    for (const [name, text] of this._counts) {
      const isFace = /\d/.test(name);
      text.text = `${isFace ? '' : callText(name)}: ${this.listItemRight[name]}`;
    }
  }

  private _addStrip(): void {
    const { x, y, width, height } = STRIP;
    const area = this.addChild(new ScrollArea(this._columns, { scrollY: false }));
    Object.assign(area, { x, y: y - HEADROOM, width, height: height + HEADROOM });
    const pictures = [popupPicture('scrollHBG'), popupPicture('scrollHThumb')];
    this._scrollBar = this.addChild(ScrollBar.FromTexture(area, pictures, 'horizontal')!);
    Object.assign(this._scrollBar.thumb, THUMB);
    this._scrollBar.position.set(x, y + height);
  }
}
