import { Container, Graphics } from 'pixi.js';
import { MultiStyleText } from '../../../../ui/extensions/MultiStyleText.ts';

/** On which side of its target the bubble stands. */
export type TooltipSide = 'top' | 'right' | 'bottom' | 'left';

const tip = 10;
const longTip = 40;

/** A bubble that points at something. Parts of the text in <b></b> stand out. */
export class TooltipBetAll extends Container {
  private readonly _bubble = this.addChild(new Graphics());
  private readonly _text = this.addChild(
    new MultiStyleText('', {
      default: { fontFamily: 'Arial', fontSize: 16, fill: '#ffffff', stroke: '#000000', strokeThickness: 4 },
      b: { fontWeight: 'bold', fill: '#4dfd73' },
    }),
  );

  constructor(
    text: string,
    private _side: TooltipSide = 'top',
  ) {
    super({ eventMode: 'none' });
    this.changeTextTooltip(text);
  }

  changeTextTooltip(text: string, side = this._side): void {
    this._side = side;
    this._text.text = text;
    const [w, h] = [this._text.width + 30, this._text.height + 10];
    this._text.position.set(-this._text.width / 2, -this._text.height / 2);
    this.draw(w, h);
  }

  /** Around the middle of the text. */
  private draw(w: number, h: number): void {
    const [x, y] = [w / 2, h / 2];
    const points: Record<TooltipSide, number[]> = {
      top: [0, y + tip, -tip, y, tip, y],
      bottom: [0, -y - tip, -tip, -y, tip, -y],
      right: [-x - longTip, 0, -x, -h * 0.2, -x, h * 0.2],
      left: [x + longTip, 0, x, -h * 0.2, x, h * 0.2],
    };
    this._bubble.clear().roundRect(-x, -y, w, h, 10).poly(points[this._side]).fill({ color: 0x000000, alpha: 0.8 });
  }
}
