import { Container, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { messageText } from '../../../core/texts.ts';
import { Coin, FormatNumber } from '../../../core/utilities/coins.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import type { Room } from '../../../net/rooms/Room.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import { MultiStyleText } from '../../../ui/extensions/MultiStyleText.ts';
import { outline, toTextStyle } from '../../../ui/extensions/text.ts';

const ATLAS = 'AtlasTLKhmerLobbyOmbrel';
const WIDTH = 390;
const HEIGHT = 105;
const GAP = 5;
const SEATS = 4;
/** Higher stakes are written short. */
const LONGEST_STAKE = 9999;

const tahoma = { fontFamily: 'Tahoma', fontSize: 20 };

/** One table of the list: its bet, who sits there, and whether they play. A tap joins it. */
export class BoardBar extends Container {
  room?: Room;
  isRoomFree = false;
  isRoomSolo = false;
  private _totalUser = 0;

  private readonly _title = new MultiStyleText('', {
    default: { ...tahoma, fill: 0xffffff },
    styleBet: { ...tahoma, fill: 0xf5cc51 },
    styleMin: { ...tahoma, fill: 0xffffff },
    styleFree: { ...tahoma, fill: 0x00f22d },
  });
  private readonly _statusGroup = new Container({ y: 30 });
  private readonly _status = new Sprite({ texture: texture(ATLAS, 'iconWaiting'), anchor: 0.5 });
  private readonly _jackpot = new Sprite({ texture: texture(ATLAS, 'btnJackpotBoard'), anchor: 0.5, visible: false });
  private readonly _seats = new Container();

  constructor() {
    super();
    const style = { fontFamily: 'Arial', fontSize: 15, fontWeight: 'bold', fill: 0xffffff } as const;
    const label = new Text({
      text: messageText('key_jackpot', 'Jackpot'),
      style: toTextStyle({ ...style, ...outline(0x6c0b11, 4) }),
      anchor: 0.5,
      y: 10,
    });
    this._title.anchor.set(0, 0.5);
    this._title.position.set(10, 35);
    this._jackpot.addChild(label);
    this._jackpot.x = this._status.width + 30;
    this._statusGroup.addChild(this._status, this._jackpot);
    const user = new Sprite({ texture: texture(ATLAS, 'iconUser'), anchor: 0.5, y: HEIGHT - 24 });
    user.x = 10 + user.width / 2;
    this._seats.position.set(user.x + user.width / 2 + GAP, user.y);
    for (let i = 0; i < SEATS; i++) this._seats.addChild(new Sprite({ anchor: 0.5 }));
    const plate = Graphics.RoundedRect(0, 0, WIDTH, HEIGHT, 20, 0x431158, 1, 1, 0x662b95);
    this.addChild(plate, this._title, this._statusGroup, user, this._seats);
    this.interactButtonMode = true;
    this.mouseclick = () => {
      if (this.room) AppInfo.preLoader.requestController?.joinRoomMiniGame(this.room.id, -1);
    };
  }

  updateTitleRoom(bet: number, minimum: number, isSolo: boolean): void {
    this.isRoomFree = bet === 0;
    this.isRoomSolo = isSolo;
    this._title.text = titleOf(bet, minimum);
    this.updateTotalUser(this._totalUser);
  }

  updateStatus(isPlaying: boolean): void {
    this._status.texture = texture(ATLAS, isPlaying ? 'btnPlaying' : 'iconWaiting');
  }

  updateJackpot(takesPart: boolean): void {
    this._jackpot.visible = takesPart;
    this._statusGroup.x = WIDTH - this._statusGroup.width;
  }

  /** End pieces on both sides, with two middle ones between them at a table for four. */
  updateTotalUser(seated: number): void {
    const { isRoomSolo: isSolo, isRoomFree: isFree } = this;
    this._totalUser = seated;
    this._seats.children.forEach((child, index) => {
      const seat = child as Sprite;
      seat.visible = !isSolo || index < 2;
      if (!seat.visible) return;
      const state = index < seated ? (isFree ? 'Free' : 'User') : 'NoUser';
      const isMiddle = !isSolo && (index === 1 || index === 2);
      seat.texture = texture(ATLAS, `bar${isSolo ? 2 : 4}${state}${isMiddle ? 'Normal' : 'First'}`);
      seat.scale.x = index % 2 ? -1 : 1;
      const { width } = seat.texture;
      seat.x = (width + GAP) * index + width / 2;
    });
  }
}

function titleOf(bet: number, stake: number): string {
  const label = `${messageText('txtBet')}: `;
  if (bet === 0) return `<styleBet> ${label}</styleBet><styleFree>${messageText('txtFreeBoard', 'Free')}</styleFree>`;
  const least = stake > LONGEST_STAKE ? FormatNumber(stake) : Coin(stake);
  return `<styleBet>${label}${Coin(bet)}</styleBet><styleMin> ${messageText('key_mim', 'MIN')}: ${least}</styleMin>`;
}
