import { Container, Sprite } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { BEADS, Door, isEven, isResult, RED_BEADS_OF_DOOR } from '../../../../rules/betting/xocdia.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { fitWidth, outline } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { coinText } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { fitBet } from '../../framework/popups/fitBet.ts';
import { beadPicture } from '../game.ts';
import { XocDiaConstants as C } from '../XocDiaConstants.ts';
import type { HistoryBet, HistoryEntry } from '../XocDiaGameBoard.ts';

export const ROW = { width: 881, height: 62 };
const MIDDLE = ROW.height / 2;
const DIVIDERS = [98, 588, 734];
const TONES = [0x4a1a12, 0x37110c];
const RULE = [0x1c0704, 0x7a2a14, 0x1c0704];
/** Two bets stand over each other in a column. */
const BETS = { x: 110, columnWidth: 166, columnEnds: [270, 436, 582], lines: [5, 35], beadSize: 17 };
const RESULT = { x: 600, beadSize: 20 };
const WIN = { x: 805, width: 136 };

/** The words are shorter than four beads, so they are moved right; less when the row is full. */
const WORDS: Record<number, { key: string; shift: number; shiftWhenFull: number } | undefined> = {
  [Door.CHAN]: { key: 'txtChan', shift: 24, shiftWhenFull: 0 },
  [Door.LE]: { key: 'txtLe', shift: 48, shiftWhenFull: 24 },
};
const PICTURED_REDS: Record<number, number | undefined> = {
  ...RED_BEADS_OF_DOOR,
  [C.MUA_CHAN]: BEADS,
  [C.MUA_LE]: BEADS,
};

const amountStyle = (amount: number): TextStyleRecord =>
  amount > 0 ? { fill: 0x4cff4c, ...outline(0x0a2a0a, 3) } : { fill: 0xe00010, ...outline(0xffffff, 3) };

/** A plate as wide as a row, with the dividers of its columns. */
export function drawRowPlate(plate: Graphics, height: number, color: number | undefined): Graphics {
  plate.rect(0, 0, ROW.width, height).paint(color);
  for (const x of DIVIDERS) plate.rect(x, 0, 2, height).paint(RULE[0]);
  return plate;
}

/** Four beads side by side: the larger group first, and red first when both have two. */
function makeBeads(reds: number, size: number): Container {
  const isRed = (index: number): boolean => (reds >= BEADS / 2 ? index < reds : index >= BEADS - reds);
  const children = Array.from(
    { length: BEADS },
    (_, index) => new Sprite({ texture: beadPicture(isRed(index)), x: index * size, width: size, height: size }),
  );
  return new Container({ children });
}

/** One round of the history: its id, the player's bets, the beads and the amount won or lost. */
export class XocDiaHistoryRow extends Container {
  constructor(index: number) {
    super();
    const plate = this.addChild(drawRowPlate(new Graphics(), ROW.height, TONES[index % 2]));
    RULE.forEach((color, line) => plate.rect(0, ROW.height - RULE.length + line, ROW.width, 1).paint(color));
  }

  /** Returns the entry's `coinWin`. */
  bindData({ matchId, listCuoc, result, coinWin }: HistoryEntry): number {
    const winStyle = { ...amountStyle(coinWin), fontSize: 20, fontWeight: 'bold' } as const;
    this.addChild(makeText(String(matchId), { fontSize: 19, fontWeight: 'bold' }, 49, MIDDLE, Anchor.CENTRE));
    listCuoc.forEach((bet, index) => this._addBet(bet, index, listCuoc.length > 4));
    if (isResult(result)) this._addResult(result);
    const win = this.addChild(makeText(coinText(coinWin), winStyle, WIN.x, MIDDLE, Anchor.CENTRE));
    fitWidth(win, WIN.width);
    return coinWin;
  }

  private _addBet(bet: HistoryBet, index: number, isFull: boolean): void {
    const picture = this._makeDoorPicture(bet.cuocId, isFull);
    if (!picture) return;
    const amount = 'coin' in bet ? bet.coin : bet.sellCoin;
    const [x, y] = [picture.x + picture.width + (amount > 0 ? 11 : 5), picture.y + picture.height / 2];
    const text = makeText(coinText(amount), { ...amountStyle(amount), fontSize: 18 }, x, y, Anchor.LEFT);
    const column = Math.floor(index / 2);
    const place = { x: BETS.x + BETS.columnWidth * column, y: BETS.lines[index % 2]! };
    fitBet(this.addChild(new Container({ ...place, children: [picture, text] })), BETS.columnEnds[column]! - place.x);
  }

  private _makeDoorPicture(door: number, isFull: boolean): Container | undefined {
    const [word, reds] = [WORDS[door], PICTURED_REDS[door]];
    if (word) return makeText(messageText(word.key), { fontSize: 18 }, isFull ? word.shiftWhenFull : word.shift);
    return reds === undefined ? undefined : Object.assign(makeBeads(reds, BETS.beadSize), { y: 2 });
  }

  private _addResult(result: number): void {
    const beads = this.addChild(makeBeads(result, RESULT.beadSize));
    beads.position.set(RESULT.x, MIDDLE - RESULT.beadSize / 2);
    const word = messageText(isEven(result) ? 'txtChan' : 'txtLe');
    this.addChild(makeText(word, { fontSize: 18 }, beads.x + beads.width + 5, MIDDLE, Anchor.LEFT));
  }
}
