import { Sprite, Text } from 'pixi.js';
import type { FederatedPointerEvent } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { Coin } from '../../core/utilities/coins.ts';
import { StringUtils } from '../../core/utilities/StringUtils.ts';
import { hasTextures, texture, textures } from '../../net/resources/Atlases.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { MovieClip } from '../../ui/extensions/MovieClip.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { CompoBase } from '../../ui/widgets/CompoBase.ts';
import { AvatarPicture } from './AvatarPicture.ts';
import { updateKickButton } from './kickButton.ts';
import type { PlayerCard } from './PopupMenuAvatar.ts';
import { levelPicture } from './seat/SeatLevelBadge.ts';

export interface PlayerItem extends PlayerCard {
  UserType?: number;
  /** Some categories have a ring of light. */
  CategoryUser?: number;
}

const DISC = 56;
const MIDDLE = { x: 42, y: 75 };
const NAME_LENGTH = 12;
/** A longer press opens nothing. */
const SHORT_PRESS = 150;
const RING_SPEED = 0.3;

const yellow = toTextStyle({ fontFamily: 'Arial', fontSize: 12, fontWeight: 'bold', fill: '#ffff00' });

/** A player in a list: picture, name, coins and level. A short tap opens the player's card. */
export class AvatarItem extends CompoBase {
  private readonly picture = new AvatarPicture(DISC - 6);
  private readonly ring = new MovieClip();
  private readonly badge = new Sprite({ anchor: 0.5, x: MIDDLE.x + 26, y: MIDDLE.y + 20 });
  private readonly level = new Text({ text: '', anchor: 0.5, x: MIDDLE.x + 26, y: MIDDLE.y + 20, style: yellow });
  private readonly coinIcon = new Sprite({ texture: texture('AtlasButtonFunny', 'CoinGoldUserInfo'), anchor: 0.5 });
  private readonly txtNickName = new Text({ text: '', anchor: 0.5, x: MIDDLE.x, y: MIDDLE.y + 42 });
  private readonly txtCoin = new Text({ text: '', anchor: 0.5, x: MIDDLE.x + 8, y: MIDDLE.y + 60, style: yellow });
  private player: PlayerItem = { UserId: 0 };
  private pressedAt = 0;

  constructor() {
    super();
    const border = Graphics.Circle(MIDDLE.x, MIDDLE.y, DISC / 2, 0xffffff);
    this.picture.position.copyFrom(MIDDLE);
    this.ring.anchor.set(0.5);
    this.ring.position.copyFrom(MIDDLE);
    this.ring.animationSpeed = RING_SPEED;
    this.coinIcon.y = this.txtCoin.y;
    this.addChild(border, this.picture, this.ring, this.badge, this.level);
    this.addChild(this.txtNickName, this.coinIcon, this.txtCoin);
    this.interactButtonMode = true;
    this.on('pointerdown', () => (this.pressedAt = performance.now()));
    this.mouseclick = (event) => this.onTap(event);
  }

  /** For lists and notices in which the player is only shown. */
  RemoveEvent(): void {
    this.eventMode = 'none';
  }

  show(player: PlayerItem): void {
    this.player = player;
    const {
      NickName: nickName = '',
      AvatarFullPath: avatar,
      Coin: coin = 0,
      Level: level = 0,
      VipLevel: vipLevel = 0,
      CategoryUser: category = 0,
    } = player;
    this.picture.show(avatar);
    this.txtNickName.text = StringUtils.splitTextLong(
      AppInfo.isVongGiauMat ? (AppInfo.defaultNickName ?? '') : nickName,
      NAME_LENGTH,
    );
    AppInfo.setStyleVip(this.txtNickName, vipLevel, 14);
    this.txtCoin.text = Coin(String(coin));
    this.coinIcon.x = this.txtCoin.x - this.txtCoin.width / 2 - 10;
    const picture = levelPicture(level);
    this.badge.visible = picture !== undefined;
    if (picture) this.badge.texture = picture;
    this.level.text = `lv. ${level}`;
    this.playVipEffect(category);
    this.visible = true;
  }

  /** The kind of user who looks on: some may remove players. */
  set MyInfoUserType(type: number) {
    const { UserId: userId, NickName: nickName = '', UserType: userType = 0 } = this.player;
    updateKickButton(this, 75, 35, type, { UserId: userId, NickName: nickName, UserType: userType });
  }

  override dispose(): void {
    super.dispose();
    if (!this.destroyed) this.destroy({ children: true });
  }

  private playVipEffect(category: number): void {
    this.ring.visible = hasTextures('AtlasCompoPubAvatar', `Vip${category}_`);
    if (this.ring.visible) this.ring.textures = textures('AtlasCompoPubAvatar', `Vip${category}_`);
    else this.ring.stop();
  }

  private onTap(event: FederatedPointerEvent): void {
    event.stopPropagation();
    const { UserId: userId } = this.player;
    if (userId === AppInfo.myInfo.userID || performance.now() - this.pressedAt >= SHORT_PRESS) return;
    (AppInfo.gameMovie?.popupController ?? AppInfo.preLoader.popUpController).showPopupMenuAvatar(userId);
  }
}
