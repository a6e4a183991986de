import { Container, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { PopupOwner } from '../../core/ports/popups.ts';
import { messageText } from '../../core/texts.ts';
import { Timer } from '../../core/Timer.ts';
import { Coin } from '../../core/utilities/coins.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { MultiStyleText } from '../../ui/extensions/MultiStyleText.ts';
import { GamePopupBase } from '../../ui/widgets/GamePopupBase.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';

const FIRST_ROW = 70;
const ROW_STEP = 50;
const LOST = '#ff5a5a';
const WON = '#00ffff';
const LONGEST_NAME = 13;
const CUT_NAME = 10;

/** Names up to 13 letters are shown whole, longer ones by their first ten. */
export const shortName = (name: string): string =>
  name.length > LONGEST_NAME ? `${name.slice(0, CUT_NAME)}...` : name;

/** The players of the finished match: place, name, coins and a note. */
export class PopupMatchResult extends GamePopupBase {
  /** Records "name,coins,note" joined by semicolons. An empty text keeps what was shown last. */
  resultData = '';
  /** Whose row is highlighted. */
  nickName = '';
  isNotDisplayAgain = true;

  private readonly rows = new Container({ label: 'rows' });
  private readonly timer = new Timer(1000, 1, null, () => this.show());

  constructor(owner: PopupOwner) {
    super(453, 380, messageText('txtHeaderResult'), undefined, owner);
    this.name = 'popupMatchResult';
  }

  override initContent(): void {
    this.addChild(this.rows);
    this.draggable = true;
  }

  /** Shows the result after a while, so that the end of the match can be seen. */
  showDialog(delayMs: number): void {
    this.timer.Interval = delayMs;
    this.timer.Start(true);
  }

  override show(): void {
    this.timer.Stop();
    if (this.resultData) this.parseDataMatchResult();
    if (!this.parent) this.popUpController.onShowPopup?.(this);
    super.show();
  }

  override hide(): void {
    this.timer.Stop();
    super.hide();
  }

  override dispose(): void {
    this.timer.Stop();
    super.dispose();
  }

  private parseDataMatchResult(): void {
    for (const row of this.rows.removeChildren()) row.destroy({ children: true });
    this.resultData.split(';').forEach((record, index) => {
      const [name = '', coins = '', note = ''] = record.split(',');
      const row = this.rows.addChild(this.makeRow(index + 1, name, coins, note));
      row.position.set(30, FIRST_ROW + ROW_STEP * index);
    });
  }

  private makeRow(place: number, name: string, coins: string, note: string): Container {
    const isMarked = name === this.nickName;
    const isBold = isMarked || name === AppInfo.MyInfo.nickName;
    const fontWeight = isBold ? 'bold' : 'normal';
    const cell = (text: string, x: number, fill: string): Text =>
      new Text({
        text,
        x,
        y: 20,
        anchor: { x: 0, y: 0.5 },
        style: toTextStyle({ fontFamily: 'Arial', fontSize: 15, fontWeight, fill }),
      });
    const row = new Container({ label: 'ItemMatchResult' });
    const plate = Graphics.RoundedRect(0, 0, 390, 40, 5, isMarked ? 0x5a2b7c : 0x3e1454, 1, 1, 0x662d91);
    const style = { fontFamily: 'Arial', fontSize: 14, fill: '#ffffff', align: 'center' } as const;
    const bold = { ...style, fontWeight: 'bold' } as const;
    const remark = new MultiStyleText(note, { default: isMarked ? bold : style, B: bold });
    remark.anchor.set(1, 0.5);
    remark.position.set(383, 20);
    const amount = cell(coins && Coin(coins), 164, Number.parseInt(coins, 10) < 0 ? LOST : WON);
    row.addChild(plate, cell(`${place}.`, 10, '#ffffff'), cell(shortName(name), 34, '#ffffff'), amount, remark);
    return row;
  }
}
