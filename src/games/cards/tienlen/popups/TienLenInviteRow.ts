import { stringText } from '../../../../core/texts.ts';
import type { TienLenLobbyUser } from '../../../../net/protocol/tienlen/messages.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { POPUP_STYLE } from '../atlases.ts';
import { root } from '../game.ts';
import { textWithName } from '../texts.ts';
import { at, bold, LEFT_MIDDLE, spriteButton, tahoma } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { TienLenUserBadge } from './TienLenUserBadge.ts';

/** A player of the lobby with the button that invites them. */
export class TienLenInviteRow extends TienLenCompo {
  private readonly _badge = new TienLenUserBadge();
  private readonly _nameWidth: number;
  private _player?: TienLenLobbyUser;

  constructor(width: number, height: number) {
    super();
    this.addChild(Graphics.RoundedRect(0, 0, width, height, 10, 0x1d0a45, 0.7, 1, 0x7a4ac8));
    const badge = this.addChild(at(80, height / 2, this._badge));
    badge.hideLevel();
    badge.isFixTextName = false;
    badge.enlargeTexts(25);
    badge.txtName.position.set(50, -20);
    badge.txtName.anchor.copyFrom(LEFT_MIDDLE);
    badge.iconCoin.texture = texture(POPUP_STYLE, 'HDIconCoin');
    at(10, 2, badge.iconCoin).scale.set(0.7);
    badge.txtCoin.x = badge.iconCoin.x + badge.iconCoin.width / 2 + 5;

    const text = stringText('txtLabelBtnRuChoi');
    const look = { atlas: POPUP_STYLE, frame: 'btnGreenRadius', text, style: tahoma(bold(30)), lightsUp: false };
    const button = this.addChild(spriteButton('btnInvite', look, () => this._invite()));
    button.scale.set(0.8);
    button.position.set(width - button.width - 5, (height - button.height) / 2);
    this._nameWidth = button.x - badge.x - badge.txtName.x - 10;
  }

  updateInfo(player: TienLenLobbyUser): void {
    this._player = player;
    this.label = `lobbyUser${player.userId}`;
    const badge = this._badge;
    badge.Avatar = player.avatar;
    badge.NickName = player.displayName;
    fitWidth(badge.txtName, this._nameWidth);
    badge.Coin = player.coins;
    badge.UserId = player.userId;
    badge.updatePositionCoin(55, 15);
  }

  private _invite(): void {
    if (!this._player) return;
    root().requestController.invite(this._player.userId);
    root().popupController.showPopupNotify(textWithName('InviteMessage', this._player.displayName));
  }
}
