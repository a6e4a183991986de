import { Container, NineSliceSprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import type { PopUpControllerPort } from '../../core/ports/popups.ts';
import { listText } from '../../core/texts.ts';
import { hasTexture, texture } from '../../net/resources/Atlases.ts';
import { ScrollArea } from '../../ui/themed/ScrollArea.ts';
import type { NewVipLevel } from './AwardRecord.ts';
import { REWARD_SHADOW, RewardPopup } from './RewardPopup.ts';
import { VipIcon, vipPicture } from './VipIcon.ts';
import { VipUpRewardItem } from './VipUpRewardItem.ts';

const ICONS = 'AtlasPopupVIPLobby';
const ROW_WIDTH = 800;
const ROW_HEIGHT = 129;
const ROW_Y = 346;
const COLUMN = 200;

/** The congratulation on a new VIP level, with what it brings. */
export class PopupVipUp extends RewardPopup {
  private readonly _iconVip = new VipIcon({
    iconScale: 1.5,
    circleScale: 1.1,
    nameStyle: { fontFamily: 'Arial', fontSize: 60, fill: 0xffffff, align: 'center', ...REWARD_SHADOW },
    nameY: 70,
  });
  private readonly _content = new Container({ label: 'benefits' });
  private _scrollArea?: ScrollArea;

  constructor(private readonly controller: PopUpControllerPort) {
    super(883, 574, ' ', undefined, controller);
    this.name = 'popupVipUp';
  }

  protected title(): string {
    return listText('Congratulation');
  }

  protected buttonText(): string {
    return listText('Agree').toUpperCase();
  }

  override initContent(): void {
    super.initContent();
    this._iconVip.position.set(this._w / 2, 180);
    const side = { leftWidth: 30, topHeight: 30, rightWidth: 30, bottomHeight: 30 };
    const panel = new NineSliceSprite({ texture: texture('AtlasPopupBrisa', 'bgCongratulations'), ...side });
    panel.setSize(ROW_WIDTH, ROW_HEIGHT);
    this._scrollArea = new ScrollArea(this._content, { scrollY: false });
    this._scrollArea.width = ROW_WIDTH - 4;
    this._scrollArea.height = ROW_HEIGHT;
    this.addChild(panel, this._iconVip, this._scrollArea);
    this.centre(panel, ROW_Y);
    this.centre(this._scrollArea, ROW_Y);
  }

  override show(data: NewVipLevel): void {
    super.show();
    this.updateItems(data.Info ?? []);
    this._iconVip.showLevel(data.VipName, pictureOf(data.VipName), true);
  }

  updateItems(list: NonNullable<NewVipLevel['Info']>): void {
    for (const item of this._content.removeChildren()) item.destroy({ children: true });
    list.forEach((info, index) => {
      const item = this._content.addChild(new VipUpRewardItem());
      item.updateItem(info, index === list.length - 1);
      item.x = COLUMN * index;
    });
    // A short row stands in the middle, a longer one is dragged.
    this._content.x = Math.max(0, (ROW_WIDTH - 4 - COLUMN * list.length) / 2);
  }

  closePopup(): void {
    this.hide();
    this.controller.showPopupObtainedNextData();
  }

  protected override finishHide(): void {
    this._iconVip.hideIcon();
    super.finishHide();
  }

  override dispose(): void {
    super.dispose();
    if (!this.destroyed) this.destroy({ children: true });
  }
}

/** Levels have a picture by their name, or else by the number in it. */
function pictureOf(name: string): Texture {
  return hasTexture(ICONS, name) ? texture(ICONS, name) : vipPicture(Number(/\d+/.exec(name)?.[0] ?? 0));
}
