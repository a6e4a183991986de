import { Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import type { WheelUserInfo } from '../../../net/protocol/luckySpin.ts';
import { AvatarPicture } from '../../../popups/table/AvatarPicture.ts';
import type { ApiReply } from '../../../portal/web/callApi.ts';
import { fitWidth, toTextStyle } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { GameCompo } from '../../shared/GameCompo.ts';
import { itemTexture } from '../LuckySpinCompo.ts';

/** Measured from the background's top, and from the left edge of the avatar's square. */
const AVATAR = { size: 100, mask: { size: 94, radius: 47 }, y: 100, frameX: -16, frameY: 37 };
const NAME_Y = 150;
const COINS = { y: NAME_Y + 35, iconOffset: 30, margin: 25 };

/** The player's picture, name and balance in the bottom-left corner. */
export class NodeUserInfo extends GameCompo {
  override label = 'compoUserInfo';
  private _background!: Sprite;
  private _name!: Text;
  private _coinIcon!: Sprite;
  private _coins!: Text;
  private _avatar!: AvatarPicture;

  set coin(amount: number) {
    this._coins.text = Coin(amount);
    fitWidth(this._coins, this._background.width - 2 * (COINS.iconOffset + COINS.margin));
    this.setPositionItemsUserInfo();
  }

  set Avatar(path: string) {
    this._avatar.show(path);
  }

  protected build(): void {
    const background = (this._background = this.addChild(new Sprite(itemTexture('BGUserInfo'))));
    background.y = AppInfo.appRealHeight - background.height;
    this._name = this._addText(NAME_Y, 23, '#78ff00', 4);
    this._coinIcon = this.addChild(new Sprite({ texture: itemTexture('Gold'), y: background.y + COINS.y }));
    this._coins = Object.assign(this._addText(COINS.y, 20, '#ffcc00', 3), { label: 'userCoin' });
    const left = (background.width - AVATAR.size) / 2;
    this.addChild(
      new Sprite({ texture: itemTexture('BGAvatar'), x: left + AVATAR.frameX, y: background.y + AVATAR.frameY }),
    );
    this._avatar = this.addChild(
      new AvatarPicture(AVATAR.size, { square: AVATAR.mask, fallback: itemTexture('avatar') }),
    );
    this._avatar.position.set(left + AVATAR.mask.radius, background.y + AVATAR.y);
    this.setPositionItemsUserInfo();
  }

  onGetUserInfo(reply?: ApiReply<WheelUserInfo | null>): void {
    if (!reply?.Data) return;
    this._name.text = reply.Data.NickName;
    this.Avatar = reply.Data.Avatar;
    if (reply.Data.Coin !== undefined) this.coin = reply.Data.Coin;
  }

  setPositionItemsUserInfo(): void {
    for (const text of [this._name, this._coins]) text.x = (this._background.width - text.width) / 2;
    this._coinIcon.x = this._coins.x - COINS.iconOffset;
  }

  getTextCoinByName(): Text {
    return this._coins;
  }

  private _addText(y: number, fontSize: number, fill: string, strokeThickness: number): Text {
    const style = toTextStyle({
      fontFamily: fontName('fontHelvetins'),
      fontSize,
      fill,
      stroke: '#004694',
      strokeThickness,
    });
    return this.addChild(new Text({ style, y: this._background.y + y }));
  }
}
