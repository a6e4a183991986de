import { Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import type { EndRecord } from '../../../../net/protocol/betting.ts';
import { UIScrollBar } from '../../../../ui/kit/UIScrollBar.ts';
import { UIScrolling } from '../../../../ui/kit/UIScrolling.ts';
import { coinText } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { SeenRows } from '../../framework/popups/SeenRows.ts';
import type { Row } from '../../framework/popups/SeenRows.ts';
import { popupPicture } from '../game.ts';
import { BOLD } from '../looks.ts';
import { divider, DoanSoHistoryRow, HEIGHT_DEFAULT, WIDTH_DEFAULT } from './DoanSoHistoryRow.ts';
import { CLOSE, DoanSoPopupBase } from './DoanSoPopupBase.ts';

const HEADS = { HISTORY_ID: 80, HISTORY_DB: 240, HISTORY_DC: 380, HISTORY_XIEN: 710 };
const HEAD_STYLE = { ...BOLD, fontSize: 20, fill: 0xfdf71a, stroke: 0x0e4603, strokeThickness: 3 };
const LIST = { x: 25, y: 115, height: 505, barX: 974 };
const HANDLE = { x: 3, top: 20, bottom: 425 };
/** A list from the server fills at most this many rows. */
const MOST_FROM_LIST = 11;

/** The handle stays clear of the ends of its track. */
class HistoryScrollBar extends UIScrollBar {
  override update(): void {
    super.update(false);
    this.handle.y = Math.min(Math.max(this.handle.y, HANDLE.top), HANDLE.bottom);
  }
}

/** The past rounds, the newest on top. */
export class DoanSoHistoryPopup extends DoanSoPopupBase {
  private readonly _scrollCtn = new UIScrolling({ width: WIDTH_DEFAULT, height: LIST.height });
  readonly scrollContent = new SeenRows({
    height: LIST.height,
    scrolled: () => -this._scrollCtn.innerContainer.y,
  });
  private _rounds: readonly Row[] = [];
  private readonly _lastLine = divider(0, 0, WIDTH_DEFAULT);
  /** The sum of the player's results. Its label is kept up to date, but hidden. */
  private readonly _tongCoinTxt = makeText('', { ...BOLD, fontSize: 18 }, 970, 45, Anchor.TOP_RIGHT);
  private _total = 0;

  override initBackGround(): void {
    this.addPicture('BGPopupHistory');
    this.addClose(this._w - CLOSE.width / 2 - 10, -CLOSE.height / 2 - 12);
  }

  override initHeader(): void {
    this.addTitle(10);
  }

  override initContent(): void {
    const { _scrollCtn: scrolling } = this;
    const track = new Sprite(popupPicture('scrollBGPopup'));
    const handle = new Sprite({ texture: popupPicture('ThumbPopup'), x: HANDLE.x });
    this.label = 'popupHistory';
    for (const [key, x] of Object.entries(HEADS)) {
      this.addChild(makeText(messageText(key), { ...HEAD_STYLE, lineJoin: 'round' }, x, 90, Anchor.CENTRE));
    }
    this.addChild(scrolling).position.set(LIST.x, LIST.y);
    scrolling.addChildToInner(this.scrollContent);
    scrolling.addChildToInner(this._lastLine);
    this.addChild(new HistoryScrollBar({ scrolling, track, handle })).position.set(LIST.barX, LIST.y);
    this.addChild(this._tongCoinTxt).visible = false;
    this.updateCoinWinLose(0);
  }

  /** The close button sticks out, and must not move the popup off the middle. */
  override setToCenterScreen(): void {
    this.centreBox();
  }

  /** Replaces the rows by the newest of these rounds, which come oldest first. An empty list changes nothing. */
  executeData(rounds: readonly string[] = []): void {
    if (rounds.length === 0) return;
    this._rounds = [];
    for (const round of rounds.slice(-MOST_FROM_LIST)) this.addItemWhenEndMatchNotBet(round);
    this.updateCoinWinLose(-this._total);
  }

  updateCoinWinLose(coin: number): void {
    this._total += coin;
    this._tongCoinTxt.text = messageText('HISTORY_TONG') + coinText(this._total);
    this._tongCoinTxt.style.fill = this._total >= 0 ? 0xffd920 : 0xff0000;
  }

  addItemWhenEndMatch(record: EndRecord, numbers: string, matchId: number): void {
    this._addOnTop(DoanSoHistoryRow.heightOf(record), (row) => row.bindDataHasBet(record, numbers, matchId));
  }

  addItemWhenEndMatchNotBet(round: string): void {
    this._addOnTop(HEIGHT_DEFAULT, (row) => row.bindData(round));
  }

  private _addOnTop(height: number, fill: (row: DoanSoHistoryRow) => void): void {
    const make = (): DoanSoHistoryRow => {
      const row = new DoanSoHistoryRow();
      fill(row);
      return row;
    };
    this._rounds = [{ height, make }, ...this._rounds].slice(0, PreLoaderConfig.MaxHistoryInPopup);
    this.scrollContent.setRows(this._rounds);
    this._lastLine.y = this.scrollContent.height;
  }
}
