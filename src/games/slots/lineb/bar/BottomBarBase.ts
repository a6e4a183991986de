import type { Text } from 'pixi.js';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import type { BarCoins } from '../../framework/bar/BarCoins.ts';
import { SizedText } from '../../framework/fontSizeByLength.ts';
import type { SizesByLength } from '../../framework/fontSizeByLength.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { lineB } from '../lineB.ts';
import type { LineBBoardBase } from '../LineBBoardBase.ts';
import { doubleHitArea, lockablePictures, SilentButton } from './buttons.ts';

/** A level of 100.000 or more gets a smaller font, which then stays. */
const LEVEL_SIZES = { 7: 14 };

/** The level with its arrows, and the boxes of stake, balance and win. */
export abstract class BottomBarBase extends SlotCompo {
  txtBetRate!: Text;
  txtCoinBet!: Text;
  coins!: BarCoins;
  /** Only where the player chooses lines. */
  txtNumberRow?: Text;

  protected btnBetLeft!: SilentButton;
  protected btnBetRight!: SilentButton;
  private _isEnabled = true;

  /** The balance doesn't cover the bet that the player has asked for. */
  protected abstract refuseBet(): void;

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
    if (step > 0 && board.stakeOf(level) > board.limit) this.refuseBet();
    else this.chooseLevel(index);
  }

  protected chooseLevel(index: number): void {
    lineB().componentController.compoButton.chooseBet(index);
  }
}
