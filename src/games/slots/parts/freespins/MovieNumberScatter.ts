import { gsap } from 'gsap';
import { Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';

export interface SpinCounterLook {
  /** The plate; it sparkles when the number flies off. */
  plate: Texture[];
  number: TextStyleRecord;
  caption: TextStyleRecord;
  text: string;
}

const grown = { scaleX: 1, scaleY: 1, duration: 0.4, ease: 'back.out(3)' };

/** Counts up how many free spins have been added. */
export class MovieNumberScatter extends SlotCompo {
  private _movie!: MovieClip;
  private _number!: Text;
  private _caption!: Text;

  constructor(private readonly _look: SpinCounterLook) {
    super();
    this.visible = false;
  }

  protected build(): void {
    const { plate, number, caption, text } = this._look;
    this._movie = this.addChild(new MovieClip(plate, { anchor: 0.5, loop: false, animationSpeed: 0.5 }));
    const addText = (style: TextStyleRecord, y: number): Text =>
      this.addChild(new Text({ style: toTextStyle(style), anchor: 0.5, y }));
    this._number = addText(number, -30);
    this._number.x = -10;
    this._caption = addText(caption, 0);
    this._caption.anchor.y = 0;
    this._caption.text = text;
  }

  override show(count: number, onCounted?: () => void): void {
    this.visible = true;
    this.alpha = 1;
    this._movie.gotoAndStop(0);
    this._number.text = '+1';
    for (const node of [this, this._number, this._caption]) node.scale.set(0);
    gsap.to(this, grown);
    gsap.to(this._number, { ...grown, delay: 0.4 });
    gsap.to(this._caption, { ...grown, delay: 0.6, duration: 0.2, ease: 'back.out(2)' });
    this.after(0.8, () => this._countUp(count, onCounted));
  }

  private _countUp(count: number, onCounted?: () => void): void {
    const number = this._number;
    const shown = { value: 1 };
    const seconds = 0.5 * count;
    gsap.to(number, { scaleX: 1.3, scaleY: 1.3, duration: seconds });
    this.keep(
      gsap.to(shown, {
        value: count,
        duration: seconds,
        onUpdate: () => void (number.text = `+${Math.floor(shown.value)}`),
        onComplete: () => {
          number.text = `+${count}`;
          gsap.to(number, { ...grown, onComplete: () => this._leave(onCounted) });
        },
      }),
    );
  }

  private _leave(onCounted?: () => void): void {
    this._movie.gotoAndPlay(0);
    onCounted?.();
    gsap.to(this, { alpha: 0, delay: 1, duration: 0.4, ease: 'none', onComplete: () => void (this.visible = false) });
  }
}
