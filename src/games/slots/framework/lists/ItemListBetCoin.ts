import { Container, Graphics, Rectangle, Sprite, Text } from 'pixi.js';
import type { TextStyleOptions, Texture } from 'pixi.js';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';

const CHOSEN_FILL = ['#ffffff', '#25ff0c'];
const NORMAL_FILL = ['#ffffff', '#e8e053'];

export interface ItemListBetCoinLook {
  width: number;
  height: number;
  text: TextStyleRecord;
  /** A picture behind the text. */
  plate?: Texture | undefined;
  /** Colour of a line around the plate. */
  border?: number | undefined;
  /** Stretches the plate to the row's width. */
  fitsPlate?: boolean | undefined;
  /** The text's gradients; white to yellow and white to green by default. */
  fills?: { normal: string[]; chosen: string[] } | undefined;
}

/** An entry of a list of levels or line counts. It is green while it is chosen or under the pointer. */
export class ItemListBetCoin extends Container {
  private readonly _text: Text;
  private readonly _normal: TextStyleOptions;
  private readonly _chosen: TextStyleOptions;
  private _isChosen = false;

  constructor(
    label: string,
    { width, height, text, plate, border, fitsPlate, fills }: ItemListBetCoinLook,
    onTap: () => void,
  ) {
    super({ label: `row ${label}`, hitArea: new Rectangle(0, 0, width, height) });
    this.addChild(
      new Sprite({
        ...(plate ? { texture: plate, ...(fitsPlate && { width }) } : { width, height }),
        eventMode: 'none',
      }),
    );
    if (border !== undefined) {
      this.addChild(new Graphics().rect(0, 0, width, height).stroke({ width: 2, color: border, alignment: 1 }));
    }
    this._normal = toTextStyle({ ...text, fill: fills?.normal ?? NORMAL_FILL });
    this._chosen = toTextStyle({ ...text, fill: fills?.chosen ?? CHOSEN_FILL });
    this._text = this.addChild(new Text({ text: label, style: this._normal, anchor: 0.5, eventMode: 'none' }));
    // The plates of neighbouring rows may overlap.
    this._text.position.set(width / 2, (plate?.height ?? height) / 2);
    this.interactButtonMode = true;
    this.pointerOver(() => (this._text.style = this._chosen));
    this.pointerOut(() => this.selectItem(this._isChosen));
    this.pointerTap(onTap);
  }

  selectItem(isChosen: boolean): void {
    this._isChosen = isChosen;
    this._text.style = isChosen ? this._chosen : this._normal;
  }
}
