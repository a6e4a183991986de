import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { stringText } from '../../../../core/texts.ts';
import type { TienLenLobbyUser } from '../../../../net/protocol/tienlen/messages.ts';
import { UIScrolling } from '../../../../ui/kit/UIScrolling.ts';
import { UIStackContainer } from '../../../../ui/kit/UIStackContainer.ts';
import { root } from '../game.ts';
import { at } from '../widgets/pieces.ts';
import { Rows } from '../widgets/Pool.ts';
import { TienLenInviteRow } from './TienLenInviteRow.ts';
import { TienLenPopupFrame } from './TienLenPopupFrame.ts';

const MOST_PLAYERS = 10;

/** The players of the lobby who can be invited to the table. */
export class TienLenInviteListPopup extends TienLenPopupFrame {
  listUsers: readonly TienLenLobbyUser[] = [];
  /** A request is waiting for its reply. */
  isPending = false;

  private readonly _scroll = at(80, 115, new UIScrolling({ width: 810, height: 430 }));
  private readonly _stack = this._scroll.addChildToInner(at(5, 5, new UIStackContainer()));
  private readonly _rows = new Rows(this._stack, () => new TienLenInviteRow(700, 90));
  private readonly _notice = this._makeNotice();

  constructor(controller: PopupOwner) {
    super(867, 608, stringText('txtHeaderWaitingRoom'), controller);
    this.label = 'popupInvite';
  }

  override initContent(): void {
    this._stack.space = 5;
    this.addChild(this._scroll, this._notice);
  }

  override show(): void {
    super.show();
    this._rows.clear();
    if (this.isPending) return;
    this.isPending = true;
    this._notice.text = stringText('LoadingUserLobby');
    this._notice.visible = true;
    root().requestController.lobbyUsers();
  }

  /** A list that nobody has asked for here would move the rows under the player's finger. */
  updateUsers(players: readonly TienLenLobbyUser[]): void {
    if (!this.isPending) return;
    this.isPending = false;
    this.listUsers = players.slice(-MOST_PLAYERS);
    this._notice.text = stringText('DontHaveUserLobby');
    this._notice.visible = players.length === 0;
    this._rows.fill(this.listUsers, (row, player) => row.updateInfo(player));
    this._stack.updatePositionChild();
    this._scroll.focusPosition({ x: 0, y: 0 });
  }

  getDataByUserId(userId: number): TienLenLobbyUser | undefined {
    return this.listUsers.find((player) => player.userId === userId);
  }
}
