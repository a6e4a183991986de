import { Container } from 'pixi.js';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { messageText } from '../../../../core/texts.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { coinText } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { RoomPopup } from '../../framework/popups/RoomPopup.ts';
import { RowList } from '../../framework/popups/RowList.ts';
import { POPUP_ATLAS } from '../game.ts';
import type { HistoryEntry } from '../XocDiaGameBoard.ts';
import { drawRowPlate, ROW, XocDiaHistoryRow } from './XocDiaHistoryRow.ts';

const [WIDTH, HEIGHT] = [941, 520];
const BAND = { x: (WIDTH - ROW.width) / 2, y: 80, height: 40, color: 0x7a2a14 };
const BOLD = { fontSize: 20, fontWeight: 'bold' } as const;
const COLUMNS = [
  { title: 'txtIDTurn', x: 22, anchor: Anchor.LEFT, width: 72 },
  { title: 'txtTypeBet', x: 295, anchor: Anchor.LEFT, width: 280 },
  { title: 'txtResultTurn', x: 660, anchor: Anchor.CENTRE, width: 136 },
  { title: 'txtStatus', x: 805, anchor: Anchor.CENTRE, width: 136 },
];

/** The player's rounds in this room, newest first, and their total. */
export class XocDiaHistoryPopup extends RoomPopup {
  private readonly _total = makeText(`${messageText('txtTotalBet')}: 0`, BOLD, 900, 30, Anchor.TOP_RIGHT);
  private readonly _list = new RowList({ atlas: POPUP_ATLAS, width: ROW.width + 10, height: HEIGHT - 150 });

  constructor(owner: PopupOwner) {
    const look = { atlas: POPUP_ATLAS, background: 'BGXocDiaPopupHistory', width: WIDTH, height: HEIGHT, top: 100 };
    super({ ...look, title: messageText('titleHistory') }, owner);
    this.label = 'popupHistory';
  }

  override initContent(): void {
    const band = new Container({ x: BAND.x, y: BAND.y });
    band.addChild(drawRowPlate(new Graphics(), BAND.height, BAND.color));
    for (const { title, x, anchor, width } of COLUMNS) {
      fitWidth(band.addChild(makeText(messageText(title), BOLD, x, BAND.height / 2, anchor)), width);
    }
    this._list.position.set(BAND.x, BAND.y + BAND.height - 4);
    this._list.scrollBar.visible = true;
    this.addChild(this._total, band, this._list);
  }

  override show(history?: readonly HistoryEntry[]): void {
    super.show();
    this.executeData(history);
  }

  /** An empty history changes nothing. */
  executeData(history: readonly HistoryEntry[] = []): void {
    if (history.length === 0) return;
    const makeRow = (entry: HistoryEntry, index: number): XocDiaHistoryRow => {
      const row = new XocDiaHistoryRow(index);
      row.bindData(entry);
      return row;
    };
    const total = history.reduce((sum, { coinWin }) => sum + coinWin, 0);
    this._list.setRows(history.map((entry, index) => ({ height: ROW.height, make: () => makeRow(entry, index) })));
    this._total.text = `${messageText('txtTotal')}: ${total > 0 ? '+' : ''}${coinText(total)}`;
  }
}
