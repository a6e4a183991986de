import { Container, Sprite, Text, Texture } from 'pixi.js';
import type { FederatedPointerEvent } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { Coin } from '../../core/utilities/coins.ts';
import { StringUtils } from '../../core/utilities/StringUtils.ts';
import { hasTextures, texture, textures } from '../../net/resources/Atlases.ts';
import { loadPortalPicture } from '../../portal/loadPortalPicture.ts';
import { MovieClip } from '../../ui/extensions/MovieClip.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { SingleUseCompo } from '../../ui/widgets/SingleUseCompo.ts';
import { AvatarPicture } from './AvatarPicture.ts';
import { updateKickButton } from './kickButton.ts';
import { openPopups } from './openPopups.ts';
import type { PlayerCard } from './PopupMenuAvatar.ts';
import { levelPicture } from './seat/SeatLevelBadge.ts';

declare module '../../core/AppInfo.ts' {
  interface AppInfoOperations {
    /** Games whose players have no level badge. */
    isGameTaiXiu?: boolean;
    isGameBar?: boolean;
  }
}

export interface PlayerItem extends PlayerCard {
  UserType?: number;
  /** Some categories have a ring of light. */
  CategoryUser?: number;
}

const DISC = 56;
const PICTURE = 50;
const EVENT_ICON = 34;
const NAME_LENGTH = 12;
/** A longer press opens nothing. In milliseconds of the finger: a phone that stalls hears of it later. */
const SHORT_PRESS = 150;
const RING_SPEED = 0.3;
const HOME = { x: 10, y: 35 };
/** Keeps the item's middle in place while it grows under the pointer. */
const HOVERED = { x: 6, y: 30 };

/** The top left corner of the picture, and the middles of the other parts. */
type Layout = Record<'picture' | 'name' | 'coin' | 'badge', [x: number, y: number]>;

const PLAIN: Layout = { picture: [7, 15], name: [32, 80], coin: [32, 96], badge: [58, 53] };
const LARGE: Layout = { picture: [-1, 2], name: [28, 65], coin: [28, 79], badge: [50, 35] };
const SMALL: Layout = { ...PLAIN, name: [-28, -45], coin: [28, 66], badge: [-5, 15] };

const yellowText = (): Text =>
  new Text({
    anchor: 0.5,
    style: toTextStyle({ fontFamily: 'Arial', fontSize: '9pt', fontWeight: 'bold', fill: '#ffff00' }),
  });

/** A player in a list: picture, name, coins and level. A short tap opens the player's card. */
export class AvatarItem extends SingleUseCompo {
  private readonly _mainMovie = this.addChild(new Container(HOME));
  private readonly _picture = new AvatarPicture(PICTURE, { rim: DISC });
  private readonly _txtNickName = new Text({ anchor: 0.5 });
  private readonly _txtCoin = yellowText();
  private readonly _iconCoin = new Sprite(texture('AtlasButtonFunny', 'CoinGoldUserInfo'));
  private readonly _iconLevel = new Sprite({ anchor: 0.5 });
  private readonly _txtLevel = this._iconLevel.addChild(yellowText());
  private readonly _ssMovie = new MovieClip();
  private readonly _iconEvent = new Sprite({ x: -8, y: 18, eventMode: 'none' });
  private _player: PlayerItem = { UserId: 0 };
  private _layout = PLAIN;
  private _pressedAt = 0;

  constructor() {
    super();
    const mainMovie = this._mainMovie;
    this._picture.pivot.set(-PICTURE / 2);
    this._ssMovie.position.set(-2, 8);
    this._ssMovie.animationSpeed = RING_SPEED;
    mainMovie.addChild(this._picture, this._txtNickName, this._txtCoin, this._iconCoin);
    mainMovie.addChild(this._ssMovie, this._iconLevel, this._iconEvent);
    mainMovie.interactButtonMode = true;
    mainMovie.pointerDown(({ nativeEvent }) => (this._pressedAt = (nativeEvent as PointerEvent).timeStamp));
    mainMovie.mouseclick = (event) => this._onTap(event);
    mainMovie.mouseover = () => void mainMovie.updateTransform({ ...HOVERED, scaleX: 1.1, scaleY: 1.1 });
    mainMovie.mouseout = () => void mainMovie.updateTransform({ ...HOME, scaleX: 1, scaleY: 1 });
  }

  /** For lists and notices in which the player is only shown. */
  RemoveEvent(): void {
    this._mainMovie.eventMode = 'none';
  }

  show(player: PlayerItem): void {
    const { Level: level = 0 } = (this._player = player);
    this._picture.show(player.AvatarFullPath);
    this._txtNickName.text = StringUtils.splitTextLong(this._name, NAME_LENGTH);
    AppInfo.setStyleVip(this._txtNickName, player.VipLevel ?? 0, 14);
    this._txtCoin.text = Coin(String(player.Coin ?? 0));
    this._iconLevel.texture = levelPicture(level) ?? Texture.EMPTY;
    this._txtLevel.text = `lv. ${level}`;
    this.playVipEffect(player.CategoryUser ?? 0);
    void this._drawIConEvent(AppInfo.getEmotionLink());
    this._layOut();
    this.visible = true;
  }

  /** Changes to one of two layouts that show the whole name. */
  State(isLarge: boolean): void {
    this._txtNickName.text = this._name;
    if (AppInfo.isVongGiauMat) {
      this._txtCoin.visible = this._iconCoin.visible = this._iconLevel.visible = false;
    } else if (AppInfo.isGameTaiXiu || AppInfo.isGameBar) {
      this._iconLevel.visible = false;
    } else {
      this._layout = isLarge ? LARGE : SMALL;
      this._layOut();
    }
  }

  playVipEffect(category: number): void {
    const ring = this._ssMovie;
    ring.visible = hasTextures('AtlasCompoPubAvatar', `Vip${category}_`);
    if (ring.visible) ring.textures = textures('AtlasCompoPubAvatar', `Vip${category}_`);
    else ring.stop();
  }

  /** The viewer's user type; some types may remove players. */
  set MyInfoUserType(type: number) {
    const { UserId, NickName = '', UserType = 0 } = this._player;
    updateKickButton(this, 65, 0, type, { UserId, NickName, UserType });
  }

  private get _name(): string {
    return (AppInfo.isVongGiauMat ? AppInfo.defaultNickName : this._player.NickName) ?? '';
  }

  private _layOut(): void {
    const { picture, name, coin, badge } = this._layout;
    this._picture.position.set(...picture);
    this._txtNickName.position.set(...name);
    this._txtCoin.position.set(...coin);
    this._iconCoin.position.set(this._txtCoin.x - this._txtCoin.width / 2 - 12, this._txtCoin.y - 6);
    this._iconLevel.position.set(...badge);
  }

  private async _drawIConEvent(link: string): Promise<void> {
    const picture = link ? await loadPortalPicture(link) : undefined;
    if (!picture || this.destroyed) return;
    this._iconEvent.texture = picture;
    this._iconEvent.scale.set(EVENT_ICON / Math.max(picture.width, picture.height));
  }

  private _onTap(event: FederatedPointerEvent): void {
    event.stopPropagation();
    const { UserId } = this._player;
    const held = (event.nativeEvent as PointerEvent).timeStamp - this._pressedAt;
    if (UserId === AppInfo.myInfo.userID || held >= SHORT_PRESS) return;
    openPopups().showPopupMenuAvatar(UserId);
  }
}
