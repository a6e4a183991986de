import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import type { SlotCompo } from '../framework/SlotCompo.ts';
import { EffectCoinWin } from '../framework/effects/EffectCoinWin.ts';
import { SlotDisplayBase } from '../framework/SlotDisplayBase.ts';
import { atlas } from './atlases.ts';
import { EffectCollectMiniGame } from './bonus/EffectCollectMiniGame.ts';
import { EffectWin } from './EffectWin.ts';
import { game } from './game.ts';
import { ExtraSpins } from './scatters/ExtraSpins.ts';
import { FreeSpinTrigger } from './scatters/FreeSpinTrigger.ts';

export class LuckyDragonDisplayController extends SlotDisplayBase {
  effectCollectMiniGame?: EffectCollectMiniGame;
  freeSpinTrigger!: FreeSpinTrigger;
  extraSpins!: ExtraSpins;

  /** What the last spin has won is being shown and must not be disturbed. It ends with `goOn`. */
  isShowing = false;
  /** From the request for it until the player goes back. */
  isInBonusGame = false;

  override initInGame(): void {
    if (PreLoaderConfig.BonusGame.visible) {
      this.effectCollectMiniGame = this.addEffect('EffectCollectMiniGame', new EffectCollectMiniGame());
    }
    this.freeSpinTrigger = this.addEffect('FreeSpinTrigger', new FreeSpinTrigger());
    this.extraSpins = this.addEffect('ExtraSpins', new ExtraSpins());
    this.effectWin = this.addEffect('EffectWin', new EffectWin());
    // Over the bonus game too.
    this.effectCoinWin = this.addEffect('EffectCoinWin', new EffectCoinWin(), game().layerWaitingRoom);
  }

  private addEffect<E extends SlotCompo>(label: string, effect: E, layer = game().layerEffect): E {
    effect.label = label;
    effect.init();
    return layer.addChild(effect);
  }

  override startSpin(): void {
    if (!this.isShowing) super.startSpin();
  }

  goOn(): void {
    this.isShowing = false;
    this.startSpin();
  }

  override onRefused(): void {
    if (this.isShowing) this.parts.compoButton.btnSpin.isSent = false;
    else super.onRefused();
  }

  override playTurning(): void {
    super.playTurning();
    const { isFreeSpin, totalFreeSpin, locationItemScatter } = this.board;
    // What this spin adds is told when the scatters have been seen.
    if (isFreeSpin) this.changeNumBtnSpin(Math.max(0, totalFreeSpin - locationItemScatter.length));
  }

  override updateBackgroundStartFreeSpin(): void {
    const { soundController, componentController } = game();
    soundController.silence('music');
    soundController.cue('freeMusic');
    game().updateBackground(texture(atlas.background, 'LuckyDragonsBackgroundFree'));
    componentController.compoGroupScrollLine.setBGScrollInFree();
  }

  override updateBackgroundEndFreeSpin(): void {
    const { soundController, componentController } = game();
    soundController.silence('freeMusic');
    soundController.cue('music');
    game().updateBackground();
    componentController.compoGroupScrollLine.setBGScrollNormal();
  }

  /** Asks for the bonus game as soon as nothing of the spin that has won it is in the way. */
  startBonusGame(): void {
    if (!this.board.isBounsGame || this.isInBonusGame) return;
    if (this.effectWin?.visible || this.effectCollectMiniGame?.isFlying) return;
    this.isInBonusGame = true;
    this.isShowing = true;
    this.enableAllButton(false);
    this.btnSpinEnable(false);
    this.stopAutoSpin();
    game().requestController.sendStartMiniGame();
  }

  /** Back to the reels, whose last result goes on where the bonus game had come between. */
  endBonusGame(): void {
    const { compoGroupScrollLine: reels } = game().componentController;
    this.isInBonusGame = false;
    this.isShowing = this.board.isStartFreeSpin;
    reels.resumeTimeLineWinStep();
    reels.checkStartSpin(PreLoaderConfig.DurationWinNormal);
    if (this.board.isStartFreeSpin) reels.playAnimationSpecialEffects();
  }
}
