import { Container } from 'pixi.js';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { stringText } from '../../../../core/texts.ts';
import type { TienLenTopJackpotEntry } from '../../../../net/protocol/tienlen/messages.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { UIScrollBar } from '../../../../ui/kit/UIScrollBar.ts';
import { UIScrolling } from '../../../../ui/kit/UIScrolling.ts';
import { UIStackContainer } from '../../../../ui/kit/UIStackContainer.ts';
import { root } from '../game.ts';
import { at, bold, caption, GOLD, LINE } from '../widgets/pieces.ts';
import { Rows } from '../widgets/Pool.ts';
import { Throttle } from '../widgets/Throttle.ts';
import { TienLenPopupFrame } from './TienLenPopupFrame.ts';
import { TienLenTopJackpotRow } from './TienLenTopJackpotRow.ts';

const BORDER = { width: 780, height: 483 };
const LIST_HEIGHT = 428;
const HEAD_HEIGHT = 50;
const ROW_HEIGHT = 51;
const COLUMNS = [50, 220, 480, 700] as const;
const COLUMN_LINES = [100, 350, 620];
const HEADS = ['txtStt', 'txtNickname', 'topJackpot.txtTypeWin', 'txtCoinWin'];

/** The latest winners of the jackpot. */
export class TienLenTopJackpotPopup extends TienLenPopupFrame {
  private readonly _block = new Container();
  private readonly _scroll = at(0, 53, new UIScrolling({ width: BORDER.width, height: LIST_HEIGHT }));
  private readonly _stack = this._scroll.addChildToInner(at(0, 25, new UIStackContainer(true, true)));
  private readonly _rows = new Rows(this._stack, () => new TienLenTopJackpotRow(COLUMNS, BORDER.width - 2));
  private readonly _notice = this._makeNotice();
  readonly reload = new Throttle();

  constructor(controller: PopupOwner) {
    super(867, 604, stringText('topJackpot'), controller);
    this.label = 'popupTopJackpot';
  }

  override initContent(): void {
    this.addBackgroundBorder();
    if (this.bgBorder) this._block.position.copyFrom(this.bgBorder);
    this._stack.space = 1;
    // Rows without a medal or a separator would measure less.
    this._stack.heightCustom = ROW_HEIGHT;

    const lines = Graphics.Rectangle(1, HEAD_HEIGHT, BORDER.width - 2, 3, LINE);
    for (const x of COLUMN_LINES) lines.rect(x, HEAD_HEIGHT, 1, BORDER.height - HEAD_HEIGHT).paint(LINE);
    const heads = COLUMNS.map((x, i) => at(x, HEAD_HEIGHT / 2, caption(stringText(`Lobby.${HEADS[i]}`), bold(25))));
    const bar = new UIScrollBar({
      scrolling: this._scroll,
      track: Graphics.RoundedRect(0, 0, 14, LIST_HEIGHT, 5),
      handle: at(2, 0, Graphics.RoundedRect(0, 0, 10, 50, 3, GOLD)),
      vertical: true,
    });
    this._block.addChild(lines, ...heads, this._scroll, at(794, HEAD_HEIGHT, bar));
    this.addChild(this._block, this._notice);
  }

  override show(): void {
    super.show();
    if (!this.reload.allows(PreLoaderConfig.timeResetTopJackpot)) return;
    this._showList([], 'LoadingData');
    root().requestController.getTopJackpot();
  }

  updateInfoTopJackpot(list: readonly TienLenTopJackpotEntry[]): void {
    this._showList(list, 'NoData');
  }

  private _showList(list: readonly TienLenTopJackpotEntry[], noticeWhenEmpty: string): void {
    this._rows.fill(list, (row, entry, i) => row.updateData(entry, i === list.length - 1));
    this._block.visible = list.length > 0;
    this._notice.visible = list.length === 0;
    this._notice.text = stringText(noticeWhenEmpty);
    this._scroll.focusPosition({ x: 0, y: 0 });
  }
}
