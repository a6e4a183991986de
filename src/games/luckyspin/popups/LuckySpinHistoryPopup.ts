import { Container } from 'pixi.js';
import type { Text } from 'pixi.js';
import { messageText } from '../../../core/texts.ts';
import type { SpinHistory } from '../../../net/protocol/luckySpin.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import { GamePopupBase } from '../../../ui/widgets/GamePopupBase.ts';
import { centredText } from '../../shared/sceneParts.ts';

const BAND = { x: 15, y: 60, width: 550, height: 40, fill: 0x342c37, line: 0x662d91 };
const SEPARATORS = [100, 230, 340, 430];
const COLUMNS = [
  { x: 60, title: 'txtOder' },
  { x: 165, title: 'txtBet' },
  { x: 284, title: 'txtResult' },
  { x: 384, title: 'txtDescription' },
  { x: 497, title: 'txtDateTime' },
];
const ROWS = { count: 10, firstY: 70 };

export class LuckySpinHistoryRow extends Container {
  private readonly _cells: Text[];

  constructor(fontSize = 10) {
    super();
    const { x, y, width, height, fill, line } = BAND;
    const band = this.addChild(new Graphics());
    band.rect(x, y, width, height).paint(fill, 1, 1, line);
    for (const separator of SEPARATORS) band.rect(separator, y, 1, height).paint(line);
    const style = { fontFamily: 'Tahoma', fontSize, fontWeight: 'bold', fill: 0xffffff, align: 'center' } as const;
    this._cells = COLUMNS.map((column) => this.addChild(centredText('0', style, column.x, y + height / 2)));
  }

  updateTextItem(order: number, bet: string | number, isWin: boolean, prize: string, time: string): void {
    const result = isWin ? messageText('txtHistoryWin', 'Trúng') : messageText('txtHistoryMiss', 'Trật');
    this.setCells([order, bet, result, prize, time]);
  }

  setCells(values: (string | number)[]): void {
    this._cells.forEach((cell, column) => (cell.text = values[column] ?? ''));
  }
}

/** The player's last ten spins, in the web-service mode. */
export class LuckySpinHistoryPopup extends GamePopupBase {
  override label = 'popupHistorySpin';
  private _rows: LuckySpinHistoryRow[] = [];

  constructor() {
    super(580, 510, messageText('txtHeaderPopupHistory'));
  }

  override initContent(): void {
    this.addChild(new LuckySpinHistoryRow(18)).setCells(COLUMNS.map(({ title }) => messageText(title)));
    this._rows = Array.from({ length: ROWS.count }, (_, index) =>
      Object.assign(this.addChild(new LuckySpinHistoryRow()), { y: ROWS.firstY + index * BAND.height }),
    );
  }

  override show({ list }: SpinHistory): void {
    this._rows.forEach((row, index) => {
      const entry = list?.[index];
      row.visible = Boolean(entry);
      if (entry) row.updateTextItem(index + 1, entry.Bet, entry.IsWin, entry.ItemResultAward, entry.CreateDate);
    });
    super.show();
  }
}
