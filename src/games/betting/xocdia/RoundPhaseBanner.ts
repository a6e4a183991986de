import { Text } from 'pixi.js';
import { messageText } from '../../../core/texts.ts';
import { outline, toTextStyle } from '../../../ui/extensions/text.ts';
import { game } from './game.ts';
import { XocDiaConstants as C } from './XocDiaConstants.ts';

/** The text keys, by the `HU_TEXT_` ids. */
const PHASE_TEXTS = ['txtStatusBet', 'txtWaittingStart', 'txtBettingTimeOut', 'txtShowResult', 'txtResult'] as const;

/** The large text over the table that names the phase of the round. */
export class RoundPhaseBanner extends Text {
  statusKind?: number;

  constructor() {
    const style = toTextStyle({
      fontSize: 40,
      fontWeight: 'bold',
      fill: ['#fffbe0', '#ffc61a'],
      ...outline(0x3a1400, 6),
    });
    super({ style, eventMode: 'none' });
  }

  run(): void {
    this.statusKind = C.HU_TEXT_DATCUOC;
    this._write(C.HU_TEXT_DATCUOC);
  }

  xocDiaText(): void {
    this._changeTo(C.HU_TEXT_XOCDIA);
  }

  ngungNhanCuocText(): void {
    this._changeTo(C.HU_TEXT_NGUNGNHANCUOC);
  }

  moDiaText(): void {
    this._changeTo(C.HU_TEXT_MODIA);
  }

  traCuocText(): void {
    this._changeTo(C.HU_TEXT_TRACUOC);
  }

  /** For a player who enters in the middle of a round. */
  checkMatchPlay(): void {
    const { gameState } = game().gameBoard;
    if (gameState === C.WAITING_BET_TIME_OUT) this.run();
    else if (gameState === C.FINISH_GAME) this._write(C.HU_TEXT_XOCDIA);
    else if (gameState === C.NOT_PLAYING) this.visible = false;
  }

  /** Called when the clock hides. This banner has no ending effect, so it stays. */
  hideWithEndFrame(): void {}

  dispose(): void {
    if (!this.destroyed) this.destroy();
  }

  private _changeTo(kind: number): void {
    if (this.statusKind === kind) return;
    this.statusKind = kind;
    this._write(kind);
  }

  private _write(kind: number): void {
    this.text = messageText(PHASE_TEXTS[kind]!).toUpperCase();
    this.visible = true;
  }
}
