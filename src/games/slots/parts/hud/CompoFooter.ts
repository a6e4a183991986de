import { NineSliceSprite, Sprite } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { hudFont } from '../../framework/hud/HudArt.ts';
import type { HudArt } from '../../framework/hud/HudArt.ts';
import { NodeUserInfo } from './NodeUserInfo.ts';
import type { UserInfo, UserInfoLook } from './NodeUserInfo.ts';
import { NodeVipInfo } from './NodeVipInfo.ts';
import type { VipInfoLook, VipMark } from './NodeVipInfo.ts';

export type FooterRecord = UserInfo & { Vip?: VipMark | null };

export interface FooterLook {
  background: Texture;
  /** The background's borders keep their size when it is stretched. */
  isNineSlice?: boolean;
  /** The player's badge. The VIP badge stands to its right. */
  place: PointData;
  user: UserInfoLook;
  vip: VipInfoLook;
}

const BADGE_GAP = 10;

export function footerLook(art: HudArt): FooterLook {
  const badge = texture(art.button, 'BgInfo');
  const style = (size: number, strokeThickness: number) => ({ ...hudFont(art, size), strokeThickness });
  return {
    background: texture(art.background, 'BgFooter'),
    place: { x: 70, y: 615 },
    user: {
      background: badge,
      nameField: 'DisplayName',
      longestName: 9,
      name: { x: 0, y: 8, style: style(10, 1) },
      label: { x: 0, y: 80, style: { ...style(16, 2), fill: ['#ffffff', '#ff9a2a'] } },
      picture: { x: 15, y: 20, size: 50, covers: 70 },
      defaultPicture: texture(art.button, 'Avatar'),
    },
    vip: {
      background: badge,
      kind: { x: 0, y: 10, style: style(12, 2) },
      label: { x: 0, y: 85, style: { ...style(16, 2), fill: ['#fff6c8', '#f2a91c'] } },
      medalY: 45,
    },
  };
}

/** The strip at the bottom edge with the player's picture and VIP medal. */
export class CompoFooter extends SlotCompo {
  private _user!: NodeUserInfo;
  private _vip!: NodeVipInfo;

  constructor(private readonly _look: FooterLook) {
    super();
  }

  protected build(): void {
    const { background, isNineSlice, place, user, vip } = this._look;
    const strip = this.addChild(isNineSlice ? new NineSliceSprite(background) : new Sprite(background));
    strip.width = AppInfo.appRealWidth;
    strip.y = AppInfo.appRealHeight - strip.height;
    this._user = this.addChild(new NodeUserInfo(user));
    this._vip = this.addChild(new NodeVipInfo(vip));
    for (const badge of [this._user, this._vip]) badge.init();
    this._user.position.copyFrom(place);
    this._vip.position.set(place.x + user.background.width + BADGE_GAP, place.y);
  }

  updateInfo(record: FooterRecord): void {
    this._user.onGetUserInfo(record);
    this._vip.onGetInfoComplete(record);
  }
}
