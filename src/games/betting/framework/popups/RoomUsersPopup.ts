import { Container } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import type { ListedUser } from '../../../../net/protocol/betting.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import { coinText } from '../amounts.ts';
import { Anchor, makeText } from '../makeText.ts';
import { isMe } from '../room.ts';
import { RoomPopup } from './RoomPopup.ts';
import { RowList } from './RowList.ts';

const ROW = { width: 472, height: 40, gap: 3 };
const [NAME_X, DIVIDER_X, COIN_X] = [25, 231, 350];
const TONES = [0x4a1a12, 0x37110c];
const [BAND, DIVIDER] = [0x7a2a14, 0x1c0704];

export class RoomUsersPopupRow extends Container {
  constructor(index: number, isLast: boolean) {
    super();
    const back = this.addChild(Graphics.Rectangle(0, 0, ROW.width, ROW.height, TONES[index % 2]));
    // The divider bridges the gap to the next row.
    back.rect(DIVIDER_X, 0, 2, ROW.height + (isLast ? 0 : 5)).paint(DIVIDER);
  }

  bindData({ userId, nickName, coin }: ListedUser): void {
    const name = makeText(nickName, { fontSize: 22 }, NAME_X, ROW.height / 2, Anchor.LEFT);
    fitWidth(name, DIVIDER_X - NAME_X - 5);
    this.addChild(name, makeText(coinText(coin), { fontSize: 22 }, COIN_X, ROW.height / 2, Anchor.CENTRE));
    this.interactButtonMode = !isMe(userId);
  }
}

/** The users of the room with their coins. A room with another list overrides `makeList` and `makeRow`. */
export class RoomUsersPopup extends RoomPopup {
  protected list!: RowList;

  override initContent(): void {
    this.label = 'popupListUser';
    this.list = this.addChild(this.makeList());
  }

  /** In the order in which they are to stand. */
  override show(users: readonly ListedUser[] = []): void {
    super.show();
    const rows = users.map((user, index) => ({
      height: ROW.height + ROW.gap,
      make: () => this.makeRow(user, index, index === users.length - 1),
    }));
    this.list.setRows(rows);
    if (this.list.overflows) this.list.scrollBar.visible = true;
  }

  /** Also adds the column titles. */
  protected makeList(): RowList {
    const band = this.addChild(new Container({ x: 11, y: 77 }));
    band.addChild(
      Graphics.Rectangle(0, 0, ROW.width, ROW.height, BAND).rect(230, 0, 3, ROW.height).paint(DIVIDER),
      makeText('Nick', { fontSize: 28 }, 120, ROW.height / 2, Anchor.CENTRE),
      makeText(messageText('txtCurrency'), { fontSize: 28 }, COIN_X, ROW.height / 2, Anchor.CENTRE),
    );
    const list = new RowList({ atlas: this.look.atlas, width: ROW.width, height: 390 });
    list.position.set(10, 116);
    return list;
  }

  protected makeRow(user: ListedUser, index: number, isLast: boolean): Container {
    const row = new RoomUsersPopupRow(index, isLast);
    row.bindData(user);
    return row;
  }
}
