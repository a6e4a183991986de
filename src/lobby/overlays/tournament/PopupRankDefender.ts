import { Container, Text } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import type { PopupOwner } from '../../../core/ports/popups.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { ErrorCode } from '../../../net/protocol/ErrorCode.ts';
import type { ReplyOf } from '../../../net/protocol/webApi.ts';
import { callApi } from '../../../portal/web/callApi.ts';
import type { ApiReply } from '../../../portal/web/callApi.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import { fitFontSize, fitWidth, toTextStyle } from '../../../ui/extensions/text.ts';
import { StylePopupBase } from '../../../ui/widgets/StylePopupBase.ts';
import { lobbyText } from '../../lobbyText.ts';

type RankedPlayer = ReplyOf<'GetTopPoket'>[number];

const COUNT = 10;
const ROW = { width: 740, height: 42, step: 45 };
const TITLE_WIDTH = 330;
const MEDALS = [0xffd23a, 0xd8e0ea, 0xe09a5a];

/** The richest players, for one of the tournament's rooms. The portal has no list of the tournament's results. */
export class PopupRankDefender extends StylePopupBase {
  private readonly _rows = new Container({ label: 'rows' });
  private _isVipRoom = false;

  constructor(owner: PopupOwner) {
    super(867, 608, lobbyText('key_richest_players').toUpperCase(), undefined, owner);
    this.name = 'popupRankDefender';
  }

  override initContent(): void {
    this.addBackgroundBorder();
    if (this.txtHeader) fitWidth(this.txtHeader, TITLE_WIDTH);
    this._rows.position.set((this._w - ROW.width) / 2, 118);
    this.addChild(this._rows);
  }

  override show(isVipRoom: boolean): void {
    super.show();
    this._isVipRoom = isVipRoom;
    this._clearRows();
    const onReply = ({ Code, Message, Data }: ApiReply<RankedPlayer[]>): void => {
      // Meanwhile the other room may have been opened.
      if (this.destroyed || this._isVipRoom !== isVipRoom) return;
      if (Code !== ErrorCode.WEBHelper.SUCCESS) return AppInfo.preLoader.popUpController.showPopupNotify(Message);
      this._clearRows();
      Data.slice(0, COUNT).forEach((player, index) => {
        const row = createRow(index + 1, player);
        row.y = index * ROW.step;
        this._rows.addChild(row);
      });
    };
    if (isVipRoom) callApi({ MethodName: 'GetTopPoketVip', Data: { Top: COUNT } }, { onReply });
    else callApi({ MethodName: 'GetTopPoket', Data: { GetTop: COUNT } }, { onReply });
  }

  private _clearRows(): void {
    for (const row of this._rows.removeChildren()) row.destroy({ children: true });
  }
}

function createRow(place: number, { Rank = place, UserID, NickName, Coin: coins }: RankedPlayer): Container {
  const isMe = UserID === AppInfo.myInfo.userID;
  const cell = (text: string, x: number, anchorX: number, width: number, fill: number): Text => {
    const style = toTextStyle({ fontFamily: 'Arial', fontWeight: 'bold', fontSize: 24, fill });
    const node = new Text({ text, style, anchor: { x: anchorX, y: 0.5 }, x, y: ROW.height / 2 });
    fitFontSize(node, width);
    return node;
  };
  const row = new Container({ label: `rank_${Rank}` });
  row.addChild(
    Graphics.RoundedRect(0, 0, ROW.width, ROW.height, 10, isMe ? 0xb8481a : 0x1a0850, isMe ? 0.9 : 0.55),
    cell(String(Rank), 40, 0.5, 60, MEDALS[Rank - 1] ?? 0xffffff),
    cell(NickName, 90, 0, 380, 0xffffff),
    cell(Coin(coins), ROW.width - 20, 1, 220, 0xfff2a0),
  );
  return row;
}
