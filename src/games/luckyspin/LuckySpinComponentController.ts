import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { ErrorCode } from '../../net/protocol/ErrorCode.ts';
import type { SpinHistory } from '../../net/protocol/luckySpin.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import type { ServiceReply } from '../../portal/WebServiceController.ts';
import { TextureButton } from '../../ui/widgets/TextureButton.ts';
import type { ScenePart } from '../shared/GameMovieBase.ts';
import { addCompo } from '../shared/sceneParts.ts';
import { LuckySpinBuyTurnPanel } from './hud/LuckySpinBuyTurnPanel.ts';
import { LuckySpinHeader } from './hud/LuckySpinHeader.ts';
import { LuckySpinTurnCounter } from './hud/LuckySpinTurnCounter.ts';
import { Md5LinkPanel } from './hud/Md5LinkPanel.ts';
import { NodeUserInfo } from './hud/NodeUserInfo.ts';
import { itemTexture } from './LuckySpinCompo.ts';
import type { LuckySpinGameMovie } from './LuckySpinGameMovie.ts';
import { CompoVongQuay } from './wheel/CompoVongQuay.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Only the number 0 hides the wheel's buy panel. */
    IsDisplayCompoBuyTurn?: number | boolean;
    IsShowDepositInfo?: boolean;
    IsShowBtnHistory?: boolean;
    IsShowBtnRank?: boolean;
    /** An event of the portal that the wheel's deposit button opens instead of its table. */
    eventDetail?: { web?: { isShow: boolean; idEventDetail: number } };
  }
}

const BUTTONS = { left: 20, right: 1190, y: 10, gap: 10 };

/** Builds the screen. Its components end with the scene's layers. */
export class LuckySpinComponentController implements ScenePart {
  compoTurnHaving!: LuckySpinTurnCounter;
  compoMD5?: Md5LinkPanel;
  compoUserInfo!: NodeUserInfo;
  compoVongQuay!: CompoVongQuay;
  compoBuyTurn!: LuckySpinBuyTurnPanel;
  compoGuide!: LuckySpinHeader;

  constructor(private readonly _scene: LuckySpinGameMovie) {}

  initInGame(): void {
    const scene = this._scene;
    const layer = scene.layerComponent;
    this.compoTurnHaving = addCompo(layer, new LuckySpinTurnCounter(), { x: 910, y: 100 });
    if (PreLoaderConfig.EnableMD5) {
      this.compoMD5 = addCompo(layer, new Md5LinkPanel(), { x: 50, y: 130 });
      this.compoMD5.visible = Boolean(PreLoaderConfig.isEnableBetting);
    }
    this.compoUserInfo = addCompo(layer, new NodeUserInfo());
    this.compoVongQuay = addCompo(layer, new CompoVongQuay(scene));
    this.compoBuyTurn = addCompo(layer, new LuckySpinBuyTurnPanel(scene), { x: 960, y: 200 });
    this.compoBuyTurn.visible = PreLoaderConfig.IsDisplayCompoBuyTurn !== 0;
    this.compoGuide = addCompo(scene.layerBackground, new LuckySpinHeader(), { x: 5, y: 5 });
    this._addButtons();
  }

  disposeInGame(): void {}

  onClickDeposit(): void {
    const event = PreLoaderConfig.eventDetail?.web;
    if (event?.isShow) ClientWebHelper.ShowPopupEventDetail(event.idEventDetail);
    else this._scene.popupController.showPopupDepositInfo();
  }

  onSuccessGetList({ Result, Data, Message }: ServiceReply<SpinHistory | null>): void {
    if (Result !== ErrorCode.WSError.SUCCESS) return;
    if (Data) this._scene.popupController.showPopupHistorySpin(Data);
    else this._scene.popupController.showPopupNotify(Message);
  }

  /** The buttons on the right close up when one is switched off. */
  private _addButtons(): void {
    const { service, popupController } = this._scene;
    const { IsShowDepositInfo, IsShowBtnHistory, IsShowBtnRank, ButtonBack } = PreLoaderConfig;
    const unlessSpinning = (show: () => void) => (): void => {
      if (!this.compoVongQuay.isSpinning) show();
    };
    const showHistory = unlessSpinning(() => service.showHistory((reply) => this.onSuccessGetList(reply)));
    const showRank = unlessSpinning(() => popupController.showPopupTopLuckySpin());
    const fromRight = [
      IsShowDepositInfo &&
        this._addButton('btnShowDepositInfo', 'BtnShowDepositInfo', 'BtnShowDepositInfoHover', () =>
          this.onClickDeposit(),
        ),
      IsShowBtnHistory && this._addButton('btnShowHistory', 'BtnHistoryNormal', 'BtnHistoryHover', showHistory),
      IsShowBtnRank && this._addButton('btnShowRank', 'BtnRankNormal', 'BtnRankHover', showRank),
    ];
    let x = BUTTONS.right;
    for (const button of fromRight) {
      if (!button) continue;
      button.x = x;
      x -= button.width + BUTTONS.gap;
    }
    if (ButtonBack?.visible)
      this._addButton('btnLeaveGame', 'BtnHomeUp', 'BtnHomeHover', () => AppInfo.onRequestBackToLobby());
  }

  private _addButton(name: string, up: string, hover: string, onTap: () => void): TextureButton {
    const button = new TextureButton(itemTexture(up), itemTexture(hover), itemTexture(up), name);
    button.position.set(BUTTONS.left, BUTTONS.y);
    button.mouseclick = onTap;
    return this._scene.layerComponent.addChild(button);
  }
}
