import type { Text } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';
import { fitFontSize } from '../../ui/extensions/text.ts';
import { GENERAL_ATLAS, miniText } from '../MiniGameResources.ts';
import { entryOf } from '../miniGameTable.ts';
import { label } from '../shared/looks.ts';
import { MiniSpriteButton } from '../shared/MiniSpriteButton.ts';

const NAME_Y = 30;
const GREY = 0xaaaaaa;

/** One game in the list. */
export class MiniGameIcon extends MiniSpriteButton {
  private readonly _name: Text;

  constructor(readonly gameID: number) {
    const { icon, nameKey, stroke } = entryOf(gameID)!;
    super(texture(GENERAL_ATLAS, icon), `mini_${icon}`);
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
