import { Sprite, Text } from 'pixi.js';
import type { Container } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { BettingGameScreenPort } from '../../core/ports/rooms.ts';
import { messageText } from '../../core/texts.ts';
import { Coin } from '../../core/utilities/coins.ts';
import { coinText } from '../../games/betting/framework/amounts.ts';
import { CardManager } from '../../games/cards/framework/CardManager.ts';
import { texture } from '../../net/resources/Atlases.ts';
import type { Room } from '../../net/rooms/Room.ts';
import { RoomManager } from '../../net/rooms/RoomManager.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { fontName } from '../../ui/widgets/fontName.ts';
import { GameHostScreen } from './GameHostScreen.ts';

/** The seat panels of a table, as far as the screen fills them. */
interface SeatPanel extends Container {
  currency?: string;
  MyInfoUserType?: number;
  CategoryUser?: number;
}

/** A table of a dice or board game. It fills the seats and shows which table it is. */
export class BettingGameScreen extends GameHostScreen implements BettingGameScreenPort {
  private _matchInfo?: Text;
  private _betCoin?: Text;
  private _iconCoin?: Sprite;
  private _lock?: Sprite;

  override init(): void {
    if (this._isDisposed) {
      super.init();
      this._addTableInfo();
    }
    this.updateInfoRoomGame();
    this.game?.updateUIGame?.();
  }

  override dispose(): void {
    if (!this._isDisposed) CardManager.destroyCards();
    super.dispose();
  }

  /** The lock of the table; the games that have one show it. */
  get OKhoa(): Sprite {
    this._lock ??= this.addChild(
      new Sprite({ label: 'OKhoa_mc', texture: texture('AtlasButtonFunny', 'lockGame'), x: 6, y: 66, visible: false }),
    );
    const isButton = AppInfo.preLoader.screenController.isBettingGame();
    this._lock.interactButtonMode = isButton;
    this._lock.mouseclick = isButton ? () => this.onLockBoardClick() : undefined;
    return this._lock;
  }

  /** Only the owner locks a table, and never the one where a game begins. */
  onLockBoardClick(): void {
    if (!RoomManager.roomOwner?.isRoomOwner || AppInfo.isRoomDefault) return;
    AppInfo.isLocked = !AppInfo.isLocked;
    AppInfo.preLoader.requestController?.sendLockBoard(AppInfo.isLocked);
  }

  updatePosition(room: Room, rebuild: boolean): void {
    this.game?.updatePosition?.(room.getPlayerList(), rebuild);
    this._fillSeatPanels(room);
  }

  override updateMatchId(id: number): void {
    super.updateMatchId(id);
    this.updateInfoRoomGame();
  }

  /** Number, betting time and bet of the table, where the game shows them. */
  updateInfoRoomGame(): void {
    const room = RoomManager.roomOwner;
    const [match, bet, icon] = [this._matchInfo, this._betCoin, this._iconCoin];
    if (!room?.isGame || !match || !bet || !icon) return;
    if (GlobalConstants.isGameDoanSo) {
      match.text = `${messageText('txtBoard')} (${room.matchId}) - ${room.betTime}s`;
      bet.text = coinText(room.betCoin ?? 0);
      match.position.set(5, 5);
      icon.position.set(5, match.y + match.height);
      bet.position.set(icon.x + icon.width, icon.y);
    } else if (GlobalConstants.isGameTienLenKhmer) {
      match.text = `#${room.matchId}`;
      bet.text = `${messageText('ListGameName.TIENLENKHMER')} ${Coin(room.betCoin ?? 0)}`;
      match.position.set(70, 18);
      bet.position.set(70, match.y + match.height);
    } else {
      return;
    }
    match.visible = bet.visible = true;
    icon.visible = GlobalConstants.isGameDoanSo;
  }

  private _addTableInfo(): void {
    const style = toTextStyle({ fontFamily: fontName('UTMFACEBOOK'), fontSize: 18, fill: 0xffffff });
    this._matchInfo = new Text({ style, visible: false });
    this._betCoin = new Text({ style, visible: false });
    this._iconCoin = new Sprite({
      texture: texture('AtlasButtonFunny', 'CoinGoldUserInfo'),
      scale: 1.2,
      visible: false,
    });
    const layer = this.game?.layerBackground ?? this.game;
    layer?.addChild(this._matchInfo, this._betCoin, this._iconCoin);
  }

  private _fillSeatPanels(room: Room): void {
    const me = room.getMeInRoom();
    for (let seat = 1; seat <= AppInfo.maxPlayer; seat++) {
      const panel = this.game?.getChildByLabel(`compoUserInfoPlay_${seat}`) as SeatPanel | null | undefined;
      if (!panel) continue;
      panel.currency = PreLoaderConfig.currency;
      if (me) Object.assign(panel, { MyInfoUserType: me.userKind, CategoryUser: me.categoryUser });
    }
  }
}
