import { gsap } from 'gsap';
import type { Container } from 'pixi.js';
import { Graphics } from '../extensions/Graphics.ts';
import { UIControl } from './UIControl.ts';

export interface CollapseOptions {
  background: Container;
  /** How far the content may reach beyond the background. */
  expandMask?: number;
  radius?: number;
  open?: boolean;
}

const TIME = 0.5;

/** Content behind a rounded mask that slides down to reveal it and up to hide it. */
export class UICollapse extends UIControl {
  readonly _background: Container;
  readonly _maskCollapse = new Graphics();
  private _expandMask: number;
  private _radius: number;
  private _isOpen: boolean;

  constructor({ background, expandMask = 0, radius = 0, open = true }: CollapseOptions) {
    super();
    this._background = this.addChild(background);
    this.mask = this.addChild(this._maskCollapse);
    this._expandMask = expandMask;
    this._radius = radius;
    this._isOpen = open;
    this.visible = open;
    this.onRender = () => this._drawMask();
  }

  get expandMask(): number {
    return this._expandMask;
  }
  set expandMask(value: number) {
    if (this._expandMask === value) return;
    this._expandMask = value;
    this._isDirty = true;
  }
  get radius(): number {
    return this._radius;
  }
  set radius(value: number) {
    if (this._radius === value) return;
    this._radius = value;
    this._isDirty = true;
  }

  show(): void {
    this._drawMask();
    this.visible = true;
    this._slideMask(-this._maskCollapse.height, 0);
  }

  hide(): void {
    this._drawMask();
    this._slideMask(0, -this._maskCollapse.height, () => (this.visible = false));
  }

  toggle(): void {
    this._isOpen = !this._isOpen;
    if (this._isOpen) this.show();
    else this.hide();
  }

  _drawMask(): void {
    if (!this._isDirty) return;
    this._isDirty = false;
    // The collapse itself measures only what its mask shows, which is nothing yet.
    const { width, height } = this._background;
    const edge = this._expandMask;
    this._maskCollapse
      .clear()
      .roundRect(-edge, -edge, width + 2 * edge, height + 2 * edge, this._radius)
      .paint(0xffffff);
  }

  private _slideMask(from: number, to: number, onComplete?: () => void): void {
    gsap.killTweensOf(this._maskCollapse);
    gsap.fromTo(this._maskCollapse, { y: from }, { y: to, duration: TIME, ease: 'power4.out', onComplete });
  }
}
