import { Sprite, Texture } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { BettingComponentsBase } from '../framework/BettingComponentsBase.ts';
import { BetChipSelector } from '../framework/chips/BetChipSelector.ts';
import { Md5KeyPanel } from '../framework/panels/Md5KeyPanel.ts';
import { coinPlate, MyCoinPanel } from '../framework/panels/MyCoinPanel.ts';
import { BetCountdown } from '../framework/round/BetCountdown.ts';
import { BettingFireworks } from '../framework/round/BettingFireworks.ts';
import { CoinTextFly } from '../framework/round/CoinTextFly.ts';
import { StarBurstEffect } from '../framework/round/StarBurstEffect.ts';
import { BankerPanel } from '../framework/seats/BankerPanel.ts';
import { RoomSeatRing } from '../framework/seats/RoomSeatRing.ts';
import { XocDiaChipAnimation } from './chips/XocDiaChipAnimation.ts';
import { game, tablePicture } from './game.ts';
import { coinTextLook, countdownLook, seatRingLook } from './looks.ts';
import { RoundPhaseBanner } from './RoundPhaseBanner.ts';
import type { XocDiaRuleOptions } from './popups/XocDiaRuleOptions.ts';
import { XocDiaBowl } from './XocDiaBowl.ts';
import { XocDiaChat } from './XocDiaChat.ts';
import { ShowResult } from './XocDiaDisplayController.ts';
import { XocDiaMenu } from './XocDiaMenu.ts';

const plate = coinPlate('#2a0d09');

function makeDimSheet(): Sprite {
  const size = { width: AppInfo.appRealWidth, height: AppInfo.appRealHeight };
  return new Sprite({ texture: Texture.WHITE, tint: 0, alpha: 0.5, visible: false, eventMode: 'none', ...size });
}

export class XocDiaComponentController extends BettingComponentsBase {
  containerUser!: RoomSeatRing;
  containerBoardInfo!: Md5KeyPanel;
  containerOwner!: BankerPanel;
  compoMenu!: XocDiaMenu;
  compoOwnerInfo!: MyCoinPanel;
  compoBetCoin!: BetChipSelector;

  effectFireWork!: BettingFireworks;
  /** Dims the table, but not the bowl, the chips or the texts. */
  maskForEffect!: Sprite;
  hieuUngXocDia!: XocDiaBowl;
  compoPhinhAnimation!: XocDiaChipAnimation;
  hieuUngChu!: RoundPhaseBanner;
  compoCountDownTimer!: BetCountdown;
  compoEffectCoinTextFly!: CoinTextFly;
  starEffect!: StarBurstEffect;

  compoLuatXocDia?: XocDiaRuleOptions;

  initInGame(): void {
    this._addPanels();
    this._addEffects();
  }

  override disposeInGame(): void {
    this.compoLuatXocDia?.dispose();
    super.disposeInGame();
  }

  private _addPanels(): void {
    const { layerComponent: layer, gameBoard } = game();
    const myCoinLook = { icon: tablePicture('CoinGoldUserInfo'), plate: plate() };
    this.containerUser = this.add('containerUser', new RoomSeatRing(seatRingLook()), layer);
    this.containerBoardInfo = this.add('containerBoardInfo', new Md5KeyPanel(), layer);
    this.containerOwner = this.add('containerOwner', new BankerPanel(), layer);
    this.compoMenu = this.add('compoMenu', new XocDiaMenu(), layer, 1200, 15);
    this.compoOwnerInfo = this.add('compoOwnerInfo', new MyCoinPanel(myCoinLook), layer, 0, 648);
    this.compoBetCoin = this.add('compoBetCoin', new BetChipSelector(), layer, 515, 640);
    this.compoBetCoin.CallBackFunctionOnClick = (coin) => (gameBoard.totalBetGold = coin);
  }

  private _addEffects(): void {
    const { layerEffect: layer, displayController } = game();
    const liftLid = (): void => displayController.playEffectShowResult(ShowResult.REVEAL);
    this.effectFireWork = this.add('effectFireWork', new BettingFireworks(tablePicture('FireworksElement')), layer);
    this.maskForEffect = this.add('maskForEffect', makeDimSheet(), layer);
    this.hieuUngXocDia = this.add('hieuUngXocDia', new XocDiaBowl(), layer);
    this.compoPhinhAnimation = this.add('compoPhinhAnimation', new XocDiaChipAnimation(), layer);
    this.hieuUngChu = this.add('hieuUngChu', new RoundPhaseBanner(), layer);
    this.hieuUngChu.scale.set(0.7);
    this.compoCountDownTimer = this.add('compoCountDownTimer', new BetCountdown(countdownLook()), layer);
    this.compoEffectCoinTextFly = this.add('compoEffectCoinTextFly', new CoinTextFly(coinTextLook), layer);
    this.starEffect = this.add('starEffect', new StarBurstEffect(tablePicture('StarParticle'), liftLid), layer);
    if (PreLoaderConfig.CompoChat?.visible) this.compoChat = this.add('compoChat', new XocDiaChat(), layer, 0, 30);
  }
}
