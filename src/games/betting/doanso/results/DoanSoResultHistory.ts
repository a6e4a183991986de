import { Container, Sprite } from 'pixi.js';
import type { PointData, Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { readDraw, readPastRound } from '../../../../net/protocol/doanSo.ts';
import { headOf, tailOf, twoDigits } from '../../../../rules/betting/doanso.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { game } from '../game.ts';
import { blink, block, BOLD } from '../looks.ts';

export const PAGE_WIDTH = 200;
const MIDDLE = PAGE_WIDTH / 2;
const tablePlate = drawnPlate(PAGE_WIDTH, 202, { fill: '#000', edge: '#000', radius: 5 });
const ROWS = { count: 10, pitch: 20, width: 140 };
/** For a row that has grown too wide. */
const PACKED = { pitch: 15, fontSize: 11 };
const [PALE, ORANGE, LINE] = [0xfcef9a, 0xffa200, 0x653a06];
const OUTLINED = { ...BOLD, stroke: 0xffffff, miterLimit: 2 };

/** The tens digit in front of a row of the table. */
class DoanSoResultRowMarker extends Container {
  constructor(digit: number) {
    super({ x: 10, y: ROWS.pitch * digit });
    this.addChild(makeText(`${digit}`, { fontSize: 14, fill: 0x00ffcc }, 7, 3));
  }
}

/** The page of one round: the special number with its digits, and the other numbers by their tens digit. */
export class DoanSoResultHistory extends Container {
  private readonly _content = this.addChild(new Container({ y: 43 }));
  readonly matchId = this._addText('', { fontSize: 14, fill: PALE }, MIDDLE, -10, Anchor.TOP);
  readonly txtSdb = this._addText('', { ...OUTLINED, fontSize: 25, fill: 0xff0101, strokeThickness: 3 }, MIDDLE, 55);
  readonly txtDaucuoi = this._addText(
    '',
    { ...OUTLINED, fontSize: 20, fill: 0x2529d5, strokeThickness: 4 },
    MIDDLE,
    105,
  );
  readonly containerData = new Container<Container<Text>>({ label: 'containerData', x: 45, y: 4 });

  constructor() {
    super({ eventMode: 'none' });
    const label = (key: string): string => messageText(`CompoMatchResult.${key}`);
    this._addText(messageText('HISTORY_TITLE'), { ...BOLD, fontSize: 16, fill: PALE }, MIDDLE, -40, Anchor.TOP);
    this._addText(label('labelDacbietTxt'), { fontSize: 18, fill: 0xfff600 }, MIDDLE, 30);
    this._addText(label('labelDaucuoiTxt'), { fontSize: 18, fill: ORANGE }, 35, 75, Anchor.TOP_LEFT);
    this._addText(label('labelX3Txt'), { fontSize: 18, fill: ORANGE }, 80, 118, Anchor.TOP_LEFT);
    this._content.addChild(block(15, 70, 165, 1, LINE), block(15, 117, 165, 1, LINE));
    const table = this.addChild(new Container({ y: 190 }));
    table.addChild(new Sprite(tablePlate()), block(39, 5, 1, 190, 0x535353));
    for (let digit = 0; digit < ROWS.count; digit++) {
      table.addChild(new DoanSoResultRowMarker(digit));
      this.containerData.addChild(new Container<Text>({ x: digit === 0 ? 2 : 0, y: ROWS.pitch * digit }));
    }
    table.addChild(this.containerData);
  }

  showMatchId(id: number | string): void {
    this.matchId.text = `${messageText('HISTORY_ID')}: ${id}`;
  }

  /** Numbers that the player has bet on are yellow. */
  addNumber(number: number, isSpecial = false): void {
    if (isSpecial) this.addNumberSpecial(number);
    else this._addToTable(number, game().gameBoard.listItemCuoc.includes(number));
  }

  addNumberSpecial(number: number): void {
    this._writeSpecial(number);
    for (const text of [this.txtSdb, this.txtDaucuoi]) blink(text, 0.4, 5);
  }

  /** Also completes the page of a draw that was cut short. */
  sortAllResult(): void {
    const { currentResult, listItemCuoc } = game().gameBoard;
    this._fill(readDraw(currentResult), listItemCuoc);
    blink(this.containerData, 0.4, 3);
  }

  /** An entry is "numbers|match id|…". */
  parseDataResultHistory(list: readonly string[], index: number): void {
    const { drawn, matchId } = readPastRound(list[index] ?? '');
    this.showMatchId(matchId);
    this._fill(drawn, []);
  }

  resetCotainerData(): void {
    for (const row of this.containerData.children) for (const text of row.removeChildren()) text.destroy();
  }

  private _fill(drawn: number[], own: readonly number[]): void {
    const special = drawn.pop();
    this.resetCotainerData();
    if (special !== undefined) this._writeSpecial(special);
    for (const number of drawn.sort((a, b) => a - b)) this._addToTable(number, own.includes(number));
  }

  private _writeSpecial(number: number): void {
    this.txtSdb.text = number;
    this.txtDaucuoi.text = `${headOf(number)}   -   ${tailOf(number)}`;
  }

  private _addToTable(number: number, isOwn: boolean): void {
    const row = this.containerData.children[headOf(number)]!;
    row.scale.x = 1;
    row.addChild(makeText(`${twoDigits(number)} `, { fontSize: 13, fill: isOwn ? 0xffff00 : 0xffffff }, row.width));
    if (row.width <= ROWS.width) return;
    row.children.forEach((text, index) => {
      text.x = PACKED.pitch * index;
      text.style.fontSize = PACKED.fontSize;
    });
    // More than ten numbers would still reach into the next page.
    row.scale.x = Math.min(1, (PAGE_WIDTH - this.containerData.x - row.x) / row.width);
  }

  private _addText(
    words: string,
    style: TextStyleRecord,
    x: number,
    y: number,
    anchor: PointData = Anchor.CENTRE,
  ): Text {
    const text = this._content.addChild(makeText(words, style, x, y, anchor));
    fitWidth(text, anchor.x === 0 ? PAGE_WIDTH - x : PAGE_WIDTH);
    return text;
  }
}
