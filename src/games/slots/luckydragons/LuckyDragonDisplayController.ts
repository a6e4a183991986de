import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { EffectCoinWin } from '../parts/effects/EffectCoinWin.ts';
import { SlotDisplayBase } from '../framework/SlotDisplayBase.ts';
import { atlas } from './atlases.ts';
import { EffectCollectMiniGame } from './bonus/EffectCollectMiniGame.ts';
import { EffectWin } from './effects/EffectWin.ts';
import { game } from './game.ts';
import { ExtraSpins } from './freespins/ExtraSpins.ts';
import { FreeSpinTrigger } from './scatters/FreeSpinTrigger.ts';

export class LuckyDragonDisplayController extends SlotDisplayBase {
  effectCollectMiniGame?: EffectCollectMiniGame;
  freeSpinTrigger!: FreeSpinTrigger;
  extraSpins!: ExtraSpins;
  protected override readonly keepsLastWin = true;

  override initInGame(): void {
    if (PreLoaderConfig.BonusGame.visible) {
      this.effectCollectMiniGame = this.addEffect('EffectCollectMiniGame', new EffectCollectMiniGame());
    }
    this.freeSpinTrigger = this.addEffect('FreeSpinTrigger', new FreeSpinTrigger());
    this.extraSpins = this.addEffect('ExtraSpins', new ExtraSpins());
    this.effectWin = this.addEffect('EffectWin', new EffectWin());
    this.effectCoinWin = this.addEffect('EffectCoinWin', new EffectCoinWin());
  }

  override playTurning(): void {
    super.playTurning();
    const { isFreeSpin, totalFreeSpin, locationItemScatter } = this.board;
    // The spins that scatters add are counted only when they have been seen.
    if (isFreeSpin) this.changeNumBtnSpin(Math.max(0, totalFreeSpin - locationItemScatter.length));
  }

  override updateBackgroundStartFreeSpin(): void {
    const { soundController, componentController } = game();
    soundController.cue('playSpecialEventLD');
    game().updateBackground(texture(atlas.background, 'LuckyDragonsBackgroundFree'));
    componentController.compoGroupScrollLine.setBGScrollInFree();
  }

  override updateBackgroundEndFreeSpin(): void {
    const { soundController, componentController } = game();
    soundController.cue('playSoundBackground');
    game().updateBackground();
    componentController.compoGroupScrollLine.setBGScrollNormal();
  }

  // The bonus game

  hideCompoBonusGame(): void {
    game().componentController.compoBonusGame.hide();
    this.resetBonusInfo();
    this.updateCoin(this.board.shownCoin);
  }
}
