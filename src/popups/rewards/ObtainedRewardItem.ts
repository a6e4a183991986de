import { Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { listText } from '../../core/texts.ts';
import { FormatNumber } from '../../core/utilities/coins.ts';
import { hasTexture, texture } from '../../net/resources/Atlases.ts';
import { loadTexture } from '../../net/resources/loadTexture.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { CompoBase } from '../../ui/widgets/CompoBase.ts';
import { AwardType } from './AwardRecord.ts';
import type { Award } from './AwardRecord.ts';
import { vipPicture } from './VipIcon.ts';

const ATLAS = 'AtlasPopupBrisa';
/** Side of the square that a reward's picture fills. */
const PICTURE = 84;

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
  private picture?: string;

  constructor() {
    super();
    this._item.position.set(3, 3);
    this._overlay.y = -34;
    this._bgText.y = this._itemBG.height / 2 - this._bgText.height;
    this._txtItem.y = this._bgText.y + 2;
    this._bgTitle.y = 7 - this._itemBG.height / 2;
    this._txtTitle.y = this._bgTitle.y - 3;
  }

  updateItem(reward: Award): void {
    this.visible = true;
    this.showAmount(reward);
    this._setImageItem(reward.Image);
    if (!reward.Image) this.showKind(reward.Type);
    this._bgTitle.visible = this._txtTitle.visible = !!reward.Title;
    this._txtTitle.text = reward.Title ?? '';
    fitWidth(this._txtTitle, this._bgTitle.width - 10);
  }

  /** A picture for the kinds whose frame is empty. */
  private showKind(type: number): void {
    if (type === AwardType.VipPoint) this.showPicture(vipPicture(1));
    else if (type === AwardType.EXP && hasTexture('AtlasMissionLobby', 'itemEXP')) {
      this.showPicture(texture('AtlasMissionLobby', 'itemEXP'));
    }
  }

  private showPicture(picture: Texture): void {
    this._item.texture = picture;
    this._item.scale.set(Math.min(1, PICTURE / Math.max(picture.width, picture.height)));
    this._item.visible = true;
  }

  private showAmount({ Type, Value = 0, Text: text }: Award): void {
    const amounts: Record<number, [frame: string | undefined, text: string]> = {
      [AwardType.Xu]: ['itemDefault', `${FormatNumber(Value)} ${PreLoaderConfig.currency ?? ''}`],
      [AwardType.EXP]: ['bgItem', `${FormatNumber(Value)} EXP`],
      [AwardType.Item]: [undefined, `x${Value}`],
      [AwardType.VipPoint]: ['bgItem', `${Value} ${listText('Point')}`],
    };
    const [frame, amount] = amounts[Type] ?? ['itemDefault', Value ? `x${Value}` : ''];
    if (frame) this._itemBG.texture = texture(ATLAS, frame);
    this._txtItem.text = text || amount;
    fitWidth(this._txtItem, this._bgText.width - 6);
  }

  _setImageItem(address?: string): void {
    this.picture = address;
    this._item.visible = false;
    if (!address) return;
    void loadTexture(address).then((picture) => {
      // The item may show another reward by now.
      if (!picture || this.destroyed || this.picture !== address) return;
      this.showPicture(picture);
      this._itemBG.texture = texture(ATLAS, 'bgItem');
    });
  }

  hide(): void {
    this.visible = false;
  }
}

/** Scales a text down, in its proportions, until it is at most this wide. */
export function fitWidth(text: Text, width: number): void {
  text.scale.set(1);
  if (text.width > width) text.scale.set(width / text.width);
}
