import { Sprite } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { readInteger } from '../../../../net/protocol/betting.ts';
import type { EndRecord } from '../../../../net/protocol/betting.ts';
import { NUMBER_SEPARATOR, readPastRound } from '../../../../net/protocol/doanSo.ts';
import { UIScrollBar } from '../../../../ui/kit/UIScrollBar.ts';
import { UIScrolling } from '../../../../ui/kit/UIScrolling.ts';
import { coinText } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { SeenRows } from '../../framework/popups/SeenRows.ts';
import type { Row } from '../../framework/popups/SeenRows.ts';
import { withRound } from '../../framework/UnsettledBets.ts';
import type { MissedRound } from '../../framework/UnsettledBets.ts';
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

interface Round extends Row {
  matchId: number;
  /** "numbers|match id" */
  text: string;
  /** With the player's bets. */
  record?: EndRecord | undefined;
}

const matchIdOf = (text: string): number => readInteger(readPastRound(text).matchId) ?? 0;

function toRound(text: string, record?: EndRecord): Round {
  const matchId = matchIdOf(text);
  const make = (): DoanSoHistoryRow => {
    const row = new DoanSoHistoryRow();
    if (record) row.bindDataHasBet(record, text.split('|')[0]!, matchId);
    else row.bindData(text);
    return row;
  };
  return { matchId, text, record, height: record ? DoanSoHistoryRow.heightOf(record) : HEIGHT_DEFAULT, make };
}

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
  private _rounds: readonly Round[] = [];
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

  /**
   * Replaces the rows by the newest of these rounds, which come oldest first. The list comes again after a lost
   * connection and names no bets, so the player's own stay. An empty list changes nothing.
   */
  executeData(rounds: readonly string[] = []): void {
    if (rounds.length === 0) return;
    const own = this._rounds.filter(({ record }) => record);
    const recordOf = (text: string) => own.find(({ matchId }) => matchId === matchIdOf(text))?.record;
    const newest = rounds.slice(-MOST_FROM_LIST).toReversed();
    const listed = newest.map((text) => toRound(text, recordOf(text)));
    const older = own.filter((round) => !listed.some(({ matchId }) => matchId === round.matchId));
    this._setRounds([...listed, ...older]);
    if (own.length === 0) this.updateCoinWinLose(-this._total);
  }

  updateCoinWinLose(coin: number): void {
    this._total += coin;
    this._tongCoinTxt.text = messageText('HISTORY_TONG') + coinText(this._total);
    this._tongCoinTxt.style.fill = this._total >= 0 ? 0xffd920 : 0xff0000;
  }

  addItemWhenEndMatch(record: EndRecord, numbers: string, matchId: number): void {
    this._setRounds(withRound(this._rounds, toRound(`${numbers}|${matchId}`, record)));
  }

  addItemWhenEndMatchNotBet(round: string): void {
    this._setRounds(withRound(this._rounds, toRound(round)));
  }

  /** Only the server's list has the numbers of such a round. It may have come before. */
  addMissedRound({ matchId, net, bets }: MissedRound): void {
    const places = bets.map(({ betId, numbers = [], net: won = '' }) => [betId, numbers.join(NUMBER_SEPARATOR), won]);
    const record = { userId: AppInfo.MyInfo.userID, net, bets: places };
    const listed = this._rounds.find((round) => round.matchId === matchId);
    if (listed) this._setRounds(this._rounds.map((round) => (round === listed ? toRound(round.text, record) : round)));
    else this.addItemWhenEndMatch(record, '', matchId);
    this.updateCoinWinLose(net);
  }

  private _setRounds(rounds: readonly Round[]): void {
    this._rounds = rounds.slice(0, PreLoaderConfig.MaxHistoryInPopup);
    this.scrollContent.setRows(this._rounds);
    this._lastLine.y = this.scrollContent.height;
  }
}
