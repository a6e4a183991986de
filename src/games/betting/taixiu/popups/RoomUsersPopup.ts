import { Container, Sprite } from 'pixi.js';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { messageText } from '../../../../core/texts.ts';
import type { ListedUser } from '../../../../net/protocol/betting.ts';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { coinText, sortByCoin } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import type { RowList } from '../../framework/popups/RowList.ts';
import { isMe } from '../../framework/room.ts';
import { popupPicture } from '../game.ts';
import { tahomaBold, YELLOW } from '../styles.ts';
import { TaiXiuPopup } from './TaiXiuPopup.ts';

const [NAME_X, COIN_X] = [100, 400];
const COLUMN_WIDTH = 170;
const LIST = { x: 10, height: 517, barInset: 45 };
const ROW = { x: -8, inset: 18, width: 500, height: 60, gap: 2 };

const plate = drawnPlate(ROW.width, ROW.height, { fill: '#00000050', radius: 10, line: 0 });

/** A user's name and coins under the two headings. */
class RoomUsersPopupRow extends Container {
  constructor() {
    super({ x: ROW.x });
    this.addChild(new Sprite({ texture: plate(), x: ROW.inset }));
  }

  bindData({ userId, nickName, coin }: ListedUser): this {
    const add = (words: string, x: number, fill: number): void =>
      fitWidth(
        this.addChild(makeText(words, { fontSize: 26, fill }, x - ROW.x, ROW.height / 2, Anchor.CENTRE)),
        COLUMN_WIDTH,
      );
    add(nickName, NAME_X, 0xffffff);
    add(coinText(coin), COIN_X, YELLOW);
    this.interactButtonMode = !isMe(userId);
    return this;
  }
}

/** The players of the room, richest first. */
export class RoomUsersPopup extends TaiXiuPopup {
  private _list!: RowList;

  constructor(owner: PopupOwner) {
    const title = { key: 'USER_ONLINE', fontSize: 45, dx: 0, y: 0 };
    super({ name: 'popupUsersInBoardTaiXiu', background: 'bgUserOnline', title, closeX: 503 }, owner);
  }

  override initContent(): void {
    const band = new Sprite({ texture: popupPicture('bgNickXuUserOnline'), x: LIST.x, y: TaiXiuPopup.TITLE_HEIGHT });
    const heading = (key: string, x: number): Container =>
      makeText(messageText(key), tahomaBold(24), band.x + x, band.y + band.height / 2, Anchor.CENTRE);
    this.addChild(band, heading('NICKNAME', NAME_X), heading('currency', COIN_X));
    const look = { width: this.look.width, height: LIST.height };
    this._list = this.addList(look, LIST.x, band.y + band.height + 20, look.width - LIST.barInset);
  }

  paserData(users: ListedUser[]): void {
    const { _list: list } = this;
    const rows = sortByCoin(users).map((user) => ({
      height: ROW.height + ROW.gap,
      make: () => new RoomUsersPopupRow().bindData(user),
    }));
    list.setRows(rows);
    list.scrollBar.visible = list.overflows;
  }

  override hide(): void {
    super.hide();
    this.paserData([]);
  }
}
