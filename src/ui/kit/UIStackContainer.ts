import type { Container, ContainerChild } from 'pixi.js';
import { UIControl } from './UIControl.ts';

export const KEY_STACK_DIRECTION = {
  DIRECT_LEFT_TOP: 1,
  DIRECT_CENTER: 2,
  DIRECT_RIGHT_BOTTOM: 3,
} as const;
export type StackDirection = (typeof KEY_STACK_DIRECTION)[keyof typeof KEY_STACK_DIRECTION];

export interface StackLayout {
  isVertical: boolean;
  direction: StackDirection;
  space: number;
  /** What every child counts as, when it isn't 0. */
  widthCustom: number;
  heightCustom: number;
}

/** Places the children one after another along one axis and gives the extent that they reach. */
export function layOutStack(children: Container[], layout: StackLayout): { width: number; height: number } {
  const { isVertical, direction, space, widthCustom, heightCustom } = layout;
  const axis = isVertical ? 'y' : 'x';
  const sign = direction === KEY_STACK_DIRECTION.DIRECT_RIGHT_BOTTOM ? -1 : 1;
  const total = { width: 0, height: 0 };
  children.forEach((child, index) => {
    const gap = index === 0 ? 0 : space;
    child[axis] = ((isVertical ? total.height : total.width) + gap) * sign;
    total.width = Math.abs(child.x) + (widthCustom || child.width);
    total.height = Math.abs(child.y) + (heightCustom || child.height);
  });
  if (direction === KEY_STACK_DIRECTION.DIRECT_CENTER) {
    const half = (isVertical ? total.height : total.width) / 2;
    for (const child of children) child[axis] -= half;
  }
  return total;
}

/**
 * Lines its children up in a column or a row. A change of a child's size or visibility goes unnoticed:
 * the owner then calls `updatePositionChild`.
 */
export class UIStackContainer extends UIControl {
  private readonly layout: StackLayout;
  private _reversed = false;
  private _ignoreInvisible = false;
  private total = { width: 0, height: 0 };

  private isAdding = false;

  constructor(
    isVertical = true,
    private readonly autoUpdate = false,
  ) {
    super();
    this.layout = {
      isVertical,
      direction: KEY_STACK_DIRECTION.DIRECT_LEFT_TOP,
      space: 0,
      widthCustom: 0,
      heightCustom: 0,
    };
    this.on('childRemoved', () => this._update());
    this.onRender = () => this._render();
  }

  get isVertical(): boolean {
    return this.layout.isVertical;
  }
  set isVertical(value: boolean) {
    this.change('isVertical', value);
  }
  get direction(): StackDirection {
    return this.layout.direction;
  }
  set direction(value: StackDirection) {
    this.change('direction', value);
  }
  /** Gap between two children; they overlap when it is negative. */
  get space(): number {
    return this.layout.space;
  }
  set space(value: number) {
    this.change('space', value);
  }
  get widthCustom(): number {
    return this.layout.widthCustom;
  }
  set widthCustom(value: number) {
    this.change('widthCustom', value);
  }
  get heightCustom(): number {
    return this.layout.heightCustom;
  }
  set heightCustom(value: number) {
    this.change('heightCustom', value);
  }

  get reversed(): boolean {
    return this._reversed;
  }
  set reversed(value: boolean) {
    if (this._reversed === value) return;
    this._reversed = value;
    this._update();
  }
  /** Hidden children take no room. */
  get ignoreInvisible(): boolean {
    return this._ignoreInvisible;
  }
  set ignoreInvisible(value: boolean) {
    if (this._ignoreInvisible === value) return;
    this._ignoreInvisible = value;
    this._update();
  }

  get _totalWidth(): number {
    return this.total.width;
  }
  get _totalHeight(): number {
    return this.total.height;
  }

  override get width(): number {
    this._render();
    return super.width;
  }
  override set width(value: number) {
    super.width = value;
  }
  override get height(): number {
    this._render();
    return super.height;
  }
  override set height(value: number) {
    super.height = value;
  }

  override addChild<U extends ContainerChild[]>(...children: U): U[0] {
    // The scene graph adds several children through this method one by one.
    const isOutermost = !this.isAdding;
    this.isAdding = true;
    const first = super.addChild(...children);
    if (isOutermost) {
      this.isAdding = false;
      this._update();
    }
    return first;
  }
  override addChildAt<U extends ContainerChild>(child: U, index: number): U {
    const added = super.addChildAt(child, index);
    this._update();
    return added;
  }
  override setChildIndex(child: ContainerChild, index: number): void {
    super.setChildIndex(child, index);
    this._update();
  }
  override swapChildren<U extends ContainerChild>(child: U, other: U): void {
    super.swapChildren(child, other);
    this._update();
  }

  /** Lays the children out at once. */
  updatePositionChild(): void {
    this._isDirty = false;
    let children: Container[] = this.children;
    if (this._ignoreInvisible) children = children.filter((child) => child.visible);
    if (this._reversed) children = children.toReversed();
    this.total = layOutStack(children, this.layout);
    this.emit('layout');
  }

  _update(): void {
    this._isDirty = true;
    if (this.autoUpdate) this.updatePositionChild();
  }

  _render(): void {
    if (this._isDirty) this.updatePositionChild();
  }

  private change<K extends keyof StackLayout>(key: K, value: StackLayout[K]): void {
    if (this.layout[key] === value) return;
    this.layout[key] = value;
    this._update();
  }
}
