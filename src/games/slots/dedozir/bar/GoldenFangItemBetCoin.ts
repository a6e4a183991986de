import { Sprite } from 'pixi.js';
import type { Rectangle, Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fitBox } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { BarCoins } from '../../framework/bar/BarCoins.ts';
import { BottomBarBase } from '../../lineb/bar/BottomBarBase.ts';
import type { SilentButton } from '../../lineb/bar/buttons.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { headerStyle, numberStyle } from '../textStyles.ts';
import { DedOzirBtnChooseLine } from './DedOzirBtnChooseLine.ts';

const LINE_BUTTONS = 5;
const HEADER_WIDTH = 150;
/** The touch areas of the line arrows lie this much higher, clear of the line buttons under them. */
const LINE_ARROW_LIFT = 5;
/** The amounts of win and balance stand this far above the bottom of their boxes, clear of the headers. */
const AMOUNT_LIFT = 12;

/** The bottom bar: lines, level, stake, win and balance. */
export class GoldenFangItemBetCoin extends BottomBarBase {
  static readonly END_NUMBER_ROW = 25;

  private readonly _lineControls: SilentButton[] = [];

  // Building

  protected build(): void {
    this._buildLines();
    this._buildLevel();
    const win = this._addAmount('txtCoinWin', 622);
    this.coins = new BarCoins([this._addAmount('txtCoin', 665)], win, { balance: 0.4, reset: 0.1, resetDelay: 1 });
    this._addHeader('txtLine', 24, 285, 616);
    this._addHeader('txtBetCoin', 20, 467, 618);
    this._addHeader('txtCoinWin', 18, 820, 616);
    this._addHeader('txtBalance', 18, 818, 658);
  }

  private _buildLines(): void {
    const box = this._addBox('bgMyBet', 212, 638);
    this.txtNumberRow = this.addValue('txtNumberRow', numberStyle(20), box.x + box.width / 2, box.y + box.height / 2);
    const fewer = this.addArrow(atlas.button, 'Left', 'btnLeftNumerRow', () => this._stepLines(-1));
    const more = this.addArrow(atlas.button, 'Right', 'btnRightNumerRow', () => this._stepLines(1));
    placeArrows(box, fewer, more);
    for (const { hitArea } of [fewer, more]) (hitArea as Rectangle).y -= LINE_ARROW_LIFT;
    this._lineControls.push(fewer, more);
    this.board.lineCounts.slice(0, LINE_BUTTONS).forEach((count, index) => {
      const button = new DedOzirBtnChooseLine(count, () => this.onClickBetCoin(() => this._chooseLineButton(count)));
      button.position.set((button.upSprite.width + 15) * index + 185, 685);
      this._lineControls.push(this.addChild(button));
    });
  }

  private _buildLevel(): void {
    const box = this._addBox('bgMyBet', 394, 638);
    this.addLevelText(numberStyle(20), box.x + box.width / 2, box.y + box.height / 2);
    this.addLevelArrows(atlas.button);
    placeArrows(box, this.btnBetLeft, this.btnBetRight);
    const stake = this._addBox('bgMyBet', 394, 673);
    this.txtCoinBet = this.addValue(
      'txtCoinBet',
      numberStyle(20),
      stake.x + stake.width / 2,
      stake.y + stake.height / 2,
    );
  }

  private _addAmount(label: string, y: number): Text {
    const { x, width, height } = this._addBox('bgMyCoin', 735, y);
    return this.addValue(label, numberStyle(16), x + width / 2, y + height - AMOUNT_LIFT);
  }

  private _addBox(frame: string, x: number, y: number): Sprite {
    return this.addChild(new Sprite({ texture: texture(atlas.button, frame), x, y, eventMode: 'none' }));
  }

  /** Khmer and Thai signs reach further up and down than Latin letters, so such a word is a little smaller. */
  private _addHeader(key: string, fontSize: number, x: number, top: number): void {
    const style = { ...headerStyle(fontSize), trim: true };
    fitBox(this.addChild(centredText(messageText(key), style, x, top + 0.8 * fontSize)), HEADER_WIDTH, fontSize + 1);
  }

  // The bet

  override checkDisableButtonLeftRight(): void {
    super.checkDisableButtonLeftRight();
    for (const control of this._lineControls) control.enabled = this.enabled;
  }

  /** Sets the line count and draws the lines in play. */
  setNumberRow(count: number): void {
    const { compoButton, compoBetLine } = game().componentController;
    compoButton.chooseLines(count);
    compoBetLine.enableItemLineBet(count);
  }

  protected override chooseLevel(index: number): void {
    super.chooseLevel(index);
    this.setNumberRow(this.board.totalRowBet);
  }

  protected refuseBet(): void {
    const least = String(this.board.setBetRate(game().gameBoard.minBet));
    game().popupController.showPopupNotifyNapGold(StringUtils.formatString(messageText('NotEnoughtMinMoney'), least));
  }

  /** The arrows step by the smallest count and wrap round at both ends. */
  private _stepLines(direction: 1 | -1): void {
    const { lineCounts, totalRowBet: count } = this.board;
    const [least, most] = [lineCounts[0]!, lineCounts.at(-1)!];
    if (direction < 0) this._tryLines(count > least ? count - least : most);
    else this._tryLines(count < most ? Math.min(count + least, most) : least);
  }

  /** While all lines are in play, a button is tested with their stake and not with its own. */
  private _chooseLineButton(count: number): void {
    const { totalRowBet } = this.board;
    this._tryLines(count, totalRowBet < GoldenFangItemBetCoin.END_NUMBER_ROW ? count : totalRowBet);
  }

  private _tryLines(count: number, tested = count): void {
    const { board } = this;
    if (board.stakeOf(board.betCoin, tested) > board.limit) this.refuseBet();
    else this.setNumberRow(count);
  }

  /** Lowers the line count to what the balance pays, but never below one line. */
  setDefaultValueBet(): void {
    const { limit, betCoin, betMoney, usualLines } = game().gameBoard;
    if (limit >= betMoney) return;
    game().componentController.compoButton.chooseLines(Math.max(1, Math.min(Math.floor(limit / betCoin), usualLines)));
  }

  updateValueBetEndMatch(): void {
    this.setDefaultValueBet();
    if (this.board.limit < game().gameBoard.minBet) this.refuseBet();
  }
}

/** Inside the two ends of their box. */
function placeArrows(box: Sprite, left: SilentButton, right: SilentButton): void {
  const { width, height } = left.upSprite;
  const y = box.y + (box.height - height) / 2;
  left.position.set(box.x + width / 2, y);
  right.position.set(box.x + box.width - width - 14, y);
}
