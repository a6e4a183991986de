import { Container, Sprite } from 'pixi.js';
import { isCellKind, keyOf, twoDigits } from '../../../../rules/betting/doanso.ts';
import { MultiStyleText } from '../../../../ui/extensions/MultiStyleText.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { UIScrolling } from '../../../../ui/kit/UIScrolling.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import type { Delay } from '../../../shared/GameCompo.ts';
import { coinText } from '../../framework/amounts.ts';
import { DoanSoBetKinds } from '../DoanSoBetKinds.ts';
import { boardPicture } from '../game.ts';
import { blink, block, BOLD } from '../looks.ts';

const ROW = { pitch: 20, height: 18, textX: 25 };
const MARGIN = 10;
const SCROLL_DELAY = 0.1;

/** The name of a bet's row, which its chips also carry. */
export const rowKey = (betId: number, numbers: readonly number[]): string => `ID${keyOf({ betId, numbers })}`;

class BetRow extends Container {
  /** Shown when the bet has won. */
  readonly band = this.addChild(block(18, 0, 210, ROW.height, 0, 0.6));
  readonly txtMain = this.addChild(new MultiStyleText());
  /** In server coins. */
  currentCoin = 0;
  private _caption = '';

  constructor(private readonly _textWidth: number) {
    super();
    Object.assign(this.txtMain, { x: ROW.textX, y: ROW.height / 2, anchor: { x: 0, y: 0.5 } });
  }

  define(kind: number, numbers: readonly number[]): void {
    const [title, fill] = DoanSoBetKinds.getArrayValueBetInfo(kind);
    this.label = rowKey(kind, numbers);
    this.currentCoin = 0;
    this.band.visible = false;
    this._caption = isCellKind(kind) ? `${title} ` : `${title}<number> ${numbers.map(twoDigits).join('-')}</number> `;
    this.txtMain.textStyles = {
      default: { fontSize: 14, fill },
      number: { ...BOLD, fill: 0xffffff },
      coin: { fill: 0xf4e72d },
    };
  }

  add(coin: number): void {
    this.currentCoin += coin;
    this.txtMain.text = `${this._caption}<coin>${coinText(this.currentCoin)}</coin>`;
    fitWidth(this.txtMain, this._textWidth);
  }

  flash(): void {
    blink(this, 0.2, 3);
  }
}

/** The player's bets of the round, one row for each. */
export class DoanSoBetInfoRows extends GameCompo {
  readonly background = new Sprite(boardPicture('BGBetInfo'));
  /** Rows of earlier rounds, kept for reuse. */
  readonly listItemIde: BetRow[] = [];
  private readonly _content = new Container<BetRow>();
  private readonly _scroll = new UIScrolling({
    width: this.background.width,
    height: this.background.height - 2 * MARGIN,
  });
  private _scrolling?: Delay;

  protected build(): void {
    this.addChild(this.background, this._scroll);
    this._scroll.y = MARGIN;
    this._scroll.addChildToInner(this._content);
  }

  getBetInfoById(key: string): BetRow | undefined {
    return this._content.children.find(({ label }) => label === key);
  }

  addRow(kind: number, numbers: readonly number[], coin: number): void {
    const row = this.getBetInfoById(rowKey(kind, numbers));
    if (row) this.updateCoinRow(row, coin);
    else this.addNewRow(kind, coin, numbers);
  }

  updateCoinRow(row: BetRow, coin: number): void {
    row.flash();
    this._write(row, coin);
  }

  addNewRow(kind: number, coin: number, numbers: readonly number[]): void {
    const row = this.listItemIde.pop() ?? new BetRow(this.background.width - ROW.textX - MARGIN);
    row.define(kind, numbers);
    row.y = this._content.children.length * ROW.pitch;
    this._write(this._content.addChild(row), coin);
  }

  showEffectRowWin(key: string): void {
    const row = this.getBetInfoById(key);
    if (!row) return;
    row.band.visible = true;
    row.flash();
  }

  clearUI(): void {
    this._scrolling?.kill();
    this.listItemIde.push(...this._content.removeChildren());
    this._scroll.focusPosition({ x: 0, y: 0 });
  }

  override destroy(): void {
    for (const row of this.listItemIde.splice(0)) row.destroy({ children: true });
    super.destroy();
  }

  /** After a burst of bets, the list scrolls to the last row that was touched. */
  private _write(row: BetRow, coin: number): void {
    row.add(coin);
    this._scrolling?.kill();
    // A focus scrolls only until its point is in view, so the row needs one for each of its edges.
    this._scrolling = this.after(SCROLL_DELAY, () => {
      for (const y of [row.y + ROW.pitch, row.y]) this._scroll.focusPosition({ x: 0, y });
    });
  }
}
