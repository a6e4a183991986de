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
import { toTextStyle } from '../../../ui/extensions/text.ts';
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

  private readonly picture = this.addSprite('rewardXU');
  private readonly glow = this.addSprite('cricleItemReward');
  private readonly frame = this.addSprite('overlayItemReward');
  private readonly amount = new Text({ style: toTextStyle(style), anchor: 0.5 });
  private readonly title = new Text({ style: toTextStyle(style), anchor: { x: 0.5, y: 0 } });
  /** A picture that loads after the item has been reused is dropped. */
  private wantedImage?: string;

  constructor() {
    super({ label: 'rewardItem' });
    const plate = this.addSprite('bgTextReward');
    plate.y = this.amount.y = this.frame.height / 2 + 18;
    this.title.y = 5 - this.glow.height / 2;
    this.addChild(this.amount, this.title);
  }

  /** The glow turns, so the bounds would never be the same. */
  get cellWidth(): number {
    return this.glow.texture.width;
  }
  get cellHeight(): number {
    return this.glow.texture.height;
  }

  updateItem(reward: RewardRecord): void {
    const { Text: text, Title, Image, Texture: picture } = reward;
    this.visible = true;
    this.wantedImage = undefined;
    if (picture) {
      this.showPicture(picture);
      this.amount.text = String(reward.Value ?? 0);
    } else {
      this.showPicture(pictureOf(reward));
      if (Image && reward.Type !== ItemComplete.VongQuay) void this.loadImage(Image);
      this.amount.text = text || amountOf(reward);
    }
    this.amount.scale.set(Math.min(1, PLATE_ROOM / (this.amount.width / this.amount.scaleX)));
    this.title.visible = !picture && !!Title;
    this.title.text = Title ?? '';
    this.shine();
  }

  hide(): void {
    this.visible = false;
    gsap.killTweensOf(this.glow);
  }

  private addSprite(frame: string): Sprite {
    return this.addChild(new Sprite({ texture: texture(ATLAS, frame), anchor: 0.5 }));
  }

  private showPicture(picture: Texture): void {
    const [width, height] = [this.frame.texture.width - MARGIN, this.frame.texture.height - MARGIN];
    this.picture.texture = picture;
    this.picture.position.set(0, 0);
    this.picture.scale.set(Math.min(1, width / picture.width, height / picture.height));
  }

  private async loadImage(address: string): Promise<void> {
    this.wantedImage = address;
    const picture = await loadPortalPicture(address);
    if (!picture || this.destroyed || this.wantedImage !== address) return;
    platform.hideSpinner();
    this.showPicture(picture);
    this.picture.position.set(3, 3);
  }

  /** No two rewards blink together. */
  private shine(): void {
    const { glow } = this;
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
