import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { ActionButton } from '../framework/hud/ActionButton.ts';
import { CompoGroupShare } from '../parts/hud/CompoGroupShare.ts';
import { CompoExplosive } from '../framework/jackpots/CompoExplosive.ts';
import { SlotComponentsBase } from '../framework/SlotComponentsBase.ts';
import { atlas } from './atlases.ts';
import { V88BarLabels } from './bar/V88BarLabels.ts';
import { V88BigWinPlate } from './bar/V88BigWinPlate.ts';
import { V88ButtonBar } from './bar/V88ButtonBar.ts';
import { V88ItemBetPanel } from './bar/V88ItemBetPanel.ts';
import { CompoBonusGame } from './bonus/CompoBonusGame.ts';
import { CompoBonusInfo } from './bonus/CompoBonusInfo.ts';
import { CompoDoorClose } from './bonus/CompoDoorClose.ts';
import { V88BonusBowl } from './bonus/V88BonusBowl.ts';
import { game } from './game.ts';
import { CompoCoinJackpot } from './jackpots/CompoCoinJackpot.ts';
import { V88FreeSpinPopup } from './freespins/V88FreeSpinPopup.ts';
import { V88WaitingRoom } from './hud/V88WaitingRoom.ts';
import { V88WinInfoPanel } from './hud/V88WinInfoPanel.ts';
import { CompoGroupScrollLine } from './reels/CompoGroupScrollLine.ts';
import { V88CoinFlyPool } from './reels/V88CoinFlyPool.ts';

export class V88ComponentController extends SlotComponentsBase {
  declare compoGroupScrollLine: CompoGroupScrollLine;
  declare compoButton: V88ButtonBar;
  declare compoFreeSpin: V88FreeSpinPopup;
  compoBet!: V88ItemBetPanel;
  compoText!: V88BarLabels;
  compoResultTop!: V88WinInfoPanel;
  btnLeaveGame?: ActionButton;
  compoGroupShare?: CompoGroupShare;
  compoBowl!: V88BonusBowl;
  declare compoBonusGame: CompoBonusGame;
  compoDoorClose!: CompoDoorClose;
  coinFlyPool!: V88CoinFlyPool;
  bgBigWin!: V88BigWinPlate;

  protected create(): void {
    this._createControls();
    this._createEffects();
    this.compoWaitingRoom = this.add('compoWaitingRoom', new V88WaitingRoom(), game().layerWaitingRoom);
  }

  private _createControls(): void {
    const layer = game().layerComponent;
    this.compoBet = this.add('compoBet', new V88ItemBetPanel(), layer);
    this.compoText = this.add('compoText', new V88BarLabels(), layer);
    this.compoGroupScrollLine = this.add('compoGroupScrollLine', new CompoGroupScrollLine(), layer, 268, 166);
    this.compoCoinJackpot = this.add('compoCoinJackpot', new CompoCoinJackpot(), layer);
    this.compoButton = this.add('compoButton', new V88ButtonBar(), layer);
    this.compoResultTop = this.add('compoResultTop', new V88WinInfoPanel(), layer, 370);
    if (PreLoaderConfig.ButtonBack?.visible) {
      const pictures = { atlas: atlas.button, up: 'BtnHomeUp', hover: 'BtnHomeHover', down: 'BtnHomeDown' };
      this.btnLeaveGame = layer.addChild(new ActionButton(pictures, 'btnHome', () => AppInfo.onRequestBackToLobby()));
      this.btnLeaveGame.position.set(1210, 0);
    }
    this.compoBonusInfo = this.add('compoBonusInfo', new CompoBonusInfo(), layer, 680, 95);
    if (PreLoaderConfig.ListBtnShareVisible?.isShow) {
      this.compoGroupShare = this.add('compoGroupShare', new CompoGroupShare(atlas.button), layer, 1130, 5);
      this.compoGroupShare.updateOverLay();
    }
    this.compoBowl = this.add('compoBowl', new V88BonusBowl(), layer);
    this.compoBonusGame = this.add('compoBonusGame', new CompoBonusGame(), layer);
  }

  private _createEffects(): void {
    const layer = game().layerEffect;
    this.coinFlyPool = this.add('coinFlyPool', new V88CoinFlyPool(), layer);
    this.compoFreeSpin = this.add('compoFreeSpin', new V88FreeSpinPopup(), layer);
    this.bgBigWin = this.add('bgBigWin', new V88BigWinPlate(), layer, 640, 360);
    this.compoDoorClose = this.add('compoDoorClose', new CompoDoorClose(), layer);
    const explosion = new CompoExplosive(texture(atlas.jackpot, 'JackpotVovarodu88Open'));
    this.compoExplosive = this.add('compoExplosive', explosion, layer);
    explosion.setPositionTextCoin(143, 43);
  }
}
