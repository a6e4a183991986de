import { gsap } from 'gsap';
import { Container, Graphics, Sprite, Text } from 'pixi.js';
import type { PointData, Texture } from 'pixi.js';
import { MultiStyleText } from '../../../../ui/extensions/MultiStyleText.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import type { JackpotItem } from './JackpotItem.ts';
import { getStringJackpotById, ItemJackpotType } from './ItemJackpotType.ts';

/** Explains the lit jackpot. It shares its parent with the items. */
export interface JackpotTooltip extends Container {
  show(item: JackpotItem): void;
  hide(): void;
}

const outlined: TextStyleRecord = { fontSize: 14, fill: '#ffffff', stroke: '#000000', strokeThickness: 4 };
const PADDING = 10;

/** A picture with a text, to the upper left of the jackpot. */
export class PictureTooltip extends Container implements JackpotTooltip {
  private readonly _picture: Sprite;
  private readonly _text: Text;

  constructor(picture: Texture) {
    super({ label: 'tooltip', visible: false, eventMode: 'none' });
    this._picture = this.addChild(new Sprite({ texture: picture, alpha: 0.8 }));
    const wrap = { wordWrap: true, wordWrapWidth: picture.width - 2 * PADDING };
    const style = toTextStyle({ ...outlined, ...wrap, fontWeight: 'bold', align: 'center' });
    this._text = this.addChild(new Text({ style, anchor: 0.5, x: picture.width / 2, y: picture.height / 2 }));
  }

  show(item: JackpotItem): void {
    this._text.text = getStringJackpotById(item.tier);
    const { x, y } = this.offsetOf(item);
    this.position.set(item.x - this._picture.width + x, Math.max(0, item.y + y));
    this.visible = true;
  }

  hide(): void {
    this.visible = false;
  }

  /** From the jackpot's origin to the picture's top right corner. */
  protected offsetOf({ tier, width, height }: JackpotItem): PointData {
    const offsets = [
      { x: -width / 2, y: -height - 20 },
      { x: 50, y: -height - 20 },
      { x: -width / 2, y: -height },
    ];
    return offsets[tier] ?? { x: 70, y: -height / 2 };
  }
}

export interface BubbleTooltipLook {
  fontFamily?: string;
  /** Colour of the tier's name. */
  nameColor?: string;
  /** Vertical distance from the jackpot's origin. */
  y?: number;
}

/** A dark bubble of the text's size that pops up on the jackpot. */
export class BubbleTooltip extends Container implements JackpotTooltip {
  private readonly _bubble = this.addChild(new Graphics());
  private readonly _text: MultiStyleText;
  private readonly _offsetY: number;

  constructor({ fontFamily = 'Arial', nameColor = '#4dfd73', y = 0 }: BubbleTooltipLook = {}) {
    super({ label: 'tooltip', visible: false, eventMode: 'none' });
    this._offsetY = y;
    const styles = { default: { ...outlined, fontFamily }, b: { fontWeight: 'bold', fill: nameColor } } as const;
    this._text = this.addChild(new MultiStyleText('', styles));
    this._text.anchor.set(0.5);
  }

  show(item: JackpotItem): void {
    this._text.text = ItemJackpotType.getContentByType(item.tier);
    const [width, height] = [this._text.width + 2 * PADDING, this._text.height + 2 * PADDING];
    this._bubble.clear().roundRect(-width / 2, -height / 2, width, height, 15);
    this._bubble.fill({ color: 0, alpha: 0.8 });
    this.position.set(item.x, item.y + this._offsetY);
    this.visible = true;
    const shown = { scaleX: 1, scaleY: 1, alpha: 1, duration: 0.4, ease: 'back.out(2)', overwrite: true };
    gsap.fromTo(this, { scaleX: 0, scaleY: 0, alpha: 0 }, shown);
  }

  hide(): void {
    if (!this.visible) return;
    const onComplete = (): void => void (this.visible = false);
    // The way in, played backwards.
    gsap.to(this, { scaleX: 0, scaleY: 0, alpha: 0, duration: 0.4, ease: 'back.in(2)', overwrite: true, onComplete });
  }
}
