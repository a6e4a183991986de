/*
 * Places children one after another along one axis, with a gap between them, and records the
 * extent they reach. The setters store their option and then call _update() of the base class;
 * placeChildren() reads all the options afresh, so no placement builds on an earlier one.
 */
import type { Container } from 'pixi.js';
import { UILayoutContainer } from './UILayoutContainer.ts';

export const KEY_STACK_DIRECTION = {
  DIRECT_LEFT_TOP: 1,
  DIRECT_CENTER: 2,
  DIRECT_RIGHT_BOTTOM: 3,
} as const;
type StackDirection = (typeof KEY_STACK_DIRECTION)[keyof typeof KEY_STACK_DIRECTION];

/** Lines its children up in a column or a row. */
export class UIStackContainer extends UILayoutContainer {
  private _direction: StackDirection = KEY_STACK_DIRECTION.DIRECT_LEFT_TOP;
  private _reversed = false;
  private _ignoreInvisible = false;
  private _total = { width: 0, height: 0 };

  constructor(
    private _isVertical = true,
    autoUpdate = false,
  ) {
    super(autoUpdate);
  }

  get isVertical(): boolean {
    return this._isVertical;
  }
  set isVertical(value: boolean) {
    this._isVertical = value;
    this._update();
  }
  get direction(): StackDirection {
    return this._direction;
  }
  set direction(value: StackDirection) {
    this._direction = value;
    this._update();
  }
  get reversed(): boolean {
    return this._reversed;
  }
  set reversed(value: boolean) {
    this._reversed = value;
    this._update();
  }
  /** Hidden children take no room. */
  get ignoreInvisible(): boolean {
    return this._ignoreInvisible;
  }
  set ignoreInvisible(value: boolean) {
    this._ignoreInvisible = value;
    this._update();
  }

  /** The extent that the children reach. */
  get _totalWidth(): number {
    return this._total.width;
  }
  get _totalHeight(): number {
    return this._total.height;
  }

  protected placeChildren(): void {
    let children: Container[] = this.children;
    if (this._ignoreInvisible) children = children.filter((child) => child.visible);
    // A reversed copy changes only the order of placing; turning the children array itself round
    // would also change which child is drawn on top.
    if (this._reversed) children = children.toReversed();

    const [axis, size] = this._isVertical ? (['y', 'height'] as const) : (['x', 'width'] as const);
    const sign = this._direction === KEY_STACK_DIRECTION.DIRECT_RIGHT_BOTTOM ? -1 : 1;
    const total = { width: 0, height: 0 };
    children.forEach((child, index) => {
      const gap = index === 0 ? 0 : this.space;
      // The total so far is where the next child begins. Heights 30, 40 and 50 with a space of 5
      // give 0, 35 and 80, and a total of 130; the third direction negates the places.
      child[axis] = (total[size] + gap) * sign;
      total.width = Math.abs(child.x) + (this.widthCustom || child.width);
      total.height = Math.abs(child.y) + (this.heightCustom || child.height);
    });
    if (this._direction === KEY_STACK_DIRECTION.DIRECT_CENTER) {
      // Centring needs the final total, hence the second pass: with 130, the places 0, 35 and 80
      // become -65, -30 and 15.
      for (const child of children) child[axis] -= total[size] / 2;
    }
    this._total = total;
  }
}
