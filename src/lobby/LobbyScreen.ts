import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { AppInfo } from '../core/AppInfo.ts';
import type { LobbyScreenPort } from '../core/ports/lobby.ts';
import { texture } from '../net/resources/Atlases.ts';
import type { PlayerRecord } from '../portal/features/UserInfoClientWebHelper.ts';
import { LobbyCenter } from './center/LobbyCenter.ts';
import { DailyBonusButton } from './dailyBonus/DailyBonusButton.ts';
import { Sparkles } from './effects/Sparkles.ts';
import type { SparklePlace } from './effects/Sparkles.ts';
import { FishEntry } from './fish/FishEntry.ts';
import type { RoomLock } from './fish/FishRoomList.ts';
import { LobbyFooter } from './footer/LobbyFooter.ts';
import { LobbyHeader } from './header/LobbyHeader.ts';
import { LobbyBroadcastBar } from './LobbyBroadcastBar.ts';
import { LobbyScreenBase } from './LobbyScreenBase.ts';

const BROADCAST_Y = 105;
/** On the left edge, where no game stands, under the tournament's button and the arrow. */
const DAILY_BONUS = { x: 38, y: 425 };
const SLIDE_SECONDS = 0.45;

/** In the night sky and on the water. */
const LIGHTS: SparklePlace[] = [
  [90, 150, 40],
  [310, 110, 54],
  [1010, 130, 46],
  [1200, 210, 36],
  [40, 560, 40],
  [640, 330, 60],
  [1245, 540, 44],
];

/** Where a signed-in player comes back to between the games. */
export class LobbyScreen extends LobbyScreenBase implements LobbyScreenPort {
  private _center?: LobbyCenter;
  private _header?: LobbyHeader;
  private _footer?: LobbyFooter;
  private _broadCast?: LobbyBroadcastBar;
  private _dailyBonus?: DailyBonusButton;
  private readonly _lights = new Sparkles(LIGHTS);

  override init(): void {
    if (!this._isDisposed) return;
    this._isDisposed = false;
    this.name = 'Lobby';
    this._center = new LobbyCenter();
    this._footer = new LobbyFooter();
    this._header = new LobbyHeader(this._center);
    this._broadCast = new LobbyBroadcastBar();
    this._broadCast.position.set((AppInfo.appRealWidth - this._broadCast.width) / 2, BROADCAST_Y);
    this._dailyBonus = new DailyBonusButton((bonus) => void this.getDailyBonus(bonus));
    this._dailyBonus.position.copyFrom(DAILY_BONUS);
    this.addChild(createBackground(), this._lights, this._center, this._footer, this._dailyBonus);
    this.addChild(this._broadCast, this._header);
    this.on('visibleChanged', (isSeen) => {
      if (!isSeen) this._rest();
    });
  }

  /** On every return: the end of a game has stopped all motion. */
  reTweenLobby(): void {
    this._footer?.reTweenBanner();
    this._broadCast?.reshowBroadCast();
    this._center?.enter();
    this._lights.play();
    this._slideIn();
  }

  getContentUI(): LobbyCenter | undefined {
    return this._center;
  }
  getHeaderUI(): LobbyHeader | undefined {
    return this._header;
  }

  override updateUserInfo(record: PlayerRecord): void {
    super.updateUserInfo(record);
    this._header?.updateDataLogin(record);
  }
  updateUserCoin(coin: number): void {
    this._header?.updateCoin(coin);
  }
  updateUserAvatar(address: string): void {
    this._header?.updateUserAvatar(address);
  }
  updateInfoVip(level: number): void {
    this._header?.updateInfoVip(level);
  }
  updateRemainMessageCount(count: number): void {
    this._header?.updateNotifyMail(count);
  }
  showBroadCast({ message, repeat }: { message: string; repeat: number }): void {
    this._broadCast?.showMessage(message, repeat);
  }

  lockRoom(locks: RoomLock[]): void {
    this._center?.lockRoom(locks);
  }
  connectToSeverTournament(): void {
    FishEntry.enterTournament();
  }

  // The portal tells every lobby of these; this one shows nothing of them.
  lockChat(): void {}
  onCompleteUpdateProfile(): void {}

  protected override updateDataLogin(record: PlayerRecord): void {
    this._header?.updateDataLogin(record);
    this._dailyBonus?.refresh();
  }
  protected override clearLogout(): void {
    this._header?.clearLogout();
    if (this._dailyBonus) this._dailyBonus.visible = false;
  }
  protected override addExchange(): void {
    this._header?.addBtnExchange();
  }
  protected override removeExchange(): void {
    this._header?.removeExchange();
  }

  private _slideIn(): void {
    const { _header: header, _footer: footer } = this;
    if (!header || !footer) return;
    const rest = AppInfo.appRealHeight - footer.barHeight;
    gsap.fromTo(header, { y: -110 }, { y: 0, duration: SLIDE_SECONDS, ease: 'power3.out' });
    gsap.fromTo(footer, { y: AppInfo.appRealHeight }, { y: rest, duration: SLIDE_SECONDS, ease: 'power3.out' });
  }

  /** What nobody sees need not move. */
  private _rest(): void {
    this._center?.rest();
    this._lights.stop();
  }
}

/** One picture in four quarters. */
function createBackground(): Container {
  const quarter = (frame: string): Sprite => new Sprite(texture('AtlasLobby', frame));
  const [topLeft, topRight, bottomLeft, bottomRight] = [
    quarter('bgTopLeft'),
    quarter('bgTopRight'),
    quarter('bgBotLeft'),
    quarter('bgBotRight'),
  ];
  topRight.x = bottomRight.x = topLeft.width;
  bottomLeft.y = bottomRight.y = topLeft.height;
  return new Container({ label: 'background', children: [topLeft, topRight, bottomLeft, bottomRight] });
}
