import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { listText } from '../../../core/texts.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { platform } from '../../../platform/Platform.ts';
import { ItemComplete } from '../../../popups/rewards/AwardRecord.ts';
import { loadPortalPicture } from '../../../portal/loadPortalPicture.ts';
import { fitBox, fitWidth, toTextStyle } from '../../../ui/extensions/text.ts';
import type { RewardRecord } from './RewardRecord.ts';

const ATLAS = 'AtlasEffectReward';
/** Room between a picture and the frame, on both sides together. */
const MARGIN = 20;

const PLATE_ROOM = 134;

const style = {
  fontFamily: 'Arial',
  fontWeight: 'bold',
  fontSize: 20,
  fill: 0xffffff,
  dropShadow: true,
  dropShadowColor: 0x0a1a5e,
  dropShadowBlur: 10,
  dropShadowDistance: 0,
} as const;

/** One reward: its picture in a shining frame, with the amount beneath. */
export class RewardItem extends Container {
  static readonly ItemComplete = ItemComplete;

  private readonly _picture = this._addSprite('rewardXU');
  private readonly _glow = this._addSprite('cricleItemReward');
  private readonly _frame = this._addSprite('overlayItemReward');
  private readonly _amount = new Text({ style: toTextStyle(style), anchor: 0.5 });
  private readonly _title = new Text({ style: toTextStyle(style), anchor: { x: 0.5, y: 0 } });
  /** A picture that loads after the item has been reused is dropped. */
  private _wantedImage?: string;

  constructor() {
    super({ label: 'rewardItem' });
    const plate = this._addSprite('bgTextReward');
    plate.y = this._amount.y = this._frame.height / 2 + 18;
    this._title.y = 5 - this._glow.height / 2;
    this.addChild(this._amount, this._title);
  }

  /** The glow turns, so the bounds would never be the same. */
  get cellWidth(): number {
    return this._glow.texture.width;
  }
  get cellHeight(): number {
    return this._glow.texture.height;
  }

  updateItem(reward: RewardRecord): void {
    const { Text: text, Title, Image, Texture: picture } = reward;
    this.visible = true;
    this._wantedImage = undefined;
    if (picture) {
      this._showPicture(picture);
      this._amount.text = String(reward.Value ?? 0);
    } else {
      this._showPicture(pictureOf(reward));
      if (Image && reward.Type !== ItemComplete.VongQuay) void this._loadImage(Image);
      this._amount.text = text || amountOf(reward);
    }
    fitWidth(this._amount, PLATE_ROOM);
    this._title.visible = !picture && !!Title;
    this._title.text = Title ?? '';
    this._shine();
  }

  hide(): void {
    this.visible = false;
    gsap.killTweensOf(this._glow);
  }

  private _addSprite(frame: string): Sprite {
    return this.addChild(new Sprite({ texture: texture(ATLAS, frame), anchor: 0.5 }));
  }

  private _showPicture(picture: Texture): void {
    const [width, height] = [this._frame.texture.width - MARGIN, this._frame.texture.height - MARGIN];
    this._picture.texture = picture;
    this._picture.position.set(0, 0);
    fitBox(this._picture, width, height);
  }

  private async _loadImage(address: string): Promise<void> {
    this._wantedImage = address;
    const picture = await loadPortalPicture(address);
    if (!picture || this.destroyed || this._wantedImage !== address) return;
    platform.hideSpinner();
    this._showPicture(picture);
    this._picture.position.set(3, 3);
  }

  /** No two rewards blink together. */
  private _shine(): void {
    const { _glow: glow } = this;
    const delay = Math.random();
    const fade = NumberUtils.randRange(1, 3);
    gsap.killTweensOf(glow);
    gsap.fromTo(
      glow,
      { rotation: 0 },
      { rotation: Math.PI * 2, duration: NumberUtils.randRange(2, 4) + delay, ease: 'none', repeat: -1 },
    );
    gsap.fromTo(
      glow,
      { alpha: 1 },
      { alpha: 0, duration: fade, ease: 'none', delay, repeat: -1, yoyo: true, repeatDelay: fade / 2 },
    );
  }
}

function pictureOf({ Type }: RewardRecord): Texture {
  if (Type === ItemComplete.VongQuay) return texture(ATLAS, 'rewardVongQuay');
  const isPoints = Type === ItemComplete.EXP || Type === ItemComplete.VipPoint;
  return isPoints ? texture('AtlasMissionLobby', 'itemEXP') : texture(ATLAS, 'rewardXU');
}

/** The portal counts these coins as they are shown. */
function amountOf({ Type, Value = 0 }: RewardRecord): string {
  switch (Type) {
    case ItemComplete.Xu:
      return `${Coin(Value)} ${PreLoaderConfig.currency ?? ''}`;
    case ItemComplete.EXP:
      return `${Value} EXP`;
    case ItemComplete.Item:
      return `x${Value}`;
    case ItemComplete.VipPoint:
      return `${Value} ${listText('Point')}`;
    default:
      return String(Value);
  }
}
