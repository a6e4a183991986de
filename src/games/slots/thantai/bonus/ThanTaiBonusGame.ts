import { gsap } from 'gsap';
import type { Container } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { tweenFadeIn, tweenFadeOut } from '../../../../core/utilities/textEffects.ts';
import { ARROW, ARROWS_PER_STAGE } from '../../../../net/protocol/thanTai.ts';
import type { PeachEnd, PeachPickAnswer, PeachRound } from '../../../../net/protocol/thanTai.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { addCompo } from '../../../shared/sceneParts.ts';
import { AutoPicker } from '../../parts/bonus/AutoPicker.ts';
import { WinClass } from '../../framework/SlotBoardBase.ts';
import { makeBackdrop } from '../../framework/shade.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { FormulaRow } from './FormulaRow.ts';
import { PeachField } from './PeachField.ts';
import { StageLadder } from './StageLadder.ts';
import { ThanTaiEffectWinBonus } from './ThanTaiEffectWinBonus.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds until the peach game starts to play itself, while spins are automatic. */
    CountDownTimeAutoPlayMiniGame: number;
  }
}

const SECONDS = { fade: 0.4, betweenPicks: 3, arrowRest: 1, flight: 1, reveal: 3, leave: 3, toNextSpin: 1.5 };
const CENTRE = { x: 640, y: 360 };

/**
 * The peach game. Each peach hides a rate or an arrow: two arrows lift the player to a stage with higher rates,
 * and the first pair of equal rates ends the game and multiplies its total.
 */
export class ThanTaiBonusGame extends SlotCompo {
  protected override readonly countDownDrop = 115;

  private _ladder!: StageLadder;
  private _field!: PeachField;
  private _formula!: FormulaRow;
  private _picker!: AutoPicker;
  private _popup!: ThanTaiEffectWinBonus;

  /** The amount that the rate multiplies, and the arrows found so far. */
  private _total = 0;
  private _arrows = 0;
  /** From a stage's last arrow to the next stage's peaches. Meanwhile nothing can be picked. */
  private _isClimbing = false;
  private _autoCountDown?: Delay;
  private _nextStage?: Delay;

  protected build(): void {
    const left = this.addChild(makeBackdrop(texture(atlas.bonusGame, 'BGBonusLeft')));
    this.addChild(makeBackdrop(texture(atlas.bonusGame, 'BGBonusRight'))).x = left.width;
    this._ladder = this.addChild(new StageLadder());
    this._formula = this.addChild(new FormulaRow());
    this._field = addCompo(this, new PeachField((index) => this.onItemCoinClick(index)));
    const choices = (): number[] => (game().gameBoard.isMiniGame && !this._isClimbing ? this._field.closedPeaches : []);
    // Automatic picks go in order.
    const pick = (index: number, isTapped: boolean): void =>
      this._onSendIndexCoin(isTapped ? index : this._field.closedPeaches[0]!);
    this._picker = addCompo(this, new AutoPicker({ choices, pick }));
    this._popup = addCompo(this, new ThanTaiEffectWinBonus());
    this._popup.label = 'EffectWinBonus';
    this.visible = false;
  }

  // Coming and going

  /** Shows the game as the server has it: at the start, and whenever an answer may have been lost. */
  showRound({ micoin, md5r, arrows = this._arrows, picks, rd = [], end }: PeachRound): void {
    game().gameBoard.isMiniGame = !end;
    this._isClimbing = false;
    this._nextStage?.kill();
    this._total = micoin || game().gameBoard.betMoney;
    this._arrows = arrows;
    this._formula.updateCoinInBonusGame(this._total, md5r);
    this._ladder.showProgress(arrows);
    const { length } = this._field.closedPeaches;
    this._field.restore(picks);
    // A new stage has other peaches.
    if (this._field.closedPeaches.length > length) this._picker.forget();
    if (end) this.tweenNumberRateWhenEndBonus(picks.at(-1)?.iid ?? 0, rd, end);
    else this._picker.next(SECONDS.betweenPicks);
  }

  override show(): void {
    const { gameBoard } = game();
    if (gameBoard.isMiniGame && gameBoard.autoSpinSelected) this._countDownToAutoPlay();
    tweenFadeIn(this, SECONDS.fade, () => {
      if (gameBoard.isMiniGame) this._field.playAnimationPeachRandom();
    });
  }

  leave(): void {
    this.onStopAutoPlayMiniGame();
    this.hide();
  }

  override hide(): void {
    const { soundController, gameBoard, displayController } = game();
    soundController.silence('playEndBonusThanTai');
    soundController.cue(gameBoard.isFreeSpin ? 'playSpecialEventThanTai' : 'playSoundBackground');
    displayController.updateCoin(gameBoard.shownCoin);
    tweenFadeOut(this, SECONDS.fade, () => {
      this.visible = false;
      this._arrows = 0;
      this._field.restore([]);
      displayController.endBonusGame(SECONDS.toNextSpin);
    });
  }

  // Picks

  onItemCoinClick(index: number): void {
    this._autoCountDown?.kill();
    this._picker.tap(index);
  }

  onStopAutoPlayMiniGame(): void {
    this._autoCountDown?.kill();
    this._picker.stop();
  }

  showPick({ itx, iid, rd = [], end = this._endWith(iid) }: PeachPickAnswer): void {
    if (!this._field.closedPeaches.includes(itx)) return console.warn(`Dropped a pick of peach ${itx}`);
    game().gameBoard.isMiniGame = !end;
    if (iid === ARROW) this._arrows++;
    const arrows = this._arrows;
    const endsStage = iid === ARROW && arrows % ARROWS_PER_STAGE === 0;
    this._field.effectPeachOpen(itx, iid, (content) => {
      if (end) this.tweenNumberRateWhenEndBonus(iid, rd, end);
      else if (iid === ARROW) this._tweenArrowToRound(content, arrows, endsStage ? rd : undefined);
    });
    if (end || endsStage) {
      this._isClimbing = endsStage;
      this._picker.forget();
    } else this._picker.next(SECONDS.betweenPicks);
  }

  /** What the second peach with a rate wins, where the server doesn't tell it. */
  private _endWith(rate: number): PeachEnd | undefined {
    return rate !== ARROW && this._field.hasFound(rate) ? { wcoin: rate * this._total, ek: '' } : undefined;
  }

  private _countDownToAutoPlay(): void {
    const seconds = PreLoaderConfig.CountDownTimeAutoPlayMiniGame;
    const start = (): void => this._picker.start(SECONDS.betweenPicks);
    this._autoCountDown = this.countDown(messageText('MessageAutoPlayMiniGame'), seconds, start);
  }

  private _onSendIndexCoin(index: number): void {
    const { requestController, soundController } = game();
    if (requestController.sendIndexItemMiniGame(index)) soundController.cue('playCoinPickThanTai');
  }

  // Stages

  /** `count` includes this arrow. `values` are those of the stage's peaches, if the arrow completes it. */
  private _tweenArrowToRound(arrow: Container, count: number, values?: number[]): void {
    const { x, y } = this._ladder.placeOfSlot(count - 1);
    const onComplete = (): void => {
      this._ladder.changeItemsArrowHasOpen(count - 1);
      if (!values) return;
      this._field.openAllItemsPeach(values);
      this._nextStage = this.after(SECONDS.reveal, () => this._resetDataUpLevel(count));
    };
    gsap.to(arrow, { x, y, delay: SECONDS.arrowRest, duration: SECONDS.flight, onComplete });
  }

  private _resetDataUpLevel(arrows: number): void {
    this._isClimbing = false;
    this._ladder.showProgress(arrows);
    this._field.resetAllItemsPeach();
    this._picker.next(SECONDS.betweenPicks);
  }

  // The end

  /** The pair meets in the middle and flies into the formula. The steps run on even if a number is missing. */
  tweenNumberRateWhenEndBonus(rate: number, values: number[], end: PeachEnd): void {
    this.onStopAutoPlayMiniGame();
    const pair = this._field.numbersOf(rate);
    const { x, y } = this._formula.placeOfRate;
    for (const number of pair) {
      gsap.to(number, { ...CENTRE, duration: SECONDS.flight });
      gsap.to(number, { x, y, scaleX: 0.5, scaleY: 0.5, delay: SECONDS.flight, duration: SECONDS.flight });
    }
    this.after(2 * SECONDS.flight, () => {
      for (const number of pair) number.visible = false;
      this._formula.updateTextRateWhenEndBonus(rate, end.ek);
      this._field.openAllItemsPeach(values);
      this.after(SECONDS.reveal, () => this._playEffectWin(rate, end.wcoin));
    });
  }

  private _playEffectWin(rate: number, coins: number): void {
    game().gameBoard.addBonusWin(coins);
    this._formula.tweenCoinWinWhenEndBonusGame(coins);
    const winClass = rate >= PreLoaderConfig.LimitBigWin ? WinClass.big : WinClass.medium;
    this._popup.showEffectWin(winClass, coins, () => {
      this.countDown(messageText('MessageEndMiniGame'), SECONDS.leave, () => {});
      this.after(SECONDS.leave, () => this.hide());
    });
  }
}
