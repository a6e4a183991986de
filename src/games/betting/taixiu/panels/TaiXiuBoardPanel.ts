import { GameCompo } from '../../../shared/GameCompo.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { game } from '../game.ts';
import { YELLOW } from '../styles.ts';

/** Keeps the online text, and the hooks of a dealer character, which this room doesn't show. */
export class TaiXiuBoardPanel extends GameCompo {
  /** Hidden, since the seats stand where it would be. */
  readonly txtOnline = makeText('online: 1 người', { fontSize: '12pt' }, 200, 84, Anchor.TOP);

  protected build(): void {
    const text = this.addChild(this.txtOnline);
    Object.assign(text, { label: 'txtOnline', tint: YELLOW, visible: false, interactButtonMode: true });
    text.mouseover = () => (text.tint = 0xffffff);
    text.mouseout = () => (text.tint = YELLOW);
    text.mousedown = () => this.onRefreshListUserInBoard();
  }

  onRefreshListUserInBoard(): void {
    const { popupController: popups, requestController } = game();
    if (popups.popupUsersInBoardTaiXiu?.visible) popups.popupUsersInBoardTaiXiu.hide();
    else requestController.sendGetListUserInBoard();
  }

  playEffectInvite(): void {}
  changeGirlMoiDatCuoc(_characterId: number): void {}
  reset(): void {}
}
