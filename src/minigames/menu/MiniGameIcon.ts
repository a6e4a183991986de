import type { Text } from 'pixi.js';
import { Configs } from '../../core/Configs.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { fitFontSize } from '../../ui/extensions/text.ts';
import { GENERAL_ATLAS, miniText } from '../MiniGameResources.ts';
import { label } from '../shared/looks.ts';
import { MiniSpriteButton } from '../shared/MiniSpriteButton.ts';

const NAME_Y = 30;
const GREY = 0xaaaaaa;

const looks = () => [
  { gameId: Configs.TaiXiuConfig?.GameID, frame: 'iconBigSmall', nameKey: 'key_big_small', stroke: 0x7a0a1c },
  { gameId: Configs.MiniSlotConfig?.GameID, frame: 'iconSlot', nameKey: 'key_mini_slot', stroke: 0x3c0f78 },
  { gameId: Configs.MiniPokerConfig?.GameID, frame: 'iconPoker', nameKey: 'key_mini_poker', stroke: 0x06452f },
];

/** One game in the list. */
export class MiniGameIcon extends MiniSpriteButton {
  private readonly _name: Text;

  /** None for an id that is no mini game's. */
  static of(gameId: number): MiniGameIcon | undefined {
    const look = looks().find((entry) => entry.gameId === gameId);
    return look && new MiniGameIcon(gameId, look);
  }

  private constructor(
    readonly gameID: number,
    { frame, nameKey, stroke }: ReturnType<typeof looks>[number],
  ) {
    super(texture(GENERAL_ATLAS, frame), `mini_${frame}`);
    this._name = this.addChild(label(miniText(nameKey), { fontSize: 15, stroke, strokeThickness: 4 }, 0, NAME_Y));
    fitFontSize(this._name, this.imgSprite.width, 1);
  }

  disableItem(isDisabled: boolean): void {
    this.disable = isDisabled;
  }

  /** Only picture and name, since the percentage on top must stay readable. */
  protected override showDisabled(isDisabled: boolean): void {
    this.imgSprite.tint = this._name.tint = isDisabled ? GREY : 0xffffff;
  }
}
