import { Container, Rectangle } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { headOf, tailOf } from '../../../../rules/betting/doanso.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { BOLD } from '../looks.ts';
import { LINE } from './measures.ts';

export type Line = 'row' | 'column';

export const LINE_BUTTON = { row: { width: 61, height: 40 }, column: { width: 80, height: 36 } } as const;

/** The ten numbers of the row or column in which a number lies, ascending. */
export const lineOf = (line: Line, number: number): number[] =>
  Array.from({ length: LINE }, (_, i) => (line === 'row' ? LINE * headOf(number) + i : LINE * i + tailOf(number)));

/** Bets on a whole row or column. Each has one at its start and one at its end. */
export class LineButton extends Container {
  readonly numbers: readonly number[];
  readonly isAtEnd: boolean;

  constructor(line: Line, ownerNumber: number) {
    super({ label: `${line}Button${ownerNumber}`, visible: false });
    this.numbers = lineOf(line, ownerNumber);
    this.isAtEnd = ownerNumber !== this.numbers[0];
    const { width, height } = LINE_BUTTON[line];
    const caption =
      line === 'row'
        ? `${messageText('BET_ROW')}${headOf(ownerNumber)}x`
        : messageText('BET_COL') + tailOf(ownerNumber);
    this.addChild(
      Graphics.RoundedRect(0, 0, width, height, 5, 0x005a16, 0.7, 1, 0xffffff),
      makeText(caption, { ...BOLD, fontSize: 12 }, width / 2, height / 2, Anchor.CENTRE),
    );
    this.interactButtonMode = true;
    // It comes beside the pressed number. Over the number's edge it would make the tap a bet on the line.
    this.hitArea = this.isAtEnd ? new Rectangle(6, 6, width, height) : new Rectangle(-1, -1, width, height);
  }
}
