import { Sprite } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { SlotCompo } from '../SlotCompo.ts';
import type { HudArt } from './HudArt.ts';
import { NodeUserInfo } from './NodeUserInfo.ts';
import { NodeVipInfo } from './NodeVipInfo.ts';
import type { VipMark } from './NodeVipInfo.ts';

export interface FooterRecord {
  DisplayName: string;
  Avatar?: string;
  Vip?: VipMark;
}

/** The strip at the lower edge that says who plays. */
export class CompoFooter extends SlotCompo {
  private readonly _user: NodeUserInfo;
  private readonly _vip: NodeVipInfo;

  private readonly background: string;

  constructor({ button, background }: HudArt) {
    super();
    this.background = background;
    this._user = new NodeUserInfo(button);
    this._vip = new NodeVipInfo(button);
  }

  protected build(): void {
    const back = this.addChild(new Sprite(texture(this.background, 'BgFooter')));
    back.width = AppInfo.appRealWidth;
    back.y = AppInfo.appRealHeight - back.height;
    this.addChild(this._user, this._vip);
    for (const badge of [this._user, this._vip]) badge.init();
    this._user.position.set(70, 615);
    this._vip.position.set(this._user.x + this._user.width + 10, 615);
  }

  updateInfo(record: FooterRecord): void {
    this._user.onGetUserInfo(record);
    this._vip.onGetInfoComplete(record);
  }
}
