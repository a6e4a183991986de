import type { Container, Sprite } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { BettingComponentsBase } from '../framework/BettingComponentsBase.ts';
import { BetChipSelector } from '../framework/chips/BetChipSelector.ts';
import { BettingFireworks } from '../framework/round/BettingFireworks.ts';
import { ConsecutiveWinBanner } from '../framework/round/ConsecutiveWinBanner.ts';
import { StarBurstEffect } from '../framework/round/StarBurstEffect.ts';
import { BankerPanel } from '../framework/seats/BankerPanel.ts';
import { DoanSoBetBoard } from './board/DoanSoBetBoard.ts';
import { DoanSoBetInfoRows } from './board/DoanSoBetInfoRows.ts';
import { DoanSoPredictSelector } from './board/DoanSoPredictSelector.ts';
import { DoanSoRebetButton } from './board/DoanSoRebetButton.ts';
import { BOARD } from './board/measures.ts';
import { DoanSoChipAnimation } from './chips/DoanSoChipAnimation.ts';
import { DoanSoBallMachine } from './draw/DoanSoBallMachine.ts';
import { DoanSoResultEffect } from './draw/DoanSoResultEffect.ts';
import { boardPicture, game } from './game.ts';
import { block } from './looks.ts';
import { BetHistoryButton } from './panels/buttons.ts';
import { DoanSoChat } from './panels/DoanSoChat.ts';
import { DoanSoCoinPanel } from './panels/DoanSoCoinPanel.ts';
import { DoanSoMd5Panel } from './panels/DoanSoMd5Panel.ts';
import { DoanSoMenu } from './panels/DoanSoMenu.ts';
import { DoanSoSeatRing } from './panels/DoanSoSeatRing.ts';
import { DoanSoHistoryScroller } from './results/DoanSoHistoryScroller.ts';
import { BetCountdown } from './round/BetCountdown.ts';
import { CoinTextFly } from './round/CoinTextFly.ts';
import { RoundPhaseBanner } from './round/RoundPhaseBanner.ts';

export class DoanSoComponentController extends BettingComponentsBase {
  containerUser!: DoanSoSeatRing;
  containerBoardInfo!: DoanSoMd5Panel;
  containerOwner!: BankerPanel;
  compoOwnerInfo!: DoanSoCoinPanel;
  compoPredict!: DoanSoPredictSelector;
  compoHistory!: DoanSoHistoryScroller;
  compoBetInfo!: DoanSoBetInfoRows;
  compoMenu!: DoanSoMenu;
  containerBoard!: DoanSoBetBoard;
  compoBetCoin!: BetChipSelector;
  btnReBet!: DoanSoRebetButton;
  btnBetHistory!: BetHistoryButton;

  effectFireWork!: BettingFireworks;
  maskForEffect!: Sprite;
  starEffect!: StarBurstEffect;
  compoPhinhAnimation!: DoanSoChipAnimation;
  compoCountDownTimer!: BetCountdown;
  hieuUngChu!: RoundPhaseBanner;
  compoBall!: DoanSoBallMachine;
  compoEffectCoinTextFly!: CoinTextFly;
  readonly hieuUngXocDia = new DoanSoResultEffect();

  initInGame(): void {
    this._addPanels(game().layerComponent);
    this._addEffects(game().layerEffect);
  }

  onClickChooseBet(coin: number): void {
    game().gameBoard.totalBetGold = coin;
  }

  private _addPanels(layer: Container): void {
    this.containerUser = this.add('containerUser', new DoanSoSeatRing(), layer);
    this.containerBoardInfo = this.add('containerBoardInfo', new DoanSoMd5Panel(), layer, 0, 583);
    this.containerOwner = this.add('containerOwner', new BankerPanel(), layer, 462, 84);
    this.compoOwnerInfo = this.add('compoOwnerInfo', new DoanSoCoinPanel(), layer, 0, 648);
    this.compoPredict = this.add('compoPredict', new DoanSoPredictSelector(), layer, 310, 554);
    this.compoHistory = this.add('compoHistory', new DoanSoHistoryScroller(), layer, 2, 123);
    this.compoBetInfo = this.add('compoBetInfo', new DoanSoBetInfoRows(), layer, 1060, 123);
    this.compoMenu = this.add('compoMenu', new DoanSoMenu(), layer, 1200, 15);
    this.containerBoard = this.add('containerBoard', new DoanSoBetBoard(), layer, BOARD.x, BOARD.y);
    this.compoBetCoin = this.add('compoBetCoin', new BetChipSelector(), layer, 420, 650);
    this.compoBetCoin.CallBackFunctionOnClick = (coin) => this.onClickChooseBet(coin);
    this.btnReBet = this.add('btnReBet', new DoanSoRebetButton(), layer, 860, 655);
    this.btnBetHistory = this.add('btnHistoryBet', new BetHistoryButton(), layer, 1120, 10);
  }

  private _addEffects(layer: Container): void {
    const { appRealWidth: width, appRealHeight: height } = AppInfo;
    this.effectFireWork = this.add('effectFireWork', new BettingFireworks(boardPicture('FireworksElement')), layer);
    this.maskForEffect = this.add('maskForEffect', block(0, 0, width, height, 0, 0.5), layer);
    this.maskForEffect.visible = false;
    const stars = new StarBurstEffect(boardPicture('StarParticle'), () =>
      game().displayController.playEffectShowResult(),
    );
    this.starEffect = this.add('starEffect', stars, layer);
    this.compoPhinhAnimation = this.add('compoPhinhAnimation', new DoanSoChipAnimation(), layer);
    const clockY = boardPicture('BGClock').height / 2;
    this.compoCountDownTimer = this.add('compoCountDownTimer', new BetCountdown(), layer, width / 2, clockY);
    this.hieuUngChu = this.add('hieuUngChu', new RoundPhaseBanner(), layer, width / 2 + 1, 93);
    this.hieuUngChu.scale.set(0.95);
    if (PreLoaderConfig.isShowCompoChat) this.compoChat = this.add('compoChat', new DoanSoChat(), layer, 0, 42);
    this.compoBall = this.add('compoBall', new DoanSoBallMachine(), layer);
    this.compoEffectCoinTextFly = this.add('compoEffectCoinTextFly', new CoinTextFly(), layer);
    this.compoConsecutiveWin = this.add('compoConsecutiveWin', new ConsecutiveWinBanner(), layer, 960, 600);
  }
}
