/*
 * Lists up to 20 players of the current room in a scrolling table under a fixed header. The
 * constructor builds only the frame, the header and the empty list. Each call of show reads the
 * room afresh, sorts the players and puts one row per player into the scroller. Rows are made on
 * first need and kept in an array for the next opening, so this class, and not the scroller, owns
 * them.
 */
import { Container, Graphics } from 'pixi.js';
import { stringText } from '../../../../core/texts.ts';
import { PopupPanel } from '../../../../popups/panels/PopupPanel.ts';
import { fitFontSize, toGradient } from '../../../../ui/extensions/text.ts';
import { UIScrolling } from '../../../../ui/kit/UIScrolling.ts';
import { game } from '../game.ts';
import { GOLDEN, makeSprite, makeText, WHITE } from '../parts.ts';
import { richestFirst } from '../seats/SeatUsersPanel.ts';
import { BaccaratAvatarItem, ROW_HEIGHT } from './BaccaratAvatarItem.ts';
import { drawnWindow, windowSprite } from './drawnWindow.ts';

const frame = drawnWindow(890, 590);
const ATLAS = 'AtlasBaccaratUserOnline';
const LIST = { x: 10, y: 105, width: 870, height: 470, inset: 5 };
const MOST_ROWS = 20;
/**
 * Horizontal positions inside the header, not the window. Three dividers make four columns, one
 * for each title.
 */
const DIVIDERS = [100, 500, 600];
const TITLES = ['key_title_no', 'key_title_name', 'key_title_level', 'key_title_coin'];
const TITLE_STYLE = {
  ...GOLDEN,
  fontSize: 25,
  fillGradientStops: [0.23, 0.55, 0.65, 0.79],
  stroke: { width: 0.5, fill: toGradient([0xffffff, 0xfff160], [0.5, 0.5]) },
};

/** The other players at the table. A tap on a row shows that player's details. */
export class BaccaratUsersOnlinePopup extends PopupPanel {
  /** It keeps a drag of more than ten pixels from ending as a tap on a row. */
  private readonly _scrollUserOnline = new UIScrolling({ width: LIST.width, height: LIST.height, softness: 1 });
  private readonly _listItem: BaccaratAvatarItem[] = [];

  constructor() {
    super(stringText('key_title_user_online'), 890, 590);
    // Over the plain box, under the title.
    this.addChildAt(windowSprite(frame()), 2);
    this._scrollUserOnline.position.set(LIST.x, LIST.y);
    const area = new Graphics().rect(LIST.x, LIST.y, LIST.width, LIST.height).fill(0x111015);
    this.addChild(this._makeHeader(), area, this._scrollUserOnline);
  }

  override show(): void {
    super.show();
    // Without a room the list is empty, and the popup opens with its header alone.
    const users = richestFirst(game().room?.getAllUserInRoom(true).slice(0, MOST_ROWS) ?? []);
    // This only detaches the rows, which stay in _listItem. If fewer players are present than last
    // time, the spare rows simply stay out of the scroller.
    this._scrollUserOnline.innerContainer.removeChildren();
    users.forEach((user, i) => {
      // A row is reused at the same index, so the striping chosen when it was made still fits.
      const row = (this._listItem[i] ??= new BaccaratAvatarItem(LIST.width - 2 * LIST.inset, i % 2 === 0));
      row.position.set(LIST.inset, ROW_HEIGHT * (i + 0.5));
      row.updateUser(user, i);
      this._scrollUserOnline.addChildToInner(row);
    });
    // Brings a list that was scrolled during an earlier opening back to its top.
    this._scrollUserOnline.focusPosition({ x: 0, y: 0 });
  }

  override dispose(): void {
    // Rows that are detached at this moment have no parent to destroy them, so all of them are
    // destroyed here.
    for (const row of this._listItem) row.destroy({ children: true });
    super.dispose();
  }

  private _makeHeader(): Container {
    const left = makeSprite(ATLAS, 'BGTitleLeft');
    const children: Container[] = [left, makeSprite(ATLAS, 'BGTitleRight', { x: left.width })];
    // Places the seam between the two halves of the header on the middle of the window.
    const header = new Container({ x: this.popupWidth / 2 - left.width, y: 50, children });
    // The size is read before the titles are added, since they could enlarge the bounds.
    const { width, height } = header;
    const edges = [0, ...DIVIDERS, width];
    TITLES.forEach((key, i) => {
      // The second title, for example, lies between 100 and 500: its middle is 300 and it may be
      // 392 wide.
      const [from, to] = [edges[i]!, edges[i + 1]!];
      fitFontSize(
        header.addChild(makeText(stringText(key), TITLE_STYLE, { x: (from + to) / 2, y: height / 2 })),
        to - from - 8,
      );
    });
    const lines = header.addChild(new Graphics());
    for (const x of DIVIDERS) {
      lines.rect(x, 2, 1, height - 4).fill(0);
      lines.rect(x + 1, 2, 1, height - 4).fill({ color: WHITE, alpha: 0.25 });
    }
    return header;
  }
}
