import { Rectangle } from 'pixi.js';
import type { Container } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { messageText } from '../../core/texts.ts';
import { StringUtils } from '../../core/utilities/StringUtils.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { Button } from '../../ui/themed/Button.ts';

const NAME = 'delete_mc';

/** Administrators and moderators may remove players, and nobody removes them. */
export const mayKick = (userType: number | undefined): boolean =>
  userType === GlobalConstants.ADMIN_USERTYPE || userType === GlobalConstants.MOD_USERTYPE;

export interface Kickable {
  UserId: number;
  NickName: string;
  UserType: number;
}

/** Shows the button that removes a player from the table to those who may use it; made when it is first needed. */
export function updateKickButton(layer: Container, x: number, y: number, viewerType: number, player: Kickable): void {
  if (!mayKick(viewerType)) return;
  let kick = layer.getChildByLabel(NAME);
  if (!kick) {
    kick = layer.addChild(Button.FromTexture(texture('AtlasCompoPubAvatar', 'Delete_mc')));
    kick.name = NAME;
    kick.position.set(x, y);
    kick.hitArea = new Rectangle(0, 0, 100, 100);
  }
  kick.mouseclick = (event) => {
    event.stopPropagation();
    confirmKick(player);
  };
  kick.visible = !mayKick(player.UserType);
}

function confirmKick({ UserId, NickName }: Kickable): void {
  const { popUpController, requestController } = AppInfo.preLoader;
  const text = StringUtils.formatString(messageText('KickUserMessage'), NickName);
  const close = (): void => popUpController.hidePopupNotify();
  popUpController.showPopupNotifyWithBtnConfirm(
    text,
    () => {
      close();
      // Removes the user for whom the button was shown, even if the seat has changed hands.
      requestController?.adminKickUser(UserId);
    },
    close,
  );
}
