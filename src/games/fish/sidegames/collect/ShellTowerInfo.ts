import { Container } from 'pixi.js';
import { listText } from '../../../../core/texts.ts';
import { fitFontSize } from '../../../../ui/extensions/text.ts';
import { CoinText } from '../CoinText.ts';
import { label } from '../styles.ts';

const COLUMNS = [
  { title: 'AccumulationXu', x: 110 },
  { title: 'Ratio', x: 300 },
  { title: 'WinXu', x: 470 },
];
const TITLE = { y: 5, size: 22, width: 180 };
const VALUE = { y: 40, size: 40 };
const COUNT = 1;

/** What was collected, times the number that was found twice, is what the player wins. */
export class ShellTowerInfo extends Container {
  private readonly _numbers = COLUMNS.map(({ x }) => this.addChild(new CoinText('blue', VALUE.size, x, VALUE.y)));

  constructor() {
    super({ label: 'coinWinInfo', eventMode: 'none' });
    for (const { title, x } of COLUMNS) {
      fitFontSize(this.addChild(label('heading', TITLE.size, listText(title), x, TITLE.y)), TITLE.width);
    }
    this.addChild(label('blue', VALUE.size, 'x', 220, VALUE.y), label('blue', VALUE.size, '=', 370, VALUE.y));
  }

  /** A number that is left out or 0 stays as it is. */
  updateTextInfo(collected: number, ratio = 0, won = 0): void {
    [collected, ratio, won].forEach((value, column) => {
      if (value) this._numbers[column]!.countTo(value, COUNT);
    });
  }
}
