import { gsap } from 'gsap';
import { Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { listText } from '../../core/texts.ts';
import { stopTweensOf } from '../../core/tweens.ts';
import { FormatNumber } from '../../core/utilities/coins.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { platform } from '../../platform/Platform.ts';
import { loadPortalPicture } from '../../portal/loadPortalPicture.ts';
import { fitWidth, toTextStyle } from '../../ui/extensions/text.ts';
import { CoinParticleEffect } from '../../ui/particles/CoinParticleEffect.ts';
import type { CoinParticleConfig } from '../../ui/particles/CoinParticleEffect.ts';
import { CompoBase } from '../../ui/widgets/CompoBase.ts';
import { ItemComplete } from './AwardRecord.ts';
import type { Award } from './AwardRecord.ts';

const ATLAS = 'AtlasPopupBrisa';
/** A light that leaves a trail around the frame. */
const SPARKLE: CoinParticleConfig = {
  art: [{ framerate: 20, loop: true, textures: ['RedFishLight0type0.png'] }],
  alpha: { start: 1, end: 0 },
  scale: { start: 0.5, end: 0.2 },
  color: { start: '#ffffff', end: '#d8ff4a' },
  speed: { start: 50, end: 50 },
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: 100, max: 200 },
  lifetime: { min: 0.001, max: 1 },
  blendMode: 'screen',
  frequency: 0.01,
  maxParticles: 20,
  addAtBack: true,
  spawnType: 'point',
};
/** Its round along the corners, from the lower left. */
const START = { x: -50, y: 50 };
const ROUND = [{ x: 52, y: 50 }, { x: 52, y: -55 }, { x: -50, y: -55 }, START];
const ROUND_TIME = 2.5;

const centred = (frame: string): Sprite => new Sprite({ texture: texture(ATLAS, frame), anchor: 0.5 });

function amountText(): Text {
  const style = toTextStyle({
    fontFamily: 'Arial',
    fontSize: 20,
    fontWeight: 'bold',
    fill: 0xffffff,
    align: 'center',
    dropShadow: true,
    dropShadowColor: 0x38458b,
    dropShadowBlur: 10,
    dropShadowDistance: 0,
  });
  return new Text({ style, anchor: 0.5 });
}

/** One reward: its picture in a frame, the amount below and perhaps a caption above. */
export class ObtainedRewardItem extends CompoBase {
  private readonly _itemBG = this.addChild(centred('itemDefault'));
  private readonly _item = this.addChild(new Sprite({ anchor: 0.5, visible: false }));
  private readonly _overlay = this.addChild(centred('overlayItem'));
  private readonly _bgText = this.addChild(centred('titleItem'));
  private readonly _txtItem = this.addChild(amountText());
  private readonly _bgTitle = this.addChild(centred('bgTitle'));
  private readonly _txtTitle = this.addChild(amountText());
  private readonly _effectParticle = this.addChild(new CoinParticleEffect(SPARKLE));
  private _picture?: string;

  constructor() {
    super();
    this._item.position.set(3, 3);
    this._overlay.y = -34;
    this._bgText.y = this._itemBG.height / 2 - this._bgText.height;
    this._txtItem.y = this._bgText.y + 2;
    this._bgTitle.position.set((this._itemBG.width - this._bgText.width) / 2, 7 - this._itemBG.height / 2);
    this._txtTitle.position.set(this._bgTitle.x, this._bgTitle.y - 3);
    this._effectParticle.init();
  }

  updateItem(reward: Award): void {
    this.visible = true;
    this._showAmount(reward);
    this._setImageItem(reward.Image);

    this._bgTitle.visible = this._txtTitle.visible = !!reward.Title;
    this._txtTitle.text = reward.Title ?? '';
    fitWidth(this._txtTitle, this._bgTitle.width - 10);
    this._sparkle();
  }

  /** A picture that is larger than the frame would cover it and the texts. */
  private _showPicture(picture: Texture): void {
    const size = Math.max(picture.width, picture.height);
    const frame = this._itemBG.width;
    this._item.texture = picture;
    this._item.scale.set(size > frame ? (0.7 * frame) / size : 1);
    this._item.visible = true;
  }

  private _showAmount({ Type, Value = 0, Text: text }: Award): void {
    const amounts: Record<number, [frame: string | undefined, text: string]> = {
      [ItemComplete.Xu]: ['itemDefault', `${FormatNumber(Value)} ${PreLoaderConfig.currency ?? ''}`],
      [ItemComplete.EXP]: ['bgItem', `${FormatNumber(Value)} EXP`],
      [ItemComplete.Item]: [undefined, `x${Value}`],
      [ItemComplete.VipPoint]: ['bgItem', `${Value} ${listText('Point')}`],
    };
    const [frame, amount] = amounts[Type] ?? ['itemDefault', Value ? `x${Value}` : ''];
    if (frame) this._itemBG.texture = texture(ATLAS, frame);
    this._txtItem.text = text || amount;
    fitWidth(this._txtItem, this._bgText.width - 6);
  }

  _setImageItem(address?: string): void {
    this._picture = address;
    this._item.visible = false;
    if (!address) return;
    void loadPortalPicture(address).then((picture) => {
      // The item may show another reward by now.
      if (!picture || this.destroyed || this._picture !== address) return;
      platform.hideSpinner();
      this._showPicture(picture);
      this._itemBG.texture = texture(ATLAS, 'bgItem');
    });
  }

  private _sparkle(): void {
    this._stopSparkle();
    this._effectParticle.playParticle(START.x, START.y);
    const owner = this._effectParticle._emitter?.ownerPos;
    if (owner) gsap.to(owner, { keyframes: ROUND, duration: ROUND_TIME, ease: 'none', repeat: -1 });
  }

  private _stopSparkle(): void {
    const owner = this._effectParticle._emitter?.ownerPos;
    if (owner) stopTweensOf(owner);
    this._effectParticle.stopParticle();
  }

  hide(): void {
    this.visible = false;
    this._stopSparkle();
  }
}
