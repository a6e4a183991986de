import type { Container } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../core/texts.ts';
import { textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { EffectFireWork } from '../parts/effects/EffectFireWork.ts';
import { PlateDisplayBase } from '../parts/plates/PlateDisplayBase.ts';
import type { ResultStep } from '../framework/ResultSteps.ts';
import { WinClass } from '../framework/SlotBoardBase.ts';
import { atlas } from './atlases.ts';
import { timing } from './board/replayTiming.ts';
import type { CandyComponentController } from './CandyComponentController.ts';
import type { CandyGameBoard } from './CandyGameBoard.ts';
import { CandyEffectBackground } from './effects/CandyEffectBackground.ts';
import { CandyEffectConfetti } from './effects/CandyEffectConfetti.ts';
import { CandyEffectLightning } from './effects/CandyEffectLightning.ts';
import { EffectWin } from './effects/EffectWin.ts';
import { game } from './game.ts';

/** Seconds that the next spin waits beyond `DelayStartAutoSpin`. */
const extraWait = { afterWin: 1, beforeFreeTurn: 2 };
/** Seconds from the cue that tells of a new run to its popup. */
const ANNOUNCE_AFTER = 2;

/** Leads Candy from one result to the next, and owns the effects that lie over or behind the board. */
export class CandyDisplayController extends PlateDisplayBase<CandyGameBoard, CandyComponentController> {
  declare effectWin: EffectWin;
  effectFireWork!: EffectFireWork;
  effectConfetti!: CandyEffectConfetti;
  effectLightning!: CandyEffectLightning;
  effectBackground!: CandyEffectBackground;
  /** The colour bomb in the middle of the stage; made at first use. */
  itemBigRainbow?: MovieClip;

  private _playsEventMusic = false;

  override initInGame(): void {
    this.effectWin = this.addEffect('EffectWin', new EffectWin());
    this.effectFireWork = this.addEffect('EffectFireWork', new EffectFireWork());
    this.effectConfetti = this.addEffect('EffectConfetti', new CandyEffectConfetti());
    this.effectLightning = this.addEffect('EffectLightning', new CandyEffectLightning());
    this.effectBackground = this.addEffect('EffectBackground', new CandyEffectBackground(), game().layerBackground);
  }

  // Requests

  protected override sendSpin(): void {
    if (this.board.isBonusGame) game().requestController.sendTurningBonusGame();
    else super.sendSpin();
  }

  /** A step button asks before it raises the stake, also when it wraps from the lowest level to the highest. */
  protected override questionBefore(index: number, isStep: boolean): string | undefined {
    const { currentIndexMoneyBet, betList } = this.board;
    const raises = index < 0 || (index > currentIndexMoneyBet && index < betList.length);
    return isStep && raises ? messageText('WarningUpBet') : undefined;
  }

  // The steps of a result

  /** The explosion follows the replay. */
  protected override get winSteps(): [ResultStep, ResultStep] {
    const [jackpot, wins] = super.winSteps;
    return [wins, jackpot];
  }

  protected override get stepsAfterWins(): ResultStep[] {
    const { board } = this;
    const winsMoreSpins = (): boolean =>
      board.freeSpinCollect > 0 && board.totalFreeSpin > 0 && !board.isStartFreeSpin && !board.isBonusGame;
    return [
      // The bar counts a jackpot only now, or it would give the explosion away.
      { name: 'instant', isDue: () => board.jackpotWin > 0, show: () => this.tweenCoinWin(board.coinWin) },
      { name: 'instant', isDue: () => board.isBonusGame, show: () => this._showBonusTurns() },
      { name: 'instant', isDue: () => board.isEndBonus, show: () => this.showResultBonus() },
      { name: 'startFreeSpins', isDue: winsMoreSpins, show: () => this.startFreeSpin() },
      ...super.stepsAfterWins,
    ];
  }

  protected override onReelsStopped(): void {
    super.onReelsStopped();
    if (this.board.isHeld) this.changeNumBtnSpin(this.board.miniGamePoint);
  }

  /** Schedules what goes with a replay of this many seconds: the count-up, the win popup and the end of its step. */
  followReplay(seconds: number): void {
    const { board } = this;
    if (seconds > 0 && !board.isWinJackpot) this.tweenCoinWin(board.coinWin);
    const isHandedOn = board.isWinJackpot || board.isBonusGame || board.isEndBonus || board.freeSpinCollect > 0;
    if (board.typeWin !== WinClass.normal && !isHandedOn && !board.isInFreeSpins) this.scheduleWinPopup(seconds);
    const end = isHandedOn ? seconds : Math.max(0, seconds - timing.endCheckLead);
    this.schedule(end, () => this.goOn('wins', this._secondsToNextSpin));
  }

  private get _secondsToNextSpin(): number {
    const { isNextSpinFree, coinWin } = this.board;
    const { DelayStartAutoSpin: delay } = PreLoaderConfig;
    if (isNextSpinFree) return delay + extraWait.beforeFreeTurn;
    return coinWin > 0 ? delay + extraWait.afterWin : delay;
  }

  /** A small win is counted for as long as its replay lasts. */
  override getTimeTweenCoin(): number {
    const isSmall = this.board.typeWin === WinClass.normal;
    return isSmall ? this.parts.compoGroupScrollLine.totalTimePlayEffect : super.getTimeTweenCoin();
  }

  showResultWinItem(multiplier: number, seconds: number): void {
    this.parts.compoButton.showResultWinItem(multiplier, seconds);
  }

  // Free spins and the bonus mode

  protected override startFreeSpin(): void {
    game().soundController.cue('playSoundFree');
    this.schedule(this.board.isFreeSpin ? 0 : ANNOUNCE_AFTER, () => this.effectStartFree());
  }

  effectStartFree(): void {
    const { board } = this;
    if (board.totalFreeSpin === 0) return this.goOn('startFreeSpins');
    this.parts.compoFreeSpin.showStartFreeSpin(board.isStartFreeSpin ? board.totalFreeSpin : board.freeSpinCollect);
    board.freeSpinCollect = 0;
  }

  override updateBackgroundStartFreeSpin(): void {
    this._playMusic(true);
  }

  override updateBackgroundEndFreeSpin(): void {
    this._playMusic(false);
  }

  private _showBonusTurns(): void {
    this._playMusic(true);
    this.changeNumBtnSpin(this.board.miniGamePoint);
  }

  /** The popup holds the steps that are still due until it has closed. */
  showResultBonus(): void {
    this.leaveBonusMode();
    this.effectWin.showEffectWin();
  }

  leaveBonusMode(): void {
    const { board } = this;
    board.isEndBonus = false;
    this._playMusic(board.isFreeSpin);
    this.changeNumBtnSpin(board.isFreeSpin ? board.totalFreeSpin : 0);
  }

  private _playMusic(isEvent: boolean): void {
    if (isEvent !== this._playsEventMusic)
      game().soundController.cue(isEvent ? 'playSoundSpecialEvent' : 'playSoundBackground');
    this._playsEventMusic = isEvent;
  }

  // The board

  override playTurningFakeHideStartFree(): void {
    this.parts.compoGroupScrollLine.playTurningFakeHideStartFree();
  }

  hideAllItemScrollLine(): void {
    for (const line of this.parts.compoGroupScrollLine.listLineScroll) {
      line.visible = false;
      line.resetPositionAllItem();
    }
  }

  showAllItemScrollLine(): void {
    for (const line of this.parts.compoGroupScrollLine.listLineScroll) line.visible = true;
  }

  // Effects

  playEffectItemBombCenter(): void {
    const bomb = (this.itemBigRainbow ??= this._addBigRainbow());
    bomb.visible = true;
    bomb.gotoAndPlay(0);
    game().soundController.cue('playSoundColorBomb');
  }

  /** Confetti and fireworks on top of a popup's own children. */
  celebrate(isBig: boolean, popup: Container): void {
    this.playEffectConfetti(isBig, popup, popup.children.length);
    this.playFireWork(isBig, popup, popup.children.length);
  }

  playEffectConfetti(isBig: boolean, container = game().layerEffect, index = 0): void {
    moveInto(container, this.effectConfetti, index).playEffect(isBig);
  }

  playFireWork(isBig: boolean, container = game().layerEffect, index = 0): void {
    moveInto(container, this.effectFireWork, index).playFireWork(isBig);
  }

  private _addBigRainbow(): MovieClip {
    const middle = { x: AppInfo.appRealWidth / 2, y: AppInfo.appRealHeight / 2, anchor: 0.5 };
    const look = { ...middle, animationSpeed: 0.3, loop: false, eventMode: 'none' } as const;
    const bomb = game().layerComponent.addChild(new MovieClip(textures(atlas.candyEffect, 'colorBomb'), look));
    bomb.onComplete = () => (bomb.visible = false);
    return bomb;
  }
}

/** The effect may be in that container already, which then has one child less to count. */
function moveInto<E extends Container>(container: Container, effect: E, index: number): E {
  effect.removeFromParent();
  return container.addChildAt(effect, Math.min(index, container.children.length));
}
