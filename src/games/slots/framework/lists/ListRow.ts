import { Container, Graphics, Text } from 'pixi.js';
import type { TextStyleOptions } from 'pixi.js';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';

const chosenFill = ['#ffffff', '#25ff0c'];
const normalFill = ['#ffffff', '#e8e053'];

/** An entry of a list: green when it's chosen or touched. */
export class ListRow extends Container {
  private readonly _text: Text;
  private readonly _normal: TextStyleOptions;
  private readonly _chosen: TextStyleOptions;
  private _isChosen = false;

  constructor(label: string, width: number, height: number, style: TextStyleRecord, onTap: () => void) {
    super({ label: `row ${label}` });
    this.addChild(new Graphics().rect(0, 0, width, height).fill({ color: 0xffffff, alpha: 0.001 }));
    this._normal = toTextStyle({ ...style, fill: normalFill });
    this._chosen = toTextStyle({ ...style, fill: chosenFill });
    this._text = this.addChild(new Text({ text: label, style: this._normal, anchor: 0.5, eventMode: 'none' }));
    this._text.position.set(width / 2, height / 2);
    this.interactButtonMode = true;
    this.pointerOver(() => (this._text.style = this._chosen));
    this.pointerOut(() => this.choose(this._isChosen));
    this.pointerTap(onTap);
  }

  choose(isChosen: boolean): void {
    this._isChosen = isChosen;
    this._text.style = isChosen ? this._chosen : this._normal;
  }
}
