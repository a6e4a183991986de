import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { DedOzirWaitingSymbol } from './DedOzirWaitingSymbol.ts';

const COLUMN = { first: 50, pitch: 96 };
const ROW_Y = [37, 124, 210];
const SYMBOLS_START_AT = 1;

/** A board of fifteen symbols, and a script that demonstrates one of the game's features on it. */
export abstract class BannerBase extends SlotCompo {
  protected readonly board = new Container<DedOzirWaitingSymbol>({ x: 113 });
  /** How long the script runs before the next banner comes. */
  protected abstract readonly seconds: number;

  private _script?: gsap.core.Timeline;

  /** Adds the banner's own steps, at their seconds from the start. */
  protected writeScript(_script: gsap.core.Timeline): void {}

  /** `rows` hold the codes of `DedOzirWaitingSymbol`, separated by blanks. */
  protected addBoard(y: number, rows: string[]): void {
    this.addChild(this.board).y = y;
    rows.forEach((codes, row) => {
      codes.split(' ').forEach((code, column) => {
        this.board
          .addChild(new DedOzirWaitingSymbol(code))
          .position.set(COLUMN.first + COLUMN.pitch * column, ROW_Y[row]);
      });
    });
  }

  play(onEnd: () => void): void {
    this._script = this.keep(gsap.timeline())
      .call(() => this.board.children.forEach((symbol) => symbol.playEffect()), undefined, SYMBOLS_START_AT)
      .call(onEnd, undefined, this.seconds);
    this.writeScript(this._script);
  }

  /** Stops the script, hides the banner and puts it back to its first picture. */
  rest(): void {
    this._script?.kill();
    gsap.killTweensOf(this);
    for (const symbol of this.board.children) symbol.stopEffect();
    this.board.visible = true;
    this.visible = false;
  }
}
