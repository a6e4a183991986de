import { Container } from 'pixi.js';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { messageText } from '../../../../core/texts.ts';
import type { ListedUser } from '../../../../net/protocol/betting.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { coinText, sortByCoin } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { isMe } from '../../framework/room.ts';
import { RoomPopup } from '../../framework/popups/RoomPopup.ts';
import { RowList } from '../../framework/popups/RowList.ts';
import { POPUP_ATLAS } from '../game.ts';

const ROW = { width: 472, height: 40, gap: 3 };
const [NAME_X, DIVIDER_X, COIN_X] = [25, 231, 350];
const TONES = [0x4a1a12, 0x37110c];
const [BAND, DIVIDER] = [0x7a2a14, 0x1c0704];

class RoomUsersPopupRow extends Container {
  constructor(index: number, isLast: boolean, { userId, nickName, coin }: ListedUser) {
    super();
    const back = this.addChild(Graphics.Rectangle(0, 0, ROW.width, ROW.height, TONES[index % 2]));
    // The divider bridges the gap to the next row.
    back.rect(DIVIDER_X, 0, 2, ROW.height + (isLast ? 0 : 5)).paint(DIVIDER);
    const name = makeText(nickName, { fontSize: 22 }, NAME_X, ROW.height / 2, Anchor.LEFT);
    fitWidth(name, DIVIDER_X - NAME_X - 5);
    this.addChild(name, makeText(coinText(coin), { fontSize: 22 }, COIN_X, ROW.height / 2, Anchor.CENTRE));
    this.interactButtonMode = !isMe(userId);
  }
}

/** The users of the room with their coins, richest first. */
export class RoomUsersPopup extends RoomPopup {
  private _list!: RowList;

  constructor(owner: PopupOwner) {
    const size = { width: 492, height: 520, top: 70 };
    super({ atlas: POPUP_ATLAS, background: 'bgUserOnline', ...size, title: messageText('titleUserOnline') }, owner);
  }

  override initContent(): void {
    this.label = 'popupListUser';
    const band = this.addChild(new Container({ x: 11, y: 77 }));
    band.addChild(
      Graphics.Rectangle(0, 0, ROW.width, ROW.height, BAND).rect(230, 0, 3, ROW.height).paint(DIVIDER),
      makeText('Nick', { fontSize: 28 }, 120, ROW.height / 2, Anchor.CENTRE),
      makeText(messageText('txtCurrency'), { fontSize: 28 }, COIN_X, ROW.height / 2, Anchor.CENTRE),
    );
    this._list = this.addChild(new RowList({ atlas: POPUP_ATLAS, width: ROW.width, height: 390 }));
    this._list.position.set(10, 116);
  }

  override show(users: ListedUser[] = []): void {
    super.show();
    const rows = sortByCoin(users).map((user, index) => ({
      height: ROW.height + ROW.gap,
      make: () => new RoomUsersPopupRow(index, index === users.length - 1, user),
    }));
    this._list.setRows(rows);
    if (this._list.overflows) this._list.scrollBar.visible = true;
  }
}
