import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { CARD_COUNT, START_CELL } from '../../../../rules/slots/boardWalk.ts';
import { AutoPicker } from '../../parts/bonus/AutoPicker.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { game } from '../game.ts';
import { BonusBackdrop } from './BonusBackdrop.ts';
import { BonusBoard } from './BonusBoard.ts';
import { BonusCards, FLIP_SECONDS } from './BonusCards.ts';
import { BonusEndPopup } from './BonusEndPopup.ts';
import { BonusResults } from './BonusResults.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds for which the end of the bonus game is shown. */
    TimeShowEffectEndBonus: number;
  }
}

/** Seconds after a pick's answer: the other cards turn, all turn back, and the next automatic pick follows. */
const RESULT = { othersUp: 1, allDown: 2, nextPick: 3.5 };
const CARDS = Array.from({ length: CARD_COUNT }, (_, index) => index);

/** The player picks one of three cards, and its arrow moves a token over a board of prizes until it would leave it. */
export class IndianBoardBonusGame extends SlotCompo {
  protected override readonly countDownDrop = 145;
  private readonly _backdrop = new BonusBackdrop();
  private readonly _board = new BonusBoard();
  private readonly _cards = new BonusCards((index) => this._picker.tap(index));
  private readonly _picker = new AutoPicker({
    choices: () => (game().gameBoard.isMiniGame && !game().requestController.isSent ? CARDS : []),
    pick: (index) => this.onOpenCard(index),
  });
  private _results?: BonusResults | undefined;
  private _endPopup?: BonusEndPopup | undefined;
  private _hasCards = false;
  private _countDown?: Delay;
  private readonly _resultSteps: Delay[] = [];

  protected build(): void {
    this.visible = false;
    for (const piece of [this._backdrop, this._cards, this._board, this._picker]) this.addChild(piece).init();
  }

  effectShowMiniGame(): void {
    game().soundController.cue('playBackgroundBonus');
    game().componentController.compoGroupScrollLine.pauseTimeLineWinStep();
    this.visible = true;
    this._backdrop.moveTo('shown', () => this._cards.effectShowCardHideStartBonus(() => this._onCardsLanded()));
  }

  /** Lays the board out: at the start, and again as the server has it after a lost connection. */
  createListItemBoard(columns: readonly string[], token = START_CELL): void {
    const { column, row } = this._board.currentIndexPlayer;
    // Each pick moves the token.
    if (column !== token.column || row !== token.row) this._picker.forget();
    this._clearBoard();
    this._results = this.addChildAt(new BonusResults(), 1);
    this._board.createListItemBoard(columns, token);
    if (this._picker.repeat()) return;
    if (this._hasCards) this._turnCardsDown();
    if (!game().gameBoard.autoSpinSelected) return;
    this._picker.start(PreLoaderConfig.TimeAutoPlayMiniGame, messageText('MessageAutoPlayMiniGame'));
  }

  onOpenCard(index: number): void {
    const { soundController, requestController } = game();
    soundController.cue('playCoinPick');
    this._cards.stopPulse();
    requestController.sendIndexItemMiniGame(index);
  }

  /** After a refused pick the player chooses again. */
  onRefused(): void {
    this._picker.stop();
    this._cards.enableAllCard(true);
  }

  leave(): void {
    this.effectHideMiniGame();
  }

  /** Shows the answer to a pick. After the last one the token stays, and the end follows. */
  showArrowById(chosen: number, arrows: number[], paysCoin: boolean, paysFree: boolean, isLast: boolean): void {
    this._picker.forget();
    this._cards.enableAllCard(false);
    arrows.forEach((arrow, index) => {
      if (index === chosen) this._cards.effectShowCard(index, arrow, true);
      else this._addStep(RESULT.othersUp, () => this._cards.effectShowCard(index, arrow, false));
    });
    this._addStep(RESULT.allDown, () => this._turnCardsDown());
    if (isLast) {
      this._picker.stop();
      this._addStep(RESULT.allDown + FLIP_SECONDS, () => {
        const { totalCoinInBonus, totalFreeInBonus } = game().gameBoard;
        this.effectWinMiniGame(totalCoinInBonus, totalFreeInBonus);
      });
      return;
    }
    this._addStep(FLIP_SECONDS, () => this.movePlayerByArrowId(arrows[chosen] ?? 0, paysCoin, paysFree));
    this._picker.next(RESULT.nextPick);
  }

  movePlayerByArrowId(arrow: number, paysCoin = false, paysFree = false): void {
    this._board.movePlayerByArrowId(arrow, () => {
      const line = paysCoin ? this._results?.coinLine : paysFree && this._results?.freeLine;
      if (line) this._board.effectCollectItemBoard(line, () => this._results?.showTotals());
    });
  }

  /** `coins` is a server amount. */
  effectWinMiniGame(coins: number, freeSpins: number): void {
    this._end();
    game().gameBoard.addBonusWin(coins);
    this._endPopup = this.addChild(new BonusEndPopup(coins, freeSpins));
    const seconds = PreLoaderConfig.TimeShowEffectEndBonus;
    this._countDown = this.countDown(messageText('TotalAutoOffBigWin'), seconds, () => this.effectHideMiniGame());
  }

  effectHideMiniGame(): void {
    this._end();
    game().soundController.cue('playSoundBackground');
    this._cards.resetPositionCard();
    this._backdrop.moveTo('parked', () => {
      this._cards.resetPositionCard();
      this.visible = this._hasCards = false;
      game().displayController.onBonusGameClosed();
    });
  }

  private _onCardsLanded(): void {
    this._hasCards = true;
    this._cards.enableAllCard(game().gameBoard.isMiniGame && this._resultSteps.length === 0);
  }

  private _turnCardsDown(): void {
    this._cards.resetAllCardHasOpened();
    this._addStep(FLIP_SECONDS, () => this._cards.enableAllCard(game().gameBoard.isMiniGame && !this._picker.isOn));
  }

  private _addStep(seconds: number, step: () => void): void {
    this._resultSteps.push(this.after(seconds, step));
  }

  private _end(): void {
    this._picker.stop();
    this._countDown?.kill();
    this._cards.enableAllCard(false);
    this._endPopup?.destroy({ children: true });
    this._endPopup = undefined;
    this._clearBoard();
  }

  private _clearBoard(): void {
    for (const step of this._resultSteps.splice(0)) step.kill();
    this._board.clearListItemBoard();
    this._results?.destroy({ children: true });
    this._results = undefined;
  }
}
