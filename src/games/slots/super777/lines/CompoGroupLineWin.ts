import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { MAX_LINE_CAN_BET } from '../../../../rules/slots/super777.ts';
import type { LineLegend } from '../../framework/parts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { game } from '../game.ts';
import { Super777ItemLine } from './Super777ItemLine.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The number of the line that each button shows, from the top. */
    ListLineConfig: number[];
  }
}

const BUTTON_X = -3;
/** The y of each button. */
const listPosition = [13, 62, 117, 169, 227];
const SHOWN_SECONDS = 1;

/** The line buttons to the left of the reels. A tap on one chooses that number of lines. */
export class CompoGroupLineWin extends SlotCompo implements LineLegend {
  listItemsLine: Super777ItemLine[] = [];
  private _hiding?: Delay;

  protected build(): void {
    this.listItemsLine = PreLoaderConfig.ListLineConfig.slice(0, MAX_LINE_CAN_BET).map((id, row) => {
      const item = this.addChild(new Super777ItemLine(id - 1, () => this._choose(id)));
      item.position.set(BUTTON_X, listPosition[row]);
      return item;
    });
  }

  getLineById(index: number): Super777ItemLine | undefined {
    return this.listItemsLine.find(({ idLine }) => idLine === index);
  }

  /** `lines` count from 0. With `autoHide` all pictures go `delay` seconds after the last request. */
  showItemLine(lines: number | number[], autoHide = false, delay = SHOWN_SECONDS): void {
    for (const index of [lines].flat()) this.getLineById(index)?.showItemWin();
    if (!autoHide) return;
    this._hiding?.kill();
    this._hiding = this.after(delay, () => this.hideAllItems());
  }

  hideAllItems(): void {
    for (const item of this.listItemsLine) item.hideItemWin();
  }

  updateItemClick(enabled: boolean): void {
    for (const item of this.listItemsLine) item.enableItem(enabled);
  }

  onShowLineById(id: number): void {
    this.showItemLine(id - 1);
  }

  onHideLineById(): void {
    this.hideAllItems();
  }

  reset(): void {
    this.hideAllItems();
  }

  private _choose(count: number): void {
    const { displayController, popupController } = game();
    if (!displayController.checkRowBet(count)) return popupController.showTooFewCoins();
    displayController.updateRowBet(count);
    this.hideAllItems();
    this.showItemLine([...Array(count).keys()], true);
  }
}
