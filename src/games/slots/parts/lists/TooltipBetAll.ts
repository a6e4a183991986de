import { gsap } from 'gsap';
import { Container, Graphics } from 'pixi.js';
import { MultiStyleText } from '../../../../ui/extensions/MultiStyleText.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';

/** The side of its target on which the bubble stands. */
export type TooltipSide = 'ShowTop' | 'ShowRight' | 'ShowBot' | 'ShowLeft';

const TIP = 10;
const LONG_TIP = 40;

/** A bubble that points at something. Text in <b></b> is bold and green. */
export class TooltipBetAll extends Container {
  private readonly _bubble = this.addChild(new Graphics());
  private readonly _text = this.addChild(
    new MultiStyleText('', {
      default: { fontFamily: 'Arial', fontSize: 16, fill: '#ffffff', stroke: '#000000', strokeThickness: 4 },
      b: { fontWeight: 'bold', fill: '#4dfd73' },
    }),
  );
  private _bubbleHeight = 0;

  constructor(
    text: string,
    private _side: TooltipSide = 'ShowTop',
    /** Replaces the built-in styles. */
    style?: TextStyleRecord,
  ) {
    super({ eventMode: 'none' });
    this._text.anchor.set(0.5);
    if (style) this._text.textStyles = { default: style };
    this.changeTextTooltip(text);
  }

  changeTextTooltip(text: string, side = this._side): void {
    this._side = side;
    this._text.text = text;
    this._bubbleHeight = this._text.height + 10;
    this.setBackgroundTooltip(this._text.width + 30, this._bubbleHeight);
  }

  /** Pops up until its lower edge is `gap` above y 0, and closes after `seconds` if given. An empty bubble stays away. */
  popUp(gap = 0, seconds?: number): void {
    if (!this._text.text) return;
    this.visible = true;
    const shown = { y: -this._bubbleHeight / 2 - gap, scaleX: 1, scaleY: 1, alpha: 1 };
    const pop = { ...shown, duration: 0.4, ease: 'back.out(2)', overwrite: true };
    gsap.fromTo(this, { y: 0, scaleX: 0, scaleY: 0, alpha: 0 }, pop);
    if (seconds !== undefined) this.popDown(seconds);
  }

  popDown(delay = 0): void {
    if (!this.visible) return;
    const hidden = { y: 0, scaleX: 0, scaleY: 0, alpha: 0 };
    const onComplete = (): void => void (this.visible = false);
    gsap.to(this, { ...hidden, delay, duration: 0.4, ease: 'back.in(2)', overwrite: 'auto', onComplete });
  }

  setBackgroundTooltip(w: number, h: number, side = this._side, color = 0x000000, alpha = 0.8): void {
    const [x, y] = [w / 2, h / 2];
    const points: Record<TooltipSide, number[]> = {
      ShowTop: [0, y + TIP, -TIP, y, TIP, y],
      ShowBot: [0, -y - TIP, -TIP, -y, TIP, -y],
      ShowRight: [-x - LONG_TIP, 0, -x, -h * 0.2, -x, h * 0.2],
      ShowLeft: [x + LONG_TIP, 0, x, -h * 0.2, x, h * 0.2],
    };
    this._bubble.clear().roundRect(-x, -y, w, h, 10).poly(points[side]).fill({ color, alpha });
  }
}
