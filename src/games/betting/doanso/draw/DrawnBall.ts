import { Container, Sprite } from 'pixi.js';
import { isEven } from '../../../../rules/betting/doanso.ts';
import { toGradient } from '../../../../ui/extensions/text.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { effectPicture } from '../game.ts';
import { blink, TAHOMA } from '../looks.ts';

const MOUTH = { x: 134, y: 310 };
const NUMBER_STYLE = { ...TAHOMA, fontSize: 23, stroke: 0, strokeThickness: 4 };
const GREENS = ['#a0fc96', '#30c82c', '#78f352', '#b7ffab'];
const YELLOWS = ['#feffab', '#f19e1a', '#f1c04a', '#f5ffa5'];
const LABEL_STOPS = [1, 1, 1, 1];

export const getColorLabel = (number: number): string[] => (isEven(number) ? GREENS : YELLOWS);

/** A ball that leaves the machine. It shows its number once it has landed. */
export class DrawnBall extends Container {
  /** It belongs to the running draw. */
  isUse = false;
  isSpecial = false;
  number = 0;
  private readonly _picture = this.addChild(new Sprite({ anchor: 0.5 }));
  private readonly _text = this.addChild(makeText('', NUMBER_STYLE, 0, 0, Anchor.CENTRE));

  /** Puts the ball into the machine's mouth, at no size. */
  prepare(number: number, isSpecial: boolean): void {
    this.number = number;
    this.isSpecial = isSpecial;
    this.isUse = this.visible = true;
    this.position.copyFrom(MOUTH);
    this.scale.set(0);
    this.rotation = 0;
    this._picture.texture = effectPicture(isSpecial ? 'ballSpecial' : 'ballNormal');
    this._text.visible = false;
    this._text.text = number;
    this._text.style.fill = toGradient(getColorLabel(number), LABEL_STOPS);
  }

  showNumber(): void {
    Object.assign(this._text, { rotation: -this.rotation, visible: true });
    blink(this._text, 0.2, 3);
  }
}
