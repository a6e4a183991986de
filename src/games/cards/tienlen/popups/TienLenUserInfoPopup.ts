import { Container, Sprite, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { stringText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import type { TienLenUserInfo } from '../../../../net/protocol/tienlen/messages.ts';
import { root } from '../game.ts';
import { at, bold, caption } from '../widgets/pieces.ts';
import { TienLenAvatar } from './TienLenAvatar.ts';
import { TienLenInfoField } from './TienLenInfoField.ts';
import { TienLenPopupFrame } from './TienLenPopupFrame.ts';

/** Another player's picture, name, id, coins, level and experience. */
export class TienLenUserInfoPopup extends TienLenPopupFrame {
  private readonly _avatar = new TienLenAvatar();
  private readonly _name = at(0, TienLenAvatar.SIZE + 22, caption('', bold(25)));
  private readonly _vip = new Sprite({ x: 40, y: 30, anchor: 0.5 });
  private readonly _fields = {
    id: new TienLenInfoField('ID'),
    coins: new TienLenInfoField(stringText('currency')),
    level: new TienLenInfoField(stringText('txtLabeLevel')),
    exp: new TienLenInfoField(stringText('txtLabeExp')),
  };
  private readonly _cache = new Map<number, TienLenUserInfo>();
  /** The player who was asked for last. */
  private _userId?: number;

  constructor(controller: PopupOwner) {
    super(865, 605, stringText('txtHeaderUserInfo'), controller);
    this.label = 'popupUserInfo';
  }

  override initContent(): void {
    this.addBackgroundBorder();
    this.addChild(at(this._w / 2, 170, new Container())).addChild(this._avatar, this._name, this._vip);
    let y = this._h / 2 - 30;
    for (const field of Object.values(this._fields)) {
      this.addChild(at((this._w - field.width) / 2, y, field));
      y += field.height + 15;
    }
  }

  override show(userId: number): void {
    super.show();
    this._userId = userId;
    const cached = this._cache.get(userId);
    if (cached) return this._fill(cached);
    for (const field of Object.values(this._fields)) field.resetValue();
    this._name.text = '';
    this._vip.texture = Texture.EMPTY;
    root().requestController.getUserInfo(userId);
  }

  updateInfoUser(info: TienLenUserInfo): void {
    this._cache.set(info.userId, info);
    if (info.userId === this._userId) this._fill(info);
  }

  /** Coins and levels change with every hand. */
  clearListUserInfo(): void {
    this._cache.clear();
  }

  private _fill({ userId, userName, avatar, vip, coin, level, exp }: TienLenUserInfo): void {
    this._name.text = userName;
    this._avatar.updateAvatar(avatar);
    AppInfo.setIconVip(this._vip, vip, true);
    this._fields.id.updateTextNormal(String(userId));
    this._fields.coins.updateTextCoin(Coin(coin));
    this._fields.level.updateTextLevel(level);
    this._fields.exp.updateTextNormal(String(exp));
  }
}
