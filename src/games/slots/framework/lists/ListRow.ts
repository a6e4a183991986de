import { Container, Graphics, Text } from 'pixi.js';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';

const chosenFill = ['#ffffff', '#25ff0c'];
const normalFill = ['#ffffff', '#e8e053'];

/** An entry of a list: green when it's chosen or touched. */
export class ListRow extends Container {
  private readonly _text: Text;
  private _isChosen = false;

  constructor(label: string, width: number, height: number, style: TextStyleRecord, onTap: () => void) {
    super({ label: `row ${label}` });
    this.addChild(new Graphics().rect(0, 0, width, height).fill({ color: 0xffffff, alpha: 0.001 }));
    const styles = [normalFill, chosenFill].map((fill) => toTextStyle({ ...style, fill }));
    const [normal, chosen] = [styles[0]!, styles[1]!];
    this._text = this.addChild(new Text({ text: label, style: normal, anchor: 0.5, eventMode: 'none' }));
    this._text.position.set(width / 2, height / 2);
    this.choose = (isChosen) => {
      this._isChosen = isChosen;
      this._text.style = isChosen ? chosen : normal;
    };
    this.interactButtonMode = true;
    this.pointerOver(() => (this._text.style = chosen));
    this.pointerOut(() => this.choose(this._isChosen));
    this.pointerTap(onTap);
  }

  readonly choose: (isChosen: boolean) => void;
}
