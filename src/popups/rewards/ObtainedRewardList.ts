import { Container, Sprite } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';
import { ScrollArea } from '../../ui/themed/ScrollArea.ts';
import { CompoBase } from '../../ui/widgets/CompoBase.ts';
import type { Award } from './AwardRecord.ts';
import { ObtainedRewardItem } from './ObtainedRewardItem.ts';

const GAP = 20;
const EDGE = 6;
/** Middle of the first item when the row is longer than the list. */
const FIRST = 75;
const ITEM_Y = 85;

/** The row of rewards: in the middle while it fits, and dragged when it doesn't. */
export class ObtainedRewardList extends CompoBase {
  private readonly _bg: Sprite;
  private readonly _content = new Container({ label: 'rewards' });
  private readonly _scrollArea: ScrollArea;
  private readonly _listItem: ObtainedRewardItem[] = [];

  constructor() {
    super();

    this._bg = this.addChild(new Sprite(texture('AtlasPopupBrisa', 'bgContent')));
    this._scrollArea = this.addChild(new ScrollArea(this._content, { scrollY: false }));
    this._scrollArea.x = EDGE;
    this._scrollArea.width = this._bg.width - 2 * EDGE;
    this._scrollArea.height = this._bg.height;
  }

  updateItems(rewards: Award[]): void {
    this._content.removeChildren();
    rewards.forEach((reward, index) => {
      const item = this._getItem(index);
      item.updateItem(reward);
      item.position.set(FIRST - EDGE + index * (item.width + GAP), ITEM_Y);
      this._content.addChild(item);
    });
    const room = this._scrollArea.width - this._content.width;
    const left = this._content.getLocalBounds().x;
    this._content.x = room > 0 ? room / 2 - left : 0;
  }

  _getItem(index: number): ObtainedRewardItem {
    return (this._listItem[index] ??= new ObtainedRewardItem());
  }

  /** Stops the rewards' animations while they are hidden. */
  hide(): void {
    for (const item of this._listItem) item.hide();
  }
}
