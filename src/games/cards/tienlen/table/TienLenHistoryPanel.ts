import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import type { Cards } from '../../../../rules/cards/tienlen/shapes.ts';
import { POPUP_STYLE } from '../atlases.ts';
import { capitals } from '../texts.ts';
import { at, bold, caption, GOLD, picture, spriteButton } from '../widgets/pieces.ts';
import { Rows } from '../widgets/Pool.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { TienLenHistoryRow } from './TienLenHistoryRow.ts';
import type { NamedResult } from './TienLenHistoryRow.ts';

const ROW_STEP = 54;
const SLIDE = { duration: 0.2, ease: 'none', overwrite: true };

/** The results of the last hand, in a box that slides in from the left edge. */
export class TienLenHistoryPanel extends TienLenCompo {
  isShow = false;

  private readonly _box = new Container({ label: 'historyBox' });
  private readonly _btnControl = this._makeButton('btnCloseHistory', 'BtnCloseHistory');
  private readonly _list = at(25, 84, new Container());
  private readonly _rows = new Rows(this._list, () => new TienLenHistoryRow());
  private readonly _hiddenX: number;
  /** The play with which the winner went out. */
  private _winner?: { playerNo: number; cards: Cards };

  constructor() {
    super();
    const background = picture(POPUP_STYLE, 'BgHistory', 0);
    const { width, height } = background;
    // Taps must not reach the cards and seats under the box.
    background.interactive = true;
    this._btnControl.position.set(width, (height - this._btnControl.height) / 2);
    const title = at(width / 2, 22, caption(capitals('ListIconMenuVisible.txtHistory'), bold(22, GOLD)));
    this._box.addChild(background, this._btnControl, title, this._list);
    this._box.x = this._hiddenX = -this._box.width - 10;
    this._box.visible = this._btnControl.visible = false;
    this.addChild(at(0, 220, this._makeButton('btnHistory', 'BtnHistory')), this._box);
  }

  onClick(): void {
    if (this.isShow) this.hide();
    else this.show();
  }

  override show(): void {
    this.isShow = this._box.visible = true;
    this.parent?.addChild(this);
    gsap.to(this._box, { x: 0, ...SLIDE, onComplete: () => void (this._btnControl.visible = true) });
  }

  override hide(): void {
    this.isShow = false;
    const onComplete = (): void => void (this._box.visible = this._btnControl.visible = false);
    gsap.to(this._box, { x: this._hiddenX, ...SLIDE, onComplete });
  }

  updateListCardEndGame(playerNo: number, cards: Cards): void {
    this._winner = { playerNo, cards };
  }

  updateHistory(results: readonly NamedResult[]): void {
    const winner = this._winner;
    this._winner = undefined;
    this._rows.fill(results, (row, result, i) => {
      row.updateHistoryUser(result, result.playerNo === winner?.playerNo ? winner.cards : undefined);
      row.y = ROW_STEP * i;
    });
  }

  /** Closes the panel. Its results stay, for a player who comes back to the same table. */
  reset(): void {
    gsap.killTweensOf(this._box);
    this.isShow = this._box.visible = this._btnControl.visible = false;
    this._box.x = this._hiddenX;
    this._winner = undefined;
  }

  /** Forgets the results, since they name the players of another table. */
  clear(): void {
    this._rows.clear();
  }

  private _makeButton(name: string, frame: string) {
    return spriteButton(name, { atlas: POPUP_STYLE, frame }, () => this.onClick());
  }
}
