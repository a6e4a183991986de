import { Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';

/** The text key of each kind of phase, by the kind's number. */
const PHASE_TEXTS = ['txtStatusBet', 'txtWaittingStart', 'txtBettingTimeOut', 'txtShowResult', 'txtResult'] as const;
const [BETTING, SHAKING, CLOSED, OPENING, PAYING] = [0, 1, 2, 3, 4];

/** What the banner says for the state of the room: `kept` leaves it as it is. */
export type BannerState = 'betting' | 'waiting' | 'hidden' | 'kept';

/** The large text over the table that names the phase of the round. */
export class RoundPhaseBanner extends Text {
  statusKind?: number;

  constructor(private readonly _stateOfRoom: () => BannerState) {
    const style = toTextStyle({
      fontSize: 40,
      fontWeight: 'bold',
      fill: ['#fffbe0', '#ffc61a'],
      stroke: 0x3a1400,
      strokeThickness: 6,
      lineJoin: 'round',
    });
    super({ style, eventMode: 'none' });
  }

  run(): void {
    this.statusKind = BETTING;
    this._write(BETTING);
  }

  xocDiaText(): void {
    this._changeTo(SHAKING);
  }

  ngungNhanCuocText(): void {
    this._changeTo(CLOSED);
  }

  moDiaText(): void {
    this._changeTo(OPENING);
  }

  traCuocText(): void {
    this._changeTo(PAYING);
  }

  /** For a player who enters in the middle of a round. */
  checkMatchPlay(): void {
    const state = this._stateOfRoom();
    if (state === 'betting') this.run();
    else if (state === 'waiting') this._write(SHAKING);
    else if (state === 'hidden') this.hide();
  }

  show(): void {
    this.visible = true;
  }

  hide(): void {
    this.visible = false;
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
    this.show();
  }
}
