import type { Container } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { CompoExplosive } from '../framework/jackpots/CompoExplosive.ts';
import { WinToast } from '../framework/notices/WinToast.ts';
import { SlotComponentsBase } from '../framework/SlotComponentsBase.ts';
import { atlas } from './atlases.ts';
import { MonoCompoListBetCoin, MonoCompoListBetRow } from './lists/betLists.ts';
import { CompoButton } from './bar/CompoButton.ts';
import { MonoCompoBonusHand } from './bonus/MonoCompoBonusHand.ts';
import { MonoCompoBonusHandSpin } from './bonus/MonoCompoBonusHandSpin.ts';
import { MonoCompoBonusInfo } from './bonus/MonoCompoBonusInfo.ts';
import { MonoCompoBonusSpin } from './bonus/MonoCompoBonusSpin.ts';
import { MonoCompoCurtains } from './bonus/MonoCompoCurtains.ts';
import { MonoCompoFreeSpin } from './freespins/MonoCompoFreeSpin.ts';
import { MonoFreeSpinExtraReel } from './freespins/MonoFreeSpinExtraReel.ts';
import { game } from './game.ts';
import { CompoChat } from './chat/CompoChat.ts';
import { CompoCoinJackpotItems } from './jackpots/CompoCoinJackpotItems.ts';
import { CompoNotifyList } from './notices/CompoNotifyList.ts';
import { CompoTopButton } from './hud/CompoTopButton.ts';
import { lettering } from './looks.ts';
import { CompoGroupScrollLine } from './reels/CompoGroupScrollLine.ts';

/** The top edge of the two side panels. */
const PANELS_Y = 85;

export class MonoComponentController extends SlotComponentsBase {
  declare compoGroupScrollLine: CompoGroupScrollLine;
  declare compoButton: CompoButton;
  declare compoFreeSpin: MonoCompoFreeSpin;
  compoMoneyBar!: MonoCompoBonusInfo;
  compoTopButton!: CompoTopButton;
  compoListBetRow?: MonoCompoListBetRow;
  compoListBetCoin?: MonoCompoListBetCoin;
  compoFreeSpinExtra!: MonoFreeSpinExtraReel;
  compoBonusHand!: MonoCompoBonusHand;
  compoBonusHandSpin!: MonoCompoBonusHandSpin;
  compoBonusSpin!: MonoCompoBonusSpin;
  compoCurtains!: MonoCompoCurtains;

  protected create(): void {
    const { layerComponent: layer, layerWaitingRoom } = game();
    this.compoTopButton = this.add('CompoTopButton', new CompoTopButton(), layer);
    this.compoCoinJackpot = this.add('CompoCoinJackpot', new CompoCoinJackpotItems(), layer);
    this.compoMoneyBar = this.add('CompoBonusInfo', new MonoCompoBonusInfo(), layer, 152, 664);
    this.compoGroupScrollLine = this.add('CompoGroupScrollLine', new CompoGroupScrollLine(), layer, 310, 200);
    this.compoButton = this.add('CompoButton', new CompoButton(), layer);
    this._createBetLists();
    this.compoFreeSpin = this.add('CompoFreeSpin', new MonoCompoFreeSpin(), layer);
    this._createSidePanels(layer);
    this.compoFreeSpinExtra = this.add('CompoFreeSpinExtra', new MonoFreeSpinExtraReel(), layer);
    this.compoBonusHand = this.add('CompoBonusHand', new MonoCompoBonusHand(), layer);
    this.compoBonusHandSpin = this.add('CompoBonusHandSpin', new MonoCompoBonusHandSpin(), layer);
    this.compoBonusSpin = this.add('CompoBonusSpin', new MonoCompoBonusSpin(), layerWaitingRoom);
    this.compoCurtains = this.add('CompoCurtains', new MonoCompoCurtains(), layerWaitingRoom);
    this._createExplosion();
  }

  private _createBetLists(): void {
    const bar = this.compoButton;
    if (PreLoaderConfig.IsShowListBetCoin) {
      this.compoSelectedBetCoin = this.compoListBetCoin = this.add('CompoListBetCoin', new MonoCompoListBetCoin(), bar);
      bar.setChildIndex(this.compoListBetCoin, 0);
    }
    if (PreLoaderConfig.CompoListBetRow.isShow) {
      this.compoListNumRowBet = this.compoListBetRow = this.add('CompoListBetRow', new MonoCompoListBetRow(), bar);
      bar.setChildIndex(this.compoListBetRow, 0);
    }
  }

  private _createSidePanels(layer: Container): void {
    this.addChat(() => new CompoChat(), layer, 0, PANELS_Y);
    if (!PreLoaderConfig.CompoNotify?.visible) return;
    const x = AppInfo.appRealWidth - texture(atlas.background, 'BackGroundNotify').width;
    this.compoNotify = this.add('CompoNotify', new CompoNotifyList(), layer, x, PANELS_Y);
    this.toastWinNotify = this.add('toastWinNotify', new WinToast(), layer, x, PANELS_Y);
  }

  private _createExplosion(): void {
    const explosion = this.add('CompoExplosive', new CompoExplosive(), game().layerEffect);
    explosion.setPositionTextCoin(100, 28, lettering('RozivovoSlotNumberJackpot', 36));
    this.compoExplosive = explosion;
  }
}
