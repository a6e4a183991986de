/*
 * Creates the effects of the game and ties its events to sounds, backgrounds and popups.
 * initInGame has to run before the free spin and bonus methods, since they use the effects it
 * stores. Several methods also reach components through the component controller, so those must
 * have been created by then. The general flow of a round stays in SlotDisplayBase, and the
 * overrides add to it or replace single steps.
 */
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { EffectStartFreeSpin } from '../parts/freespins/EffectStartFreeSpin.ts';
import { SlotDisplayBase } from '../framework/SlotDisplayBase.ts';
import { atlas } from './atlases.ts';
import { ThanTaiEffectStartBonusGame } from './bonus/ThanTaiEffectStartBonusGame.ts';
import { EffectCoinWin } from './effects/EffectCoinWin.ts';
import { EffectWin } from './effects/EffectWin.ts';
import { game } from './game.ts';
import { ThanTaiEffectBackground } from './scenery/ThanTaiEffectBackground.ts';

/** Seconds of the fake spin before the effect that opens the bonus game starts. */
const BONUS_EFFECT_DELAY = 0.5;

export class ThanTaiDisplayController extends SlotDisplayBase {
  /**
   * These three have no value until initInGame, and the exclamation mark only quiets the type
   * checker.
   */
  effectStartFreeSpin!: EffectStartFreeSpin;
  effectStartBonusGame!: ThanTaiEffectStartBonusGame;
  effectBackground!: ThanTaiEffectBackground;
  protected override readonly hasSilentFreeSpins = true;

  override initInGame(): void {
    const { layerBackground, layerWaitingRoom, soundController } = game();
    this.effectWin = this.addEffect('EffectWin', new EffectWin());
    this.effectCoinWin = this.addEffect('EffectCoinWin', new EffectCoinWin());
    // The sound is passed as a callback, so the effect decides when it is heard, not this method.
    const doors = new EffectStartFreeSpin(textures(atlas.effect, 'doorEffect'), () =>
      soundController.cue('playCloseDoorThanTai'),
    );
    this.effectStartFreeSpin = this.addEffect('EffectStartFreeSpin', doors);
    const opening = new ThanTaiEffectStartBonusGame();
    // Goes on the waiting room's layer, where the bonus game lies too.
    this.effectStartBonusGame = this.addEffect('EffectStartBonusGame', opening, layerWaitingRoom);
    this.effectStartBonusGame.addCaishen();
    this.effectBackground = this.addEffect('EffectBackground', new ThanTaiEffectBackground(), layerBackground);
  }

  // The bet

  override refuseBet(): void {
    // A refused bet both shows the notice and resets the bet value, while a refused auto spin
    // below only shows a popup.
    game().popupController.showDepositNotice('ResetValue');
    this.resetValueBet();
  }

  protected override refuseAutoSpin(): void {
    game().popupController.showTooFewCoins();
  }

  // Free spins

  /** No coins rain over the result. */
  override showResultFreeSpin(coins: number): void {
    game().componentController.compoFreeSpin.showResultFreeSpin(coins);
  }

  override updateBackgroundStartFreeSpin(): void {
    // Sound, background and scenery change together here, and updateBackgroundEndFreeSpin has to
    // undo all three.
    game().soundController.cue('playSpecialEventThanTai');
    game().updateBackground(texture(atlas.bg, 'ThanTaiSlotBackgroundFree'));
    this.effectBackground.changeBgFree(true);
  }

  override updateBackgroundEndFreeSpin(): void {
    game().soundController.cue('playSoundBackground');
    // Called without a texture, in contrast to the start of the free spins, which passes its own.
    game().updateBackground();
    this.effectBackground.changeBgFree(false);
  }

  // The bonus game

  protected override startBonusGame(): void {
    // The music is cued before the base opens the game.
    game().soundController.cue('playBonusThanTai');
    super.startBonusGame();
  }

  showEffectStartBonusGame(): void {
    // The fake spin starts at once and the opening effect half a second later, so the reels are
    // already turning when it appears.
    game().componentController.compoGroupScrollLine.playTurningFake();
    this.schedule(BONUS_EFFECT_DELAY, () => this.effectStartBonusGame.show());
  }

  override onRefused(): void {
    super.onRefused();
    // On top of the base's handling, a refusal also ends auto play inside the bonus game.
    game().componentController.compoBonusGame.onStopAutoPlayMiniGame();
  }
}
