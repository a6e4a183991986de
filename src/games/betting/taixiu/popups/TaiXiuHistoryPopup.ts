import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { messageText } from '../../../../core/texts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import type { RowList } from '../../framework/popups/RowList.ts';
import { tahomaBold } from '../styles.ts';
import type { TaiXiuBetHistoryEntry } from '../TaiXiuGameBoard.ts';
import { drawSeparators, TaiXiuHistoryRow } from './TaiXiuHistoryRow.ts';
import { TaiXiuPopup } from './TaiXiuPopup.ts';

const HEADINGS_Y = 95;
const LIST = { width: 1000, height: 500 };

/** The player's rounds of this visit, newest first. */
export class TaiXiuHistoryPopup extends TaiXiuPopup {
  private _list!: RowList;

  constructor(owner: PopupOwner) {
    const title = { key: 'HISTORY_BET', fontSize: 60, dx: 0, y: 0 };
    super({ name: 'popupHistoryBetTaiXiuV2', background: 'BGTaiXiuPopupHistory', title, closeX: 998 }, owner);
  }

  override initContent(): void {
    const heading = (key: string): string => messageText(`PopupHistoryBet.${key}`);
    const headings: [text: string, x: number][] = [
      [heading('ID'), 80],
      ['MD5', 158],
      [heading('TYPE_BET'), 431],
      [heading('RESULT'), 766],
      [heading('WIN_LOSE'), 920],
    ];
    for (const [text, x] of headings) this.addChild(makeText(text, tahomaBold(21), x, HEADINGS_Y, Anchor.CENTRE));
    this.addChild(drawSeparators(75, 38));
    this._list = this.addList(LIST, 0, 125, LIST.width);
  }

  override show(bets?: readonly TaiXiuBetHistoryEntry[] | null): void {
    super.show();
    const rows = (bets ?? []).map((entry) => ({
      height: TaiXiuHistoryRow.heightOf(entry),
      make: () => new TaiXiuHistoryRow(entry),
    }));
    this._list.setRows(rows);
    this._list.scrollBar.visible = this._list.overflows;
  }

  override hide(): void {
    super.hide();
    this._list.setRows([]);
  }
}
