import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { CompoExplosive } from '../framework/jackpots/CompoExplosive.ts';
import { WinToast } from '../framework/notices/WinToast.ts';
import { LineBComponentsBase } from '../lineb/LineBComponentsBase.ts';
import { atlas } from './atlases.ts';
import { GoldenFangCompoBet } from './bar/GoldenFangCompoBet.ts';
import { GoldenFangCompoButtonBar } from './bar/GoldenFangCompoButtonBar.ts';
import { GroupMatrixLineWin } from './bar/GroupMatrixLineWin.ts';
import { DedOzirFreeSpinChoice } from './freespins/DedOzirFreeSpinChoice.ts';
import { game } from './game.ts';
import { DedOzirCollectMeter } from './gift/DedOzirCollectMeter.ts';
import { DedOzirGiftGame } from './gift/DedOzirGiftGame.ts';
import { GameChatPanel } from './chat/GameChatPanel.ts';
import { CompoCoinJackpot } from './jackpots/CompoCoinJackpot.ts';
import { CompoNotifyList } from './notices/CompoNotifyList.ts';
import { DedOzirShareButtons } from './hud/DedOzirShareButtons.ts';
import { CompoBetLine } from './lines/CompoBetLine.ts';
import { CompoGroupScrollLine } from './reels/CompoGroupScrollLine.ts';
import { numberStyle } from './textStyles.ts';
import { DedOzirWaitingRoom } from './waiting/DedOzirWaitingRoom.ts';

export class DedOzirComponentController extends LineBComponentsBase {
  declare compoGroupScrollLine: CompoGroupScrollLine;
  compoBet!: GoldenFangCompoBet;
  groupMatrixLineWin!: GroupMatrixLineWin;
  compoBetLine!: CompoBetLine;
  compoFreeSpinChoice!: DedOzirFreeSpinChoice;
  compoCollectMiniGame!: DedOzirCollectMeter;
  compoMiniGame!: DedOzirGiftGame;
  compoShare?: DedOzirShareButtons;

  protected create(): void {
    const { layerComponent: layer, layerWaitingRoom } = game();
    this.compoBet = this.add('compoBet', new GoldenFangCompoBet(), layer);
    this.compoGroupScrollLine = this.add('compoGroupScrollLine', new CompoGroupScrollLine(), layer, 334, 200);
    this.compoButton = this.add('compoButton', new GoldenFangCompoButtonBar(), layer);
    this.groupMatrixLineWin = this.add('groupMatrixLineWin', new GroupMatrixLineWin(), layer, 920, 626);
    this.compoCoinJackpot = this.add('compoCoinJackpot', new CompoCoinJackpot(), layer);
    this.compoBetLine = this.add('compoBetLine', new CompoBetLine(), layer);
    this._addSidePanels();
    this.addLeaveButton(atlas.button, 10, 10);
    this._addOverlays();
    this.compoWaitingRoom = this.add('compoWaitingRoom', new DedOzirWaitingRoom(), layerWaitingRoom);
  }

  private _addSidePanels(): void {
    const { layerComponent: layer } = game();
    const { ConfigGameVisibleCompo, CompoNotify, CompoChat: chat } = PreLoaderConfig;
    if (ConfigGameVisibleCompo?.CompoShare)
      this.compoShare = this.add('compoShare', new DedOzirShareButtons(), layer, 130, 10);
    if (CompoNotify?.visible) this.compoNotify = this.add('compoNotify', new CompoNotifyList(), layer, 1065, 100);
    this.compoBonusInfo = this.compoCollectMiniGame = this.add(
      'compoCollectMiniGame',
      new DedOzirCollectMeter(),
      layer,
      800,
      0,
    );
    if (chat?.visible) this.compoChat = this.add('compoChat', new GameChatPanel(), layer, 0, 100);
    this.toastWinNotify = this.add('toastWinNotify', new WinToast(), layer, 1080, 100);
  }

  private _addOverlays(): void {
    const { layerEffect } = game();
    this.compoFreeSpinChoice = this.add('compoFreeSpin', new DedOzirFreeSpinChoice(), layerEffect);
    this.compoMiniGame = this.add('compoMiniGame', new DedOzirGiftGame(), layerEffect);
    const explosive = this.add('compoExplosive', new CompoExplosive(), layerEffect);
    explosive.setPositionTextCoin(180, 28, numberStyle(18));
    this.compoExplosive = explosive;
  }
}
