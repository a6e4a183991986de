import { gsap } from 'gsap';
import { Container, Text } from 'pixi.js';
import { AppInfo } from '../../../../../core/AppInfo.ts';
import { fitFontSize, toTextStyle } from '../../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../../ui/extensions/text.ts';

type TitleColor = 'gold' | 'white';

const COLORS: Record<TitleColor, TextStyleRecord> = {
  gold: { fill: ['#ffffcc', '#ffcd04', '#ffffcc'], fillGradientStops: [0.12, 0.5, 0.8], stroke: '#7c0000' },
  white: { fill: '#ffffff', stroke: '#ff0000' },
};
const BLINK = 0.2;
/** So that it can be read as a whole. */
const WIDEST = 1160;

/** A large title around its origin that flashes between two colours. */
export class FlashingTitle extends Container {
  private readonly _upper: Text;

  constructor(text: string, fontSize: number, lower: TitleColor) {
    super();
    this._write(text, fontSize, lower);
    this._upper = this._write(text, fontSize, lower === 'gold' ? 'white' : 'gold');
  }

  blink(): void {
    gsap.fromTo(
      this._upper,
      { alpha: 1 },
      { alpha: 0, duration: BLINK, ease: 'none', repeat: -1, yoyo: true, overwrite: true },
    );
  }

  /** Drops from the top edge, flashes, and slides out to the left. */
  drop(): gsap.core.Timeline {
    const { appRealWidth, appRealHeight } = AppInfo;
    this.rest();
    this.position.set(appRealWidth / 2, this.height / 2);
    return gsap
      .timeline()
      .to(this.position, { y: appRealHeight / 5 + this.height / 2, duration: 2, ease: 'bounce.out' })
      .call(() => this.blink())
      .to(this.position, { x: -this.width, duration: 1, ease: 'back.in(3)' }, '+=1');
  }

  rest(): void {
    gsap.killTweensOf(this._upper);
    this._upper.alpha = 1;
  }

  private _write(text: string, fontSize: number, color: TitleColor): Text {
    const style = toTextStyle({
      fontFamily: 'Myriad Pro',
      fontWeight: 'bold',
      fontStyle: 'italic',
      fontSize,
      strokeThickness: 4,
      lineJoin: 'round',
      dropShadow: true,
      dropShadowAngle: (120 * Math.PI) / 180,
      dropShadowDistance: 6,
      ...COLORS[color],
    });
    const title = this.addChild(new Text({ text, anchor: 0.5, style }));
    fitFontSize(title, WIDEST);
    return title;
  }
}
