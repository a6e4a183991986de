import { Container } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { BehaviorUser, callBehaviorUser } from '../../core/usageReport.ts';
import { ownTexture } from '../../net/resources/ownPictures.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import { LabelButton } from '../../ui/widgets/LabelButton.ts';
import { captionStyle } from '../textStyles.ts';
import { lobbyText } from '../lobbyText.ts';

/** The middle of the header: where coins are exchanged, if the portal allows it here. */
export class LobbyHeaderCenter extends Container {
  private _exchange?: LabelButton;

  addBtnExchange(): void {
    if (this._exchange) return;
    const button = new LabelButton(ownTexture('AtlasLobby', 'HDExchange'), lobbyText('key_exchange').toUpperCase(), {
      ...captionStyle(24, 0x6e2a00),
    });
    button.name = 'btnExchange';
    button.resizeTextName(button.texture.width - 40);
    button.updatePosText({ x: 0, y: -3 });
    button.pointerTap(() => onExchange());
    this._exchange = this.addChild(button);
  }

  removeExchange(): void {
    this._exchange?.destroy({ children: true });
    this._exchange = undefined;
  }
}

function onExchange(): void {
  AppInfo.preLoader.soundController.playButtonClick();
  AppInfo.callFunctionCheckLogin(() => {
    callBehaviorUser(BehaviorUser.lobbyMain, BehaviorUser.exchange);
    ClientWebHelper.showPopupCashOutV3();
  });
}
