import { messageText } from '../../../core/texts.ts';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import type { ResultStep } from '../framework/ResultSteps.ts';
import { showToast } from '../framework/showToast.ts';
import type { DragonArt, Lantern } from '../lineb/dragons/DragonArt.ts';
import { FREE_SPIN_PAUSE, LineBDisplayBase } from '../lineb/LineBDisplayBase.ts';
import { atlas } from './atlases.ts';
import type { DedOzirComponentController } from './DedOzirComponentController.ts';
import { DedOzirEffectBackground } from './effects/DedOzirEffectBackground.ts';
import { GoldenFangEffectBigWin } from './effects/GoldenFangEffectBigWin.ts';
import { DedOzirEffectFreeSpin } from './freespins/DedOzirEffectFreeSpin.ts';
import { game } from './game.ts';
import { DedOzirEffectCoinFly } from './gift/DedOzirEffectCoinFly.ts';
import { EffectCollectMiniGame } from './bonus/EffectCollectMiniGame.ts';

const CONFIRMATION_SECONDS = 3;

/** After a spin the win popup comes first, then the gift game, then the choice of free spins. */
export class DedOzirDisplayController extends LineBDisplayBase<DedOzirComponentController> {
  effectFreeSpin!: DedOzirEffectFreeSpin;
  effectBigWin!: GoldenFangEffectBigWin;
  effectCollectMiniGame!: EffectCollectMiniGame;
  effectCoinFly!: DedOzirEffectCoinFly;
  effectBackground!: DedOzirEffectBackground;
  protected readonly dragonArt: DragonArt = {
    banner: texture(atlas.popup, 'BGDragon'),
    bannerFire: textures(atlas.effect, 'fireDragon'),
    blocksTaps: true,
    fire: textures(atlas.effect, 'fire'),
    dragon: textures(atlas.itemSpin, 'item1Run')[0]!,
  };

  /** This game's lantern shows no count, unlike that of Zozava Rizo. */
  protected get lantern(): Lantern {
    return this.effectBackground.rightLantern;
  }

  override initInGame(): void {
    const { layerComponent, layerEffect } = game();
    this.effectFreeSpin = this.addEffect('effectFreeSpin', new DedOzirEffectFreeSpin());
    this.effectBigWin = this.addEffect('effectBigWin', new GoldenFangEffectBigWin());
    this.addDragonBanner();
    this.effectCollectMiniGame = this.addEffect('effectCollectMiniGame', new EffectCollectMiniGame());
    this.effectCoinFly = this.addEffect('effectCoinFly', new DedOzirEffectCoinFly());
    // The heroes' gift is still flying when a win is announced, and must not cover its amount.
    layerEffect.addChild(this.effectBigWin);
    this.effectBackground = this.addEffect('effectBackground', new DedOzirEffectBackground(), layerComponent);
    layerComponent.setChildIndex(this.effectBackground, 0);
  }

  // Spins

  /** A press between free spins replaces the planned one. */
  override get canPressSpin(): boolean {
    return super.canPressSpin || (!this.board.isInScroll && this.board.isNextSpinFree);
  }

  protected override onSpinRequested(isPaid: boolean): void {
    super.onSpinRequested(isPaid);
    game().soundController.silence('playWinDragon', 'playGenericWin1', 'playGenericWin2', 'playGenericWin3');
  }

  override hideLineWin(): void {
    this.parts.compoBetLine.disableAllItemLineBet();
  }

  override updateItemClick(isEnabled: boolean): void {
    const { compoBetLine } = this.parts;
    if (isEnabled) compoBetLine.enableAllMouseClickItemLineBet();
    else compoBetLine.disableAllMouseClickItemLineBet();
  }

  protected override get stepsAfterWins(): ResultStep[] {
    const { board } = this;
    const isDue = (): boolean => board.listResult.length > 0 && !board.isInFreeSpins;
    const show = (): void => this.parts.compoBet.itemBetCoin.updateValueBetEndMatch();
    return [...super.stepsAfterWins, { name: 'instant', isDue, show }];
  }

  override onRefused(): void {
    if (this.isInBonusGame) this.parts.compoMiniGame.closeAtOnce();
    if (this.step === 'startFreeSpins') this.startFreeSpin();
    else super.onRefused();
  }

  // The gift game

  /** Brings the meter up to date, through a flight when it gains points. A full meter waits for that flight. */
  showEffectCollectMiniGame(): void {
    const { bonusPoint, bonusMaxPoint, bonusCoin, isBounsGame } = this.board;
    const { compoCollectMiniGame: meter, compoGroupScrollLine: reels } = this.parts;
    const hasGained = bonusPoint > meter.currentPoint;
    const release = hasGained && isBounsGame ? this.hold() : undefined;
    const update = (): void => {
      meter.updateBonusInfo(bonusPoint, bonusMaxPoint, bonusCoin);
      release?.();
    };
    if (!hasGained) return update();
    reels.playHeroMovies();
    this.effectCollectMiniGame.showEffect(meter.placeOf(meter.txtPoint), update);
  }

  protected override startBonusGame(): void {
    this.parts.compoMiniGame.playEffectMiniGame();
  }

  // Free spins

  protected override startFreeSpin(): void {
    this.parts.compoFreeSpinChoice.prepareCards();
    this.effectFreeSpin.startEffectFreeSpin();
  }

  /** Free spins begin when their notice has closed. A server that confirms the offer gets time to do so. */
  beginFreeSpinsWhenReady(): void {
    if (!this.parts.compoFreeSpinChoice.isStartNoticeOver) return;
    if (game().requestController.isSent) this.schedule(CONFIRMATION_SECONDS, () => this._beginFreeSpins());
    else this._beginFreeSpins();
  }

  /** The server has forgotten the free spins. */
  closeChoice(): void {
    this.effectFreeSpin.stopCountTime();
    this.parts.compoFreeSpinChoice.close();
    game().requestController.stopWaiting();
    this.goOn('startFreeSpins');
  }

  private _beginFreeSpins(): void {
    if (this.step !== 'startFreeSpins' || !this.parts.compoFreeSpinChoice.isStartNoticeOver) return;
    game().requestController.stopWaiting();
    showToast(messageText('NotifyAutoFreeSpin'));
    this.resetCoinWin();
    this.updateBackgroundStartFreeSpin();
    this.changeNumBtnSpin(this.board.totalFreeSpin);
    this.goOn('startFreeSpins', FREE_SPIN_PAUSE);
  }

  protected override endFreeSpin(): void {
    const { coinWin, currentFreeSpin } = this.board;
    this.parts.compoButton.resetItemScrollNormal();
    this.parts.compoFreeSpinChoice.updateCoinWinInFree(coinWin, currentFreeSpin);
    this.effectFreeSpin.endEffectFreeSpin();
    this.updateBackgroundEndFreeSpin();
  }

  override updateBackgroundEndFreeSpin(): void {
    super.updateBackgroundEndFreeSpin();
    game().soundController.cue('playSoundBackground');
  }
}
