import { Container, NineSliceSprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { PopupOwner } from '../../core/ports/popups.ts';
import { listText } from '../../core/texts.ts';
import { Coin } from '../../core/utilities/coins.ts';
import { ErrorCode } from '../../net/protocol/ErrorCode.ts';
import type { ReplyOf } from '../../net/protocol/webApi.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { platform } from '../../platform/Platform.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import { pageText } from '../../portal/pageText.ts';
import type { ApiReply } from '../../portal/web/callApi.ts';
import { drawnPlate } from '../../ui/drawnTexture.ts';
import { fitFontSize, toTextStyle } from '../../ui/extensions/text.ts';
import { sliceBorders } from '../../ui/sliceBorders.ts';
import { coinPile } from '../../ui/widgets/coinPile.ts';
import { LabelButton } from '../../ui/widgets/LabelButton.ts';
import { LongList } from '../../ui/widgets/LongList.ts';
import { StylePopupBase } from '../../ui/widgets/StylePopupBase.ts';
import type { DailyBonus } from './DailyBonus.ts';
import { lobbyText } from '../lobbyText.ts';

const CARD = { width: 168, height: 160, gap: 14 };
const PITCH = CARD.width + CARD.gap;
const ROW = { length: 4, height: CARD.height + CARD.gap };
const TOP = 122;
/** Down to the button. Of a third row one sees the upper edge. */
const ROOM = 370;

type DayState = 'taken' | 'today' | 'later' | 'last';
const plate = (fill: string, edge: string): (() => Texture) =>
  drawnPlate(CARD.width, CARD.height, { fill, edge, radius: 14, line: 3, isRaised: true });
const PLATES: Record<DayState, () => Texture> = {
  taken: plate('#1a0850', '#4a3a80'),
  today: plate('#d8641a', '#ffe27a'),
  later: plate('#4a26b0', '#8a6ae0'),
  last: plate('#a3186a', '#ffe27a'),
};

/** The gifts of the week, of which today's can be taken. */
export class PopupDailyBonus extends StylePopupBase {
  private _days?: LongList;
  private readonly _btnReceive = new LabelButton(
    texture('AtlasPopupStyleOmbrel', 'btnGreenRadius'),
    listText('Receive').toUpperCase(),
    { fontFamily: 'Arial', fontWeight: 'bold', fontSize: 30, fill: 0xffffff },
  );

  constructor(owner: PopupOwner) {
    super(867, 608, lobbyText('key_daily_bonus').toUpperCase(), undefined, owner);
    this.name = 'popupDailyBonus';
  }

  override initContent(): void {
    this.addBackgroundBorder();
    this._btnReceive.name = 'btnReceive';
    this._btnReceive.updatePosText({ x: 0, y: -3 });
    this._btnReceive.position.set(this._w / 2, this._h - 75);
    this._btnReceive.pointerTap(() => this._receive());
    this.addChild(this._btnReceive);
  }

  override show(bonus: DailyBonus): void {
    super.show();
    this._days?.destroy({ children: true });
    const { ListBonus: list } = bonus;
    const cards = list.map((gift, index) => {
      const column = index % ROW.length;
      // The last gift is the greatest, and fills its row.
      const places = gift === list.at(-1) ? ROW.length - column : 1;
      const card = createDay(gift, stateOf(gift.Day, bonus), places * PITCH - CARD.gap);
      card.x = (this._w + CARD.gap) / 2 + (column - ROW.length / 2) * PITCH;
      card.y = Math.floor(index / ROW.length) * ROW.height;
      return card;
    });
    const height = Math.ceil(list.length / ROW.length) * ROW.height - CARD.gap;
    this._days = new LongList(new Container({ label: 'days', children: cards }), this._w, height, ROOM);
    this._days.y = TOP;
    this.addChildAt(this._days, this.getChildIndex(this._btnReceive));
    const today = cards[list.findIndex(({ Day }) => Day === bonus.Day)];
    if (today) this._days.scrollTo(0, -today.y);
    this._btnReceive.visible = !bonus.IsReceived;
  }

  private _receive(): void {
    const { popUpController, screenController } = AppInfo.preLoader;
    // A second tap would only be told that there is nothing left.
    this._btnReceive.visible = false;
    platform.showSpinner();
    let isAnswered = false;
    const onReply = ({ Code, Data, Message }: ApiReply<ReplyOf<'BonusDailyDay'>>): void => {
      isAnswered = true;
      this.hide();
      if (Code === ErrorCode.WEBHelper.SUCCESS && Data) {
        popUpController.showPopupObtained({ Award: [{ Type: 0, Value: Data.Coin }] });
      } else {
        popUpController.showPopupNotify(Message);
      }
      // Also after a refusal: a gift that was taken already must not be offered again.
      screenController.lobbyScreen.refreshUserInfo();
    };
    ClientWebHelper.BonusDailyDay(onReply, () => {
      platform.hideSpinner();
      if (isAnswered || !this.visible) return;
      // Nobody knows whether the gift was taken, so the lobby asks.
      this.hide();
      popUpController.showPopupNotify(pageText('NotifiMess3'));
      screenController.lobbyScreen.refreshUserInfo();
    });
  }
}

function stateOf(day: number, { Day, IsReceived, ListBonus }: DailyBonus): DayState {
  if (day < Day || (day === Day && IsReceived)) return 'taken';
  if (day === Day) return 'today';
  return day === ListBonus.at(-1)?.Day ? 'last' : 'later';
}

function createDay({ Day, Coin: amount }: DailyBonus['ListBonus'][number], state: DayState, width: number): Container {
  const { height } = CARD;
  const line = (text: string, y: number, fontSize: number, color: number): Text => {
    const style = toTextStyle({ fontFamily: 'Arial', fontWeight: 'bold', fontSize, fill: color });
    const node = new Text({ text, style, anchor: 0.5, x: width / 2, y });
    fitFontSize(node, width - 16);
    return node;
  };
  const coins = coinPile(Day, width - 32, 80);
  coins.position.set(width / 2, 80);
  const card = new Container({ label: `day_${Day}`, alpha: state === 'taken' ? 0.5 : 1 });
  card.addChild(
    new NineSliceSprite({ texture: PLATES[state](), ...sliceBorders(16), width, height }),
    line(`${lobbyText('key_day')} ${Day}`, 26, 22, 0xffffff),
    coins,
    line(Coin(amount), height - 24, 26, 0xfff2a0),
  );
  return card;
}
