import { gsap } from 'gsap';
import { Container, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { PopupOwner } from '../../core/ports/popups.ts';
import { messageText } from '../../core/texts.ts';
import { Coin } from '../../core/utilities/coins.ts';
import { textStart } from '../../core/utilities/textStart.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { UIScrolling } from '../../ui/kit/UIScrolling.ts';
import { UIStackContainer } from '../../ui/kit/UIStackContainer.ts';
import type { Button } from '../../ui/themed/Button.ts';
import type { PlayerItem } from './AvatarItem.ts';
import { AvatarPicture } from './AvatarPicture.ts';
import { globalListenerController } from './globalListenerController.ts';
import { readLobbyUsers } from './readLobbyUsers.ts';
import { tableButton } from './tableButton.ts';
import { addScrollBar } from './addScrollBar.ts';
import { GamePopupBase } from '../../ui/widgets/GamePopupBase.ts';

const WIDTH = 670;
const ROW = 90;
const LIST_HEIGHT = 440;
const BAR = { width: 16, thumb: 40 };
const ROWS_A_FRAME = 12;
const NAME_LENGTH = 12;
const NAME = { x: 60, y: 20 };

const name = toTextStyle({ fontFamily: 'Arial', fontSize: '14pt', fontWeight: 'bold', fill: 0xffffff });
const coins = toTextStyle({ fontFamily: 'Arial', fontSize: '14pt', fontWeight: 'bold', fill: '#f6ff00' });

/** The users in the game's waiting room, each with a button that invites to the player's table. */
export class PopupFriends extends GamePopupBase {
  static readonly LOBBY_TAB = 1;
  static readonly FRIEND_TAB = 2;
  static readonly GUILD_TAB = 3;
  static readonly BLACKLIST_TAB = 4;

  /** The waiting room's users as the server sent them. */
  ListUsersInLobby = '';
  /** The seat that invitations offer. */
  Position = 0;

  private _list?: UIScrolling;
  private _tab = 0;

  constructor(owner: PopupOwner) {
    super(WIDTH, 502, messageText('txtHeaderWaitingRoom'), undefined, owner);
    this.name = 'popupFriends';
  }

  /** The id of the tab. Only the waiting room has a list, so a change leaves the popup empty. */
  get IsActive(): number {
    return this._tab;
  }
  set IsActive(tab: number) {
    this._tab = tab;
    this.RemoveAll();
  }

  /** Replaces the rows by those of `ListUsersInLobby`. */
  LoadAllUsersInLobbyRoom(): void {
    this.RemoveAll();
    const users = readLobbyUsers(this.ListUsersInLobby);
    if (users.length === 0) return;
    this._list = this.addChild(new UIScrolling({ width: WIDTH, height: LIST_HEIGHT, radius: 7 }));
    this._list.y = 52;
    const rows = new UIStackContainer();
    // Known sizes spare measuring every row.
    rows.widthCustom = WIDTH;
    rows.heightCustom = ROW;
    this._addRows(rows, users, 0);
    this._list.addChildToInner(rows);
    const track = Graphics.RoundedRect(0, 0, BAR.width, LIST_HEIGHT, BAR.width / 2, 0, 0.35);
    const thumb = Graphics.RoundedRect(0, 0, BAR.width, BAR.thumb, BAR.width / 2, 0xc9a8ff);
    addScrollBar(this._list, track, thumb, WIDTH - BAR.width - 2);
  }

  /** A full waiting room would stall the frame, so a few rows are added in each frame. */
  private _addRows(rows: UIStackContainer, users: PlayerItem[], start: number): void {
    const end = start + ROWS_A_FRAME;
    if (rows.destroyed || start >= users.length) return;
    rows.addChild(...users.slice(start, end).map((user, index) => this._makeRow(user, start + index)));
    gsap.delayedCall(0, () => this._addRows(rows, users, end));
  }

  RemoveAll(): void {
    this._list?.destroy();
    this._list = undefined;
  }

  InviteClick(userId: number, nickName: string): void {
    globalListenerController.onShowBETDialog({ UserId: userId, NickNames: nickName, Position: this.Position });
  }

  private _makeRow(user: PlayerItem, index: number): Container {
    const { UserId: userId, NickName: nickName = '', Coin: coin = 0, AvatarFullPath: avatar } = user;
    const row = new Container({ label: `UserLobby_${userId}` });
    row.addChild(Graphics.Rectangle(0, 0, WIDTH, ROW, 0x662d91, index % 2 ? 0 : 1));
    const picture = row.addChild(new AvatarPicture(46));
    picture.position.set(NAME.x / 2, ROW / 2);
    picture.show(avatar);
    picture.interactButtonMode = true;
    picture.mouseclick = () => globalListenerController.onSelectUserFromBoxFriend(user);
    const shortName = nickName.length > NAME_LENGTH ? `${textStart(nickName, NAME_LENGTH)}..` : nickName;
    const amount = `${messageText('currency')} ${Coin(coin)}`.trim();
    row.addChild(new Text({ text: shortName, style: name, ...NAME }));
    row.addChild(new Text({ text: amount, style: coins, x: NAME.x, y: NAME.y + 30 }));
    if (userId !== AppInfo.myInfo.userID) row.addChild(this._makeInviteButton(userId, nickName));
    return row;
  }

  private _makeInviteButton(userId: number, nickName: string): Button {
    const caption = messageText('txtLabelBtnRuChoi');
    const invite = tableButton('btnInvite', ['BTN_NotifyOvern'], caption, { fontFamily: 'Tahoma', fontSize: 24 });
    invite.position.set(NAME.x + 440, NAME.y);
    invite.mouseclick = () => this.InviteClick(userId, nickName);
    return invite;
  }
}
