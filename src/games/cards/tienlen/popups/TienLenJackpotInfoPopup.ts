import { Container } from 'pixi.js';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { stringText } from '../../../../core/texts.ts';
import type { TienLenJackpotRate } from '../../../../net/protocol/tienlen/messages.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { root } from '../game.ts';
import { capitals } from '../texts.ts';
import { at, bold, caption, LINE, plain } from '../widgets/pieces.ts';
import { TienLenPopupFrame } from './TienLenPopupFrame.ts';

const BORDER = { width: 775, height: 410 };
const COLUMNS = [0, 300, 650];
const HEADS = ['txtStt', 'txtTypeWin', 'txtRateWin'];
const ROW_STEP = 50;
/** Where the lines begin, seen from the first column. */
const LINE_LEFT = -35;
const LINES_TOP = 30;
const LINES_HEIGHT = 353;

/** The share of the jackpot that each win type pays. */
export class TienLenJackpotInfoPopup extends TienLenPopupFrame {
  private readonly _rows = at(0, 10, new Container());

  constructor(controller: PopupOwner) {
    super(865, 540, capitals('JackpotReward.txtInfo'), controller);
    this.label = 'popupInfoJackpot';
  }

  override initContent(): void {
    this.addBackgroundBorder(BORDER.width, BORDER.height);
    const lines = at(LINE_LEFT, LINES_TOP, Graphics.Rectangle(0, 0, BORDER.width, 2, LINE));
    for (const x of [80, 600]) lines.rect(x, 0, 1, LINES_HEIGHT).paint(LINE);
    const heads = COLUMNS.map((x, i) => at(x, 0, caption(stringText(`JackpotReward.${HEADS[i]}`), bold(24))));
    this.addChild(at(80, 130, new Container())).addChild(lines, ...heads, this._rows);
  }

  /** The rows are built once. Win types without a name are left out. */
  updateInfoJackpot(rates: readonly TienLenJackpotRate[]): void {
    if (this._rows.children.length > 0) return;
    const known = rates.filter(({ id }) => root().getValueTypeWin(id) !== '');
    // More than seven rows would run out of the frame at the usual step, so they move closer together.
    const squeeze = Math.min(1, LINES_HEIGHT / (ROW_STEP * known.length));
    const top = (LINES_TOP - this._rows.y + 5) * (1 - squeeze);
    known.forEach((rate, i) => {
      const row = this._rows.addChild(at(0, top + ROW_STEP * squeeze * (i + 1), new Container()));
      const cells = [i + 1, root().getValueTypeWin(rate.id), rate.winRate];
      row.addChild(...cells.map((cell, column) => at(COLUMNS[column]!, 0, caption(String(cell), plain(18)))));
      if (rate !== rates.at(-1)) row.addChild(Graphics.Rectangle(LINE_LEFT, 25 * squeeze, BORDER.width, 2, LINE));
    });
  }
}
