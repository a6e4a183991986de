import { Container, Text } from 'pixi.js';
import type { PopupOwner } from '../../core/ports/popups.ts';
import { messageText } from '../../core/texts.ts';
import { Timer } from '../../core/Timer.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { GamePopupBase } from '../../ui/widgets/GamePopupBase.ts';
import { ItemMatchResult } from './ItemMatchResult.ts';

const FIRST_ROW = 70;
const ROW_STEP = 50;

/** The players of the finished match: place, name, coins and a note. */
export class PopupMatchResult extends GamePopupBase {
  /** Records "name,coins,note" joined by semicolons. An empty text keeps what was shown last. */
  resultData = '';
  /** Whose row is highlighted. */
  nickName = '';
  isNotDisplayAgain = true;

  private readonly _rows = new Container({ label: 'rows' });
  private readonly _timer = new Timer(1000, 1, null, () => this.show());

  constructor(owner: PopupOwner) {
    super(453, 380, messageText('txtHeaderResult'), undefined, owner);
    this.name = 'popupMatchResult';
  }

  override initContent(): void {
    this.addChild(this._rows);
    this.draggable = true;
  }

  /** Shows the result after a while, so that the end of the match can be seen. */
  showDialog(delayMs: number): void {
    this._timer.Interval = delayMs;
    this._timer.Start(true);
  }

  override show(): void {
    this._timer.Stop();
    if (this.resultData) this.parseDataMatchResult();
    else if (this._rows.children.length === 0) this._showNothing();
    if (!this.parent) this.popUpController.onShowPopup?.(this);
    super.show();
  }

  override hide(): void {
    this._timer.Stop();
    super.hide();
  }

  override dispose(): void {
    this._timer.Stop();
    super.dispose();
  }

  parseDataMatchResult(): void {
    for (const row of this._rows.removeChildren()) row.destroy({ children: true });
    this.resultData.split(';').forEach((record, index) => {
      const [name = '', coins = '', note = ''] = record.split(',');
      const row = this._rows.addChild(new ItemMatchResult(index + 1, name, coins, note, name === this.nickName));
      row.position.set(30, FIRST_ROW + ROW_STEP * index);
    });
  }

  private _showNothing(): void {
    const style = toTextStyle({ fontFamily: 'Arial', fontSize: 18, fill: '#ffffff' });
    this._rows.addChild(new Text({ text: messageText('NoData'), style, anchor: 0.5, x: this._w / 2, y: this._h / 2 }));
  }
}
