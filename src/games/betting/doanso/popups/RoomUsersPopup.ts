import { Container } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { messageText } from '../../../../core/texts.ts';
import { RoomManager } from '../../../../net/rooms/RoomManager.ts';
import type { RoomUser } from '../../../../net/rooms/RoomUser.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { ScrollArea } from '../../../../ui/themed/ScrollArea.ts';
import { coinText } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { SeenRows } from '../../framework/popups/SeenRows.ts';
import { isMe } from '../../framework/room.ts';
import { game } from '../game.ts';
import { block } from '../looks.ts';
import { CLOSE, DoanSoPopupBase } from './DoanSoPopupBase.ts';

const ROW = { height: 55, gap: 3 };
const LIST = { x: 14, y: 141, height: 505 };
const CORNER = 15;
const TITLES = { x: 11, y: 107 };

/** The middle of a column of the popup. */
const columnX = (column: number, popupWidth: number): number => TITLES.x + (popupWidth * (1 + 2 * column)) / 4;

export class RoomUsersPopupRow extends Container {
  constructor(private readonly _index: number) {
    super();
  }

  bindData(user: RoomUser, width: number): void {
    const { id, nickName = '' } = user;
    this.addChild(block(0, 0, width, ROW.height, 0x00801a, this._index % 2 === 0 ? 0 : 0.3));
    [nickName, coinText(game().shownBalanceOf(user))].forEach((words, column) => {
      const x = columnX(column, width + 2 * LIST.x) - LIST.x;
      const text = makeText(words, { fontSize: 26 }, x, ROW.height / 2, Anchor.CENTRE);
      fitWidth(this.addChild(text), 2 * Math.min(x, width - x) - 10);
    });
    this.interactButtonMode = !isMe(id);
  }
}

/** The users of the room with their coins, the poorest first. */
export class RoomUsersPopup extends DoanSoPopupBase {
  private readonly _rows: SeenRows = new SeenRows({ ...LIST, scrolled: () => -this._rows.y });

  override initBackGround(): void {
    const picture = this.addPicture('bgPopUserOnline');
    picture.y = (AppInfo.appRealHeight - picture.height) / 2 - 15;
    this.addClose(picture.width - CLOSE.width / 2, picture.y - CLOSE.height / 2);
  }

  override initHeader(): void {
    fitWidth(this.addTitle(5), this.bgPopup!.width - CLOSE.width);
  }

  override initContent(): void {
    const { width } = this.bgPopup!;
    this.label = 'popupListUser';
    ['TXTName', 'TXTXu'].forEach((key, column) => {
      const x = columnX(column, width);
      this.addChild(makeText(messageText(key), { fontSize: 28 }, x, TITLES.y, Anchor.CENTRE));
    });
    const area = this.addChild(new ScrollArea(this._rows, { scrollX: false, radius: CORNER }));
    Object.assign(area, { ...LIST, width: width - 2 * LIST.x });
  }

  excuteData(): void {
    const users = this.sortListUserByCoin(RoomManager.roomOwner?.getAllUserInRoom(false) ?? []);
    const make = (user: RoomUser, index: number) => (): RoomUsersPopupRow => {
      const row = new RoomUsersPopupRow(index);
      row.bindData(user, this.bgPopup!.width - 2 * LIST.x);
      return row;
    };
    this._rows.y = 0;
    this._rows.setRows(users.map((user, index) => ({ height: ROW.height + ROW.gap, make: make(user, index) })));
  }

  sortListUserByCoin(users: RoomUser[]): RoomUser[] {
    const scene = game();
    return users.sort((a, b) => scene.shownBalanceOf(a) - scene.shownBalanceOf(b));
  }
}
