import { Container, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { PopupOwner } from '../../core/ports/popups.ts';
import { messageText } from '../../core/texts.ts';
import { StringUtils } from '../../core/utilities/StringUtils.ts';
import { tableButton } from './tableButton.ts';
import { GamePopupBase } from '../../ui/widgets/GamePopupBase.ts';
import { fitWidth, toTextStyle } from '../../ui/extensions/text.ts';

const LINES = 4;
/** Of the name, the score and the total. */
const COLUMNS = [0, 160, 262];
const GAP = 8;
const FIELDS = 16;
/** A light blue, which can be read on the dark box. */
const OWN = '#7fb2ff';

interface Score {
  userId: number;
  nickName: string;
  score: number;
  total: number;
}

/**
 * Reads the best players out of "field,field,…|field,field,…&&&true", highest total first.
 * Nothing when the text isn't one of these.
 */
export function parseScores(text: string): Score[] | undefined {
  const parts = text.split('&&&');
  if (!text.includes('|') || !['true', 'false'].includes(parts.at(-1) ?? '')) return undefined;
  const records = parts[0]!.split('|').map((record) => record.split(','));
  if (records.some((fields) => fields.length < FIELDS)) return undefined;
  const whole = (value: string | undefined): number => Number.parseInt(value ?? '', 10) || 0;
  return records
    .map((fields) => ({
      userId: whole(fields[0]),
      nickName: fields[1] ?? '',
      score: whole(fields[14]),
      total: whole(fields[15]),
    }))
    .toSorted((a, b) => b.total - a.total);
}

/** The four best players of a match for points. */
export class PopupMatchScore extends GamePopupBase {
  private readonly _lines = new Container({ label: 'scores' });
  private readonly _titleBetScore = new Text({
    text: '',
    anchor: { x: 0.5, y: 0 },
    style: toTextStyle({ fontFamily: 'Arial', fontSize: 14, fill: 0xffffff }),
  });

  constructor(owner: PopupOwner) {
    super(355, 280, messageText('txtHeaderScore', 'BẢNG ĐIỂM'), undefined, owner);
    this.name = 'popupMatchScore';
  }

  override initContent(): void {
    this._titleBetScore.position.set(this._w / 2, 58);
    const looks = ['BTN_DefaultGreenUp', 'BTN_DefaultGreenOver', 'BTN_DefaultGreenDown'];
    const close = tableButton('CloseBtn', looks, messageText('lblClose', 'Đóng'), { fill: 0xffffff });
    close.position.set((this._w - close.width) / 2, this._h - close.height - 15);
    close.mouseclick = () => this.hide();
    this.addChild(this._titleBetScore, this._lines, close);
  }

  /** False for a text that can't be read; the board then stays as it is. */
  parseDataMatchResult(text: string): boolean {
    const scores = parseScores(text);
    if (!scores) return false;
    this.clearUI();
    scores.slice(0, LINES).forEach((score, index) => {
      this._lines
        .addChild(new ItemMatchScore(score, index + 1))
        .position.set(20, this._titleBetScore.y + 40 + 30 * index);
    });
    return true;
  }

  clearUI(): void {
    this._titleBetScore.text = StringUtils.formatString(messageText('BetScore', 'Chơi điểm: {0}'), AppInfo.betScore);
    for (const line of this._lines.removeChildren()) line.destroy({ children: true });
  }

  override show(): void {
    if (AppInfo.betScore === 0) this.clearUI();
    super.show();
  }
}

class ItemMatchScore extends Container {
  constructor({ userId, nickName, score, total }: Score, place: number) {
    super();
    const unit = messageText('txtPoint', 'điểm');
    const fill = userId === AppInfo.MyInfo.userID ? OWN : '#ffffff';
    const style = toTextStyle({ fontFamily: 'Arial', fontSize: 14, fontWeight: place === 1 ? 'bold' : 'normal', fill });
    const texts = [`${place}. ${nickName}`, `${score > 0 ? '+' : ''}${score} ${unit}`, `${total} ${unit}`];
    this.addChild(...texts.map((text, column) => new Text({ text, style, x: COLUMNS[column] })));
    fitWidth(this.getChildAt<Text>(0), COLUMNS[1]! - GAP);
  }
}
