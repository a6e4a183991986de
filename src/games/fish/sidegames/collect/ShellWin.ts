/*
 * Lays out a sum in three titled columns, such as 50 x 3 = 150. Nothing is multiplied here:
 * callers pass in the collected coins first and later the factor together with the finished win.
 */
import { Container } from 'pixi.js';
import { listText } from '../../../../core/texts.ts';
import { fitFontSize } from '../../../../ui/extensions/text.ts';
import { CoinText } from '../CoinText.ts';
import { label } from '../styles.ts';

const COLUMNS = [
  { title: 'AccumulationXu', x: 100 },
  { title: 'Ratio', x: 275 },
  { title: 'WinXu', x: 450 },
];
const COUNT = 1;

/** What was collected, times the number that was found twice, is what the player wins. */
export class ShellWin extends Container {
  /**
   * Same order as COLUMNS: 0 is collected, 1 the factor, 2 the win. Reordering the columns would
   * send values to the wrong titles.
   */
  private readonly _numbers = COLUMNS.map(({ x }) => this.addChild(new CoinText('blue', 34, x, 44)));

  constructor() {
    super({ label: 'shellWin', eventMode: 'none' });
    for (const { title, x } of COLUMNS) {
      fitFontSize(this.addChild(label('gold', 20, listText(title), x, 10)), 165);
    }
    this.addChild(label('blue', 34, 'x', 195, 44), label('blue', 34, '=', 350, 44));
  }

  showCollected(coins: number): void {
    this._numbers[0]!.countTo(coins, COUNT);
  }

  showWin(factor: number, won: number): void {
    this._numbers[1]!.countTo(factor, COUNT);
    this._numbers[2]!.countTo(won, COUNT);
  }
}
