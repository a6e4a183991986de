import { AppInfo } from '../../../core/AppInfo.ts';
import { messageText } from '../../../core/texts.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import { SpriteButton } from '../../../ui/widgets/SpriteButton.ts';
import type { BanCa } from '../room/BanCa.ts';

/** The room's menu at the right edge. Its origin is that edge. */
export class CompoHeader extends CompoBase {
  constructor(private readonly _room: BanCa) {
    super();
  }

  override init(): void {
    if (!this._isDisposed) return;
    this._isDisposed = false;
    const back = this.addChild(new SpriteButton(texture('AtlasButton', 'BtnBackToLobbyUp'), 'btnBackToLobby'));
    back.anchor.set(0.5);
    back.position.set(-36, AppInfo.appRealHeight / 2);
    back.mouseclick = () => this.onConfirmBackToLobby();
  }

  onConfirmBackToLobby(): void {
    AppInfo.preLoader.soundController.playButtonClick();
    this._room.popupController.showPopupNotifyWithBtnAgreeAndDisagree(messageText('BackToLobbyMessage'), () =>
      this.onAgreeBackToLobby(),
    );
  }

  /** The room stays until the server has let the player go. */
  onAgreeBackToLobby(): void {
    this._room.popupController.hidePopupNotify();
    this._room.displayController.onAgreeBackToLobby();
  }

  override dispose(): void {
    if (this.destroyed) return;
    super.dispose();
    this.destroy({ children: true });
  }
}
