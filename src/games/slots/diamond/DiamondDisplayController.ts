import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { EffectCollectMiniGame } from '../parts/bonus/EffectCollectMiniGame.ts';
import { EffectCoinWin } from '../parts/effects/EffectCoinWin.ts';
import { PlateDisplayBase } from '../parts/plates/PlateDisplayBase.ts';
import type { DiamondComponentController } from './DiamondComponentController.ts';
import { DiamondEffectBackground } from './DiamondEffectBackground.ts';
import type { DiamondGameBoard } from './DiamondGameBoard.ts';
import { EffectWin } from './effects/EffectWin.ts';
import { game } from './game.ts';

/** A heart bonus starts with this many turns, and a new heart gives them all back. */
const BONUS_TURNS = 3;
/** Where the bonus shows its turns. */
const TURNS_PLACE = { x: 640, y: 590 };

export class DiamondDisplayController extends PlateDisplayBase<DiamondGameBoard, DiamondComponentController> {
  declare effectWin: EffectWin;
  effectCollectMiniGame?: EffectCollectMiniGame;
  effectBackground!: DiamondEffectBackground;

  override initInGame(): void {
    if (PreLoaderConfig.BonusGame.visible) {
      this.effectCollectMiniGame = this.addEffect('EffectCollectMiniGame', new EffectCollectMiniGame(TURNS_PLACE));
    }
    this.effectWin = this.addEffect('EffectWin', new EffectWin());
    this.effectCoinWin = this.addEffect('EffectCoinWin', new EffectCoinWin());
    this.effectBackground = this.addEffect('EffectBackground', new DiamondEffectBackground(), game().layerBackground);
  }

  // Spins

  override get canPressSpin(): boolean {
    return super.canPressSpin || this.parts.compoBonusGame.awaitsRequest;
  }

  /** In the heart bonus the spin button asks for its next turn. */
  override requestSpin(): boolean {
    this.effectBackground.hideRateWild();
    return this.isInBonusGame ? this.parts.compoBonusGame.requestTurn() : super.requestSpin();
  }

  override onRefused(): void {
    if (this.isInBonusGame && this.board.isMiniGame) this.parts.compoBonusGame.awaitNextTurn();
    else super.onRefused();
  }

  protected override onReelsStopped(): void {
    super.onReelsStopped();
    this.effectBackground.changeValueWild(this.board.RateWild);
  }

  override refuseBet(): void {
    this.showCurrencyNotice('ResetValue');
    this.resetValueBet();
  }

  // Free spins

  override updateBackgroundStartFreeSpin(): void {
    game().soundController.cue('playSoundSpecialEventDiamond');
  }

  override updateBackgroundEndFreeSpin(): void {
    game().soundController.cue('playSoundBackground');
  }

  // The heart bonus

  protected override startBonusGame(): void {
    this.parts.compoGroupScrollLine.playTriggerHearts();
    super.startBonusGame();
  }

  showBonusGame(): void {
    const { compoBonusGame } = this.parts;
    compoBonusGame.addRemainSpinBonus(Math.max(BONUS_TURNS, this.board.miniGamePoint));
    compoBonusGame.show();
  }

  showResultBonus(): void {
    const { board } = this;
    this.resumeMusic();
    game().soundController.cue('playEndBonusDiamond');
    board.typeWin = board.winClassOf(board.bonusWin);
    // In a run, `coinWin` stays the total of its spins.
    if (!board.isFreeSpin) board.coinWin = board.bonusWin;
    board.addBonusWin(board.bonusWin);
    this.effectWin.showEffectWin(board.typeWin, board.bonusWin, () => this.endBonusGame());
  }

  /** The bonus has its own. */
  resumeMusic(): void {
    game().soundController.cue(this.board.isFreeSpin ? 'playSoundSpecialEventDiamond' : 'playSoundBackground');
  }

  override endBonusGame(secondsToNextSpin?: number): void {
    const { board } = this;
    board.isEndBonus = false;
    board.miniGamePoint = board.bonusTurn = 0;
    this.parts.compoBonusGame.clearAllItem();
    super.endBonusGame(secondsToNextSpin);
  }

  hideAllItemScrollLine(): void {
    for (const column of this.parts.compoGroupScrollLine.listLineScroll) column.visible = false;
  }

  showAllItemScrollLine(): void {
    for (const column of this.parts.compoGroupScrollLine.listLineScroll) column.visible = true;
  }
}
