import { Container } from 'pixi.js';
import type { PointData, Sprite, Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { readInteger, readNumber } from '../../../../net/protocol/betting.ts';
import type { EndRecord } from '../../../../net/protocol/betting.ts';
import { NUMBER_SEPARATOR, readDraw, readPastRound } from '../../../../net/protocol/doanSo.ts';
import { headOf, isEven, isPickKind, Kind, NO_NUMBER, tailOf, twoDigits } from '../../../../rules/betting/doanso.ts';
import { fitWidth, outline } from '../../../../ui/extensions/text.ts';
import { centredSprite } from '../../../shared/sceneParts.ts';
import { coinText } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { DoanSoBetKinds } from '../DoanSoBetKinds.ts';
import { popupPicture } from '../game.ts';
import { block, BOLD } from '../looks.ts';

export const WIDTH_DEFAULT = 965;
export const HEIGHT_DEFAULT = 80;
const [YELLOW, RED] = ['#ffd920', '#ff001a'];
const LINE = { color: 0x708f94, width: 3 };
const COLUMN_LINES = [137, 280, 425];
const BALL_Y = 55;
const GRID = { count: 26, columns: 13, x: 470, pitch: 35, y: [20, 50] };
/** The bets stand in two columns under the round, and their total to the right. */
const BETS = { top: 100, y: 105, pitch: 30, x: [150, 430], numbersX: 80, amountX: 190, right: 720, totalX: 800 };
const TEXT = { ...BOLD, fontSize: 19 };
const OUTLINED = { ...BOLD, ...outline(0, 3) } as const;

export const divider = (x: number, y: number, width = LINE.width, height = LINE.width): Sprite =>
  block(x, y, width, height, LINE.color);

/** One round in the history: its numbers and, when the player took part, the bets with their hits. */
export class DoanSoHistoryRow extends Container {
  /** With own bets. */
  static heightOf({ bets = [] }: EndRecord): number {
    return BETS.y + BETS.pitch * Math.max(1, Math.ceil(bets.length / 2));
  }

  rowHeight = HEIGHT_DEFAULT;
  private readonly _numbers: [number, Text][] = [];
  /** By the kind of bet that it rewards: each ball's number and the star behind it. */
  private readonly _stars = new Map<number, [number, Sprite]>();

  /** A round without own bets: "numbers|match id". */
  bindData(text: string): void {
    const { drawn, matchId } = readPastRound(text);
    this._addRound(drawn, matchId, HEIGHT_DEFAULT);
  }

  bindDataHasBet(record: EndRecord, numbers: string, matchId: number): void {
    const { bets = [], net } = record;
    this.rowHeight = DoanSoHistoryRow.heightOf(record);
    this._addRound(readDraw(numbers), `${matchId}`, BETS.top);
    bets.forEach((bet, index) => {
      this._addBet(bet, { x: BETS.x[index % 2]!, y: BETS.y + BETS.pitch * Math.floor(index / 2) });
    });
    const total = (net >= 0 ? '+' : '') + coinText(net);
    const style = { ...OUTLINED, fontSize: 30, fill: net >= 0 ? YELLOW : RED };
    const text = makeText(total, style, BETS.totalX, (this.rowHeight + BETS.top) / 2, Anchor.LEFT);
    fitWidth(this.addChild(text), WIDTH_DEFAULT - BETS.totalX - 15);
    this.addChild(
      divider(COLUMN_LINES[0]!, BETS.top, 823),
      divider(BETS.right, BETS.top, 3, this.rowHeight - BETS.top),
    );
  }

  getItemTextCuoc(kind: number): string {
    if (isPickKind(kind)) return `${messageText('TYPE_NAME_BETINFO_1')} ${kind}${kind === Kind.ONE ? '' : ': '}`;
    return kind >= Kind.HEAD && kind <= Kind.RED ? DoanSoBetKinds.getArrayValueBetInfo(kind)[0] : '';
  }

  private _addRound(drawn: readonly number[], matchId: string, height: number): void {
    const special = drawn.at(-1);
    this.addChild(divider(0, 0, WIDTH_DEFAULT));
    COLUMN_LINES.forEach((x, index) => this.addChild(divider(x, 0, 3, index === 0 ? this.rowHeight : height)));
    this.addChild(makeText(matchId, TEXT, 70, this.rowHeight / 2, Anchor.CENTRE));
    if (special === undefined) return;
    this._addBall(Kind.SPECIAL, special, isEven(special) ? 'Chan' : 'Le', 210);
    this._addBall(Kind.HEAD, headOf(special), 'Dau', 320);
    this._addBall(Kind.TAIL, tailOf(special), 'Cuoi', 385);
    const sorted = drawn.slice(0, GRID.count).sort((a, b) => a - b);
    sorted.forEach((number, index) => {
      const [x, y] = [GRID.x + (index % GRID.columns) * GRID.pitch, GRID.y[Math.floor(index / GRID.columns)]];
      this._numbers.push([number, this.addChild(makeText(twoDigits(number), TEXT, x, y))]);
    });
  }

  private _addBall(kind: number, number: number, look: string, x: number): void {
    const star = Object.assign(centredSprite(popupPicture(`Sao${look}`), x, BALL_Y), { visible: false });
    const text = makeText(`${number}`, { ...OUTLINED, fontSize: 32 }, x, BALL_Y, Anchor.CENTRE);
    star.label = `star${kind}`;
    this.addChild(star, centredSprite(popupPicture(`Bong${look}`), x, BALL_Y), text);
    this._stars.set(kind, [number, star]);
  }

  private _addBet([kindField, numbersField, amountField]: readonly (string | number)[], { x, y }: PointData): void {
    const [kind, amount] = [readInteger(kindField) ?? 0, readNumber(amountField)];
    const numbers = `${numbersField}` === `${NO_NUMBER}` ? [] : `${numbersField}`.split(NUMBER_SEPARATOR);
    const write = (words: string, left: number, right: number, fill = '#ffffff'): void =>
      fitWidth(this.addChild(makeText(words, { ...OUTLINED, fontSize: 18, fill }, x + left, y)), right - left - 2);
    write(this.getItemTextCuoc(kind), 0, BETS.numbersX);
    write(numbers.join('-'), BETS.numbersX, BETS.amountX);
    // What each bet has brought isn't always known.
    if (amount !== undefined) write(coinText(amount), BETS.amountX, BETS.x[1]! - BETS.x[0]!, amount > 0 ? YELLOW : RED);
    if (isPickKind(kind)) this.checkListNumberWin(numbers.map(Number));
    else this.compareItemWin(kind, readInteger(numbersField));
  }

  /** Turns the drawn numbers that the bet names yellow. */
  checkListNumberWin(numbers: readonly number[]): void {
    for (const [number, text] of this._numbers) if (numbers.includes(number)) text.style.fill = YELLOW;
  }

  /** Shows the star behind the ball that a bet on a digit or on the special number has hit. */
  compareItemWin(kind: number, number?: number): void {
    const [ball, star] = this._stars.get(kind) ?? [];
    if (star && ball === number) star.visible = true;
  }
}
