import { gsap } from 'gsap';
import type { Text } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { tweenCoin } from '../../../../core/utilities/textEffects.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { SizedText } from '../../framework/fontSizeByLength.ts';
import type { SizesByLength } from '../../framework/fontSizeByLength.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { lineB } from '../lineB.ts';
import type { LineBBoardBase } from '../LineBBoardBase.ts';
import { doubleHitArea, lockablePictures, SilentButton } from './buttons.ts';

const BALANCE_SECONDS = 0.4;
const WIN_SECONDS = 2;
/** A level of 100.000 or more gets a smaller font, which then stays. */
const LEVEL_SIZES = { 7: 14 };

/** The level with its arrows, and the boxes of stake, balance and win with their count-ups. */
export abstract class BottomBarBase extends SlotCompo {
  txtBetRate!: Text;
  txtCoinBet!: Text;
  txtCoinWin!: Text;
  txtMyCoin!: Text;
  /** Only where the player chooses lines. */
  txtNumberRow?: Text;
  isCountingUp = false;

  protected btnBetLeft!: SilentButton;
  protected btnBetRight!: SilentButton;
  /** How the win box returns to 0, in seconds. */
  protected abstract readonly resetMotion: { delay: number; duration: number };

  private _isEnabled = true;
  private _reset?: Delay;

  /** The balance doesn't cover the bet that the player has asked for. */
  protected abstract refuseBet(): void;

  /** For the cues and particles of a paid spin's win. */
  protected onCountStarted(): void {}
  protected onCountEnded(_isCutShort: boolean): void {}

  protected get board(): LineBBoardBase {
    return lineB().gameBoard;
  }

  // Building

  /** The caller places them. */
  protected addLevelArrows(atlas: string): void {
    this.btnBetLeft = this.addArrow(atlas, 'Left', 'btnBetLeft', () => this._stepLevel(-1));
    this.btnBetRight = this.addArrow(atlas, 'Right', 'btnBetRight', () => this._stepLevel(1));
  }

  protected addArrow(atlas: string, side: 'Left' | 'Right', name: string, change: () => void): SilentButton {
    const arrow = new SilentButton(lockablePictures(atlas, `BtnCuoc${side}`), name, () => this.onClickBetCoin(change));
    arrow.hitArea = doubleHitArea(arrow);
    return this.addChild(arrow);
  }

  protected addValue(label: string, style: TextStyleRecord, x: number, y: number, sizes?: SizesByLength): Text {
    const options = { label, text: '0', x, y, style: toTextStyle(style), anchor: 0.5, eventMode: 'none' } as const;
    return this.addChild(new SizedText(options, sizes));
  }

  protected addLevelText(style: TextStyleRecord, x: number, y: number): void {
    this.txtBetRate = this.addValue('txtBetRate', style, x, y, LEVEL_SIZES);
  }

  // The bet

  get enabled(): boolean {
    return this._isEnabled;
  }
  set enabled(isEnabled: boolean) {
    this._isEnabled = isEnabled;
    this.checkDisableButtonLeftRight();
  }

  /** The level arrows stop at the ends of the list. */
  checkDisableButtonLeftRight(): void {
    const { currentIndexMoneyBet: index, betList } = this.board;
    this.btnBetLeft.enabled = this._isEnabled && index > 0;
    this.btnBetRight.enabled = this._isEnabled && index < betList.length - 1;
  }

  protected onClickBetCoin(change: () => void): void {
    const { displayController, soundController } = lineB();
    if (displayController.warnOfFreeSpins()) return;
    soundController.cue('playBet');
    change();
  }

  /** A step down is never refused, or the player couldn't reach a bet that the balance covers. */
  private _stepLevel(step: 1 | -1): void {
    const { board } = this;
    const index = board.currentIndexMoneyBet + step;
    const level = board.betList[index];
    if (level === undefined) return;
    if (step > 0 && board.stakeOf(level) > board.balance) this.refuseBet();
    else this.chooseLevel(index);
  }

  protected chooseLevel(index: number): void {
    lineB().componentController.compoButton.chooseBet(index);
  }

  // Count-ups

  tweenMyCoin(amount = this.board.balance): void {
    tweenCoin(this.txtMyCoin, this.board.setBetRate(amount), BALANCE_SECONDS);
  }

  /** Counts a paid spin's win up from 0, or the total of free spins up from what the box shows. */
  tweenCoinWin(): void {
    const { board } = this;
    if (board.spinWin === 0) return;
    this._stopCount();
    this.isCountingUp = true;
    if (!board.isFreeSpin) {
      this.txtCoinWin.text = '0';
      this.onCountStarted();
    }
    tweenCoin(this.txtCoinWin, board.setBetRate(board.coinWin), WIN_SECONDS, () => this._endCount(false));
  }

  stopTweenCoinWin(): void {
    if (this.isCountingUp) this._endCount(true);
  }

  /** Shows the board's win without counting. */
  showCoinWin(): void {
    this._stopCount();
    this.txtCoinWin.text = Coin(this.board.setBetRate(this.board.coinWin));
  }

  resetCoinWin(): void {
    this._stopCount();
    if (this.txtCoinWin.text === '0') return;
    const { delay, duration } = this.resetMotion;
    this._reset = this.after(delay, () => tweenCoin(this.txtCoinWin, 0, duration));
  }

  private _endCount(isCutShort: boolean): void {
    this.showCoinWin();
    if (this.board.isWinOpen) return;
    this.onCountEnded(isCutShort);
    this.tweenMyCoin();
  }

  private _stopCount(): void {
    this.isCountingUp = false;
    this._reset?.kill();
    gsap.killTweensOf(this.txtCoinWin);
  }
}
