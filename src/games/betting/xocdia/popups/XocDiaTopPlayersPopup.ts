import { Container } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import type { ListedUser } from '../../../../net/protocol/betting.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { coinText } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { RoomPopup } from '../../framework/popups/RoomPopup.ts';
import { RowList } from '../../framework/popups/RowList.ts';
import { POPUP_ATLAS } from '../game.ts';

const ROW = { width: 240, height: 30, nameWidth: 104 };
const NAME = { longest: 15, cutTo: 12 };
const [WIDTH, HEIGHT] = [492, 520];
/** The rows are made for a desktop's pointer; enlarged, a finger hits them. */
const LIST = { y: 84, scale: 1.55, height: 248 };

/** A name that leads to the player's page, and an amount. */
export class XocDiaTopPlayerRow extends Container {
  private readonly _name = makeText('', { fontSize: 12, fill: 0 }, 5, 10);
  private readonly _gold = makeText('', { fontSize: 12, fill: 0 }, 110, 10);
  private _address = '';

  constructor() {
    super();
    const namePart = Graphics.Rectangle(0, 0, ROW.nameWidth, ROW.height, 0xfff1d6);
    const goldPart = Graphics.Rectangle(ROW.nameWidth + 1, 0, ROW.width - ROW.nameWidth - 1, ROW.height, 0xfff1d6);
    namePart.interactButtonMode = true;
    namePart.mouseclick = () => this._address && AppInfo.openLink(this._address);
    this.addChild(namePart, goldPart, this._name, this._gold);
    this._name.resolution = this._gold.resolution = 2;
  }

  setdata(name: string, userId: number | string, gold: string): void {
    this._name.text = StringUtils.splitTextLong(name, NAME.longest, NAME.cutTo);
    this._gold.text = gold;
    this._address = StringUtils.formatString(PreLoaderConfig.PersonalPage ?? '', encodeURIComponent(userId));
  }
}

/** The top players of the room's event, and when it ends. */
export class XocDiaTopPlayersPopup extends RoomPopup {
  private readonly _endTime = makeText('', { fontSize: 18 }, WIDTH / 2, HEIGHT - 28, Anchor.CENTRE);
  private readonly _list = new RowList({ atlas: POPUP_ATLAS, width: ROW.width + 10, height: LIST.height });

  constructor(owner: PopupOwner) {
    const look = { atlas: POPUP_ATLAS, background: 'bgUserOnline', width: WIDTH, height: HEIGHT, top: 70 };
    super({ ...look, title: messageText('titleTopPlayers') }, owner);
    this.label = 'popupVuaXocDia';
  }

  override initContent(): void {
    Object.assign(this._list, { x: (WIDTH - ROW.width * LIST.scale) / 2, y: LIST.y, scale: LIST.scale });
    this.addChild(this._list, this._endTime);
  }

  ShowWithData(players: readonly ListedUser[], endTime: string): void {
    const makeRow = ({ nickName, userId, coin }: ListedUser): XocDiaTopPlayerRow => {
      const row = new XocDiaTopPlayerRow();
      row.setdata(nickName, userId, coinText(coin));
      return row;
    };
    this._list.setRows(players.map((player) => ({ height: ROW.height + 1, make: () => makeRow(player) })));
    this._list.scrollBar.visible = this._list.overflows;
    this._endTime.text = endTime;
  }
}
