import { Countdown } from '../../../../core/Countdown.ts';
import { messageText } from '../../../../core/texts.ts';
import { isPickKind } from '../../../../rules/betting/doanso.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { makeText } from '../../framework/makeText.ts';
import { DoanSoConstants as C } from '../DoanSoConstants.ts';
import { game } from '../game.ts';
import { BOLD, GOLD_STOPS, HALO, TAHOMA } from '../looks.ts';

const GOLD = { fill: [0xfff07b, 0xffcc00, 0xffee8e], fillGradientStops: GOLD_STOPS };
const STYLE = { ...TAHOMA, ...HALO, ...GOLD, fontSize: 32, stroke: 0x720000, strokeThickness: 6, padding: 30 };
const NUMBER_STYLE = { ...BOLD, fontStyle: 'italic', fontSize: 40, fill: 0xff0000, strokeThickness: 4 } as const;

/** Pixels by which the first part of a two-part text stands left of the middle, and the gap after the number. */
const BETTING_LAYOUT = { shift: 20, gap: 3 };
const WAITING_LAYOUT = { shift: 30, gap: 0 };

/** The text under the clock that names the phase. Two of its texts have a number between their two parts. */
export class RoundPhaseBanner extends GameCompo {
  /** One of the `HU_TEXT_` ids. */
  statusKind?: number;
  readonly txtHU = makeText('', STYLE);
  readonly txtChoiceNumber = makeText('1', NUMBER_STYLE);
  readonly txtHULast = makeText('', STYLE);
  private readonly _timer = new Countdown((left) => this.updateTime(left));

  protected build(): void {
    this.eventMode = 'none';
    this.txtChoiceNumber.visible = false;
    this.addChild(this.txtHU, this.txtChoiceNumber, this.txtHULast);
  }

  run(): void {
    this._enter(C.HU_TEXT_DATCUOC);
    this.updateTextChoiceBet();
  }

  xocDiaText(): void {
    this._showSingle(C.HU_TEXT_XOCDIA, 'HU_VAN_MOI');
  }

  /** Counts the board's `waitingStartGame` down; a second call starts from its new value. */
  ngungNhanCuocText(): void {
    const seconds = game().gameBoard.waitingStartGame;
    this._enter(C.HU_TEXT_NGUNGNHANCUOC);
    if (seconds > 0) this._timer.start(seconds);
    else this.updateTime(0);
  }

  moDiaText(): void {
    this._showSingle(C.HU_TEXT_MODIA, 'HU_KET_QUA');
  }

  /** Keeps the texts that are shown. */
  traCuocText(): void {
    this._enter(C.HU_TEXT_TRACUOC);
  }

  showWaitingStartGame(): void {
    this._showSingle(C.HU_TEXT_DOIVANMOI, 'key_starting_new_match');
  }

  /** Shows how many numbers the chosen kind needs. The number of the waiting count is left alone. */
  updateTextChoiceBet(): void {
    const { betID: kind } = game().gameBoard;
    if (this.statusKind === C.HU_TEXT_DATCUOC)
      this._showPair('HU_DAT_CUOC', isPickKind(kind) ? kind : 1, BETTING_LAYOUT);
  }

  updateTime(secondsLeft = game().gameBoard.waitingStartGame - 1): void {
    const { gameBoard } = game();
    gameBoard.waitingStartGame = Math.max(0, secondsLeft);
    this._showPair('HU_CHO_VAN_MOI', gameBoard.waitingStartGame, WAITING_LAYOUT);
  }

  stopTimeWaiting(): void {
    if (this._timer.isRunning) this.txtChoiceNumber.text = '';
    this._timer.stop();
  }

  /** Shows what fits the board's phase. */
  checkMatchPlay(): void {
    const { gameState } = game().gameBoard;
    if (gameState === C.WAITING_BET_TIME_OUT) this.run();
    else if (gameState === C.FINISH_GAME) this.showWaitingStartGame();
    else if (gameState === C.NOT_PLAYING) this.hide();
  }

  override destroy(): void {
    this._timer.stop();
    super.destroy();
  }

  private _enter(kind: number): void {
    this.statusKind = kind;
    this.stopTimeWaiting();
    this.show();
  }

  private _showSingle(kind: number, key: string): void {
    this._enter(kind);
    this._writeFirst(messageText(key), 0);
    this.txtChoiceNumber.visible = this.txtHULast.visible = false;
  }

  private _showPair(key: string, value: number, { shift, gap }: typeof BETTING_LAYOUT): void {
    const { txtHU: first, txtChoiceNumber: number, txtHULast: last } = this;
    this._writeFirst(messageText(`${key}.0`), shift);
    number.text = value;
    last.text = messageText(`${key}.1`);
    number.position.set(first.x + first.width, first.y - 3);
    last.position.set(number.x + number.width + gap, first.y);
    number.visible = last.visible = true;
  }

  private _writeFirst(words: string, shift: number): void {
    const { txtHU: text } = this;
    text.text = words;
    text.position.set(-text.width / 2 - shift, -text.height / 2);
  }
}
