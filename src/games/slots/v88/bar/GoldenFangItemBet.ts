import { Container, Rectangle, Sprite } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { atlas } from '../atlases.ts';

/** One of the five bet items; `id` counts from 0. */
export class GoldenFangItemBet extends Container {
  private readonly _itemUp: Sprite;
  private readonly _itemHover: Sprite;
  private readonly _itemDisable: Sprite;
  private readonly _itemSelected: Sprite;
  private _isSelected = false;
  private _isEnabled = true;

  constructor(readonly id: number) {
    super({ label: `itemBet${id + 1}`, hitArea: new Rectangle(0, 18, 170, 70) });
    const add = (look: string): Sprite =>
      this.addChild(new Sprite(texture(atlas.button, `Vovarodu88Coin${id + 1}Bet${look}`)));
    this._itemUp = add('Up');
    this._itemHover = add('Hover');
    this._itemDisable = add('Disable');
    this._itemSelected = add('Choice');
    this.pointerOver(() => (this._itemHover.visible = !this._isSelected));
    this.pointerOut(() => (this._itemHover.visible = false));
    this._dress();
  }

  set selected(isSelected: boolean) {
    this._isSelected = isSelected;
    this._dress();
  }

  set enabled(isEnabled: boolean) {
    this._isEnabled = isEnabled;
    this._dress();
  }

  private _dress(): void {
    this.interactButtonMode = this._isEnabled;
    this._itemUp.visible = !this._isSelected;
    this._itemHover.visible = false;
    this._itemDisable.visible = !this._isEnabled && !this._isSelected;
    this._itemSelected.visible = this._isSelected;
  }
}
