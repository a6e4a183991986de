import { Container, Rectangle } from 'pixi.js';
import type { Text } from 'pixi.js';
import { Coin } from '../../../core/utilities/coins.ts';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import { LuckySpinApiKeys as Key, LuckySpinItemType } from '../../../net/protocol/luckySpin.ts';
import type { SpinItem } from '../../../net/protocol/luckySpin.ts';
import { textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { outline } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { centredSprite, centredText } from '../../shared/sceneParts.ts';
import { ITEMS_ATLAS, itemTexture } from '../LuckySpinCompo.ts';

/** The list of frames for each look. */
const LOOKS = { normal: 'ItemsSpin', hovered: 'ItemsHover', chosen: 'ItemsChoice', chosenHovered: 'ItemsChoiceHover' };
/** From the top-left corner of the slot's picture. */
const TOUCH_AREA = { x: 55, y: 10, width: 113, height: 273 };
const HEAP = { fewest: 5, most: 50, spread: 25 };

/** One slot of the wheel. It stands on the wheel's centre and points outwards. */
export class LuckySpinWheelItem extends MovieClip {
  readonly type: number;
  readonly id: number;
  readonly value: number;
  readonly title: string;
  readonly txtValue: Text;

  constructor(
    record: SpinItem,
    readonly index: number,
    minValueCoin: number,
  ) {
    super(textures(ITEMS_ATLAS, LOOKS.normal));
    this.type = record[Key.API_LIST_ITEMS_TYPE];
    this.id = record[Key.API_LIST_ITEMS_ID];
    this.value = record[Key.API_LIST_ITEMS_VALUE] ?? 0;
    const amount = this.type === LuckySpinItemType.COIN && this.value ? Coin(this.value) : '';
    this.title = record[Key.API_LIST_ITEMS_NAME] || amount;
    this.label = `item${this.id}`;
    this.anchor.set(0.5, 1);
    this.setLook('normal');
    const { width, height } = this;
    this.hitArea = new Rectangle(TOUCH_AREA.x - width / 2, TOUCH_AREA.y - height, TOUCH_AREA.width, TOUCH_AREA.height);

    const style = { fontFamily: fontName('fontHelvetins'), fontSize: 30, fontWeight: 'bold', fill: 0xffffff } as const;
    this.txtValue = this.addChild(centredText(this.title, { ...style, ...outline(0x2a0a3a, 5) }));
    this.txtValue.y = 15 + this.txtValue.height - height;
    const icons = this.addChild(this._makeIcons(minValueCoin));
    icons.y = this.txtValue.y + this.txtValue.height + 60 - icons.height / 2;
  }

  /** A list has one frame for all slots, or one for each. */
  setLook(look: keyof typeof LOOKS): void {
    this.textures = textures(ITEMS_ATLAS, LOOKS[look]);
    this.gotoAndStop(this.index % this.totalFrames);
  }

  /** Until its next look is set. */
  blink(): void {
    this.textures = [...textures(ITEMS_ATLAS, LOOKS.hovered), ...textures(ITEMS_ATLAS, LOOKS.chosen)];
    this.animationSpeed = 0.02;
    this.gotoAndPlay(1);
  }

  private _makeIcons(minValueCoin: number): Container {
    const icons = new Container();
    if (this.type === LuckySpinItemType.GIFT_CODE) icons.addChild(centredSprite(itemTexture('Ticket')));
    if (this.type !== LuckySpinItemType.COIN) return icons;
    const count = Math.min(Math.floor(this.value / minValueCoin || 0) + HEAP.fewest, HEAP.most);
    const offset = (): number => NumberUtils.randRange(-HEAP.spread, HEAP.spread);
    for (let i = 0; i < count; i++) icons.addChild(centredSprite(itemTexture('Gold'), offset(), offset()));
    return icons;
  }
}
