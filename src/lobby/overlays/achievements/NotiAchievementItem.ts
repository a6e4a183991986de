import { gsap } from 'gsap';
import { NineSliceSprite, Sprite, Text } from 'pixi.js';
import { StringUtils } from '../../../core/utilities/StringUtils.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { loadPortalPicture } from '../../../portal/loadPortalPicture.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import { fitBox, fitWidth, outline, toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { sliceBorders } from '../../../ui/sliceBorders.ts';
import { FadingNotice } from '../FadingNotice.ts';

export interface AchievementNotice {
  /** For instance the player's name. */
  title: string;
  detail: string;
  linkImage?: string;
  reward?: number;
}

const SIZE = 80;
const TITLE_LENGTH = 25;
const TEXT_X = 85;
const TEXT_WIDTH = 200;
/** Both end before the card's rim. */
const TITLE_WIDTH = 190;
const DETAIL_BOTTOM = 88;

const style: TextStyleRecord = { fontFamily: 'Myriad Pro', fontWeight: 'bold', fontSize: 18, fill: 0xffffff };

/** A card with a picture, two lines and an amount. */
export class NotiAchievementItem extends FadingNotice {
  private readonly _picture: Sprite;
  private readonly _txtTitle: Text;
  private readonly _txtDetail: Text;
  private readonly _txtReward: Text;
  private _wantedPicture?: string;

  constructor() {
    super();
    this.name = 'notiAchievement';
    const panel = new NineSliceSprite({ texture: texture('AtlasLobbyBrisa', 'bgGroup'), ...sliceBorders(20) });
    panel.setSize(300, 105);
    panel.position.set(-10, -9);
    this._picture = new Sprite();
    const corners = Graphics.RoundedRect(0, 0, SIZE, SIZE, 6, 0xffffff);
    this._picture.mask = corners;
    const edge = new Sprite({ texture: texture('AtlasLobbyBrisa', 'boderAvatar'), x: -2.5, y: -2.5 });
    this._txtTitle = new Text({ x: TEXT_X, style: toTextStyle({ ...style, fill: 0xfbff30 }) });
    this._txtDetail = new Text({
      x: TEXT_X,
      style: toTextStyle({ ...style, wordWrap: true, wordWrapWidth: TEXT_WIDTH }),
    });
    const outlined = { ...style, ...outline(0x2a0a5e, 4) } as const;
    this._txtReward = new Text({ anchor: 0.5, style: toTextStyle(outlined) });
    this._txtReward.position.set(edge.x + edge.width / 2 - 3, edge.y + edge.height - 15);
    this.addChild(panel, this._picture, corners, edge, this._txtTitle, this._txtDetail, this._txtReward);
  }

  updateInfo(title: string, detail: string, linkImage?: string, reward?: number): void {
    this._txtTitle.text = StringUtils.splitTextLong(title, TITLE_LENGTH, TITLE_LENGTH - 3);
    fitWidth(this._txtTitle, TITLE_WIDTH);
    this._txtDetail.text = detail;
    this._txtDetail.y = this._txtTitle.height + 2;
    fitBox(this._txtDetail, TEXT_WIDTH, DETAIL_BOTTOM - this._txtDetail.y);
    this._txtReward.text = reward ? StringUtils.getCharFromCoin(reward) : '';
    void this._loadPicture(linkImage);
  }

  /** A card that is on the screen blinks where it is. */
  showItem({ title, detail, linkImage, reward }: AchievementNotice, fromY: number, toY: number): void {
    this.updateInfo(title, detail, linkImage, reward);
    gsap.killTweensOf(this);
    this.visible = true;
    this.idle = false;
    if (this.isShow) {
      gsap.fromTo(this, { alpha: 0 }, { alpha: 1, duration: 0.2, repeat: 4, yoyo: true });
      gsap.to(this, { y: toY, duration: 0.2 });
    } else {
      gsap.fromTo(this, { alpha: 0, y: fromY }, { alpha: 1, y: toY, duration: FadingNotice.SECONDS });
    }
    this.isShow = true;
  }

  private async _loadPicture(address?: string): Promise<void> {
    this._wantedPicture = address;
    this._picture.texture = texture('AtlasBanCaGeneral', 'DefaultAvatarBCST');
    this._picture.setSize(SIZE);
    const picture = await loadPortalPicture(address);
    if (!picture || this.destroyed || this._wantedPicture !== address) return;
    this._picture.texture = picture;
    this._picture.setSize(SIZE);
  }
}
